/*
 * Shows one offer with its picture, title, rewards and buy button. The constructor builds what all
 * offers share, and Show fills in the rest, with the rewards taken from the shop's preview.
 */
namespace UI.Shop;

/// <summary>One card of the carousel, in its offer's colour.</summary>
public sealed class OfferCell : Box, IShows<MetaShopOffer>
{
    [Inject] readonly ShopModule shop = null!;

    readonly Box field;
    readonly Picture picture;
    readonly Text title;
    readonly Rows<IRewardCellData, GoodsCell> offerRewards = new();
    readonly ByRealShopElement buyButton = new(Tone.Gold);

    /// <summary>
    /// The field measures 856 by 406 inside its margins, so the rays at 760 would stick out and are
    /// clipped. The picture is added to the card, not to the field, and is not clipped by it.
    /// </summary>
    public OfferCell() : base(Skin.Card) => this.Size(880, 440).With(
        field = new Box(Skin.Card) { Clips = true }.Fill(new(12, 12, 12, 22)).With(
            Icon("rays", 760).Faded(0.4f).At(Center, -260, -20),
            Icon("glow", 520).Faded(0.6f).At(Center, -260, -20)),
        picture = Icon("gift", 290).At(Center, -260, -14),
        title = Title().Wide(800).At(Top, 0, 20),
        new Overflow(offerRewards.Row(gap: 14), longest: 530, sideways: true).At(Center, 150, 22),
        buyButton.Size(380, 112).At(Bottom, 150, 28));

    public void Show(MetaShopOffer offer)
    {
        (Style, field.Style) = Skin.Cell((int)FaceOf(offer.offerColor));
        picture.Art = offer.Icon;
        title.Say(offer.TitleLocalizationKey);
        offerRewards.Show(shop.Preview(offer));
        buyButton.Setup(offer);
    }

    /// <summary>
    /// A new OfferColor needs a line here, or showing its offer throws.
    /// </summary>
    static Grade FaceOf(OfferColor color) => color switch
    {
        OfferColor.Red => Grade.Mythic,
        OfferColor.Green => Grade.Uncommon,
        OfferColor.Blue => Grade.Rare,
        OfferColor.Purple => Grade.Epic,
        OfferColor.Yellow => Grade.Legendary,
        _ => throw new ArgumentOutOfRangeException(nameof(color)),
    };

    sealed class GoodsCell() : RewardResourceItemView(154);
}
