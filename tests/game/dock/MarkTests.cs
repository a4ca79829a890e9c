/*
 * Compares a station's mark before and after its goods are used up. The Tester brings the heroine
 * to a spot, and a Gleaner then tidies up what can be had there. Its playBattle callback fails the
 * test, so a mark has to go without a fight.
 */
using Moments;

namespace Tests.Game.Dock;

/// <summary>A station's mark shows while something waits behind it, and goes when that was taken or spent.</summary>
public class MarkTests
{
    [Theory]
    [InlineData("GreatPumpkin_Spot", true)]
    [InlineData("PumpkinBed_Spot", true)]
    [InlineData("Fir_Spot", false)]
    [InlineData("Bathtub_Spot", false)]
    public void A_festival_s_mark_goes_with_a_visit(string spot, bool isLanternNight)
    {
        using var game = new TestGame(isLanternNight ? new PumpkinBedMoment() : new SnowedInTourMoment());
        var tester = game.Tester;
        FestiveMoment.Arrive(tester);
        tester.Do(() => game.Get<GameResourcesModule>().Add("Snowball_Res", 5));
        tester.Wait(1);
        Assert.True(tester.Station(spot).HasPoi);

        tester.WalkTo(spot);
        // Sowing is tapped by the test itself, before the Gleaner's turn; the other spots are left
        // to the Gleaner.
        if (spot == "PumpkinBed_Spot") tester.Tap("SOW ALL");
        new Gleaner(tester, playBattle: () => Assert.Fail("a battle began")).Tidy();
        Assert.False(tester.Station(spot).HasPoi);
    }

    [Fact]
    public void The_modes_marks_go_with_their_tries()
    {
        using var game = new TestGame(new FullDockMoment());
        var tester = game.Tester;
        var purse = game.Get<GameResourcesModule>();
        FullDockMoment.Arrive(tester);
        string[] spots = ["PostVan_Spot", "Podium_Spot", "Broom_Spot", "Timetable_Spot"];
        // Without this check, a station that was never marked would pass the test at its end.
        Assert.All(spots, spot => Assert.True(tester.Station(spot).HasPoi));

        tester.Do(() =>
        {
            // Whatever a mode takes: only money is left.
            foreach (var owned in purse.GetAllResources(exclude: ["Coins_Res", "Crystals_Res"])) purse.TrySpend(owned.Id, owned.Count);
            // The train takes no ticket, so its first carriage is marked as passed.
            game.Get<TrainEnterModule>().MarkPassedLevel(1);
        });
        tester.CloseAllPopUps();
        foreach (string spot in spots)
        {
            // Emptying the purse isn't enough, since a spot may still have something to give. Each
            // is visited and tidied before the marks are read.
            tester.WalkTo(spot);
            new Gleaner(tester, playBattle: () => Assert.Fail("a battle began")).Tidy();
        }
        // This query serves the failure message alone: it names the unlocked modes that still show
        // a mark.
        var locks = game.Get<LocksResolver>();
        var timetable = game.Get<IReadOnlyList<DailyTrialElement>>().Where(mode => mode.IsUnlocked(locks) && mode.ShowsPoi);
        Assert.All(spots, spot => Assert.False(tester.Station(spot).IsWorthAWalk,
            $"{spot} is still marked; on the Timetable: {string.Join(", ", timetable.Select(mode => mode.GetType().Name))}"));
    }

    [Fact]
    public void With_only_advertisements_left_the_broom_calls_nobody()
    {
        using var game = new TestGame(new FullDockMoment());
        var tester = game.Tester;
        var purse = game.Get<GameResourcesModule>();
        var cupboard = game.Get<GigaGrindTemporaryBoostersModule>();
        FullDockMoment.Arrive(tester);
        var broom = tester.Station("Broom_Spot");
        tester.Do(() => purse.TrySpend("Grease_Res", purse.Count("Grease_Res")));
        tester.Wait(1);
        // With its resource spent, the broom is still worth a walk; activating all boosters for
        // free takes that reason away too.
        Assert.True(broom.IsWorthAWalk);

        tester.Do(() =>
        {
            foreach (var booster in cupboard.All) cupboard.ActivateFree(booster);
        });
        tester.WalkTo("Broom_Spot");
        new Gleaner(tester, playBattle: () => Assert.Fail("a battle began")).Tidy();
        // The mark itself stays, but since only advertisements are behind it, the station no
        // longer counts as worth a walk.
        Assert.Equal((true, true, false), (broom.HasPoi, broom.HasOnlyAds, broom.IsWorthAWalk));
    }
}
