using UI.DailyRewards;
using UI.DonateQuest;
using UI.FirstPurchase;
using UI.Shop;

namespace Moments;

public sealed class CalendarsForRegularsMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.Open<DailyRewardsWindowForOldies>();
        tester.Snap("calendar");
        tester.Back();
        tester.TakeRewards();
        tester.Open<ThreeDaysOfferWindowForOldies>();
        tester.Snap("offer");
        tester.BuyInStore(tester.ButtonFor("ThreeDays_Offer"));
        tester.Tap("CLAIM");
        tester.TakeRewards();
    }
}

public sealed class FirstPurchaseMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.Open<FirstTopUpWindow>();
        tester.Snap("teaser");
        tester.Tap("To the shop");
        tester.BuyInStore(tester.Find<ByRealShopElement>(button => button.Item?.Id == "CrystalJar1_Shop"));
        tester.TakeRewards();
        tester.Back();
        tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<FirstPurchaseWindow>);
        tester.Wait(1);
    }
}

public sealed class TipJarMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.Open<MetaShopWindow>();
        tester.BuyInStore(tester.ButtonFor("CrystalJar3_Shop"));
        tester.TakeRewards();
        tester.Open<DonateQuestWindow>();
        tester.Tap("CLAIM");
        tester.TakeRewards();
    }
}
