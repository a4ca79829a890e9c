namespace UI.Battles;

/// <summary>The second state of the lose screen: the run is over. Each mode may have its own.</summary>
public abstract class DefeatSummary : Element
{
    [Inject] readonly Player player = null!;
    [Inject] readonly SceneLoader scenes = null!;
    [Inject] readonly AdvertisementManager ads = null!;

    bool leaving;

    protected virtual bool CanShowInterstitial => true;

    public void Show(LoseState loseState)
    {
        Active = true;
        player.DeathNotRevive();
        Publish(new DefeatEvent(loseState));
        Present();
    }

    /// <summary>The next try begins in the hub.</summary>
    public async void OnTryAgainBtnPressed()
    {
        if (leaving) return;
        leaving = true;
        OnLeave();
        if (CanShowInterstitial) await ads.ShowInterstitialAd();
        scenes.LoadMeta();
    }

    /// <summary>Fills the parts; what the defeat pays has been given.</summary>
    protected abstract void Present();

    protected virtual void OnLeave() { }
}
