namespace Moments;

/// <summary>Sits through advertisements.</summary>
public static class Viewer
{
    /// <summary>Taps an ad button, the first on the screen unless one is named, and watches the break to its end.</summary>
    public static void WatchAd(this Tester tester, AdvertisementContainer? button = null)
    {
        tester.WaitForAd();
        tester.Tap((button ?? tester.Find<AdvertisementContainer>()).AdsButton);
        tester.SitThroughBreak();
    }

    /// <summary>The first advertisement is loaded a moment after the start.</summary>
    public static void WaitForAd(this Tester tester)
    {
        bool ready = false;
        tester.WaitUntil(() =>
        {
            tester.Do(() => ready = tester.Get<AdvertisementManager>().IsRewardedReady());
            return ready;
        });
    }

    /// <summary>For a break that has been asked for already.</summary>
    public static void SitThroughBreak(this Tester tester)
    {
        tester.AwaitBreak();
        var ads = tester.Get<AdvertisementManager>();
        tester.WaitUntil(() => !ads.IsBusy || tester.Break() == null && tester.Offer() != null);
        tester.DeclineAnyOffer();       // it follows every fifth break that came unasked
        tester.WaitUntil(() => !ads.IsBusy);
        tester.Wait();
    }

    /// <summary>Waits for a break to begin, and declines the offer that may come before it.</summary>
    public static AdBreak AwaitBreak(this Tester tester)
    {
        tester.DeclineAnyOffer();
        tester.WaitUntil(() => tester.Break() != null);
        return tester.Break()!;
    }

    public static AdBreak? Break(this Tester tester) => tester.Game.Canvas.FindAll<AdBreak>().FirstOrDefault(card => card.Alive);

    static NoAdsOfferWindow? Offer(this Tester tester) =>
        tester.Get<UiWindowsManager>().Get<NoAdsOfferWindow>() is { Open: true } offer ? offer : null;

    static void DeclineAnyOffer(this Tester tester)
    {
        if (tester.Offer() is { } offer) tester.Do(offer.AdsButton.Click);
    }
}
