using Core.Advertisement;
using Platform.Ads;
using UI;

namespace Moments;

/// <summary>Sits through advertisements.</summary>
public static class Viewer
{
    /// <summary>Taps an ad button, the first on the screen unless one is named, and watches the break to its end.</summary>
    public static void WatchAd(this Tester tester, AdvertisementContainer? button = null)
    {
        tester.Tap((button ?? tester.Find<AdvertisementContainer>()).AdsButton);
        tester.SitThroughBreak();
    }

    /// <summary>For a break that has been asked for already.</summary>
    public static void SitThroughBreak(this Tester tester)
    {
        tester.AwaitBreak();
        tester.WaitUntil(() => !tester.Get<AdvertisementManager>().IsBusy);
        tester.Wait();
    }

    public static AdBreak AwaitBreak(this Tester tester)
    {
        tester.WaitUntil(() => tester.Break() != null);
        return tester.Break()!;
    }

    public static AdBreak? Break(this Tester tester) => tester.Game.Canvas.Children.OfType<AdBreak>().FirstOrDefault(card => card.Alive);
}
