/*
 * Keeps two notes per shop, the name keys of goods seen and the Ids of goods sold out. Both are
 * read from the preferences once, at construction, and answered from memory after that. Each
 * change to a note is written back by one of the two Save methods, which store the whole
 * dictionary.
 */
using Engine.Files;

namespace Meta.Shop;

/// <summary>Remembers for each shop, by its name, which goods the player has seen and which he has bought out.</summary>
public sealed class ShopNotificationHelper(PreferencesProvider preferences)
{
    const string SeenItemsInShopsKey = "SeenItemsInShops", OutOfStockItemsKey = "OutOfStockItems";

    readonly Dictionary<string, List<string>> seenShops = preferences.Read(SeenItemsInShopsKey, new Dictionary<string, List<string>>());
    readonly Dictionary<string, HashSet<string>> outOfStockItems = preferences.Read(OutOfStockItemsKey, new Dictionary<string, HashSet<string>>());

    /// <summary>
    /// An unknown shop gives a new empty list that is not kept; a known one gives the kept list
    /// itself, so changing it would bypass the saving.
    /// </summary>
    public List<string> GetSeenItemsForShop(string shopName) => seenShops.GetValueOrDefault(shopName) ?? [];
    public HashSet<string> GetOutOfStockItemsForShop(string shopName) => outOfStockItems.GetValueOrDefault(shopName) ?? [];
    public bool IsOutOfStock(string shopName, string itemId) => outOfStockItems.GetValueOrDefault(shopName)?.Contains(itemId) == true;

    /// <summary>
    /// Replaces the shop's list instead of adding to it, so the caller must pass all keys that are
    /// to stay seen.
    /// </summary>
    public void SaveSeenItems(string shopName, List<string> nameKeys)
    {
        seenShops[shopName] = nameKeys;
        preferences.Write(SeenItemsInShopsKey, seenShops);
    }

    public void SaveOutOfStockItems(string shopName, HashSet<string> itemIds)
    {
        outOfStockItems[shopName] = itemIds;
        preferences.Write(OutOfStockItemsKey, outOfStockItems);
    }

    /// <summary>
    /// Builds a new set, so an Id that is already there is not doubled, and a shop without notes
    /// gets its first.
    /// </summary>
    public void AddOutOfStockItem(string shopName, string itemId) => SaveOutOfStockItems(shopName, [.. GetOutOfStockItemsForShop(shopName), itemId]);

    public void RemoveItemFromOutOfStock(string shopName, string itemId)
    {
        // Writes nothing when the shop has no notes or the Id was not among them.
        if (outOfStockItems.GetValueOrDefault(shopName) is { } sold && sold.Remove(itemId)) SaveOutOfStockItems(shopName, sold);
    }
}
