/*
 * Shows the shop's current set as a grid of cards, each with a reward and a price button. The rows
 * carry only indices, by which each card reads its item from the shop module. A purchase goes
 * straight to that module, and its event, or a change of resources, redraws the grid.
 */
namespace UI.Farm;

/// <summary>The goods that are to be had for vegetables.</summary>
public sealed class FarmShopWindow : FarmPage
{
    [Inject] readonly FarmShopModule shop = null!;

    readonly Rows<int, FarmShopItemView> farmShopItemViews = new();

    public FarmShopWindow() => Page("farm_shop_title", "Coins_Res",
        new PageBanner(OfferColor.Green, "farm_shop_text") { Art = "shop_crate" },
        Well().Size(Full, Full).With(new Overflow(farmShopItemViews.Grid(3, gap: 22)).Fill()),
        new VegetableCounts());

    protected override void Awake()
    {
        base.Awake();
        Listen<OnFarmShopUpdated>(_ => RefreshSoon());
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void Refresh() => farmShopItemViews.Show([.. Enumerable.Range(0, shop.Items.Count)]);
}

public sealed class FarmShopItemView : Box, IShows<int>
{
    [Inject] readonly FarmShopModule shop = null!;

    readonly RewardResourceItemViewWithClaimedIcon reward = new(200);
    readonly PriceButton buyButton = new(Tone.Green);
    readonly Text claimedText = Label("offers_taken");

    public FarmShopItemView() : base(Skin.Card) => this.Size(284, 400).With(
        reward.At(Top, 0, 30),
        Stack().Size(244, 116).At(Bottom, 0, 28).With(buyButton.Fill(), claimedText));

    public void Show(int index)
    {
        bool bought = shop.WasShopItemClaimed(index);
        reward.Show(shop.GetReward(index));
        reward.IsClaimed = claimedText.Active = bought;
        buyButton.Setup(shop.Items[index].Price);
        buyButton.Active = !bought;
        // This asks only whether the price can be paid; a bought item is kept from sale here by
        // hiding its button.
        buyButton.Interactable = shop.CanClaimShopItem(index);
        // The result is not needed, as a successful claim publishes OnFarmShopUpdated.
        buyButton.Clicked = () => shop.TryClaimShopItem(index);
    }
}
