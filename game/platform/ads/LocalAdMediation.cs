namespace Platform.Ads;

/// <summary>The ways in which the local advertisements can be told to go wrong, as real ones do.</summary>
[Flags]
public enum AdTrouble { None = 0, NoFill = 1, Slow = 2, FailsToShow = 4, NeverReportsClose = 8, FailsToStart = 16 }

/// <summary>
/// Advertisements for the town's own businesses, made on the spot. Nothing is fetched, nobody is tracked and nobody is paid.
/// </summary>
public sealed class LocalAdMediation : IAdMediation
{
    public const float SlowSeconds = 8;

    readonly Scope application;
    readonly Dictionary<string, string> extraParameters = [];
    readonly IReadOnlyList<Advertiser> advertisers;
    int advertiserIndex;

    public LocalAdMediation(Scope application, Canvas canvas, LocalAdvertisers localAdvertisers)
    {
        this.application = application;
        Canvas = canvas;
        advertisers = localAdvertisers.Advertisers;
        advertiserIndex = application.Get<RandomStreams>()["Advertisers"].Next();
        Rewarded = new LocalFullScreenAds(this, "REWARDED", rewards: true);
        Interstitial = new LocalFullScreenAds(this, "INTER", rewards: false);
        AppOpen = new LocalFullScreenAds(this, "APPOPEN", rewards: false);
        Banner = new LocalBanners(this);
    }

    public event Action<MediationConfiguration>? Initialized;

    public IMediationFormat Rewarded { get; }
    public IMediationFormat Interstitial { get; }
    public IMediationFormat AppOpen { get; }
    public IMediationBanners Banner { get; }

    public AdTrouble Trouble { get; set; }

    /// <summary>Kept for the debugger to show; none of them changes anything here.</summary>
    public IReadOnlyDictionary<string, string> ExtraParameters => extraParameters;

    /// <summary>Each break then names its ad unit and placement in a corner.</summary>
    internal bool IsCreativeDebuggerEnabled { get; private set; }

    internal Canvas Canvas { get; }

    public async void Initialize()
    {
        if (Has(AdTrouble.Slow)) await WaitForAnswer();
        Initialized?.Invoke(new(!Has(AdTrouble.FailsToStart)));
    }

    public void SetExtraParameter(string key, string value) => extraParameters[key] = value;
    public void SetCreativeDebuggerEnabled(bool enabled) => IsCreativeDebuggerEnabled = enabled;
    public void ShowMediationDebugger() => application.Get<Current<UiWindowsManager>>().Value.Show<MediationDebuggerWindow>();

    internal bool Has(AdTrouble trouble) => Trouble.HasFlag(trouble);

    /// <summary>They take turns, so that no joke comes twice before all were told.</summary>
    internal Advertiser NextAdvertiser() => advertisers[advertiserIndex = (advertiserIndex % advertisers.Count + 1) % advertisers.Count];

    /// <summary>Waits for as long as the mediation takes to answer.</summary>
    internal ValueTask WaitForAnswer() => application.WaitReal(Has(AdTrouble.Slow) ? SlowSeconds : 0);
}
