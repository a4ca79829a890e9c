/*
 * Gathers the game's shelves as lists of one type, pairs the goods within each shelf, and fails
 * with a sentence for each pair whose dearer good gives no more. Goods on different shelves are
 * not compared.
 */
using Tests.Game;

namespace Tests.Content;

public sealed class GoodsTests
{
    /// <summary>
    /// Compares goods on one shelf that are paid alike, hold the same and can be had as often: with the first purchase and with all later
    /// ones.
    /// </summary>
    [Fact]
    public void Whoever_pays_more_gets_more()
    {
        using var game = new TestGame();
        var all = game.Get<DefinitionsProvider>();
        IReadOnlyList<IShopData>[] shelves =
        [
            .. all.GetAllOf<ShopShelfData>().Select(shelf => shelf.items),
            .. all.GetAllOf<SeasonEventConfigBase>().Select(festival => festival.Offers),
            .. all.GetAllOf<SeaBattleConfig>().Select(game => game.BoosterOffers),
            [.. game.Get<SupplyRunsGlobalConfig>().offers.Select(offer => offer.shopData)],
            game.Get<BossShopConfig>().RealMoneyOffers,
            game.Get<BossShopConfig>().Offers,
        ];
        // Each good meets the others in both orders, and also itself. IsDearer demands a strictly
        // higher price, so a good is never dearer than itself.
        var pairs = shelves
            .SelectMany(shelf => shelf.SelectMany(_ => shelf, (cheap, dear) => (cheap, dear)))
            .Where(pair => IsDearer(pair.dear, pair.cheap));
        Assert.Empty(pairs.Where(pair => Holds(pair.dear) <= Holds(pair.cheap) || HasLesserBonus(pair.dear, pair.cheap))
            .Select(pair => $"{pair.dear.Id} costs more than {pair.cheap.Id}, and holds no more"));
    }

    /// <summary>
    /// Two goods without a single reward would count as alike, null being equal to null; the check
    /// for null keeps them out, and Holds relies on it. Goods paid in different ways or resources
    /// are not ranked.
    /// </summary>
    static bool IsDearer(IShopData item, IShopData than) =>
        item.SingleReward?.resource == than.SingleReward?.resource && item.SingleReward != null && item.MaxPurchases == than.MaxPurchases
        && (item, than) switch
        {
            (ByRealShopData dear, ByRealShopData cheap) => dear.priceTag > cheap.priceTag,
            (IByInGame dear, IByInGame cheap) => dear.Price.res == cheap.Price.res && dear.Price.count > cheap.Price.count,
            _ => false,
        };

    static int Holds(IShopData item) => item.SingleReward!.resCount;

    /// <summary>
    /// Bonuses are compared only if both goods have one, of the same resource. An equal bonus, such
    /// as 5 beside 5, already counts as lesser.
    /// </summary>
    static bool HasLesserBonus(IShopData item, IShopData than) =>
        item.FirstPurchaseReward is { } bonus && than.FirstPurchaseReward is { } other
        && bonus.resource == other.resource && bonus.resCount <= other.resCount;
}
