namespace Meta.MergeSystem;

/// <summary>
/// All the player's items, sorted into piles of one definition and grade. The rules cannot tell the items of a pile apart, so they are
/// asked once for each pair of piles instead of for each pair of items.
/// </summary>
public sealed class MergeStock
{
    sealed class Pile(IInventoryData kind)
    {
        public readonly IInventoryData Kind = kind;

        /// <summary>In the order of their places.</summary>
        public readonly List<UnStackableGameResourceItem> Items = [];
        public readonly List<Pile> Partners = [];

        /// <summary>How many of all piles were checked as partners. The piles after those are newer.</summary>
        public int Compared;

        /// <summary>Null where its items cannot rise.</summary>
        public PerGradeData? Rung;
        public int Needed;
    }

    readonly List<Pile> piles = [];
    readonly Dictionary<(string, Grade), Pile> byKind = [];
    readonly Dictionary<Guid, (int Place, Pile Pile)> filed = [];
    readonly GlobalGradeSettings grades;
    readonly DefinitionsProvider definitions;

    /// <summary>`items`: in the order in which partners are chosen.</summary>
    public MergeStock(IEnumerable<UnStackableGameResourceItem> items, GlobalGradeSettings grades, DefinitionsProvider definitions)
    {
        (this.grades, this.definitions) = (grades, definitions);
        foreach (var item in items) File(item, filed.Count);
    }

    /// <summary>How often a rule was asked about two items.</summary>
    public int Questions { get; private set; }

    /// <summary>The first item of each pile, in their order.</summary>
    public IEnumerable<UnStackableGameResourceItem> Tops =>
        piles.Where(pile => pile.Items.Count > 0).Select(pile => pile.Items[0]).OrderBy(PlaceOf);

    /// <summary>It has a next grade, and enough partners to get there.</summary>
    public bool CanMerge(UnStackableGameResourceItem item)
    {
        if (RisingPile(item) is not { } own) return false;
        int found = 0;
        foreach (var pile in own.Partners) found += pile.Items.Count - (pile == own ? 1 : 0);
        return found >= own.Needed;
    }

    /// <summary>The first items that will do as its partners; fewer than needed if there are no more.</summary>
    public List<Guid> ChoosePartners(UnStackableGameResourceItem item) => RisingPile(item) is { } own
        ? [.. own.Partners.SelectMany(pile => pile.Items.Where(other => other != item).Take(own.Needed))
            .OrderBy(PlaceOf).Take(own.Needed).Select(other => other.Guid)]
        : [];

    /// <summary>Whether `partner` may go into a merge of `item`.</summary>
    public bool Accepts(UnStackableGameResourceItem item, UnStackableGameResourceItem partner) =>
        filed.TryGetValue(partner.Guid, out var entry) && RisingPile(item)?.Partners.Contains(entry.Pile) == true;

    /// <summary>Follows a merge that was done: the item goes onto the pile of its new grade, and its partners are gone.</summary>
    public void NoteMerge(UnStackableGameResourceItem item, IEnumerable<Guid> partners)
    {
        foreach (var partner in partners) TakeOut(partner);
        File(item, TakeOut(item.Guid));
    }

    void File(UnStackableGameResourceItem item, int place)
    {
        var key = (item.ItemData.DefId, item.ItemData.Grade);
        if (!byKind.TryGetValue(key, out var pile)) piles.Add(byKind[key] = pile = NewPile(key.DefId, key.Grade));
        filed[item.Guid] = (place, pile);
        pile.Items.Insert(pile.Items.FindLastIndex(other => PlaceOf(other) < place) + 1, item);
    }

    int TakeOut(Guid guid)
    {
        filed.Remove(guid, out var entry);
        entry.Pile.Items.RemoveAll(item => item.Guid == guid);
        return entry.Place;
    }

    Pile NewPile(string id, Grade grade)
    {
        var pile = new Pile(new BaseInventoryDataWithoutLevel(id, grade));
        if (definitions.TryGet<InventoryItemConfigBase>(id) is not { } definition || !definition.CanRiseFrom(grade)) return pile;
        pile.Rung = grades.GetSettingsForGrade(grade);
        pile.Needed = pile.Rung.GetMergeRule(definition.EquipType).ItemsCount;
        return pile;
    }

    /// <summary>The item's pile with its partners known; null if it cannot rise.</summary>
    Pile? RisingPile(UnStackableGameResourceItem item)
    {
        if (filed.GetValueOrDefault(item.Guid).Pile is not { Rung: { } rung } own) return null;
        for (; own.Compared < piles.Count; own.Compared++, Questions++)
            if (rung.ItemsMergeCondition(definitions, own.Kind, piles[own.Compared].Kind)) own.Partners.Add(piles[own.Compared]);
        return own;
    }

    int PlaceOf(UnStackableGameResourceItem item) => filed[item.Guid].Place;
}
