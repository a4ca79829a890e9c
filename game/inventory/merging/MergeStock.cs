using Data.GameResources;
using Data.Inventory;
using Meta.GameResources;

namespace Meta.MergeSystem;

/// <summary>
/// All the player's items at one moment, sorted into piles of one definition and grade. The rules cannot tell the items of a pile apart, so
/// they are asked once for each pair of piles instead of for each pair of items.
/// </summary>
public sealed class MergeStock
{
    sealed class Pile
    {
        public readonly List<UnStackableGameResourceItem> Items = [];
        public List<Pile>? Partners;
        public int Needed;
    }

    readonly Dictionary<(string, Grade), Pile> piles = [];
    readonly Dictionary<Guid, int> places = [];
    readonly GlobalGradeSettings grades;
    readonly DefinitionsProvider definitions;

    /// <summary>`items`: in the order in which partners are chosen.</summary>
    public MergeStock(IEnumerable<UnStackableGameResourceItem> items, GlobalGradeSettings grades, DefinitionsProvider definitions)
    {
        (this.grades, this.definitions) = (grades, definitions);
        foreach (var item in items)
        {
            places[item.Guid] = places.Count;
            if (!piles.TryGetValue(KeyOf(item), out var pile)) piles[KeyOf(item)] = pile = new();
            pile.Items.Add(item);
        }
    }

    /// <summary>How often a rule was asked about two items.</summary>
    public int Questions { get; private set; }

    /// <summary>It has a next grade, and enough partners to get there.</summary>
    public bool CanMerge(UnStackableGameResourceItem item)
    {
        if (Rated(item) is not { } own) return false;
        int found = 0;
        foreach (var pile in own.Partners!) found += pile.Items.Count - (pile == own ? 1 : 0);
        return found >= own.Needed;
    }

    /// <summary>The first items that will do as its partners; fewer than needed if there are no more.</summary>
    public List<Guid> ChoosePartners(UnStackableGameResourceItem item) => Rated(item) is { } own
        ? [.. own.Partners!.SelectMany(pile => pile.Items.Where(other => other != item).Take(own.Needed))
            .Select(other => other.Guid).OrderBy(guid => places[guid]).Take(own.Needed)]
        : [];

    /// <summary>Whether `partner` may go into a merge of `item`.</summary>
    public bool Accepts(UnStackableGameResourceItem item, UnStackableGameResourceItem partner) =>
        piles.TryGetValue(KeyOf(partner), out var pile) && Rated(item)?.Partners!.Contains(pile) == true;

    /// <summary>The item's pile with its partners known; null if it cannot rise.</summary>
    Pile? Rated(UnStackableGameResourceItem item)
    {
        if (!places.ContainsKey(item.Guid) || !piles.TryGetValue(KeyOf(item), out var own)) return null;
        if (own.Partners == null) Rate(own, item.ItemData);
        return own.Needed > 0 ? own : null;
    }

    void Rate(Pile own, IInventoryData data)
    {
        own.Partners = [];
        if (definitions.TryGet<InventoryItemConfigBase>(data.DefId) is not { } definition || !definition.CanRiseFrom(data.Grade)) return;
        var rung = grades.GetSettingsForGrade(data.Grade);
        own.Needed = rung.GetMergeRule(definition.EquipType).ItemsCount;
        foreach (var pile in piles.Values)
        {
            Questions++;
            if (rung.ItemsMergeCondition(definitions, data, pile.Items[0].ItemData)) own.Partners.Add(pile);
        }
    }

    static (string, Grade) KeyOf(UnStackableGameResourceItem item) => (item.ItemData.DefId, item.ItemData.Grade);
}
