namespace UI.BundleOffers;

/// <summary>An offer on the main screen. From its first showing on it counts down in place of its name.</summary>
public sealed class BundleOfferButton(BundleOfferBase bundle) : HubButton(Tone.Gold, bundle.HudIcon, "hub_offer")
{
    [Inject] readonly BundleOffersModule module = null!;
    [Inject] readonly BundleOffersDisplayManager display = null!;
    bool countsDown;

    public BundleOfferBase Bundle => bundle;

    /// <summary>What made it timely may have passed before anybody looked at it.</summary>
    public override bool Available => module.CanShow(bundle, includeAlreadyShownBundles: true, hudOnTop: true);

    protected override string? Mark => module.ShouldShowPoi(bundle) ? "!" : null;

    protected override void Open() => display.ShowWindow(bundle);

    protected override void Refresh()
    {
        base.Refresh();
        if (!countsDown && bundle.displayTimeEnabled && module.IsInProgress(bundle)) StartCountdown();
    }

    void StartCountdown()
    {
        countsDown = true;
        ShowCountdown(() => module.TimeLeft(bundle));
    }
}
