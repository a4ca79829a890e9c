namespace Data.Inventory;

/// <summary>The grade ladder: level caps and merge rules.</summary>
public sealed class GlobalGradeSettings : Definition, IDefinitionSingle
{
    /// <summary>A loadout counts as being of a grade when that many of its items reach it, up to `maxActualGrade`.</summary>
    public int itemCountForActualGrade { get; init; } = 4;
    public Grade maxActualGrade { get; init; } = Grade.Epic;
    public required IReadOnlyList<PerGradeData> perGradeData { get; init; }

    public PerGradeData GetSettingsForGrade(Grade grade)
    {
        for (int i = 0; i < perGradeData.Count; i++) if (perGradeData[i].grade == grade) return perGradeData[i];
        throw new KeyNotFoundException($"Not found settings for grade {grade}");
    }

    protected override void Check(Action<string> fault)
    {
        foreach (var grade in Enum.GetValues<Grade>())
            if (perGradeData.Count(data => data.grade == grade) != 1) fault($"{grade} must be listed once");
        foreach (var data in perGradeData)
            if (data.ToNextMergeRule is not { ItemsCount: 1 or 2, ItemsGrade.Count: > 0 } && !data.grade.IsMaxGrade(EquipType.MainWeapon))
                fault($"merging {data.grade} takes one or two partners of a named grade");
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        var jokers = all.GetAllOf<ItemBlueprint>().Select(joker => joker.EquipType);
        if (perGradeData.Any(data => !data.ToNextMergeRule.OnlySameItem))
            foreach (var slot in EquipTypeExtensions.WeaponsAndGadgets.Except(jokers))
                fault($"recycling gives back a joker, and {slot} has none");
    }
}

/// <summary>What it takes to raise an item to the next grade.</summary>
public sealed class MergeRule
{
    /// <summary>How many partners are used up. The item that rises is not one of them.</summary>
    public int ItemsCount { get; init; } = 2;

    /// <summary>The grades that a partner may have.</summary>
    public IReadOnlyList<Grade> ItemsGrade { get; init; } = [];

    /// <summary>True: each partner must be the same item. False: any item or blueprint of the same slot will do.</summary>
    public bool OnlySameItem { get; init; } = true;

    public Grade GetLowerItemsGrade(EquipType equipType) => ItemsGrade.Aggregate(GradeUtils.GetMaxGrade(equipType), GradeUtils.Min);
}

/// <summary>One rung of the ladder.</summary>
public sealed class PerGradeData
{
    public required Grade grade { get; init; }
    public required int maxLvl { get; init; }
    public MergeRule ToNextMergeRule { get; init; } = new();
    public MergeRule? ExtraGadgetsOverrideToNextMergeRule { get; init; }

    public MergeRule GetMergeRule(EquipType equipType) =>
        (equipType.IsExtraType() ? ExtraGadgetsOverrideToNextMergeRule : null) ?? ToNextMergeRule;

    /// <summary>
    /// Whether `second` may be a partner for `first`, a weapon or gadget of this grade. It is enough to compare their slots, because no
    /// slot holds both weapons and gadgets.
    /// </summary>
    public bool ItemsMergeCondition(DefinitionsProvider definitions, IInventoryData first, IInventoryData second)
    {
        if (first.Grade != grade || !ToNextMergeRule.ItemsGrade.Contains(second.Grade)) return false;
        if (definitions.TryGet<InventoryItemConfigBase>(first.DefId) is not { } item) return false;
        return GetMergeRule(item.EquipType).OnlySameItem
            ? first.DefId == second.DefId
            : definitions.TryGet<IWithEquipTypeDef>(second.DefId)?.EquipType == item.EquipType;
    }

    /// <summary>Whether these are just the partners that the rule asks for.</summary>
    public bool CanMergeToNext(DefinitionsProvider definitions, IInventoryData first, params IReadOnlyList<IInventoryData> partners) =>
        definitions.TryGet<InventoryItemConfigBase>(first.DefId) is { } item
        && GetMergeRule(item.EquipType).ItemsCount == partners.Count
        && partners.All(partner => ItemsMergeCondition(definitions, first, partner));
}
