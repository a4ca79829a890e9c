/*
 * Shows the offers page as rows of one view type, for the free offer as well as those of the
 * store. The window turns the config into pairs of schedule and offer, where a null offer stands
 * for the free one, and each row asks the modules for its own rewards, limits and state.
 * OnEventOffersUpdated asks for a refresh, which builds the pairs anew.
 */
namespace UI.ResourceSpend;

/// <summary>The event's free offer, and below it those of the store.</summary>
public sealed class ResourceSpendOffersWindow : ResourceSpendWindow
{
    [Inject] readonly ResourceSpendOffersModule module = null!;
    readonly PageBanner banner = new(OfferColor.Red, "spend_offers_text");
    readonly Rows<(int, ResettableOffer?), ResourceSpendOfferView> offers = new();

    public ResourceSpendOffersWindow() => Page("spend_tab_offers",
        banner,
        Well().Size(Full, Full).Pad(4).With(new Scroll().Fill().Pad(20).Column(align: Top).With(offers.Wide(Full).Column(gap: 24))));

    protected override string? TitleKey => module.ConfigOf(ScheduleIndex)?.TitleLocalizationKey;

    protected override void Awake()
    {
        base.Awake();
        Listen<OnEventOffersUpdated>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        var config = module.ConfigOf(ScheduleIndex);
        banner.Art = config?.BgIcon;
        // The free offer's row comes first and is there even if ResettableOffers is empty. Without
        // a config there are no rows, which the row view relies on when it reads the free offer's
        // ribbon.
        offers.Show(config == null
            ? [] : [(ScheduleIndex, null), .. config.ResettableOffers.Select(offer => (ScheduleIndex, (ResettableOffer?)offer))]);
    }
}

/// <summary>One line of that page; without an offer it is the free one.</summary>
public sealed class ResourceSpendOfferView : Box, IShows<(int ScheduleIndex, ResettableOffer? Offer)>
{
    [Inject] readonly ResourceSpendOffersModule module = null!;
    [Inject] readonly ShopModule shop = null!;
    readonly Rows<IRewardCellData, Reward> rewards = new();
    readonly ByRealShopElement byRealShopElement = new();
    readonly Button claimButton = Button(Tone.Green, "offers_free");
    readonly Text claimedState = Label("offers_taken"), limitText = Small(), ribbenText = Small();
    readonly Box ribben = new(Skin.Badge);

    /// <summary>
    /// The claim button, the store element and the "taken" label share one place, so Show must
    /// leave just one of them active.
    /// </summary>
    public ResourceSpendOfferView() : base(Skin.Card) => this.Size(Full, 212).With(
        new Overflow(rewards.Row(gap: 14), longest: 496, sideways: true).At(Left, 28, 4),
        limitText.Wide(320).At(TopRight, 24, 20),
        Stack().Size(320, 116).At(BottomRight, 24, 28).With(claimButton.Fill(), byRealShopElement.Fill(), claimedState),
        ribben.Pad((18, 6)).At(TopLeft, -8, -14).Turned(5).With(ribbenText));

    public void Show((int ScheduleIndex, ResettableOffer? Offer) item)
    {
        var (index, offer) = item;
        var (used, allowed) = offer == null ? module.GetFreeOfferResetCount(index) : module.GetOfferResetCount(index, offer.Id);
        // An offer with an allowance of 0 is never available. With 1 of 2 used it still is, and
        // the limit text says 1.
        bool isAvailable = used < allowed;
        rewards.Show(offer == null ? module.GetFreeOffer(index) : shop.Preview(offer.Offer));
        foreach (var cell in rewards.Cells) cell.IsClaimed = !isAvailable;

        claimButton.Active = isAvailable && offer == null;
        byRealShopElement.Active = isAvailable && offer != null;
        claimedState.Active = !isAvailable;
        // Assigned rather than added, so showing another item replaces the old action. On a store
        // row the button is inactive, so this does not matter there.
        claimButton.Clicked = () => module.TryClaimFreeReward(index);
        if (offer != null) byRealShopElement.Setup(offer.Offer);

        var period = offer?.ResetType ?? module.GetFreeOfferResetType(index);
        // Clamped because `used` may exceed `allowed`: 3 used of 2 would otherwise show -1.
        limitText.Say(period == ResetType.Daily ? "spend_left_today" : "spend_left", Math.Max(0, allowed - used));
        // The fallback applies only to the free row. A store offer with a count of 0 keeps its 0
        // and gets no ribbon.
        ShowRibben(offer?.RibbenCount ?? module.ConfigOf(index)!.FreeOfferRibbenCount, offer is { EnableAlternativeRibben: true });
    }

    void ShowRibben(int count, bool isAlternative)
    {
        ribben.Active = count > 0;
        ribben.Style = isAlternative ? Skin.Badge with { Top = 0xD37BFF, Bottom = 0x8430D6 } : Skin.Badge;
        ribbenText.Say("spend_ribbon", count);
    }

    sealed class Reward() : RewardResourceItemViewWithClaimedIcon(156);
}
