using Data.Episodes;
using Data.Locks;
using Meta.ArenaRush;
using Meta.LevelPassStatistic;
using Meta.Locks;
using Modes;
using Moments;
using UI.Modes;

namespace Tests.Game.Modes;

public sealed class ArenaRushTests : ModeTest
{
    ArenaRushModule Arena => Get<ArenaRushModule>();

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
        Game.Later(TimeSpan.FromDays(-1));
        Assert.False(Get<ArenaRushMode>().TryStart());
        Game.Later(TimeSpan.FromDays(2));
        Game = Game.Restart();
        Assert.Equal(2, Count("Sport_Res"));
    }

    [Fact]
    public void The_floor_holds_about_the_prize_that_the_window_names()
    {
        Arena.IncrementDifficulty();
        int promised = Get<ArenaRushMode>().Gold.Count, before = Count("Coins_Res");
        Enter(Get<ArenaRushMode>().TryStart);
        Tester.Hero().SetInvulnerability(float.MaxValue);
        Assert.True(new Pilot(Tester).PlayRun().Won);
        Assert.InRange(Count("Coins_Res") - before, promised * 0.9, promised * 1.2);

        Tester.Wait(1);
        Tester.GoHome();
        Assert.True(Windows.IsActive<ArenaRushWindow>());
    }

    [Fact]
    public void A_member_who_has_won_sweeps_a_difficulty_once_the_next_one_is_open()
    {
        JoinClub();
        Tester.CloseAllPopUps();
        Assert.False(Arena.CanSweepDifficulty);
        foreach (string id in new[] { "Won_E04_Lock", "Won_E08_Lock" }) Get<LocksResolver>().ForceOpen(All.Get<ByLvlLockCondition>(id));
        Get<LevelPassStatisticModule>().OnLevelWin("SportsDay_Level", starsCount: 0, silence: true, EpisodeType.ArenaRush);
        int promised = Get<ArenaRushMode>().Gold.Count, before = Count("Coins_Res");
        Tester.Do(() => Windows.Show<ArenaRushWindow>());
        Tester.Wait();
        Tester.Tap("SKIP");
        Tester.Tap("SEND");
        Assert.Equal((before + promised, 1), (Count("Coins_Res"), Count("Sport_Res")));
    }

    [Fact]
    public void The_gem_mine_holds_its_crystals_and_is_not_the_battle_started_last()
    {
        var (crystals, energy) = (Count("Crystals_Res"), Count("Energy_Res"));
        Enter(Get<GemFarmMode>().TryStart);
        Assert.Equal(energy - 20, Count("Energy_Res"));
        Assert.True(new Pilot(Tester).PlayRun().Won);
        Assert.Equal((crystals + 25, EpisodeType.None), (Count("Crystals_Res"), Get<LevelPassStatisticModule>().PrevEpisodeType));
    }
}
