/*
 * Shows one ChainLink at a time and can be given another through Setup, which sets every
 * state-dependent part anew. The link's state picks the frame, lock and claimed marks, and its
 * shop data or advertisement placement picks the button. Only the link that is next can be taken;
 * claimed and locked ones are shown but not usable.
 */
namespace UI.Offers;

/// <summary>A link of a chain: its rewards above the one button by which it is taken.</summary>
public sealed class OfferChainCell : Box
{
    /// <summary>
    /// OfferChainRow lays out its arrows by these: with an arrow of 64, the one across sits at (330
    /// - 64) / 2 = 133.
    /// </summary>
    public const float CellWidth = 412, CellHeight = 330;

    readonly Rows<IRewardCellData, Reward> rewards = new();
    readonly Button freeBtn = Button(Tone.Green, "offers_free");
    readonly ByRealShopElement realShopElement = new();
    readonly AdvertisementContainer adsBtn = new() { WithAdsButtonOff = true };
    readonly Picture lockIcon;
    readonly Text claimedText;

    public OfferChainCell() : base(Skin.Card) => this.Size(CellWidth, CellHeight).With(
        new Overflow(rewards.Row(gap: 16), longest: 372, sideways: true).At(Top, 0, 24),
        Stack().Size(340, 108).At(Bottom, 0, 26)
            .With(freeBtn.Fill(), realShopElement.Fill(), adsBtn.Fill(), claimedText = Label("offers_taken")),
        lockIcon = Icon("lock", 72).At(TopRight, -10, -14));

    public ChainLink? Link { get; private set; }

    public void Setup(ChainLink link)
    {
        Link = link;
        bool claimed = link.State == ChainLinkState.Claimed, isNext = link.State == ChainLinkState.Next;
        Style = claimed ? Skin.Chip : isNext ? OfferStage.StyleOf(OfferColor.Yellow) with { Radius = 30 } : Skin.Card;
        rewards.Show(link.Rewards);
        foreach (var cell in rewards.Cells) cell.IsClaimed = claimed;
        claimedText.Active = claimed;
        lockIcon.Active = link.State == ChainLinkState.Locked;

        // Until the link is claimed, exactly one of the three shows. Shop data wins over a
        // placement, and a link with neither is free.
        realShopElement.Active = !claimed && link.ShopData != null;
        adsBtn.Active = !claimed && link is { ShopData: null, AdPlacement: not null };
        freeBtn.Active = !claimed && link is { ShopData: null, AdPlacement: null };
        freeBtn.Clicked = link.Claim;
        freeBtn.Interactable = isNext;
        realShopElement.IsPurchaseEnabled = isNext;
        if (link.ShopData != null) realShopElement.Setup(link.ShopData);
        // The callback holds this link, not the Link property, so an advertisement that ends after
        // another Setup still claims the link it was started for.
        if (link.AdPlacement != null) adsBtn.Setup(link.AdPlacement, _ => link.Claim?.Invoke());
        adsBtn.SetInteractable(isNext);
    }

    sealed class Reward() : RewardResourceItemViewWithClaimedIcon(156);
}
