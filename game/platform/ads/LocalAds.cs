namespace Platform.Ads;

/// <summary>The loading of one format of the local advertisements.</summary>
abstract class LocalAds(LocalAdMediation layer, string format) : IMediationEvents
{
    readonly Dictionary<string, MediationAdInfo> ready = [];

    public event Action<string, MediationAdInfo>? Loaded;
    public event Action<string, MediationError>? LoadFailed;
    public event Action<string, MediationAdInfo>? Clicked;
    public event Action<string, MediationAdInfo>? RevenuePaid;

    protected LocalAdMediation Layer => layer;

    public bool IsReady(string adUnitId) => ready.ContainsKey(adUnitId);

    public async void Load(string adUnitId)
    {
        double asked = layer.Canvas.Loop.RealTime;
        await layer.Answer();
        if (layer.Has(AdTrouble.NoFill))
        {
            LoadFailed?.Invoke(adUnitId, new("No fill"));
            return;
        }
        var ad = ready[adUnitId] = Describe(adUnitId) with { LatencyMillis = (long)((layer.Canvas.Loop.RealTime - asked) * 1000) };
        Loaded?.Invoke(adUnitId, ad);
    }

    protected MediationAdInfo Describe(string adUnitId) => new(adUnitId, format, "Ironwake", Revenue: 0, LatencyMillis: 0);

    /// <summary>The loaded one, which is used up by this.</summary>
    protected MediationAdInfo? Take(string adUnitId) => ready.Remove(adUnitId, out var ad) ? ad : null;

    protected void TellClick(MediationAdInfo ad) => Clicked?.Invoke(ad.AdUnitIdentifier, ad);
    protected void TellImpression(MediationAdInfo ad) => RevenuePaid?.Invoke(ad.AdUnitIdentifier, ad);
}

sealed class LocalFullScreenAds(LocalAdMediation layer, string format, bool rewards) : LocalAds(layer, format), IMediationFormat
{
    public event Action<string, MediationAdInfo>? Displayed;
    public event Action<string, MediationError, MediationAdInfo>? DisplayFailed;
    public event Action<string, MediationReward, MediationAdInfo>? ReceivedReward;
    public event Action<string, MediationAdInfo>? Hidden;

    public async void Show(string adUnitId, string? placement, string? customData)
    {
        var ad = Take(adUnitId);
        if (Layer.Has(AdTrouble.Slow)) await Layer.Answer();
        if (ad == null || Hindrance() != null)
        {
            DisplayFailed?.Invoke(adUnitId, new(Hindrance() ?? "Not ready"), ad ?? Describe(adUnitId));
            return;
        }

        string? debugLine = Layer.IsCreativeDebuggerEnabled ? $"{adUnitId} {placement} {customData}" : null;
        var card = Layer.Canvas[Sheet.Advertisement].Add(
            new AdBreak(Layer.NextAdvertiser(), rewards, debugLine) { Clicked = () => TellClick(ad) });
        Displayed?.Invoke(adUnitId, ad);
        TellImpression(ad);
        bool watched = await card.Over;
        if (watched && rewards) ReceivedReward?.Invoke(adUnitId, new("reward", 1), ad);
        if (!Layer.Has(AdTrouble.NeverReportsClose)) Hidden?.Invoke(adUnitId, ad);
    }

    string? Hindrance()
    {
        if (Layer.Has(AdTrouble.NoFill)) return "No fill";
        if (Layer.Has(AdTrouble.FailsToShow)) return "Display failed";
        return Layer.Canvas[Sheet.Advertisement].Children.Any(card => card.Alive) ? "Another advertisement is showing" : null;
    }
}

sealed class LocalBanners(LocalAdMediation layer) : LocalAds(layer, "BANNER"), IMediationBanners
{
    sealed record Layout(BannerPosition Position, float Width = 320, string? Placement = null);

    readonly Dictionary<string, Layout> layouts = [];
    readonly Dictionary<string, AdBanner> shown = [];

    public void Create(string adUnitId, BannerPosition position)
    {
        layouts[adUnitId] = new(position);
        Load(adUnitId);
    }

    public void SetWidth(string adUnitId, float width) => layouts[adUnitId] = layouts[adUnitId] with { Width = width };
    public void SetPlacement(string adUnitId, string placement) => layouts[adUnitId] = layouts[adUnitId] with { Placement = placement };

    public void Show(string adUnitId)
    {
        if (Take(adUnitId) is not { } ad) return;
        if (shown.GetValueOrDefault(adUnitId) is { Alive: true } old) old.Destroy();
        var layout = layouts[adUnitId];
        var banner = new AdBanner(Layer.NextAdvertiser(), layout.Position, layout.Width) { Clicked = () => TellClick(ad) };
        shown[adUnitId] = Layer.Canvas[Sheet.Notices].Add(banner.Named(layout.Placement ?? adUnitId));
        TellImpression(ad);
    }
}
