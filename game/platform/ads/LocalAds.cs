/*
 * Imitates an advertisement mediation inside the game. A load waits for the mediation's answer,
 * then fails or stores a description of the ad under its unit id; a show takes that description
 * out and adds an element to the canvas. LocalAds keeps the loaded ads and the events that both
 * kinds share. Full-screen ads await the end of their break and then report reward and close,
 * while a banner stays until a newer one replaces it. Results come back through events alone, so
 * handlers belong in place before Load or Show.
 */
namespace Platform.Ads;

/// <summary>The loading of one format of the local advertisements.</summary>
abstract class LocalAds(LocalAdMediation mediation, string format) : IMediationEvents
{
    /// <summary>
    /// Holds at most one ad per unit id: loading again overwrites it and Take removes it, so each
    /// load pays for one show.
    /// </summary>
    readonly Dictionary<string, MediationAdInfo> ready = [];

    public event Action<string, MediationAdInfo>? Loaded;
    public event Action<string, MediationError>? LoadFailed;
    public event Action<string, MediationAdInfo>? Clicked;
    public event Action<string, MediationAdInfo>? RevenuePaid;

    protected LocalAdMediation Mediation => mediation;

    public bool IsReady(string adUnitId) => ready.ContainsKey(adUnitId);

    /// <summary>
    /// Callers cannot await this; they hear the outcome from Loaded or LoadFailed. The trouble is
    /// looked up after the wait, so a switch turned meanwhile still counts.
    /// </summary>
    public async void Load(string adUnitId)
    {
        double askedAt = mediation.Canvas.Loop.RealTime;
        await mediation.WaitForAnswer();
        if (mediation.Has(AdTrouble.NoFill))
        {
            LoadFailed?.Invoke(adUnitId, new("No fill"));
            return;
        }
        // Loop time is in seconds: asked at 12.0 and answered at 12.25 gives 250 milliseconds.
        var ad = ready[adUnitId] = Describe(adUnitId) with { LatencyMillis = (long)((mediation.Canvas.Loop.RealTime - askedAt) * 1000) };
        Loaded?.Invoke(adUnitId, ad);
    }

    protected MediationAdInfo Describe(string adUnitId) => new(adUnitId, format, "Ironwake", Revenue: 0, LatencyMillis: 0);

    /// <summary>The loaded one, which is used up by this.</summary>
    protected MediationAdInfo? Take(string adUnitId) => ready.Remove(adUnitId, out var ad) ? ad : null;

    protected void TellClick(MediationAdInfo ad) => Clicked?.Invoke(ad.AdUnitIdentifier, ad);
    protected void TellImpression(MediationAdInfo ad) => RevenuePaid?.Invoke(ad.AdUnitIdentifier, ad);
}

sealed class LocalFullScreenAds(LocalAdMediation mediation, string format, bool rewards) : LocalAds(mediation, format), IMediationFormat
{
    public event Action<string, MediationAdInfo>? Displayed;
    public event Action<string, MediationError, MediationAdInfo>? DisplayFailed;
    public event Action<string, MediationReward, MediationAdInfo>? ReceivedReward;
    public event Action<string, MediationAdInfo>? Hidden;

    public async void Show(string adUnitId, string? placement, string? customData)
    {
        // Taken before any waiting, so a second Show during a slow one finds nothing. The ad is
        // spent even if it then fails to display.
        var ad = Take(adUnitId);
        if (Mediation.Has(AdTrouble.Slow)) await Mediation.WaitForAnswer();
        if (ad == null || Hindrance() != null)
        {
            // A hindrance is named before a missing ad; "Not ready" remains when nothing else is
            // in the way. Describe fills in, so that handlers get an ad in either case.
            DisplayFailed?.Invoke(adUnitId, new(Hindrance() ?? "Not ready"), ad ?? Describe(adUnitId));
            return;
        }

        string? debugLine = Mediation.IsCreativeDebuggerEnabled ? $"{adUnitId} {placement} {customData}" : null;
        var adBreak = Mediation.Canvas[Sheet.Advertisement].Add(
            new AdBreak(Mediation.NextAdvertiser(), rewards, debugLine) { Clicked = () => TellClick(ad) });
        Displayed?.Invoke(adUnitId, ad);
        TellImpression(ad);
        bool watched = await adBreak.Completion;
        // The reward is told before the close, so a handler of Hidden can already know of it.
        if (watched && rewards) ReceivedReward?.Invoke(adUnitId, new("reward", 1), ad);
        if (!Mediation.Has(AdTrouble.NeverReportsClose)) Hidden?.Invoke(adUnitId, ad);
    }

    /// <summary>
    /// Gives the first reason against showing, or null. The last check keeps two breaks from
    /// running at once.
    /// </summary>
    string? Hindrance()
    {
        if (Mediation.Has(AdTrouble.NoFill)) return "No fill";
        if (Mediation.Has(AdTrouble.FailsToShow)) return "Display failed";
        return Mediation.Canvas[Sheet.Advertisement].Children.Any(adBreak => adBreak.Alive) ? "Another advertisement is showing" : null;
    }
}

sealed class LocalBanners(LocalAdMediation mediation) : LocalAds(mediation, "BANNER"), IMediationBanners
{
    sealed record Layout(BannerPosition Position, float Width = 320, string? Placement = null);

    readonly Dictionary<string, Layout> layouts = [];
    readonly Dictionary<string, AdBanner> shown = [];

    public void Create(string adUnitId, BannerPosition position)
    {
        // Creating the same unit again resets its width to 320 and forgets its placement.
        layouts[adUnitId] = new(position);
        Load(adUnitId);
    }

    /// <summary>
    /// The unit must have been created, or the lookup throws. A banner already on screen keeps its
    /// width; the next Show uses the new one.
    /// </summary>
    public void SetWidth(string adUnitId, float width) => layouts[adUnitId] = layouts[adUnitId] with { Width = width };
    public void SetPlacement(string adUnitId, string placement) => layouts[adUnitId] = layouts[adUnitId] with { Placement = placement };

    public void Show(string adUnitId)
    {
        // Without a loaded ad the old banner stays up; it is destroyed only when another can take
        // its place.
        if (Take(adUnitId) is not { } ad) return;
        if (shown.GetValueOrDefault(adUnitId) is { Alive: true } old) old.Destroy();
        var layout = layouts[adUnitId];
        var banner = new AdBanner(Mediation.NextAdvertiser(), layout.Position, layout.Width) { Clicked = () => TellClick(ad) };
        shown[adUnitId] = Mediation.Canvas[Sheet.Notices].Add(banner.Named(layout.Placement ?? adUnitId));
        TellImpression(ad);
    }
}
