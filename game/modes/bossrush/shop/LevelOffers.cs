namespace UI.BossRush;

/// <summary>The goods of one level, under a cover until enough was spent. The next level's cover says how much is missing.</summary>
public sealed class LevelOffers : Element
{
    [Inject] readonly BossShopModule module = null!;

    readonly int level;
    readonly IReadOnlyList<ByInGameBossShopData> offers;
    readonly ShopCell[] cells;
    readonly Element fade;
    readonly Text missing;

    public LevelOffers(int level, IReadOnlyList<ByInGameBossShopData> offers, Action onResourceNotEnough)
    {
        (this.level, this.offers) = (level, offers);
        cells = [.. offers.Select(offer => new ShopCell(BossShopWindow.CellWidth, button: ButtonFor(offer, onResourceNotEnough)))];
        this.Wide(Full).With(
            Well().Wide(Full).Column(gap: 10).With(
                level == 0 ? null : Label().Do(title => title.Say("boss_shop_level", level)),
                Grid(columns: 3, gap: 16).With(cells)),
            fade = new Box(Skin.Dim with { Radius = 28, FaceAlpha = 0.72f }) { Solid = true }.Fill().Column(gap: 10, align: Center).With(
                Icon("lock", 120),
                new Box(Skin.Chip).Pad((32, 14)).With(missing = Label())));
    }

    protected override void Awake()
    {
        foreach (var (cell, offer) in cells.Zip(offers))
        {
            cell.RewardSource = RewardSource.BossShop;
            cell.Show(offer);
        }
        Listen<WasBossShopUpdated>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        fade.Active = !module.WasLevelUnlocked(level);
        var (spent, needed) = module.GetLevelPointBorders(level);
        if (level == module.GetLastUnlockedLevel() + 1)
            missing.Say(TextsExtensions.KeyFor("boss_shop_missing", needed - spent), needed - spent);
        else missing.Say("boss_shop_far", level - 1);
    }

    static LevelOffer ButtonFor(ByInGameBossShopData offer, Action onResourceNotEnough) =>
        offer.Price.count == 0 ? new FreeResettableLevelOffer() : new LevelOffer { OnResourceNotEnough = onResourceNotEnough };
}

/// <summary>The button of an offer. BossShopModule says whether its level is open, and whether it was bought today.</summary>
public class LevelOffer : ByInGameShopElement
{
    [Inject] protected readonly BossShopModule module = null!;

    public Action? OnResourceNotEnough { get; init; }

    /// <summary>Only what was bought is sold out, not the goods of a level that is still closed.</summary>
    public override bool IsSoldOut =>
        Data is ByInGameBossShopData offer && (module.WasLevelOfferBought(offer) || shop.IsBoughtOut(offer));

    protected override async Task<bool> TryPurchase()
    {
        bool bought = await base.TryPurchase();
        if (!bought && !IsSoldOut) OnResourceNotEnough?.Invoke();
        return bought;
    }
}

public sealed class FreeResettableLevelOffer : LevelOffer
{
    protected override Task<bool> TryPurchase() => Task.FromResult(module.TryTakeFree((ByInGameBossShopData)Data!));
}
