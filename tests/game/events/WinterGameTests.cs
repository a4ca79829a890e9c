/*
 * Plays the two winter games, matching snow pieces and shooting at boats in a tub, partly through
 * their modules and partly by taps and drags in their windows. The constructor begins the festival
 * for each test. Tests then set up a position by writing to the states, act through Pairs, Tub or
 * Tester, and compare fields, goods held and letters. Those about the end of the season come back
 * on two later days, so that a letter sent twice would show.
 */
using Moments;

namespace Tests.Game.Events;

public sealed class WinterGameTests : FestivalTest
{
    const string Snowball = "Snowball_Res", Brush = "BathBrush_Res";

    public WinterGameTests() => Begin();

    /// <summary>
    /// Both modules are looked up at each use, so no test holds on to one across ComeBackOn.
    /// </summary>
    MatchTwoModule Pairs => Game.Get<MatchTwoModule>();
    SeaBattleModule Tub => Game.Get<SeaBattleModule>();

    /// <summary>The kinds of its pieces by their numbers, row by row from the top.</summary>
    string Field
    {
        // Six rows of six digits with spaces between them, where 0 is an empty cell. The setter
        // skips whatever is not a digit, so the spaces only help the reader.
        get => string.Join(' ', Game.Get<MatchTwoState>().snowField.Select(kind => (int)kind).Chunk(6).Select(row => string.Concat(row)));
        set => Game.Get<MatchTwoState>().snowField = [.. value.Where(char.IsDigit).Select(digit => (SnowType)(digit - '0'))];
    }

    /// <summary>
    /// The tap at (0, 3) takes three pieces of kind 1, which touch by their sides, for 4 points.
    /// The pieces above fall within their own columns: the 2 from row 2 lands in row 4. The other
    /// rows change nothing: a piece with no partner, an empty cell and a place outside the field.
    /// </summary>
    [Theory]
    [InlineData(0, 3, "000000 000000 000000 000000 234000 251000", 4)]          // the one across the corner stays
    [InlineData(1, 3, null, 0)]
    [InlineData(5, 0, null, 0)]
    [InlineData(6, 0, null, 0)]
    public void A_tap_takes_a_group_and_lets_the_rest_fall(int x, int y, string? after, int points)
    {
        const string before = "000000 000000 200000 130000 114000 251000";
        Field = before;
        Pairs.ClearSnowChain(new(x, y));
        Assert.Equal((after ?? before, points), (Field, Pairs.GetSnowCount(SnowType.Candy)));
    }

    [Fact]
    public void A_field_is_paid_for_and_whole_targets_are_exchanged()
    {
        Ledger.Add(Snowball, 9);
        Do(Pairs.GenerateSnowField);
        string first = Field;
        // The second call must neither charge nor replace the field: 9 - 5 = 4 snowballs are left.
        Do(Pairs.GenerateSnowField);
        Assert.Equal((4, first), (Ledger.Count(Snowball), Field));
        Assert.DoesNotContain('0', first);

        // A target takes 30, so 75 pays twice, 15 crystals each time, and leaves 15 that cannot be
        // claimed.
        Game.Get<MatchTwoState>().snowCount[SnowType.Candy] = 75;
        int before = Ledger.Count(Crystals);
        Do(() => Assert.Equal(2, Pairs.ClaimAndGetClaimedRewardCount(SnowType.Candy, withRewardWindowShowing: false)));
        Assert.Equal((30, 15, false), (Ledger.Count(Crystals) - before, Pairs.GetSnowCount(SnowType.Candy), Pairs.CanClaimAnyRewards));
    }

    [Fact]
    public void A_toy_is_thrown_where_it_is_dropped_and_kept_when_that_is_beside_the_tub()
    {
        Ledger.Add(Brush, 1);
        Tester.Open<SeaBattleWindow>();
        var toy = Tester.Find<SeaBattleBoosterButton>(button => button.Booster.resource.Id == Brush);
        Tester.Drag(toy, new(0, 60));
        Assert.Equal(1, Ledger.Count(Brush));
        // A drag is given as a distance, hence the cell's position less the toy's. This toy opens
        // cells in one row only, so the opened ones share the Y of the cell it was dropped on.
        Tester.Drag(toy, Tester.Foam(new(2, 3)).CanvasPosition - toy.CanvasPosition, seconds: 1);
        Assert.Equal(0, Ledger.Count(Brush));
        Assert.Equal([3], FieldCell.InScanOrder(8).Where(Tub.WasCellOpened).Select(cell => cell.Y).Distinct());
    }

    [Fact]
    public void A_prize_that_is_taken_while_its_points_still_count_up_leaves_the_right_number()
    {
        Tester.Open<SeaBattleWindow>();
        Do(() =>
        {
            // Filling up and claiming happen in one step, before the counter has had time to run.
            // After the wait, the text must show the state after the claim, not the number it was
            // counting towards.
            Game.Get<SeaBattleState>().resourceCount = Tub.GetResourceProgressCount().Required;
            Game.Get<EventBroker>().Publish(new OnResourceCountChanged());
            Assert.True(Tub.TryClaimReward());
        });
        Tester.Wait(1);
        var (count, required) = Tub.GetResourceProgressCount();
        Tester.Find<Text>(text => text.Value == $"{count}/{required}");
    }

    [Fact]
    public void A_falling_piece_takes_no_tap_and_one_that_lies_still_does_at_once()
    {
        Field = "000000 000000 200000 200000 110033 451245";
        Tester.Open<MatchTwoWindow>();
        // The first tap removes the two 1s, so the 2s above begin to fall. The second tap meets
        // one of them in the air and must do nothing, or the pair would be gone. The 3s lie still
        // and go at once.
        foreach (var cell in new FieldCell[] { new(0, 4), new(0, 3), new(4, 4) }) Do(Tester.Piece(cell).Click);
        Tester.Wait(2);
        Assert.Equal("000000 000000 000000 200000 200000 451245", Field);
        Assert.All(FieldCell.InScanOrder(6), cell => Assert.Equal(Pairs.GetSnowData(cell) != null, Tester.Piece(cell).IsSettled));
    }

    [Fact]
    public void A_shot_pays_each_cell_once_costs_nothing_in_open_water_and_outlasts_a_restart()
    {
        var board = Tub.GetField();
        var brush = Tub.SeaBattleConfig.Boosters[2];
        int coins = Ledger.Count(Coins);
        // With no brush held the shot opens nothing, and a boat that is still hidden cannot be
        // claimed.
        Assert.Empty(Tub.Shoot(brush, new(3, 0)));
        Assert.False(Tub.ClaimFigure(0));
        Ledger.Add(Brush, 9);
        Ledger.Add("Bucket_Res", 1);
        // Going down the diagonal, each brush opens a full row of 8. All 64 cells pay 10 coins,
        // 640 in all, and 8 of the 9 brushes are used.
        for (int y = 0; y < 8; y++) Assert.Equal(8, Tub.Shoot(brush, new(y, y)).Count);
        Assert.Empty(Tub.Shoot(Tub.SeaBattleConfig.Boosters[1], new(0, 0)));        // half of the cross lies beside the tub
        Assert.Equal((640, 1, 1), (Ledger.Count(Coins) - coins, Ledger.Count(Brush), Ledger.Count("Bucket_Res")));
        Do(() => Assert.Equal((true, false), (Tub.ClaimFigure(0), Tub.ClaimFigure(0))));

        ComeBackOn(12, day: 2);
        Assert.Equal(board.Resources, Tub.GetField().Resources);
        // One of the six boats has been claimed, so 5 remain. Its claim must not have been lost or
        // repeated by the restart.
        Assert.Equal((5, (4, 8)), (Tub.GetRemainCount(), Tub.GetResourceProgressCount()));
    }

    [Fact]
    public void Boats_that_lie_open_at_the_end_send_their_cargo_once()
    {
        var tub = Game.Get<SeaBattleState>();
        // The field is fetched before its cells are rewritten, because the rewrite goes over the
        // cells that are already there.
        Tub.GetField();
        tub.seaField = [.. tub.seaField.Select(_ => true)];
        tub.SetChanged();
        Do(() => Assert.True(Tub.ClaimFigure(0)));
        string[] before = Letters;
        ComeBackOn(12, day: 23);
        ComeBackOn(12, day: 24);
        Assert.Single(Letters.Except(before), letter => letter != "300 Coins");         // that one is from the fridge notes
    }

    /// <summary>
    /// The digits are the sizes of the boats in order: two of 1, two of 2, one of 3 and one of 4.
    /// </summary>
    [Fact]
    public void Every_preset_hides_the_same_fleet() =>
        Assert.All(Tub.SeaBattleConfig.Presets.Select(rows => new SeaBattleBoard(rows)), board =>
        Assert.Equal(("112234", 4), (string.Concat(board.Figures.Select(boat => boat.Count).Order()), board.Resources.Count)));

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_end_closes_the_window_mails_what_was_due_once_and_melts_the_toys(bool whilePlaying)
    {
        var pairs = Game.Get<MatchTwoState>();
        pairs.snowCount = new() { [SnowType.Candy] = 75, [SnowType.Hat] = 29, [SnowType.CatToy] = 60 };
        Game.Get<SeaBattleState>().resourceCount = 20;
        Tub.GetField();
        pairs.SetChanged();
        Ledger.Add(Snowball, 3);
        Ledger.Add(Brush, 1);
        // Either the season ends under an open window, or the player is away at the time. The
        // first way must already have sent both letters before the returns below, which may add
        // none.
        if (whilePlaying)
        {
            Tester.Open<SeaBattleWindow>();
            Game.Later(TimeSpan.FromDays(14));
            Assert.False(Game.Get<UiWindowsManager>().Top is SeaBattleWindow);
            SkipDays(0);
            Assert.Equal(2, Letters.Count(letter => letter.Contains("Crystals")));
        }
        ComeBackOn(12, day: 26);
        ComeBackOn(12, day: 27);
        // the letters with 300 coins are from the First Week and the fridge notes
        Assert.Equal(["240 Crystals", "30 Crystals"], Letters.Where(letter => letter != "300 Coins").Order());
        Assert.Equal((0, 0, 0), (Ledger.Count(Snowball), Ledger.Count(Brush), Tub.GetResourceProgressCount().Count));
    }
}
