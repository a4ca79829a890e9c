/*
 * Shows the level of one restorable resource and sells batches of it. SetParameters must come
 * before the first Refresh and before closing, as both read the resource. Refresh polls the module
 * for counts and times; the two buttons call the module and close the window on success. On
 * closing, the outcome goes to analytics together with the balance.
 */
namespace UI.GameResources;

/// <summary>Says when energy or another resource is full again, and sells a batch of it for a price or an advertisement.</summary>
public partial class BuyRestorableResourceWindow : PanelWindow
{
    [Inject] readonly RestorableResourcesModule refills = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly AdsLimitModule limits = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    RestorableGameResource resource = null!;
    /// <summary>
    /// Stays so unless a batch was obtained; OnClose reports it.
    /// </summary>
    string result = "windowClosed";

    protected virtual string Placement => "Buy" + resource.Id;

    /// <summary>What is reported when it closes after an advertisement.</summary>
    protected virtual string ResultOfAd => "adDone";

    public void SetParameters(RestorableGameResource resource)
    {
        // Set before the next line, because Placement is built from its Id.
        this.resource = resource;
        // The batch is given even if the window has gone by the time the advertisement ends; Alive
        // guards nothing but the closing.
        offers.Ad.Setup(Placement, _ =>
        {
            refills.AddByAd(resource);
            result = ResultOfAd;
            if (Alive) Close();
        });
    }

    protected override void Awake()
    {
        // Countdowns and stocks change with time alone, so they are read again four times a
        // second.
        RefreshEvery = 0.25f;
        offers.Buy.Clicked = () =>
        {
            // If it cannot be paid or the stock is empty, the window stays open and the result
            // unchanged.
            if (!refills.AddByPrice(resource)) return;
            result = "hardCurrencyPurchase";
            Close();
        };
    }

    protected override void OnClose() =>
        analytics.TrackEvent("buyRefundableResourcesResult", ("Result", result), ("FuelBalance", resources.Count(resource)));

    protected override void Refresh()
    {
        int count = resources.Count(resource);
        int cap = refills.GetMaxCount(resource);
        var offer = resource.priceSettings;
        if (resource.HasOffer)
            Caption.Say("refill_title", texts.Localize(resource.TitleLocalizationKey));
        else Caption.Say(resource.TitleLocalizationKey);
        icon.Art = resource.Icon;
        // The cast avoids integer division, which would give 0 for 3/10. A count above the cap
        // still fills the bar just once, while the text shows it as it is.
        level.Value = Math.Min(1f, (float)count / cap);
        amount.Value = $"{count}/{cap}";
        if (count >= cap) countdown.Say("refill_full");
        else countdown.Say("refill_countdown", Write(refills.GetTimeToRefresh(resource)), Write(refills.GetTimeToFull(resource)));

        int ads = limits.Left(Placement, refills.GetAdRecoveryPoints(resource));
        offers.Show(resource.adSettings, refills.GetBatch(resource, resource.adSettings.countPerAd), ads);
        offers.Show(offer, refills.GetBatch(resource, offer.countPerBuy), refills.GetBuyRecoveryPoints(resource));
    }

    string Write(TimeSpan time) => Canvas!.Texts.Write(time);
}
