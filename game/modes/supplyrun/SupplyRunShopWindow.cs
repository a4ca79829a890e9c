/*
 * Shows the configured soup offers as shop cells, beside the VIP daily reward. The offers are
 * handed over at each OnShow, and every offer is drawn by a SupplyRunOfferView.
 */
namespace UI.SupplyRun;

/// <summary>Sells soup, which otherwise has to be collected in a run.</summary>
public sealed class SupplyRunShopWindow : PanelWindow
{
    [Inject] readonly SupplyRunsGlobalConfig config = null!;

    readonly Rows<SupplyRunOffer, SupplyRunOfferView> offers;

    public SupplyRunShopWindow()
    {
        Frame("supply_shop_title", width: 980).With(
            Row(gap: 24).Wide(Full).With(
                Icon("station_soup_icon", 220),
                Body("supply_shop_text").Wide(Full),
                new VipDailyReward(VipDailyRewardType.SupplyRun)),
            Well().Wide(Full).Pad(new(16, 48, 16, 20)).With(offers = new Rows<SupplyRunOffer, SupplyRunOfferView>().Row(gap: 24)));
        CloseOnTapBeside();
    }

    protected override void OnShow() => offers.Show(config.offers);
}

public sealed class SupplyRunOfferView() : ShopCell(400), IShows<SupplyRunOffer>
{
    public void Show(SupplyRunOffer offer)
    {
        RewardSource = RewardSource.Roulette;
        // A saleCount of 25 reads +25%; null leaves the cell without a sticker.
        Sticker = offer.saleCount > 0 ? $"+{offer.saleCount}%" : null;
        // The argument's type selects the inherited Show for shop data, so this is no recursion.
        Show(offer.shopData);
    }
}
