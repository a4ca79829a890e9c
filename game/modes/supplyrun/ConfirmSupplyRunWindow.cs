/*
 * Adds one supply run try, paid for with the configured price or with an advertisement. Both ways
 * go through SupplyRunsModule, which decides whether the try is granted. A granted try closes the
 * window but starts no run; the player does that himself.
 */
namespace UI.SupplyRun;

/// <summary>Offers one more try for a price or an advertisement when none is left. It closes at midnight, which brings new ones.</summary>
public sealed class ConfirmSupplyRunWindow : PanelWindow
{
    [Inject] readonly SupplyRunsModule supplyRuns = null!;
    [Inject] readonly SupplyRunsGlobalConfig config = null!;
    [Inject] readonly MetaShopHelper shop = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;

    readonly AdvertisementContainer ad;
    readonly PriceButton buy;

    public ConfirmSupplyRunWindow()
    {
        Frame("supply_run_one_more", width: 964).With(
            Icon("station_soup_icon", 300),
            Body("supply_run_no_tries").Wide(Full),
            Row(gap: 24).With(ad = new AdvertisementContainer().Size(420, 136), buy = new PriceButton(Tone.Green).Size(420, 136)));
        CloseOnTapBeside();
    }

    protected override void Awake()
    {
        ad.Setup("supplyRunTry", _ => OnAdShown(), inGame: false);
        buy.Clicked = Buy;
        buy.Setup(config.priceToBuyOneTry);
        Listen<DayResetEvent>(_ => Close());
    }

    protected override void Refresh() => ad.SetInteractable(supplyRuns.AdsAvailable);

    void OnAdShown()
    {
        if (!supplyRuns.TrySpendAds()) return;
        analytics.TrackEvent("adSupplyRunTry");
        // The advertisement can end after the window has gone, for instance through the day reset.
        // The try is granted all the same, and only Close is skipped.
        if (Alive) Close();
    }

    void Buy()
    {
        // When the purchase is refused, the crystal shop gets its chance first, and the button
        // shakes only if that returns false.
        if (supplyRuns.TryBuy()) Close();
        else if (!shop.TryShowCrystals()) buy.Shake();
    }
}
