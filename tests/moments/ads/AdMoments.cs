/*
 * Shows the ad button in several sizes and states, and then the breaks themselves, as scenes that
 * a Tester plays. AdButtonsMoment opens AdButtonsWindow, whose buttons report to its Rewards list,
 * watches one advertisement and then hands out skip tickets. AdBreaksMoment puts breaks straight
 * on the canvas, one for each local advertiser, without any button.
 */
namespace Moments;

/// <summary>The ad button in its sizes and states.</summary>
public sealed class AdButtonsWindow : PanelWindow
{
    public AdButtonsWindow()
    {
        Frame("ad_debugger_title", width: 900).With(
            Limited = new AdvertisementContainer(),
            Offer("victoryBonus", new AdvertisementContainer("claim", Art.Tone.Gold).Size(680, 150)),
            Offer("loseBonus", new AdvertisementContainer()),
            Row(gap: 24).With(
                Offer("unlimited", new AdvertisementContainer { WithAdsButtonOff = true }.Size(240, 100)),
                Offer("unlimited", new AdvertisementContainer().Size(240, 100).Do(button => button.SetInteractable(false)))));
        Offer("revive", Limited);
    }

    public AdvertisementContainer Limited { get; }
    /// <summary>
    /// The initializer runs before the constructor's body, so Offer already has a list to bind
    /// Rewards.Add to.
    /// </summary>
    public List<Core.Advertisement.AdShowResultData> Rewards { get; } = [];

    AdvertisementContainer Offer(string placement, AdvertisementContainer button) => button.Do(_ => button.Setup(placement, Rewards.Add));
}

public sealed class AdButtonsMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(() =>
        {
            // Both views are counted before the window is shown, so it opens on a player who has
            // used this placement twice.
            tester.Get<AdsLimitModule>().MarkAdWatched("loseBonus");
            tester.Get<AdsLimitModule>().MarkAdWatched("loseBonus");
            tester.Get<UiWindowsManager>().Show<AdButtonsWindow>();
        });
        tester.Wait();
        tester.Snap("plain");
        tester.WatchAd();
        tester.Do(() => tester.Get<GameResourcesModule>().Add("SkipTicket_Res", 2));
        tester.Wait();
    }
}

/// <summary>One break with the advertisement of each business.</summary>
public sealed class AdBreaksMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        foreach (var advertiser in tester.Game.Application.Get<LocalAdvertisers>().Advertisers)
        {
            // Going back first rather than last leaves the final break standing when Play returns.
            tester.Back();
            tester.Do(() => tester.Game.Canvas.Add(new AdBreak(advertiser, rewards: true)));
            tester.Wait(2.4f);
            tester.Snap(advertiser.Key);
        }
    }
}
