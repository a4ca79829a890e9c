/*
 * Follows two banks that take daily turns: Piglet_Shop collects crystals from stages played,
 * Hog_Shop collects coins as they are earned. Battle progress is noted by AddProgressInBattle and
 * counted in by CommitProgress, and buying the bank pays out what it holds. The tests rely on
 * starting with Piglet_Shop, and NextBank passes the turn.
 */
using Moments;

namespace Tests.Game.Shop;

public sealed class PiggyBankTests : Customer
{
    public PiggyBankTests()
    {
        // The base constructor has already set the date. With two banks in turn, one more day is
        // enough to reach the wanted one.
        if (Banks.ActiveBank?.Id != "Piglet_Shop") NextBank();
    }

    PiggyBanksModule Banks => Game.Get<PiggyBanksModule>();

    [Fact]
    public void The_banks_take_turns_fill_to_their_limits_and_pay_once()
    {
        // The bank starts at 10 and gains 3 a stage: 10 + 1.5 * 3 = 14.5, cut to 14. The later 100
        // stages run into its limit of 60.
        Banks.AddProgressInBattle(1.5f);
        Restart();          // before any screen has counted it in
        Assert.Equal(14, Banks.GetCurrentResCount());
        Banks.AddProgressInBattle(100);
        Assert.Equal((true, 14, 60), (Banks.CommitProgress(out int before), before, Banks.GetCurrentResCount()));

        Tester.CloseAllPopUps();
        SetCount(Crystals, 0);
        Tester.Open<PiggyBankWindow>();
        List<string> sources = [];
        Game.Host.Scenes.Scope.Listen<RewardsClaimedEvent>(claimed => sources.Add(claimed.source));
        Tester.BuyInStore(Tester.ButtonFor("Piglet_Shop"));
        Tester.Wait(1);
        Assert.Equal(["PiggyBankOffer"], sources);
        Assert.Equal((60, null, false), (Count(Crystals), Banks.ActiveBank, Windows.IsActive<PiggyBankWindow>()));
        Assert.False(ShopModule.CanSell(Def<PiggyBank>("Piglet_Shop")));

        NextBank();
        int start = Banks.GetCurrentResCount();
        Banks.AddProgressInBattle(3);
        Game.Get<GameResourcesModule>().Add(Coins, 25);
        Game.Get<GameResourcesModule>().TrySpend(Coins, 10);
        // Only the 25 coins earned count for this bank: the three stages add nothing, and spending
        // 10 takes nothing away.
        Assert.Equal(("Hog_Shop", false, start + 25), (Banks.ActiveBank!.Id, Banks.CommitProgress(out _), Banks.GetCurrentResCount()));
        // The largest int tests that the sum stops at the limit instead of overflowing.
        Game.Get<GameResourcesModule>().Add(Coins, int.MaxValue);
        Assert.Equal((int)(1200 * Game.Get<RewardsApplier>().GetRewardMultiplier(Banks.ActiveBank!.resource, RewardSource.PiggyBankOffer)),
            Banks.GetCurrentResCount());
        // The bank that was sold comes back with its starting 10, not with the 60 it paid out.
        NextBank();
        Assert.Equal(("Piglet_Shop", 10), (Banks.ActiveBank!.Id, Banks.GetCurrentResCount()));
    }

    [Fact]
    public void A_bank_that_is_delivered_after_its_turn_pays_what_it_held_and_leaves_the_next_alone()
    {
        Banks.AddProgressInBattle(5);
        Banks.CommitProgress(out _);
        SetCount(Crystals, 0);
        Tester.Open<PiggyBankWindow>();
        Tester.Tap(Tester.ButtonFor("Piglet_Shop"));
        Game.Later(TimeSpan.FromDays(1));       // midnight passes while the store asks
        Tester.Wait(1);
        Tester.Tap("Pretend to pay");
        // The purchase belongs to the bank that was tapped, so it pays 10 + 5 * 3 = 25 although
        // the turn has passed to the other bank.
        Assert.Equal((25, "Hog_Shop", false), (Count(Crystals), Banks.ActiveBank?.Id, Game.Get<IStoreManager>().InProcess));
    }

    [Fact]
    public void A_bank_boasts_only_when_it_holds_more_than_the_shop_gives_for_the_same_money()
    {
        // The calls run from left to right on the same bank, so their order matters. 43 against 40
        // is 107.5 percent, shown without its fraction; at an equal amount there is no label.
        Assert.Equal((null, "107%"), (Boast(stages: 10), Boast(stages: 1)));        // 40 crystals, as in the first jar, then 43
        Game.Host.Scenes.Scope.ForceOpen("Won_E05_Lock");                           // coins come in greater numbers, in the shop as well
        NextBank();
        Game.Get<GameResourcesModule>().Add(Coins, int.MaxValue);
        Assert.Equal("150%", Boast(stages: 0));

        string? Boast(int stages)
        {
            Banks.AddProgressInBattle(stages);
            Banks.CommitProgress(out _);
            var texts = Tester.Open<PiggyBankWindow>().FindAll<Text>();
            return texts.FirstOrDefault(text => text.ActiveInTree && text.Value.EndsWith('%'))?.Value;
        }
    }

    /// <summary>No bank adds anything to a first purchase today, but any item may.</summary>
    [Fact]
    public void A_button_shows_what_the_first_purchase_adds_until_that_was_made()
    {
        var button = Tester.Open<PiggyBankWindow>().Find<ByRealShopElement>()!;
        Tester.Do(() => button.Setup(Def<ByRealShopData>("CrystalJar1_Shop")));
        Tester.Wait(0.5f);
        Assert.True(button.Find<FirstPurchaseReward>()!.Active);
        Tester.BuyInStore(button);
        Tester.TakeRewards();
        Tester.Wait(0.5f);
        Assert.False(button.Find<FirstPurchaseReward>()!.Active);
    }

    void NextBank()
    {
        NextDay();
        Tester.CloseAllPopUps();
    }
}
