/*
 * Checks how arena tickets, held as Sport_Res, are refilled and spent, and whether a played or
 * swept battle pays the prize named beforehand. Tests move the clock with Game.Later or restart
 * the game to see what a new day or a reload changes. Counts are taken before a battle is entered,
 * since the checks compare what was gained. The second class follows the difficulty: when it may
 * be swept and how strong its foes are.
 */
using Moments;

namespace Tests.Game.Modes;

public sealed class ArenaRushTests : ModeTest
{
    ArenaRushModule Arena => Get<ArenaRushModule>();

    /// <summary>
    /// Two tickets at the start, one bought and one from an ad make 4, since the second try at each
    /// refill gives nothing. A day later both refills are back, but a stock of 4 is not topped up.
    /// </summary>
    [Fact]
    public void Tickets_are_topped_up_each_day_and_each_refill_can_be_had_once()
    {
        Tester.Do(() =>
        {
            Assert.Equal((true, false), (Arena.AddByPrice(), Arena.AddByPrice()));
            Arena.AddByAd();
            Arena.AddByAd();
        });
        Assert.Equal((4, TimeSpan.Zero), (Count("Sport_Res"), Arena.GetLeftTime()));
        Game.Later(TimeSpan.FromDays(1));
        Assert.Equal((4, 1, 1), (Count("Sport_Res"), Arena.GetAdRecoveryPoints(), Arena.GetBuyRecoveryPoints()));

        Tester.Do(() => Assert.Equal(4, Enumerable.Range(0, 5).Count(_ => Arena.TrySpendTry())));
        // Turning the clock back must not hand out tickets. Going two days forward from there
        // lands one day past the last refill, which brings the stock to 2.
        Game.Later(TimeSpan.FromDays(-1));
        Assert.False(Get<ArenaRushMode>().TryStart());
        Game.Later(TimeSpan.FromDays(2));
        Assert.Equal(2, Count("Sport_Res"));
        Tester.Do(() => Arena.TrySpendTry());
        Game = Game.Restart(at: Get<ITimeProvider>().GetTime());
        Assert.Equal(1, Count("Sport_Res"));        // a new player would have two
    }

    [Fact]
    public void The_floor_holds_about_the_prize_that_the_window_names()
    {
        // The difficulty is raised before the prize is read, so the promise and the battle use the
        // same, higher level.
        Arena.IncrementDifficulty();
        int promised = Get<ArenaRushMode>().Gold.Count, before = Count("Coins_Res");
        Enter(Get<ArenaRushMode>().TryStart);
        Tester.Hero().SetInvulnerability(float.MaxValue);
        Assert.True(new Pilot(Tester).PlayRun().Won);
        // Coins on the floor only come near the promise: for 1000 promised, 900 to 1200 would
        // pass. The hero cannot be hurt, so a defeat cannot cut the sum short.
        Assert.InRange(Count("Coins_Res") - before, promised * 0.9, promised * 1.2);

        Tester.Wait(1);
        var record = Tester.Find<WinScreen>().FindAll<Text>().Single(text => text.Value.StartsWith("Best"));
        Assert.False(record.ActiveInTree);
        Tester.GoHome();
        Assert.True(Windows.IsActive<ArenaRushWindow>());
    }

    /// <summary>
    /// A sweep needs the club, the opened lock and a recorded win. It pays the named prize exactly,
    /// unlike coins picked up in play, and uses one of the two tickets.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_member_who_has_won_sweeps_for_the_prize_that_the_window_names(int stars)
    {
        JoinClub();
        Tester.CloseAllPopUps();
        Get<LocksResolver>().ForceOpen(All.Get<ByLvlLockCondition>("Won_E12_Lock"));
        Get<LevelPassStatisticModule>().OnLevelWin("SportsDay_Level", stars, silence: true, EpisodeType.ArenaRush);
        int promised = Get<ArenaRushMode>().Gold.Count, before = Count("Coins_Res");
        Tester.Do(() => Windows.Show<ArenaRushWindow>());
        Tester.Wait();
        Tester.Tap("NO BATTLE");
        Tester.Tap("SEND");
        Assert.Equal((before + promised, 1), (Count("Coins_Res"), Count("Sport_Res")));
    }

    /// <summary>
    /// Entry costs 20 energy and the win brings 25 crystals, yet the mine must not be remembered as
    /// the previous episode type.
    /// </summary>
    [Fact]
    public void The_gem_mine_holds_its_crystals_and_is_not_the_battle_started_last()
    {
        int crystals = Count("Crystals_Res");
        int energy = Count("Energy_Res");
        Enter(Get<GemFarmMode>().TryStart);
        Assert.Equal(energy - 20, Count("Energy_Res"));
        Assert.True(new Pilot(Tester).PlayRun().Won);
        Assert.Equal((crystals + 25, EpisodeType.None), (Count("Crystals_Res"), Get<LevelPassStatisticModule>().PrevEpisodeType));
    }
}

public sealed class ArenaDifficultyTests : RushTest
{
    ArenaRushModule Arena => Game.Get<ArenaRushModule>();

    /// <summary>
    /// Each lock allows the sweep of the current difficulty only, so raising the difficulty closes
    /// it again until the next lock opens. The order of the three locks therefore matters.
    /// </summary>
    [Fact]
    public void A_difficulty_can_be_swept_once_the_next_one_is_open_and_the_last_by_its_own_lock()
    {
        foreach (string id in new[] { "Won_E08_Lock", "Won_E11_Lock", "Won_E12_Lock" })
        {
            Assert.False(Arena.CanSweepDifficulty);
            Game.Get<LocksResolver>().ForceOpen(Game.Get<DefinitionsProvider>().Get<ByLvlLockCondition>(id));
            Assert.True(Arena.CanSweepDifficulty);
            Arena.IncrementDifficulty();
        }
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void Only_a_higher_difficulty_makes_its_foes_for_more_might_than_the_player_has(int difficulty, bool isRaised)
    {
        var might = Game.Get<MightModule>();
        // Difficulty starts at 1, so a target of 3 takes two increments and a target of 1 takes
        // none.
        for (int i = 1; i < difficulty; i++) Arena.IncrementDifficulty();
        Enter(Game.Get<ArenaRushMode>().TryStart);
        float ownFoes = Game.Get<MightConfig>().UseFormula(might.GetCurrentMight().defaultMight, FormulaType.A, defaultPlayerHp: 1);
        Assert.Equal(isRaised, might.GetEffectByPlayerMight(Game.Get<BattleRunData>(), FormulaType.A, useBaseMight: false) > ownFoes);
    }
}
