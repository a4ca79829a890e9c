using System.Diagnostics.CodeAnalysis;

namespace Data.Inventory;

/// <summary>A lucky thing for the six pockets. It fits each of them, and several copies may be worn.</summary>
public sealed class ExtraItemObject : GameResourceBase, IUnStackableItem, IWithEquipTypeDef, IRandomByWeight
{
    /// <summary>Its pictures at one grade.</summary>
    public sealed class IconPerGrade
    {
        public required Grade Grade { get; init; }
        [Names(Asset.Picture)] public required string InventoryIcon { get; init; }
        [Names(Asset.Picture)] public required string InfoIcon { get; init; }
        [Names(Asset.Picture)] public required string Icon { get; init; }
    }

    /// <summary>How likely it is when one is drawn.</summary>
    public int Weight { get; init; }
    public ExtraItemSetConfig? Set { get; init; }
    public IReadOnlyList<IconPerGrade> IconsPerGrade { get; init; } = [];

    /// <summary>For where its grade is not known, or has no picture of its own.</summary>
    public override string Icon => IconsPerGrade.Count > 0 ? IconsPerGrade[0].Icon : "";
    public EquipType EquipType => EquipType.ExtraItem1;
    [Names(Asset.Text)] public string TooltipTextDesc => DescLocalizationKey + "_tooltip";
    public override IReadOnlyList<TooltipData> DataList => [new TooltipTextData(TitleLocalizationKey, TooltipTextDesc)];

    public IInventoryData ToUnStackableInventoryData(Grade grade) => new BaseInventoryData(Id, grade);

    public RandomStatsPerGradeData.PerGradeConfig? StatsAt(Grade grade) => Set?.RandomStats?.At(grade);
    public string IconAt(Grade grade) => GetIcon(grade, out var icons) ? icons.Icon : Icon;
    public bool GetIcon(Grade grade, [NotNullWhen(true)] out IconPerGrade? icon) =>
        (icon = IconsPerGrade.FirstOrDefault(i => i.Grade == grade)) != null;
}

/// <summary>All extra items, and the steps by which their slots open.</summary>
public sealed class GlobalExtraItemConfig : Definition, IDefinitionSingle
{
    /// <summary>One step and its price. The first is where everybody starts, and is never paid.</summary>
    public sealed class UpdateSlotsData
    {
        public PriceData.PriceElement? PriceElement { get; init; }
        public IReadOnlyList<UpdateSlotDataStep> UpdateSlotDataStep { get; init; } = [];
    }

    /// <summary>The highest grade that a slot accepts from this step on.</summary>
    public sealed class UpdateSlotDataStep
    {
        public required EquipType EquipType { get; init; }
        public required Grade Grade { get; init; }
    }

    public IReadOnlyList<ExtraItemObject> AllExtraItemObjects { get; init; } = [];
    public required IReadOnlyList<UpdateSlotsData> UpgradeSlotsData { get; init; }

    protected override void Check(Action<string> fault)
    {
        if (UpgradeSlotsData.Count == 0) fault("the starting step is missing");
        if (UpgradeSlotsData.Skip(1).Any(step => step.PriceElement == null)) fault("every later step has a price");
        foreach (var item in AllExtraItemObjects)
            if (GradeUtils.MainGrades.Where(grade => item.StatsAt(grade) == null).ToArray() is [var missing, ..])
                fault($"{item.Label} needs a set with \"randomStats\" for {missing}: every kind is crafted at every grade");
    }
}
