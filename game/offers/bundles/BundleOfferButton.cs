namespace UI.BundleOffers;

/// <summary>An offer on the main screen. If its time is limited, a countdown replaces its name once it has been shown.</summary>
public sealed class BundleOfferButton(BundleOfferBase bundle) : HubButton(Tone.Gold, bundle.HudIcon, "hub_offer")
{
    [Inject] readonly BundleOffersModule module = null!;
    [Inject] readonly BundleOffersDisplayManager display = null!;
    bool countsDown;

    public BundleOfferBase Bundle => bundle;

    /// <summary>Hidden again if the reason for the offer has passed before anybody looked at it.</summary>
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
