/*
 * Walks a customer through gifts, offers and purchases, taking pictures on the way. Each moment
 * begins by closing the pop-ups, opens its windows through the Shopping helpers and pays with
 * BuyInStore. TakeRewards follows wherever a purchase or claim may put a rewards window in front,
 * because the next tap or Back is meant for the window beneath.
 */
namespace Moments;

public sealed class CalendarsForRegularsMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Open<SevenDaysEventQuestWindowForOldies>();
        tester.Snap("tasks");
        tester.Back();
        tester.Open<DailyRewardsWindowForOldies>();
        tester.Snap("calendar");
        tester.Back();
        // Rewards may lie over the dock once the calendar is left; they go before the offer opens.
        tester.TakeRewards();
        tester.Open<ThreeDaysOfferWindowForOldies>();
        tester.Snap("offer");
        // The offer pays out in two steps: the purchase only makes it ready, and CLAIM hands it
        // over.
        tester.BuyInStore(tester.ButtonFor("ThreeDays_Offer"));
        tester.Tap("CLAIM");
        tester.TakeRewards();
    }
}

public sealed class FirstPurchaseMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Open<FirstTopUpWindow>();
        tester.Snap("teaser");
        tester.Tap("To the shop");
        // Looks for the element that sells for real money, by the item's id. The shop was reached
        // by a tap and not by Open, so nothing has waited for it here.
        tester.BuyInStore(tester.Find<ByRealShopElement>(button => button.Item?.Id == "CrystalJar1_Shop"));
        tester.TakeRewards();
        // The shop has to be left first: the window for the first purchase is awaited after that.
        tester.Back();
        tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<FirstPurchaseWindow>);
        tester.Wait(1);
    }
}

public sealed class TipJarMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Open<MetaShopWindow>();
        // This purchase comes before the tip jar is opened, so that there is something to claim in
        // it.
        tester.BuyInStore(tester.ButtonFor("CrystalJar3_Shop"));
        tester.TakeRewards();
        tester.Open<DonateQuestWindow>();
        tester.Tap("CLAIM");
        tester.TakeRewards();
    }
}

/// <summary>Mira joins for crystals.</summary>
public sealed class HeroForSaleMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        var mira = tester.Def<PlayerData>("Mira_Hero");
        tester.Open<MetaShopWindow>();
        tester.Reveal(tester.Find<SkinShopView>());
        tester.Snap("shelf");
        tester.Back();
        // The preview is set while the window is being shown, so it opens on Mira and the price
        // tapped below is hers.
        tester.Open<SkinSelectWindow>(w => w.PreviewSkin = mira);
        tester.Snap("crew");
        tester.Tap(tester.Find<ByInGameShopElement>());
        // Checks that the purchase also put her on. With zero seconds allowed, this must hold as
        // soon as the tap is over.
        tester.WaitUntil(() => tester.Get<PlayerSkinsModule>().GetCurrentSkin() == mira, seconds: 0);
    }
}

public sealed class BuyConfirmationMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        // The price is 100 coins, but nothing is paid: the moment ends with the question open.
        var price = new PriceData(tester.Def<GameResourceBase>("Coins_Res"), 100);
        tester.Open<MultiBuyWindow>(w => w.SetParameters(
            new("Side Room", "Unlock", "Somebody has left the light on.", PriceType.Resources, price, "key", null)));
    }
}
