namespace Data.Inventory;

/// <summary>An item that works by being worn: all it does is in its boosters.</summary>
public sealed class GadgetObject : InventoryItemConfigBase
{
    public string GadgetTag { get; init; } = "";
    [Names(Asset.Picture)] public required string icon { get; init; }
    public required IReadOnlyList<MainBoostersGradeSettings> perGradeSettings { get; init; }
    public EquipType type { get; init; } = EquipType.ArmorGadget;

    public override string Icon => icon;
    public override EquipType EquipType => type;
    public override IReadOnlyList<MainBoostersGradeSettings> PerGradeSettings => perGradeSettings;

    public IReadOnlyList<BoosterEffectData> MainBoosters(Grade grade) => GetMainBoostersSettingsForGrade(grade)?.mainBoosters ?? [];
    public IReadOnlyList<BoosterEffectData> PerLevelStackableBoosters(Grade grade) =>
        GetMightSettingsForGrade(grade)?.PerLevelStackableBoosters ?? [];

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (!type.IsDefaultGadget()) fault($"{type} is no gadget slot");
    }
}

/// <summary>For a member that names a gadget tag. The content check reports a tag that no gadget has.</summary>
sealed class GadgetTagAttribute() : NamesMemberAttribute(typeof(GadgetObject), nameof(GadgetObject.GadgetTag), "gadget has the tag");
