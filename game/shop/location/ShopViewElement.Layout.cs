/*
 * Builds the fixed element tree of one shop row: picture, texts, price area, "new" badge and mark.
 * The constructor only places things; Refresh later fills the texts and decides by Active which of
 * them show. The buy button, advertisement, free button, sold-out text and padlock share one 250
 * by 116 stack and overlap, so Refresh has to leave just the fitting one visible.
 */
namespace UI.Shop;

partial class ShopViewElement : Button
{
    readonly Picture icon, padlock;
    readonly Text nameTxt, descText, extraInfoText, soldOut;
    readonly PriceButton buyButton = new(Tone.Green);
    readonly AdvertisementContainer adContainer = new() { WithAdsButtonOff = true };
    readonly Button freeButton;
    readonly Element newFrame;
    readonly Badge poi = new();

    /// <summary>
    /// Icon and count are read once, here, and Refresh doesn't renew them. A count of 1 gets no
    /// label.
    /// </summary>
    public ShopViewElement(IShopElement data) : base(Skin.Card)
    {
        this.data = data;
        this.Wide(Full).With(
            Row(gap: 20).Wide(Full).Pad(new(20, 16, 20, 26)).With(
                Stack().Size(130).With(
                    icon = Icon(data.Icon, 130),
                    data.Count > 1 ? new Text(Skin.Label) { Value = data.Count.Prettify() }.At(BottomRight, -4, -4) : null),
                Column(gap: 4).Wide(Full)
                    .With(nameTxt = Heading().Wide(Full).Aligned(Align.Left), descText = Body().Wide(Full).Aligned(Align.Left)),
                Column(gap: 4).With(
                    extraInfoText = Small().Colored(Skin.Highlight).Do(text => text.StaysColored = true),
                    Stack().Size(250, 116).With(
                        buyButton.Fill(),
                        adContainer.Fill(),
                        freeButton = Kit.Button(Tone.Green, "shop_free").Fill(),
                        soldOut = Label().Wide(Full).Colored(Skin.Pale),
                        padlock = Icon("lock", 84)))),
            newFrame = new Box(Skin.Badge).Pad((16, 6)).At(TopLeft, -10, -14).Turned(8).With(Small("shop_new")),
            poi);
    }
}
