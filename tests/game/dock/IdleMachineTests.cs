/*
 * Lets game time pass over a machine and checks what it holds, what its levels cost and how its
 * coins reach the purse. The test framework creates the class anew for each case, so each has a
 * fresh game, which Dispose ends. Time moved on by After adds up within a test, and so does what
 * the machine keeps.
 */
using Moments;

namespace Tests.Game.Dock;

public sealed class IdleMachineTests : IDisposable
{
    const string Press = "PennyPress";

    readonly TestGame game = new(new FullDockMoment());

    IdleGeneratorsModule Machines => game.Get<IdleGeneratorsModule>();

    public void Dispose() => game.Dispose();

    static int Coins(TestGame game) => game.Get<GameResourcesModule>().Count("Coins_Res");

    /// <summary>
    /// Minutes count from the present game time, not from the start, and may be negative to set the
    /// clock back.
    /// </summary>
    long After(double minutes)
    {
        game.Later(TimeSpan.FromMinutes(minutes));
        return Machines.CurrentCount(Press);
    }

    [Fact]
    public void It_counts_whole_periods_keeps_the_running_one_and_banks_no_time_when_full()
    {
        // The numbers fit ten coins for each ten minutes: 27 minutes give 20 and leave 7. After
        // the taking, 4 more make 11, hence 10.
        Assert.Equal(20, After(27));
        Assert.Equal(27 / 720.0, Machines.NormalizedProgress(Press), 0.001);
        Assert.Equal(20, Machines.TakeItems(Press));
        Assert.Equal(10, After(4));
        Assert.Equal(720, After(5000));
        Assert.Equal(TimeSpan.Zero, Machines.GetTimeToEnd(Press));
        Machines.TakeItems(Press);
        // The long wait filled the machine to 720. Had the surplus time been banked, these 8
        // minutes would complete a period.
        Assert.Equal(0, After(8));
        Assert.Equal(0, After(-600));
    }

    [Fact]
    public void It_works_from_its_purchase_on()
    {
        using var unsold = new TestGame(new PennyPressMoment());
        unsold.Later(TimeSpan.FromHours(3));
        unsold.Tester.Do(() => unsold.Get<BoughtLocksModule>().Buy("PennyPress_Buy"));
        // The three hours before the purchase count for nothing; these 11 minutes hold one whole
        // period.
        unsold.Later(TimeSpan.FromMinutes(11));
        Assert.Equal(10, unsold.Get<IdleGeneratorsModule>().CurrentCount(Press));
    }

    [Fact]
    public void Each_level_has_its_price_up_to_the_last()
    {
        var resources = game.Get<GameResourcesModule>();
        int before = resources.Count("Crystals_Res");
        while (Machines.TryUpgrade(Press)) { }
        // The loop also ends if the crystals run out, so level and total price are checked
        // together.
        Assert.Equal((4, 500), (Machines.GetLvl(Press), before - resources.Count("Crystals_Res")));
        Assert.Equal(30, After(11));
    }

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(347, 3, 4, 7)]
    [InlineData(1010, 10, 1, 0)]
    public void It_pours_the_largest_pick_ups_first(long count, int hundreds, int tens, int ones)
    {
        var config = game.Get<DefinitionsProvider>().Get<IdleGeneratorConfig>(Press);
        var counts = IdleMachine.SplitIntoPickUps(config, count).Select(kind => kind.count);
        Assert.Equal([.. Enumerable.Repeat(100, hundreds), .. Enumerable.Repeat(10, tens), .. Enumerable.Repeat(1, ones)], counts);
    }

    [Theory]
    [InlineData("picks it up")]
    [InlineData("leaves")]
    [InlineData("is killed")]
    public void What_was_poured_out_is_the_players_once(string then)
    {
        var tester = game.Tester;
        // 345 minutes yield 340 coins, poured as three hundreds and four tens: the seven pick-ups
        // below.
        After(345);
        FullDockMoment.Arrive(tester);
        tester.WalkTo("Press_Spot");
        int before = Coins(game);
        tester.Tap("TAKE");
        Assert.Equal(before, Coins(game));
        Assert.Equal(7, game.Get<Node>().FindAll<GameResourceObject>().Count(pickUp => pickUp.ActiveInTree));

        if (then == "is killed")
        {
            // Saved while the coins lie on the ground, so the next start has to pay them out from
            // the save.
            tester.Do(() => game.Get<SavesManager>().Save());
            game.Get<SafeFolder>().Flush();
            using var again = game.AfterKill();
            Assert.Equal(before + 340, Coins(again));
        }
        if (then == "leaves") tester.Do(game.Get<SceneLoader>().LoadMeta);
        tester.Wait(4);
        Assert.Equal(before + 340, Coins(game));
    }
}
