namespace Core.Advertisement.Providers.Abstractions;

/// <summary>What the game's rules need of a source of advertisements.</summary>
public abstract class AdvertisementProvider : IStart
{
    /// <summary>Why the last one could not be shown; empty if it was, even if the player closed it early.</summary>
    public abstract string LastError { get; }

    /// <summary>The placement that was last asked about.</summary>
    public abstract string CurrentPlacement { get; }
    public abstract double Revenue { get; set; }

    public abstract void Initialize();

    /// <summary>True when it was watched to its end.</summary>
    public abstract Task<bool> ShowRewarded();

    /// <summary>True when it was on the screen.</summary>
    public abstract Task<bool> ShowInterstitial();

    /// <summary>Asking also starts a load if none is ready.</summary>
    public abstract bool IsRewardedPlacementReady();
    public abstract bool IsInterstitialPlacementReady();

    public virtual void ShowMediationDebugger() { }

    void IStart.Start() => Initialize();
}
