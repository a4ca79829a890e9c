/*
 * Keeps two tables by shop name, read from the preferences once at construction and then served
 * from memory. Each change writes its whole table back, so memory and preferences stay in step as
 * long as changes go through the methods here.
 */
namespace Levels;

/// <summary>
/// Remembers for each walk-in shop what the player has seen and what he has bought until sold out: on the machine, not in the account.
/// </summary>
public sealed class ShopNotificationHelper(PreferencesProvider prefs)
{
    public const string SeenItemsInShopsKey = "SeenItemsInShops", OutOfStockItemsKey = "OutOfStockItems";

    readonly Dictionary<string, List<string>> seenShops = prefs.Read<Dictionary<string, List<string>>?>(SeenItemsInShopsKey, []) ?? [];
    readonly Dictionary<string, HashSet<string>> outOfStockItems =
        prefs.Read<Dictionary<string, HashSet<string>>?>(OutOfStockItemsKey, []) ?? [];

    /// <summary>
    /// For a known shop this is the stored list itself, for an unknown one a new list that is not
    /// kept: changes to either are written only by `SaveSeenItems`.
    /// </summary>
    public List<string> GetSeenItemsForShop(string shopName) => seenShops.GetValueOrDefault(shopName) ?? [];
    public HashSet<string> GetOutOfStockItemsForShop(string shopName) => outOfStockItems.GetValueOrDefault(shopName) ?? [];
    public bool IsOutOfStock(string shopName, string itemId) => outOfStockItems.GetValueOrDefault(shopName)?.Contains(itemId) == true;

    public void SaveSeenItems(string shopName, List<string> nameKeys)
    {
        // Replaces the shop's earlier list, so the caller must pass all seen items, not just new
        // ones.
        seenShops[shopName] = nameKeys;
        prefs.Write(SeenItemsInShopsKey, seenShops);
    }

    public void SaveOutOfStockItems(string shopName, HashSet<string> itemIds)
    {
        outOfStockItems[shopName] = itemIds;
        prefs.Write(OutOfStockItemsKey, outOfStockItems);
    }

    public void AddOutOfStockItem(string shopName, string itemId) =>
        SaveOutOfStockItems(shopName, [.. GetOutOfStockItemsForShop(shopName), itemId]);

    public void RemoveItemFromOutOfStock(string shopName, string itemId)
    {
        // Writes only if the item was really in the set.
        if (outOfStockItems.GetValueOrDefault(shopName)?.Remove(itemId) == true) prefs.Write(OutOfStockItemsKey, outOfStockItems);
    }
}
