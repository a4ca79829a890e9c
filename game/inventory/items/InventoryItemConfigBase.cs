namespace Data.Inventory;

/// <summary>Whatever can lie on the Glue Bench.</summary>
public interface IMergeItem
{
    bool CanMergeTo(Grade grade);
    IReadOnlyList<(string Name, string Value)> GetGradeInfoString(
        Grade grade, EquipType equipType, int lvl, int? nextLvl, ILocalizationManager texts);
    string? GetGradeDescKey(Grade grade);
}

/// <summary>A weapon or a gadget: what it gives at each grade, and what each level adds.</summary>
public abstract partial class InventoryItemConfigBase : GameResourceBase, IUnStackableItem, IWithEquipTypeDef, IMergeItem
{
    /// <summary>The boosters that an item has at one grade, whatever its level.</summary>
    public class MainBoostersGradeSettings
    {
        public required Grade grade { get; init; }
        public IReadOnlyList<BoosterEffectData> mainBoosters { get; init; } = [];

        public string GetDescLocalizationKey(string key) => $"{key}_{grade}";
    }

    /// <summary>For an item whose usual icon has a frame painted in.</summary>
    [Names(Asset.Picture)] public string? clearIcon { get; init; }
    public bool isSItem { get; init; }
    public bool isActiveItem { get; init; } = true;
    public bool isEventItem { get; init; }
    public required MightGradeSettingsConfig mightGradeSettingsConfig { get; init; }

    public override string ClearIcon => clearIcon ?? Icon;
    public bool IsSItem => isSItem;
    public virtual EquipType EquipType => EquipType.None;

    /// <summary>The grades that it can have.</summary>
    public abstract IReadOnlyList<MainBoostersGradeSettings> PerGradeSettings { get; }

    public virtual IInventoryData ToUnStackableInventoryData(Grade grade) => new BaseInventoryData(Id, grade);

    public MightGradeSettings? GetMightSettingsForGrade(Grade grade)
    {
        var all = mightGradeSettingsConfig.PerGradeSettings;
        for (int i = 0; i < all.Count; i++) if (all[i].Grade == grade) return all[i];
        return null;
    }

    public MainBoostersGradeSettings? GetMainBoostersSettingsForGrade(Grade grade)
    {
        var all = PerGradeSettings;
        for (int i = 0; i < all.Count; i++) if (all[i].grade == grade) return all[i];
        return null;
    }

    public int GetPowerForLevel(int level, Grade grade) => MightAt(grade).BasePower + level * MightAt(grade).PowerPerLevel;
    public float GetPowerPctStack(Grade grade) => MightAt(grade).PowerPctStack ?? 0;
    public bool CanMergeTo(Grade grade) => GetMainBoostersSettingsForGrade(grade) != null;

    /// <summary>True when there is a grade above this one, and the item can have that grade.</summary>
    public bool CanRiseFrom(Grade grade) => !grade.IsMaxGrade(EquipType) && CanMergeTo(grade.Increase(EquipType));

    /// <summary>All boosters that the item gives: those of the grade once each, then those that grow with the level.</summary>
    public IEnumerable<(BoosterEffectData Booster, int Stacks)> GetBoosters(Grade grade, int level)
    {
        foreach (var booster in GetMainBoostersSettingsForGrade(grade)?.mainBoosters ?? []) yield return (booster, 1);
        if (GetMightSettingsForGrade(grade) is not { } might || might.StacksAt(level) < 1) yield break;
        foreach (var booster in might.PerLevelStackableBoosters) yield return (booster, might.StacksAt(level));
    }

    MightGradeSettings MightAt(Grade grade) =>
        GetMightSettingsForGrade(grade) ?? throw new KeyNotFoundException($"{Id} has no might settings for {grade}");

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        foreach (var settings in PerGradeSettings)
            if (GetMightSettingsForGrade(settings.grade) == null)
                fault($"it can be {settings.grade}, but \"{mightGradeSettingsConfig}\" lacks that grade");
    }
}
