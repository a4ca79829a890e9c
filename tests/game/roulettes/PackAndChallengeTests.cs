using Moments;
using Tests.Game.Quests;

namespace Tests.Game.Roulettes;

public sealed class PremiumPackTests : QuestTest
{
    PremiumPackModule Packs => Game.Get<PremiumPackModule>();

    [Fact]
    public void Every_tenth_box_is_epic_and_the_fiftieth_holds_the_chosen_weapon()
    {
        var claims = Record<RewardsClaimedEvent>();
        var opened = Record<PremiumPackOpenedEvent>();
        Ledger.TakeAllSilently(Res(Crystals));
        Assert.False(Packs.TryOpen(1));
        Ledger.Add(Crystals, 2400);
        Ledger.Add("Token_Res", 21);
        var chosen = Packs.GetLegendaryRewardsList()[2];
        Assert.False(Packs.SelectLegendaryReward(new(chosen)));
        Assert.True(Packs.SelectLegendaryReward(chosen));

        for (int tens = 0; tens < 5; tens++) Do(() => Assert.True(Packs.TryOpen(10)));

        var items = claims.SelectMany(claim => claim.rewards).Where(reward => reward.Resource is IUnStackableItem).ToArray();
        Assert.Equal((51, 5, 50), (items.Length, items.Count(item => item.Grade == Grade.Epic), opened.Count));
        Assert.Equal(chosen.Id, items.Single(item => item.Grade == Grade.Legendary).Id);
        Assert.Equal(((0, 0), 0, 1), (Packs.GetOpenPoints(), Ledger.Count(Crystals), Ledger.Count("Token_Res")));
    }

    [Fact]
    public void What_became_due_is_given_at_the_window_and_its_mark_returns_only_after_being_short()
    {
        var claims = Record<RewardsClaimedEvent>();
        Game.Get<PremiumPackState>().epicOpenPoints = 23;
        Ledger.Add(Crystals, 60);
        Assert.True(Packs.ShouldShowPoi);
        Game.Tester.Open<PremiumPackWindow>();
        Assert.Equal((2, 3, false), (claims.Single().rewards.Count(), Packs.GetOpenPoints().Epic, Packs.ShouldShowPoi));

        Ledger.TrySpend(Crystals, Ledger.Count(Crystals));
        Ledger.Add(Crystals, 60);
        Assert.True(Packs.ShouldShowPoi);
    }
}

public sealed class ChallengeTests : QuestTest
{
    const string Grease = "Grease_Res", Door = "SpringCleaning";

    ExtraItemBattlePassModule Rota => Game.Get<ExtraItemBattlePassModule>();

    [Fact]
    public void The_dip_has_one_advertisement_a_day_and_its_last_level_repeats()
    {
        var dip = Game.Get<ExtraItemRouletteModule>();
        Do(() => Assert.True(dip.TryClaimFreeTickets() && !dip.TryClaimFreeTickets()));
        Assert.True(dip.TryGetRandomizedReward(byAd: true, out _));
        Assert.False(dip.TryGetRandomizedReward(byAd: true, out _) || dip.TryRaiseLevel());
        SkipDays(1);
        Assert.True(dip.CanRollByAd);

        Ledger.Add("Token_Res", 67);
        foreach (int rolls in new[] { 11, 20, 41 })
        {
            for (int roll = 0; roll < rolls; roll++) Assert.True(dip.TryGetRandomizedReward(byAd: false, out _));
            Do(() => Assert.True(dip.TryRaiseLevel()));
        }
        Assert.Equal((0, 40, 4), dip.GetLevelProgress());
        Assert.False(dip.TryGetRandomizedReward(byAd: false, out _));
    }

    [Theory]
    [InlineData("closed")]
    [InlineData("killed")]
    public void Reels_that_are_cut_short_give_their_prize_once_and_block_nothing(string ending)
    {
        Ledger.Add("Token_Res", 1);
        var window = Game.Tester.Open<ExtraItemRouletteWindow>();
        Game.Tester.TapRoll();
        Assert.Equal((0, 0), (Ledger.Count("Token_Res"), Ledger.Count("RubberDuck_Extra")));

        if (ending == "closed") Do(window.Close);
        else
        {
            Game.Get<SafeFolder>().Flush();
            using var killed = Game;
            Game = killed.AfterKill();
        }
        Game.Tester.Wait(4);
        Game.Tester.Tap("Take all apart");
        Assert.Equal((0, 0), (Ledger.Count("Token_Res"), Ledger.Count("RubberDuck_Extra")));
        Assert.Equal("Fluff_Res", Assert.Single(Game.Tester.Find<UI.Inventory.ExtraItemRewardsWindow>().GetItems()).Id);
    }

    [Fact]
    public void The_reels_stop_at_what_was_won()
    {
        Game.Tester.Open<ExtraItemRouletteWindow>();
        Do(() => Ledger.Add("Token_Res", 1));       // in place of the advertisement
        Game.Tester.Wait();
        Game.Tester.TapRoll();
        Game.Tester.Wait(2.6f);
        var shown = Game.Tester.Find<SlotMachine>().FindAll<HeroRouletteCarousel>().Select(reel => reel.Current);
        var won = Game.Get<DefinitionsProvider>().GetAllOf<ExtraItemRouletteConfig>().First().FirstHeroRouletteReward!;
        Assert.Equal(won.IconsToDisplay.Order(), shown.Order());
    }

    [Fact]
    public void Only_grease_that_is_spent_while_the_challenge_is_open_counts_and_the_clock_waits_for_the_last_task()
    {
        Ledger.Add(Grease, 100);
        Ledger.TrySpend(Grease, 10);
        Dock.OpenDoors(Door);
        Ledger.Add(Grease, 30);
        Ledger.TrySpend(Grease, 25);
        SkipDays(30);
        Assert.Equal((25, 30, false), (Rota.Points, Rota.GetCurrentPointsToUnlock(), Rota.TryGetTimeUntilReset(out _)));

        Game.Tester.CloseAllPopUps();
        Game.Tester.Open<ExtraItemQuestsWindow>();
        FinishTasks();
        Game.Tester.TakeRewards();
        Game.Tester.Wait();
        var windows = Game.Get<UiWindowsManager>();
        Assert.True(windows.IsActive<ExtraItemBattlePassWindow>() && windows.Top is ExtraDoubleBattlePassOfferWindow);
        Assert.Equal(14, Math.Ceiling(Rota.GetTimeUntilReset().TotalDays));
    }

    [Fact]
    public void A_season_that_ended_while_the_game_was_closed_is_mailed_and_leaves_nothing_behind()
    {
        Dock.OpenDoors(Door);
        Ledger.Add(Grease, 20);
        Ledger.TrySpend(Grease, 20);
        FinishTasks();
        Do(() => Rota.Claim(2, BattlePassType.Free));
        Rota.MarkBattlePassBought(Rota.GetBPShopData().Super);

        ComeBack(30, account => account.OpenDoors(Door));
        Game.Tester.Wait();
        Assert.Equal(["300 Coins, 4 SpareKey, 10 Fluff, 10 Fluff"], Letters);
        Assert.Equal((0, false), (Rota.Points, Rota.IsPurchased(BattlePassType.SuperBattlePass)));
        Assert.Equal(12, Math.Round(Rota.GetTimeUntilReset().TotalDays));
    }

    [Fact]
    public void The_tasks_of_the_pond_count_from_when_its_offer_was_shown()
    {
        var offer = Game.Get<HeroRouletteOffer>();
        var cheer = offer.Tasks.Single(task => task.Id == "PondCheer_Task");
        Dock.Repeat<Battle.EnemyKilledEvent>(5);
        Game.Tester.OpenOffer(offer.Id);
        Dock.Repeat<Battle.EnemyKilledEvent>(7);
        ComeBack(1);
        Dock.Repeat<Battle.EnemyKilledEvent>(1);
        Assert.Equal(8, Game.Get<HeroRouletteModule>().Tasks.GetProgress(cheer).Current);
    }

    [Fact]
    public void Tickets_that_were_bought_are_paid_back_once_the_goose_has_gone()
    {
        Game.Tester.OpenOffer("GoldenGoose_Offer");
        var shop = Game.Get<ShopModule>();
        foreach (string id in new[] { "GoldTicket1_Shop", "GoldTicket2_Shop" })
            Do(() => shop.Process(Game.Get<DefinitionsProvider>().Get<ByRealShopData>(id)));
        ComeBack(3);
        Assert.Equal((5, 0), (Ledger.Count("GoldTicket_Res"), Letters.Length));
        Ledger.TrySpend("GoldTicket_Res", 4);
        ComeBack(7);
        ComeBack(0);
        Assert.Equal(["80 Crystals"], Letters);
        Assert.Equal(0, Ledger.Count("GoldTicket_Res"));
    }

    void FinishTasks()
    {
        var tasks = Game.Get<ExtraItemQuestModule>().Tasks;
        foreach (var task in tasks.Tasks)
        {
            Game.Get<ExtraItemQuestState>().progresses[task.Id] = task.neededCount;
            Do(() => tasks.Claim(task));
        }
    }
}
