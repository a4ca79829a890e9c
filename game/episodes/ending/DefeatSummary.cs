namespace UI.Battles;

/// <summary>The second state of the lose screen: the run is over. Each mode may have its own.</summary>
public abstract class DefeatSummary : Element
{
    [Inject] readonly AdvertisementManager ads = null!;

    readonly TaskCompletionSource seen = new();

    protected virtual bool CanShowInterstitial => true;

    /// <summary>Done when the player has seen enough. It stays until the next scene.</summary>
    public async Task Show()
    {
        Present();
        await seen.Task;
        OnLeave();
        if (CanShowInterstitial) await ads.ShowInterstitialAd();
    }

    /// <summary>The next try begins in the hub.</summary>
    public void OnTryAgainBtnPressed() => seen.TrySetResult();

    /// <summary>Fills the parts; what the defeat pays has been given.</summary>
    protected abstract void Present();

    protected virtual void OnLeave() { }
}
