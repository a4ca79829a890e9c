/*
 * Draws a page of the offer chain and slides it forward when a claim moves it on. Setup redraws at
 * once, while AnimateSetup steps shownStart up to the module's start index. The chain's Touchable
 * is the lock between them: while it is false, both return at once.
 */
namespace UI.Farm;

/// <summary>Six offers of the farm's chain. When the page moves on, they slide along their path.</summary>
public sealed class FarmOffersWindow : FarmPage
{
    const float StepSeconds = 0.35f;

    [Inject] readonly ShopModule shop = null!;

    readonly OfferChainView chain = new();
    /// <summary>
    /// The index of the first offer drawn, which lags behind the module's while the page slides.
    /// </summary>
    int shownStart;

    public FarmOffersWindow() => Page("farm_offers_title", "Crystals_Res", chain);

    protected override void Awake()
    {
        base.Awake();
        Listen<OnFarmOffersUpdated>(_ => Setup());
        Listen<OnFarmOffersBought>(_ => AnimateSetup());
    }

    protected override void OnShow() => Setup();

    void Setup()
    {
        if (chain.Touchable) ShowFrom(offers.GetStartOfferIndexToShow());
    }

    /// <summary>
    /// With eight offers or more, the third claim makes lastClaimedIndex 2 and the start 3 / 3 * 3
    /// - 1 = 2, so the page slides twice, from 0 to 2.
    /// </summary>
    async void AnimateSetup()
    {
        if (!chain.Touchable) return;
        chain.Touchable = false;
        try
        {
            // Draws the old page again, so the offer just taken shows as claimed before anything
            // moves.
            ShowFrom(shownStart);
            await NextFrame();          // a purchase opens its RewardsWindow only after the chain has changed
            await Until(() => !windows.IsActive<RewardsWindow>());
            while (shownStart < offers.GetStartOfferIndexToShow()) await SlideOnce();
        }
        finally { chain.Touchable = true; }
        // It must come after the lock is released, or it would do nothing; it also draws any
        // change that was skipped meanwhile.
        Setup();
    }

    /// <summary>The first card goes, each other takes the place before it, and a new one comes at the end.</summary>
    async Task SlideOnce()
    {
        OfferChainCell[] cards = [.. chain.FindAll<OfferChainCell>().Where(card => card.ActiveInTree)];
        var homes = Array.ConvertAll(cards, card => card.Position);
        var slide = this.Sequence().Append(cards[0].ScaleTo(0.01f, StepSeconds, Ease.InCubic));
        for (int i = 1; i < cards.Length; i++) _ = slide.Join(cards[i].FlyTo(cards[i - 1].CanvasPosition, StepSeconds, Ease.InOutSine));
        await slide;
        foreach (var (i, card) in cards.Index())
        {
            // Each card returns home while ShowFrom shifts the offers by one, so the picture stays
            // the same and only the last card has a new offer.
            card.Position = homes[i];
            card.Scale = Vector2.One;
        }
        ShowFrom(shownStart + 1);
        await cards[^1].Pop(0.25f);
    }

    void ShowFrom(int start)
    {
        shownStart = start;
        chain.Show([.. offers.GetOffersToShow(start).Select(LinkOf)]);
    }

    ChainLink LinkOf(FarmOffer offer) =>
        new(offer.ByRealShopData is { } item ? shop.Preview(item) : offers.GetPreview(offer), StateOf(offer))
        {
            ShopData = offer.ByRealShopData,
            AdPlacement = offer.ShouldBeAds ? FarmOffersModule.Source.ToString() : null,
            Claim = () => offers.TryClaimNoRealOffer(offer),
        };

    ChainLinkState StateOf(FarmOffer offer)
    {
        if (offers.WasOfferClaimed(offer)) return ChainLinkState.Claimed;
        return offers.CanClaimOffer(offer) ? ChainLinkState.Next : ChainLinkState.Locked;
    }
}
