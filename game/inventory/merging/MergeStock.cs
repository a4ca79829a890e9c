namespace Meta.MergeSystem;

/// <summary>
/// Items, sorted into piles of one definition and grade. The rules cannot tell the items of a pile apart, so they are asked once for
/// each pair of piles instead of for each pair of items.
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
        public int ComparedCount;

        /// <summary>Null where its items cannot rise.</summary>
        public PerGradeData? GradeData;
        public int PartnersNeeded;
    }

    readonly List<Pile> piles = [];
    readonly Dictionary<(string, Grade), Pile> byKind = [];
    readonly Dictionary<Guid, (int Place, Pile Pile)> entries = [];
    readonly GlobalGradeSettings grades;
    readonly DefinitionsProvider definitions;

    /// <summary>`items`: in the order in which partners are chosen.</summary>
    public MergeStock(IEnumerable<UnStackableGameResourceItem> items, GlobalGradeSettings grades, DefinitionsProvider definitions)
    {
        (this.grades, this.definitions) = (grades, definitions);
        foreach (var item in items) AddToPile(item, entries.Count);
    }

    /// <summary>How often a rule was asked about two piles.</summary>
    public int RuleChecks { get; private set; }

    /// <summary>The first item of each pile, in their order.</summary>
    public IEnumerable<UnStackableGameResourceItem> FirstOfEachPile =>
        piles.Where(pile => pile.Items.Count > 0).Select(pile => pile.Items[0]).OrderBy(PlaceOf);

    /// <summary>It has a next grade, and enough partners to get there.</summary>
    public bool CanMerge(UnStackableGameResourceItem item)
    {
        if (PileWithPartners(item) is not { } own) return false;
        int found = 0;
        foreach (var pile in own.Partners) found += pile.Items.Count - (pile == own ? 1 : 0);
        return found >= own.PartnersNeeded;
    }

    /// <summary>The first items that will do as its partners; fewer than needed if there are no more.</summary>
    public List<Guid> ChoosePartners(UnStackableGameResourceItem item) => PileWithPartners(item) is { } own
        ? [.. own.Partners.SelectMany(pile => pile.Items.Where(other => other != item).Take(own.PartnersNeeded))
            .OrderBy(PlaceOf).Take(own.PartnersNeeded).Select(other => other.Guid)]
        : [];

    /// <summary>Whether `partner` may go into a merge of `item`.</summary>
    public bool Accepts(UnStackableGameResourceItem item, UnStackableGameResourceItem partner) =>
        entries.TryGetValue(partner.Guid, out var entry) && PileWithPartners(item)?.Partners.Contains(entry.Pile) == true;

    /// <summary>Follows a merge that was done: the item goes onto the pile of its new grade, and its partners are gone.</summary>
    public void NoteMerge(UnStackableGameResourceItem item, IEnumerable<Guid> partners)
    {
        foreach (var partner in partners) TakeOut(partner);
        AddToPile(item, TakeOut(item.Guid));
    }

    void AddToPile(UnStackableGameResourceItem item, int place)
    {
        var key = (item.ItemData.DefId, item.ItemData.Grade);
        if (!byKind.TryGetValue(key, out var pile)) piles.Add(byKind[key] = pile = NewPile(key.DefId, key.Grade));
        entries[item.Guid] = (place, pile);
        pile.Items.Insert(pile.Items.FindLastIndex(other => PlaceOf(other) < place) + 1, item);
    }

    int TakeOut(Guid guid)
    {
        entries.Remove(guid, out var entry);
        entry.Pile.Items.RemoveAll(item => item.Guid == guid);
        return entry.Place;
    }

    Pile NewPile(string id, Grade grade)
    {
        var pile = new Pile(new BaseInventoryDataWithoutLevel(id, grade));
        if (definitions.TryGet<InventoryItemConfigBase>(id) is not { } definition || !definition.CanRiseFrom(grade)) return pile;
        pile.GradeData = grades.GetSettingsForGrade(grade);
        pile.PartnersNeeded = pile.GradeData.GetMergeRule(definition.EquipType).ItemsCount;
        return pile;
    }

    /// <summary>The item's pile with its partners known; null if it cannot rise.</summary>
    Pile? PileWithPartners(UnStackableGameResourceItem item)
    {
        if (entries.GetValueOrDefault(item.Guid).Pile is not { GradeData: { } gradeData } own) return null;
        for (; own.ComparedCount < piles.Count; own.ComparedCount++, RuleChecks++)
            if (gradeData.ItemsMergeCondition(definitions, own.Kind, piles[own.ComparedCount].Kind))
                own.Partners.Add(piles[own.ComparedCount]);
        return own;
    }

    int PlaceOf(UnStackableGameResourceItem item) => entries[item.Guid].Place;
}
