/*
 * Checks the GigaGrind mode in a simulated game, from the window that announces the drops to the
 * stock counted back at the dock. Some tests enter through TryStart; others load a battle scene
 * with a hand-built GigaGrindPlan, so that the stage is known beforehand. Boosters, passes and
 * difficulty are set through the modules before the run, because the run and the window are then
 * judged by that state. The test framework makes a new instance for each case, so no stock or
 * clock carries over from one to the next.
 */
using Moments;

namespace Tests.Game.Modes;

public sealed class GigaGrindTests : ModeTest
{
    GigaGrindModule Grind => Get<GigaGrindModule>();
    GigaGrindTemporaryBoostersModule Boosters => Get<GigaGrindTemporaryBoostersModule>();
    /// <summary>
    /// Sums the stock of all ExtraItemObject definitions, so a drop is counted whichever item was
    /// rolled. It is the whole holding and not the gain of a run, so the tests below count on
    /// beginning with none.
    /// </summary>
    int LuckyThings => All.GetAllOf<ExtraItemObject>().Sum(item => Count(item.Id));

    [Theory]
    [InlineData(false, false, 1)]
    [InlineData(true, false, 3)]
    [InlineData(true, true, 8)]
    public void A_won_run_drops_just_what_the_window_showed(bool energy, bool binAndPass, int drops)
    {
        Tester.Do(() =>
        {
            // Spending 25 here leaves only 15 less at the end (5 against 20), so a run begun short
            // of grease is charged 10 less than a run begun with plenty.
            if (!energy) Get<GameResourcesModule>().TrySpend("Grease_Res", 25);
            if (binAndPass) Boosters.ActivateFree(All.Get<GigaGrindTemporaryBooster>("BigBin_Boost"));
            if (binAndPass) Get<ShopModule>().Process(All.Get<GigaGrindRewardsPassShopData>("CleaningPassWeek_Shop"));
            Windows.Show<GigaGrindWindow>();
        });
        Tester.Wait();
        // The window also lists the ranges that belong to the pass, so without the pass they must
        // be left out before the sum is compared with what really drops.
        var shown = Windows.Get<GigaGrindWindow>()!.Drops.Select(drop => drop.Range).Where(range => binAndPass || !range.IsPassReward);
        Assert.Equal(drops, shown.Sum(range => range.Count.Most));

        Enter(Get<GigaGrindMode>().TryStart);
        Tester.WinRun();
        Tester.GoHome();
        Assert.Equal((drops, energy ? 20 : 5), (LuckyThings, Count("Grease_Res")));
        // The win has moved the choice on to difficulty 2, whose first-time reward is still open.
        // One tap on Less goes back to the difficulty just won, and the same view must then turn
        // to claimed.
        Assert.Equal((true, 2), (Windows.IsActive<GigaGrindWindow>(), Grind.GetDifficulty()));
        var firstTime = Windows.Get<GigaGrindWindow>()!.Find<RewardResourceItemViewWithClaimedIcon>()!;
        Assert.False(firstTime.IsClaimed);
        Tester.Tap(Tester.Find<DifficultyPicker>().Less);
        Assert.True(firstTime.IsClaimed);
    }

    [Fact]
    public void Only_a_pass_opens_the_next_difficulty_and_only_the_first_one_pays()
    {
        var runs = 0;
        Get<EventBroker>().Listen<RunStartedEvent>(_ => runs++);
        Enter(Get<GigaGrindMode>().TryStart);
        Assert.Equal(1, runs);          // what counts by the run begins anew, though this is no episode
        LoseAndGoHome();
        Grind.SetDifficulty(2);
        Assert.Equal((0, false), (Grind.PassedCount, Get<GigaGrindMode>().TryStart()));
        // The index counts from zero: passing 0 opens difficulty 2, chosen above. The second call
        // finds it passed already and returns no rewards.
        Tester.Do(() => Assert.Equal((1, 0), (Grind.SetPassedAndGetRewards(0).Count, Grind.SetPassedAndGetRewards(0).Count)));
        Assert.True(Grind.IsDifficultyOpen);
    }

    [Fact]
    public void A_boosters_time_is_capped_and_advertisements_raise_its_level()
    {
        var duster = All.Get<GigaGrindTemporaryBooster>("FeatherDuster_Boost");
        // Rounded, because the time left need not be a whole number of minutes.
        int Minutes() => (int)Math.Round(Boosters.GetTimeToEnd(duster).TotalMinutes);
        Boosters.ActivateFree(duster);
        Boosters.ActivateFree(duster);
        Assert.Equal((30, (0, 5, 2)), (Minutes(), Boosters.LevelProgress(duster)));

        // Six advertisements on top of the 30 minutes run into the ceiling of 120, and at the
        // ceiling no further one is accepted.
        for (int ad = 0; ad < 6; ad++) Boosters.ActivateByAd(duster);
        Assert.Equal((120, false, (1, 15, 3)), (Minutes(), Boosters.CanActivateByAd(duster), Boosters.LevelProgress(duster)));
        Assert.Equal([(duster.Boosters[0], 2)], Boosters.GetBoosters());

        // 25 hours outlast both the 120 minutes and the wait for the next free activation.
        Game.Later(TimeSpan.FromHours(25));
        Assert.Equal((0, true), (Minutes(), Boosters.FreeAvailable(duster)));
        Assert.Empty(Boosters.GetBoosters());
    }

    [Fact]
    public void A_booster_that_runs_out_is_missing_from_the_next_stage()
    {
        Boosters.ActivateFree(All.Get<GigaGrindTemporaryBooster>("RubberGloves_Boost"));
        Enter(Get<GigaGrindMode>().TryStart);
        double boosted = Tester.Hero().EffectsHolder.Modified(ParamType.MaxHealth, 1000);
        Game.Later(TimeSpan.FromHours(1));
        // Kept in a variable, because Get would return the next stage's level once this one is
        // gone; the pilot plays on until this one is no longer alive.
        var first = Get<Level>();
        Tester.Do(first.LevelScenario.ForceFinish);
        new Pilot(Tester).PlayUntil(() => !first.Alive);
        Assert.True(Tester.Hero().EffectsHolder.Modified(ParamType.MaxHealth, 1000) < boosted);
    }

    [Fact]
    public void A_boss_stage_is_as_strong_as_the_others_and_leaves_the_promised_drops()
    {
        const string Boss = "WardRoof_Scene";
        Tester.Do(() => Get<SceneLoader>().LoadSceneAfterBattle(new Levels.BattleScene(Boss), scope => scope.Get<BattleRunData>()
            .Begin(new(Data.Episodes.EpisodeType.GigaGrind, null) { modeData = new GigaGrindPlan(Grind.Leveling, 1, [Boss]) })));
        Tester.AwaitBattle();
        var boss = All.Get<EnemyTemplate>("MatronNope_Enemy");
        Assert.Equal(Grind.Leveling.OverrideStageBoosters, Get<Level>().LevelScenario.GetLevelBoostersForEnemy(boss).Boosters);
        Tester.WinRun();
        Tester.GoHome();
        Assert.Equal(1, LuckyThings);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_leaves_as_soon_as_the_run_is_won_gets_what_still_flies(bool byThePauseMenu)
    {
        const string Room = "Ward_Scene";
        Tester.Do(() => Grind.SetPassedAndGetRewards(0));       // nothing else is paid, so no window holds him up
        Tester.Do(() => Get<SceneLoader>().LoadSceneAfterBattle(new Levels.BattleScene(Room), scope => scope.Get<BattleRunData>()
            .Begin(new(Data.Episodes.EpisodeType.GigaGrind, null) { modeData = new GigaGrindPlan(Grind.Leveling, 1, [Room]) })));
        Tester.AwaitBattle();
        // He stands on the exit before the stage is finished, or else gives up right after it.
        // Either way he has no time to walk to the drop, which must still reach the stock.
        if (!byThePauseMenu) Tester.Hero().Position = Get<Level>().Find<ExitPoint>()!.Position;
        Tester.Do(Get<Level>().LevelScenario.ForceFinish);
        if (byThePauseMenu) Tester.Do(Get<WinLoseController>().GiveUp);
        Tester.Wait(2);
        Tester.GoHome();
        Assert.Equal(1, LuckyThings);
    }

    [Fact]
    public void A_scene_without_a_battle_cannot_be_cleaned()
    {
        var mode = Game.Get<Levels.BattleModes>()[Data.Episodes.EpisodeType.GigaGrind];
        Assert.Throws<InvalidOperationException>(() => mode.CreateScenario(new Data.LevelData.MetaLevelData()));
    }
}
