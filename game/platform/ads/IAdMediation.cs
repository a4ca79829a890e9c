namespace Platform.Ads;

/// <summary>
/// Whoever finds advertisements and puts them on the screen. Calls return at once; their outcome is told later, on the game's thread.
/// </summary>
public interface IAdMediation
{
    /// <summary>Follows each call of Initialize.</summary>
    event Action<MediationConfiguration> Initialized;

    IMediationFormat Rewarded { get; }
    IMediationFormat Interstitial { get; }
    IMediationFormat AppOpen { get; }
    IMediationBanners Banner { get; }

    void Initialize();
    void SetExtraParameter(string key, string value);
    void SetCreativeDebuggerEnabled(bool enabled);
    void ShowMediationDebugger();
}

/// <summary>What all formats tell. Each event is raised for all ad units of its format, and names the unit first.</summary>
public interface IMediationEvents
{
    event Action<string, MediationAdInfo> Loaded;
    event Action<string, MediationError> LoadFailed;
    event Action<string, MediationAdInfo> Clicked;
    event Action<string, MediationAdInfo> RevenuePaid;
}

/// <summary>A format that takes the whole screen. One load is good for one showing.</summary>
public interface IMediationFormat : IMediationEvents
{
    event Action<string, MediationAdInfo> Displayed;
    event Action<string, MediationError, MediationAdInfo> DisplayFailed;

    /// <summary>Of rewarded advertisements only, and before Hidden.</summary>
    event Action<string, MediationReward, MediationAdInfo> ReceivedReward;
    event Action<string, MediationAdInfo> Hidden;

    bool IsReady(string adUnitId);
    void Load(string adUnitId);
    void Show(string adUnitId, string? placement, string? customData);
}

public interface IMediationBanners : IMediationEvents
{
    /// <summary>Also loads it.</summary>
    void Create(string adUnitId, BannerPosition position);

    /// <summary>In points, of which a phone's screen is 360 wide.</summary>
    void SetWidth(string adUnitId, float width);
    void SetPlacement(string adUnitId, string placement);
    void Show(string adUnitId);
}

public enum BannerPosition { TopLeft, TopCenter, TopRight, Centered, CenterLeft, CenterRight, BottomLeft, BottomCenter, BottomRight }

public sealed record MediationConfiguration(bool IsSuccessfullyInitialized);
public sealed record MediationError(string Message);

/// <summary>`AdFormat`: REWARDED, INTER, APPOPEN or BANNER. `Revenue`: US dollars.</summary>
public sealed record MediationAdInfo(string AdUnitIdentifier, string AdFormat, string NetworkName, double Revenue, long LatencyMillis);

public readonly record struct MediationReward(string? Label, int Amount)
{
    public bool IsValid => !string.IsNullOrEmpty(Label) && Amount > 0;
}
