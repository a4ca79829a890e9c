/*
 * Checks the boss meeting: how a fight is scored, what the score pays, and what happens to both
 * when the event ends. Most fights go through TakeHalf, which beats one of two bosses and leaves
 * the run without free revives, so that the next fall ends it. The score is read from the
 * BossRushModule after a defeat, a restart or a jump of the clock. The last test spends the
 * event's currency in its shop.
 */
using Moments;

namespace Tests.Game.Modes;

public class BossRushTests : RushTest
{
    const string Memo = "Memo_Res";

    /// <summary>
    /// The module is looked up on each use, so after a test puts a restarted game into Game, this
    /// reads from the new one.
    /// </summary>
    BossRushModule Meeting => Game.Get<BossRushModule>();
    BossConfig Crabby => Game.Get<DefinitionsProvider>().Get<BossConfig>("OldCrabby_Boss");

    /// <summary>Two bosses come in, and one of them is beaten.</summary>
    void TakeHalf()
    {
        var template = Game.Get<DefinitionsProvider>().Get<EnemyTemplate>("OldCrabby_Enemy");
        // Spare revives keep the hero from losing while the bosses come in. They go back to 0 at
        // the end, or the fall that the tests cause next would not end the run.
        Game.Get<BattleRunData>().freeRevives = 99;
        Tester.Do(() => Array.ForEach([-3, 3], x => Game.Get<EnemyFactory>().Spawn(template, new(x, 0, -8))));
        // The list is taken once and then polled, so the wait relies on it following the container
        // as bosses arrive.
        var bosses = Game.Get<EnemiesContainer>().GetAvailableBosses;
        Tester.WaitUntil(() => bosses.Count == 2);
        Tester.Wait(0.1f);
        Tester.KnockOut(bosses[0]);
        Game.Get<BattleRunData>().freeRevives = 0;
    }

    /// <summary>
    /// Half of the bosses at difficulty 3 score 150. That reaches the reward at 100, which can be
    /// claimed once, but not the one at 200.
    /// </summary>
    [Fact]
    public void A_lost_fight_scores_its_share_of_all_bosses_and_the_record_pays_once()
    {
        Enter(() => Game.Get<BossRushMode>().TryStart(Crabby, difficulty: 3));
        Assert.True(Game.Get<MightModule>().GetEffectByPlayerMight(Game.Get<BattleRunData>(), FormulaType.B, useBaseMight: false) < 1);
        TakeHalf();
        Assert.Equal("150", Game.Get<Level>().LevelScenario.ProgressData.Text);
        Tester.Fall();
        Tester.GoHome();
        Assert.True(Windows.IsActive<BossRushWindow>());
        Assert.Equal((150, 0.625f), (Meeting.GetRecord(Crabby), Meeting.GetProgress()));
        Tester.Do(() => Assert.Equal([true, false, false], Array.ConvertAll([100, 100, 200], Meeting.TryClaimProgressReward)));
        Assert.Equal(20, Count(Memo));
        Assert.Equal(new(0, 1, 150, 0), Meeting.GetScoreStatisticWithSaveRecord());
    }

    [Fact]
    public void A_game_that_is_closed_while_a_revive_is_offered_keeps_the_score()
    {
        Enter(() => Game.Get<BossRushMode>().TryStart(Crabby, difficulty: 3));
        TakeHalf();
        // The hero is down and the revive is still undecided when the game restarts, so the score
        // has to be stored by the fall and not by the end of the run.
        RunMoment.KnockOut(Tester);
        Game = Game.Restart();
        Assert.Equal(150, Meeting.GetRecord(Crabby));
    }

    /// <summary>
    /// Three days pass during the fight, which ends the meeting. Its rewards may still be collected
    /// but no new fight starts. Nine days later the config, the record and the boss's might are all
    /// gone.
    /// </summary>
    [Fact]
    public void A_meeting_that_ends_during_the_fight_is_cleared_after_it()
    {
        var late = Meeting.BossRushTemporaryEventConfig!.BossConfigsWithDelay[1].BossConfig;
        Assert.False(Game.Get<BossRushMode>().TryStart(late, 1));
        Enter(() => Game.Get<BossRushMode>().TryStart(Crabby, 1));
        Game.Later(TimeSpan.FromDays(3));
        TakeHalf();
        Tester.Fall();
        Tester.GoHome();
        Assert.True(Meeting.HasRewardsWaiting(Crabby) && Windows.IsActive<BossRushWindow>());
        Assert.False(Game.Get<BossRushMode>().TryStart(Crabby, 1));
        Game.Later(TimeSpan.FromDays(9));
        Tester.Wait(1.1f);
        Assert.False(Windows.Get<BossRushWindow>()!.Find<CountdownView>()!.Active);         // the next one is overdue, not "in 0:00"
        Tester.CloseAllPopUps();
        Assert.Equal((null, 0, default),
            (Meeting.BossRushTemporaryEventConfig, Meeting.GetRecord(Crabby), Game.Get<MightModule>().GetBossMight(Crabby.Id)));
    }

    [Fact]
    public void Shelves_open_by_spending_goods_come_back_daily_and_the_next_event_takes_all()
    {
        var shop = Game.Get<BossShopModule>();
        bool Buy(string goods)
        {
            bool bought = false;
            Tester.Do(() => bought = Game.Get<ShopModule>()
                .Process(Game.Get<DefinitionsProvider>().Get<ByInGameBossShopData>($"Meeting{goods}_Shop")));
            return bought;
        }
        Ledger.Add(Memo, 500);
        // ConvertAll buys in the listed order, which the result depends on. Energy is refused
        // until coupons, coins and sandwiches have been paid for, and the second coupons fail
        // because they are sold once a day.
        Assert.Equal([false, true, false, true, false, true, true],
            Array.ConvertAll(["Energy", "Coupons", "Coupons", "Coins", "Energy", "Sandwiches", "Energy"], Buy));
        Assert.Equal((2, (85, 150)), (shop.GetLastUnlockedLevel(), shop.GetLevelPointBorders(3)));
        Game.Later(TimeSpan.FromDays(1));
        Assert.True(Buy("Coupons"));
        bool SellsMemos() => Game.Get<ShopModule>().CanSell(Tester.Def<BossShopData>("MemosFew_Shop"));
        Assert.True(SellsMemos());
        // Three days after the start the event is over: its currency can no longer be bought, what
        // was left is taken, and the shelves are back at level 1.
        Game.Later(TimeSpan.FromDays(2));
        Assert.False(SellsMemos());
        Tester.CloseAllPopUps();
        Assert.Equal((0, 1), (Count(Memo), shop.GetLastUnlockedLevel()));
    }
}
