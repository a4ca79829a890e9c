namespace UI.Shop;

partial class ShopCell : Box
{
    const float PackedSize = 100, PackedGap = 8;

    /// <summary>How much larger the things of a pack are shown if there are only two.</summary>
    readonly float pairScale;
    readonly ResourceItemView goods;
    readonly Rows<IRewardCellData, PackedItem> pack = new();
    readonly FirstPurchaseReward firstPurchase;
    readonly Element buttonPlace, soldOut, sticker, more;
    readonly Text stickerText, moreText;

    public ShopCell() : this(290) { }

    /// <summary>`button`: given for items that need a purchase button of their own.</summary>
    public ShopCell(float width, string? titleKey = null, BaseMetaShopElement? button = null) : base(Skin.Card)
    {
        float picture = Math.Min(width - 36, 210);
        pairScale = Math.Clamp((width - 36) / (2 * PackedSize + PackedGap), 1, 1.4f);
        Title = new Text(Skin.Number, titleKey) { Active = titleKey != null }.Wide(Full);
        this.Wide(width).Pad(new(14, 16, 14, 24)).Column(gap: 12).With(
            Title,
            Stack().Size(Full, picture).With(
                goods = new ResourceItemView(picture),
                pack.Grid(2, PackedGap).Hidden(),
                more = new Box(Skin.Chip).Pad((14, 4)).At(TopRight, 0, -4).Hidden().With(moreText = Small()),
                soldOut = Icon("check", picture * 0.55f).Hidden(),
                firstPurchase = new FirstPurchaseReward().At(Top, 0, -72),
                sticker = new Box(Skin.Badge).Pad((16, 6)).At(TopLeft, -18, -22).Turned(10).Hidden().With(stickerText = Number())),
            buttonPlace = Stack().Size(Full, 112));
        if (button != null) Put(button);
    }

    sealed class PackedItem() : ResourceItemView(PackedSize);

    /// <summary>Above the picture; hidden unless the cell was made with one.</summary>
    public Text Title { get; }
}
