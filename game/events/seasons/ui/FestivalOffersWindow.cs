/*
 * Shows a festival's offers as cards: one for an advertisement and up to three from the store.
 * When the page is shown, the window asks the festival for its offers and hands one to each card,
 * and a card without an offer hides itself. A card sets up its button first and then reads the
 * item back from it to show the goods. After that it watches the button, dims the goods while the
 * item is sold out, and shows them afresh when it is bought or comes back.
 */
namespace UI.Festivals;

/// <summary>One offer for an advertisement, and those of the store below it.</summary>
public abstract class FestivalOffersWindow : FestivalPage
{
    /// <summary>How many offers of the store have a place here.</summary>
    public const int Places = 3;

    readonly HalloweenAdsOffer halloweenAdsOffer = new();
    /// <summary>
    /// Made once, as many as there are places. OnShow changes what they hold, not how many there
    /// are.
    /// </summary>
    readonly HalloweenByRealOffer[] offerViews = [.. Enumerable.Range(0, Places).Select(_ => new HalloweenByRealOffer())];

    protected FestivalOffersWindow(FestivalLook look, FestivalTopView top, TabRow tabs) =>
        Page(look.TitleKey, top, Well().Fill().Pad(20).Column(gap: 20).With(halloweenAdsOffer).With(offerViews), tabs);

    protected abstract FestivalModule Festival { get; }

    protected override void OnShow()
    {
        Festival.MarkOfferWindowWasShown();
        var (free, offers) = Festival.GetOffers();
        halloweenAdsOffer.ChangeShopData(free);
        foreach (var (i, view) in offerViews.Index())
        {
            // Set before ChangeShopData, which sets up the button. The cards all get the same old
            // id, or null if there is no old item.
            view.Button.OldInAppId = Festival.OldRealShopData?.InAppId;
            // Past the end of the list this gives null, which hides the card. With two offers,
            // cards 0 and 1 are filled and card 2 is hidden; a fourth offer would not be shown.
            view.ChangeShopData(offers.ElementAtOrDefault(i));
        }
    }
}

/// <summary>An offer's picture, its name, what it gives, what its first purchase adds, and its button.</summary>
public abstract class FestivalOffer<TButton> : Box where TButton : BaseMetaShopElement
{
    /// <summary>
    /// The rewards get 380 when alone, and half of that when the first purchase's gift stands
    /// beside them.
    /// </summary>
    const float RewardsWidth = 380, RewardsWidthBesideFirstPurchase = 190;

    [Inject] readonly ShopModule shop = null!;

    readonly Rows<IRewardCellData, GoodsCell> rewards = new();
    readonly Overflow rewardRow;
    readonly FirstPurchaseReward firstPurchase = new();
    readonly Element goods;
    readonly Picture picture;
    readonly Text title;
    /// <summary>
    /// Whether the item was sold out at the last Refresh.
    /// </summary>
    bool wasSoldOut;

    protected FestivalOffer(TButton button) : base(Skin.Card)
    {
        Button = button;
        // The card shows that reward itself, beside the goods, so the button must not show it a
        // second time.
        button.ShowsFirstPurchaseReward = false;
        this.Fill().Pad(new(12, 14, 24, 23)).Row(gap: 16).With(
            goods = Row(gap: 12).Fill().With(
                Stack().Size(190).With(Icon("glow", 280).Faded(0.6f), picture = Icon("gift", 170)),
                Column(gap: 12, align: Left).Fill().With(
                    title = Label().Aligned(Align.Left).Wide(Full),
                    Row(gap: 16).With(rewardRow = new Overflow(rewards.Row(gap: 12), RewardsWidth, sideways: true), firstPurchase))),
            Stack().Pad(new(0, 72, 0, 0)).With(button.Size(270, 124)));       // its old price stays clear of the title
    }

    public TButton Button { get; }

    /// <summary>Null hides it.</summary>
    public void ChangeShopData(BaseShopData? shopData)
    {
        Active = shopData != null;
        // Leaves before Setup, so the button is never given null and keeps its earlier item while
        // the card is hidden.
        if (shopData == null) return;
        Button.Setup(shopData);
        title.Say(shopData.Id + "_title");
        picture.Art = shopData.icon ?? "gift";
        ShowGoods();
    }

    protected override void Awake()
    {
        RefreshEvery = 0.25f;
        // A purchase can use up the first purchase's gift, so the goods and their width are worked
        // out again.
        Button.Bought = ShowGoods;
    }

    protected override void Refresh()
    {
        if (wasSoldOut && !Button.IsSoldOut) ShowGoods();           // it is back, with other things
        // Saved after the test above, which needs the value from the last time. The other way
        // round, that test could never be true.
        wasSoldOut = Button.IsSoldOut;
        goods.Alpha = wasSoldOut ? 0.45f : 1;
    }

    /// <summary>
    /// Needs an item in the button, so ChangeShopData must have been given an offer before this
    /// runs.
    /// </summary>
    void ShowGoods()
    {
        rewards.Show(shop.Preview(Button.Item!, RewardSource.MetaShop));
        firstPurchase.Setup(Button.Item!);
        // Read after firstPurchase.Setup, so that the width fits the item shown now and not the
        // one before it.
        rewardRow.Longest = firstPurchase.Active ? RewardsWidthBesideFirstPurchase : RewardsWidth;
    }

    sealed class GoodsCell() : ResourceItemView(124);
}

/// <summary>Serves both festivals.</summary>
public sealed class HalloweenAdsOffer() : FestivalOffer<ByAdShopElement>(new());

/// <summary>Serves both festivals.</summary>
public sealed class HalloweenByRealOffer() : FestivalOffer<ByRealShopElement>(new());
