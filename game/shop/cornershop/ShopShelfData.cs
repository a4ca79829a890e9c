/*
 * Describes a shelf in data, checks it and builds its cells. Check looks for goods that are
 * missing, and Audit for goods that would be endless, useless or badly shown. Make turns the items
 * into a grid; GoodsShelf decides whether the shelf is available.
 */
namespace Data.Shop;

/// <summary>A shelf of the Corner Shop that holds nothing but cells, and so needs no code.</summary>
public sealed class ShopShelfData : Definition, IDefinitionRoot
{
    public required int place { get; init; }
    public required IReadOnlyList<BaseShopData> items { get; init; }
    public Lock? openLock { get; init; }

    /// <summary>The key of a line below the cells.</summary>
    [Names(Asset.Text)] public string? footnote { get; init; }

    [Names(Asset.Text)] public string TitleKey => Id + "_title";

    protected override void Check(Action<string> fault)
    {
        if (items.Count == 0) fault("the shelf is empty");
        foreach (var item in items)
            if (item.SingleReward == null && item.MultipleRewards.Count == 0)
                fault($"\"{item.Label}\" needs its \"Reward\" or \"rewards\"");
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        // True without a lock, and with one that has no ByNoAdsLock whose noAdsEnable is off. Only
        // such a condition keeps out players without advertisements, and so allows items that hold
        // nothing but advertisement goods.
        bool isForAll = openLock?.Parts.OfType<ByNoAdsLock>().Any(condition => !condition.noAdsEnable) != true;
        foreach (var item in items)
        {
            if (item is ByRealShopData { maxBuyCount: int.MaxValue, firstPurchaseReward: null })
                fault($"\"{item.Label}\" costs only play money: it needs a \"maxBuyCount\", or most of it as \"firstPurchaseReward\"");
            if (isForAll && item.Contents.All(thing => thing is AdvertisementResource))
                fault($"\"{item.Label}\" is of no use to whoever has bought the end of advertisements: "
                    + "it needs a shelf whose ByNoAdsLock has \"noAdsEnable\" off");
            if (item is ByInGameShopData { maxBuyCount: int.MaxValue }
                && item.Contents.OfType<RestorableGameResource>().FirstOrDefault() is { } ration)
                fault($"\"{item.Label}\" sells the {ration.Id} without end: give it a \"maxBuyCount\", "
                    + $"or let the \"priceSettings\" of the {ration.Id} sell some each day");
            if (item.icon != null && item.rewards.Count > 1)
                fault($"the \"icon\" of \"{item.Label}\" hides what is in it: without one, its cell shows that");
        }
    }

    public Element Make()
    {
        // A quarter of the shelf is too narrow for an advertisement's button.
        int columns = items.Count % 4 > 0 ? 3 : items.Any(item => item is ByAdShopData) ? 2 : 4;
        // One item with a first purchase reward is enough to give every row 32 more above it: the
        // first by the column's padding, the others by a gap of 52.
        float headroom = items.Any(item => item.firstPurchaseReward is not null) ? 32 : 0;
        // Four cells of 243 with gaps of 20 take 1032, the full width of a shelf; three of 330
        // take 1030.
        var cells = Grid(columns).With([.. items.Select(item => new ShopCell(columns == 4 ? 243 : 330).Do(cell => cell.Show(item)))]);
        cells.Flow = cells.Flow with { Gap = new(20, 20 + headroom) };
        return Column(gap: 16).Pad(new(0, headroom, 0, 0)).With(
            cells,
            footnote == null ? null : Body(footnote).Wide(1000));
    }
}
