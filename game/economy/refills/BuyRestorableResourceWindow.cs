using Data.GameResources;
using Meta.GameResources;
using Meta.RestorableResources;

namespace UI.GameResources;

/// <summary>Says when energy or its like is back, and has a batch of it, for a price or an advertisement, for those who will not wait.</summary>
public sealed partial class BuyRestorableResourceWindow : PanelWindow
{
    [Inject] readonly RestorableResourcesModule refills = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    RestorableGameResource resource = null!;
    string result = "windowClosed";

    public void SetParameters(RestorableGameResource resource)
    {
        this.resource = resource;
        adContainer.Setup("Buy" + resource.Id, _ =>
        {
            refills.AddByAd(resource);
            result = "adDone";
            if (Alive) Close();
        });
    }

    protected override void Awake()
    {
        RefreshEvery = 0.25f;
        buy.Clicked = () =>
        {
            if (!refills.AddByPrice(resource)) return;
            result = "hardCurrencyPurchase";
            Close();
        };
    }

    protected override void OnClose() => analytics.TrackEvent("buyRefundableResourcesResult", ("Result", result), ("FuelBalance", resources.Count(resource)));

    protected override void Refresh()
    {
        var (count, cap, offer) = (resources.Count(resource), refills.GetMaxCount(resource), resource.priceSettings);
        Caption.Say("refill_title", texts.Localize(resource.TitleLocalizationKey));
        (icon.Art, level.Value, amount.Value) = (resource.Icon, Math.Min(1f, (float)count / cap), $"{count}/{cap}");
        if (count >= cap) countdown.Say("refill_full");
        else countdown.Say("refill_countdown", refills.GetTimeToRefresh(resource).Prettify(), refills.GetTimeToFull(resource).Prettify());

        var ads = resource.adSettings;
        adOffer.Active = ads.maxAdCount > 0;
        var adBatch = refills.GetBatch(resource, ads.countPerAd);
        adCell.Setup(adBatch, ads.icon, adBatch.Text);
        adStock.Say("refill_stock", $"{refills.GetAdRecoveryPoints(resource)}/{ads.maxAdCount}");
        adContainer.SetInteractable(refills.HasAdRecoveryPoints(resource));

        sale.Active = offer.price != null;
        if (offer.price == null) return;
        var batch = refills.GetBatch(resource, offer.countPerBuy);
        cell.Setup(batch, offer.icon, batch.Text);
        stock.Say("refill_stock", $"{refills.GetBuyRecoveryPoints(resource)}/{offer.maxBuyCount}");
        buy.Setup(offer.price);
        buy.Interactable = refills.HasBuyRecoveryPoints(resource) && resources.Has(offer.price);
    }
}
