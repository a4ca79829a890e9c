/*
 * Covers the club card, with its daily claims, perks and expiry, and the shelf of discounted slots
 * that comes with it. Purchases go through Customer's Buy or through the window's buttons, and the
 * clock is moved to reach the next claim, roll or end of the card.
 */
using Moments;

namespace Tests.Game.Shop;

public sealed class ClubTests : Customer
{
    /// <summary>
    /// Looked up on each use, because Restart replaces Game and a kept reference would still point
    /// into the old one.
    /// </summary>
    VipCardModule Club => Game.Get<VipCardModule>();
    VIPShopModule Shelf => Game.Get<VIPShopModule>();

    [Fact]
    public void A_member_claims_once_a_day_and_has_his_perks_for_thirty_days_from_his_last_purchase()
    {
        int Cap() => Game.Get<RestorableResourcesModule>().GetMaxCount(Def<Data.GameResources.RestorableGameResource>("Energy_Res"));
        int cap = Cap();
        int energy = Count("Energy_Res");
        Tester.Do(Club.TryClaimDailyRewards);
        Buy(Game.Get<VIPCardConfig>());
        Assert.Equal((cap + 20, energy + 20, true), (Cap(), Count("Energy_Res"), Game.Get<NoAdsPerk>().IsActive));
        for (int day = 1; day <= 3; day++)
        {
            Tester.Do(Club.TryClaimDailyRewards);
            Tester.Do(Club.TryClaimDailyRewards);
            Tester.Do(() => Assert.Equal((true, false), (Club.TryClaimBossRushDailyRewards(), Club.TryClaimBossRushDailyRewards())));
            Assert.Equal((day, true), (Count(Earplugs), Club.CanClaimSupplyRunDailyReward));
            NextDay();
        }

        Restart();
        Assert.True(Club.CanClaim);
        energy = Count("Energy_Res");
        Buy(Game.Get<VIPCardConfig>());
        // A second purchase starts the thirty days afresh instead of adding to what was left, and
        // gives no energy this time. Only whole days are counted, hence 29 right after buying.
        Assert.Equal((29, energy), (Club.DaysLeftForCard, Count("Energy_Res")));
        NextDay(29.9);
        Assert.Equal((true, 0), (Club.IsCardActive, Club.DaysLeftForCard));
        int updates = 0;
        Game.Get<EventBroker>().Listen<VipCardUpdateEvent>(_ => updates++);
        // The day starts at 01:00, so 29.9 days later it is 22:36 and the card has 2.4 hours left.
        // 1.5 hours lead to 00:06, and the next hour crosses the end of the card, which must send
        // exactly one update.
        Game.Later(TimeSpan.FromHours(1.5));        // past midnight, which is an update of its own
        updates = 0;
        Game.Later(TimeSpan.FromHours(1));
        Assert.Equal((1, cap, false, false), (updates, Cap(), Club.CanClaim, Game.Get<NoAdsPerk>().IsActive));
        Assert.Equal((1, false), Club.MaxStageCountModifier.Single());
    }

    [Fact]
    public void A_slot_that_was_bought_still_shows_what_it_held()
    {
        Game.Host.Scenes.Scope.GrowRich(5000);
        for (int slot = 0; slot < Shelf.SlotCount; slot++)
        {
            var item = Shelf.GetVIPShopData(slot).Item!;
            string Shown() => string.Join(", ", ShopModule.Preview(item).Select(gift => $"{gift.Count} {gift.Id} {gift.Grade}"));
            string before = Shown();
            Tester.Do(() => Assert.True(Shelf.TryBuy(slot)));
            Assert.Equal(before, Shown());
        }
    }

    [Fact]
    public void The_club_s_window_sells_at_the_price_of_a_sale_that_nobody_has_opened_yet()
    {
        var sale = Def<BundleOfferBase>("ClubSale_Offer");
        Game.Get<LocksResolver>().ForceOpen(sale.@lock!);
        Tester.Open<MonthlyCardsWindow>();
        Assert.Equal(sale, Tester.Find<VipSaleShopElement>().Item);
    }

    [Fact]
    public void A_slot_is_sold_once_a_roll_at_its_discount()
    {
        var (item, sale, _) = Shelf.GetVIPShopData(5);
        Assert.Contains(sale, new[] { 10, 15, 20, 25, 30 });
        SetCount(Crystals, 500);
        Assert.False(Buy(item!));
        Tester.Open<MonthlyCardsWindow>();
        var slot = Tester.ButtonFor(item!.Id);
        Tester.Tap(slot);
        Tester.TakeRewards();
        Tester.Tap(slot);
        Restart();
        // TryBuy runs before Count, so the refused purchase is shown to take nothing. At a sale of
        // 25, for example, 120 becomes 90 and 410 crystals remain.
        Assert.Equal((false, 500 - VIPShopModule.Discounted(120, 1, sale)), (Shelf.TryBuy(5), Count(Crystals)));
        NextDay(3);
        Assert.Equal((false, 23), (Shelf.GetVIPShopData(5).WasBought, Shelf.TimeLeft.Hours));
    }

    /// <summary>
    /// Fractions are dropped, not rounded: 3 less 10 percent is 2.7 and costs 2. In single
    /// precision 1 - 0.85 falls just below 0.15, so 100 costs 14; computing in double would give 15
    /// and change the price.
    /// </summary>
    [Fact]
    public void Discounts_are_cut_off_in_single_precision()
    {
        (uint Price, float Scale, int Sale, int Expected)[] table =
            [(100, 1, 35, 65), (100, 2, 35, 130), (100, 1, 85, 14), (10, 1, 35, 6), (3, 1, 10, 2)];
        Assert.All(table, row => Assert.Equal(row.Expected, VIPShopModule.Discounted(row.Price, row.Scale, row.Sale)));
    }
}
