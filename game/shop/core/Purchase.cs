namespace Meta.Shop;

/// <summary>Published after the goods were given and the purchase was counted.</summary>
public readonly record struct ItemPurchasedEvent(IShopData ShopData, int Count);

/// <summary>An item was paid with an alternative price, such as a ticket.</summary>
public readonly record struct OpenShopItemByKeyEvent;

/// <summary>The store has reported an earlier purchase. Its goods were given then, so only what is permanent may be set again.</summary>
public readonly record struct PurchaseRestoredEvent(ByRealShopData ShopData);

/// <summary>
/// One purchase on its way through the shop: the buyer states its terms, and the item's handlers may change what it gives.
/// </summary>
public sealed class Purchase(IShopData item, RewardSource source = RewardSource.MetaShop)
{
    public IShopData Item => item;
    public RewardSource Source { get; set; } = item.GetRewardSource(source);

    /// <summary>The player has just watched the item's advertisement. Without it, such an item has to be paid with a price.</summary>
    public bool AdWatched { get; init; }

    /// <summary>How many packs are bought at once, for as many times the price.</summary>
    public int Count { get; init; } = 1;

    /// <summary>In place of the item's main price.</summary>
    public PriceData.PriceElement? Price { get; init; }

    /// <summary>What the price was spent on, for analytics.</summary>
    public string SpendSource { get; init; } = "MetaShop";

    /// <summary>What the item's handler noted when the store was asked.</summary>
    public OrderNote? Note { get; init; }

    /// <summary>
    /// A handler sets this if the goods can no longer be given, because the player has them by now or the offer is over. The player then
    /// gets back what the store took.
    /// </summary>
    public bool IsInVain { get; set; }

    /// <summary>
    /// Called once for each pack. True: it has added something to the list, which replaces the usual rewards of that pack.
    /// </summary>
    public Func<List<ResourceRewardData>, bool>? TryOpenSpecial { get; init; }

    /// <summary>A handler that gives the item's rewards itself clears this.</summary>
    public bool GrantsOwnRewards { get; set; } = true;

    /// <summary>
    /// Set by a handler whose window goes on showing what was bought until the place is filled again. The handler removes the rolls then.
    /// </summary>
    public bool KeepsRolls { get; set; }

    /// <summary>The source of the goods, for analytics.</summary>
    public string ClaimSource { get; set; } = ShopModule.ClaimSourceOf(item);

    /// <summary>What will be given and shown. Handlers may add to it.</summary>
    public List<ResourceRewardData> Rewards { get; } = [];

    /// <summary>
    /// What was shown when the store was asked; null without a note. If the game no longer has all of it, the price is paid back as well.
    /// </summary>
    public List<ResourceRewardData>? GetNotedRewards(DefinitionsProvider definitions)
    {
        if (Note == null) return null;
        List<ResourceRewardData> rewards =
            [.. Note.Rewards.Select(saved => saved.GetRewardFromSave(definitions)).OfType<ResourceRewardData>()];
        IsInVain |= rewards.Count < Note.Rewards.Count;
        return rewards;
    }
}
