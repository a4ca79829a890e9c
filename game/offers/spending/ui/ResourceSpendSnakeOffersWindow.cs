/*
 * Draws the event's chain by turning each offer into a link with its rewards, state and claim
 * action. ShowChain rebuilds all links, both when the page is shown and after
 * OnSnakeOffersUpdated, since one claim also unlocks the next link.
 */
namespace UI.ResourceSpend;

/// <summary>The event's chain of offers.</summary>
public sealed class ResourceSpendSnakeOffersWindow : ResourceSpendWindow
{
    [Inject] readonly ResourceSpendSnakeOffersModule module = null!;
    [Inject] readonly ShopModule shop = null!;
    readonly PageBanner banner = new(OfferColor.Green, "spend_chain_text");
    readonly OfferChainView chain = new();

    public ResourceSpendSnakeOffersWindow() => Page("spend_tab_chain", banner, chain);

    protected override string? TitleKey => module.ConfigOf(ScheduleIndex)?.TitleLocalizationKey;

    protected override void Awake()
    {
        base.Awake();
        // After a claim the chain glides to its new place; on opening, OnShow passes 0 seconds.
        Listen<OnSnakeOffersUpdated>(_ => ShowChain(scrollSeconds: 0.4f));
    }

    protected override void OnShow()
    {
        base.OnShow();
        banner.Art = module.ConfigOf(ScheduleIndex)?.BgIcon;
        ShowChain(scrollSeconds: 0);
    }

    void ShowChain(float scrollSeconds)
    {
        chain.Show([.. module.GetOffers(ScheduleIndex).Select(LinkOf)]);
        chain.ScrollToUnClaimed(scrollSeconds);
    }

    ChainLink LinkOf(ResourceSpendOffer offer) => new(
        offer.ByRealShopData is { } item ? shop.Preview(item) : module.GetPreview(ScheduleIndex, offer), StateOf(offer))
    {
        ShopData = offer.ByRealShopData,
        AdPlacement = offer.ShouldBeAds ? ResourceSpendSnakeOffersModule.Source.ToString() : null,
        Claim = () => module.TryClaimNoRealOffer(ScheduleIndex, offer),
    };

    ChainLinkState StateOf(ResourceSpendOffer offer)
    {
        // With index 1 claimed last, links 0 and 1 are Claimed, 2 is Next and 3 is Locked. With
        // none claimed, link 0 is Next.
        if (module.WasOfferClaimed(ScheduleIndex, offer)) return ChainLinkState.Claimed;
        return module.CanClaimOffer(ScheduleIndex, offer) ? ChainLinkState.Next : ChainLinkState.Locked;
    }
}
