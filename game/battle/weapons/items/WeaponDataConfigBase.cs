namespace Data.Inventory;

/// <summary>A weapon as an item that a hero can own and carry: how it attacks and looks at each grade.</summary>
public abstract class WeaponDataConfigBase : InventoryItemConfigBase
{
    /// <summary>What is different at one grade.</summary>
    public sealed class WeaponGradeSettings : MainBoostersGradeSettings
    {
        public BaseWeaponCharacteristics? OverrideWeaponCharacteristic { get; init; }
        public IReadOnlyDictionary<string, string>? OverrideController { get; init; }
        public WeaponTemplate? OverrideWeaponPrefab { get; init; }
    }

    public required BaseWeaponCharacteristics weaponCharacteristics;
    public required WeaponTemplate weaponPrefab;
    /// <summary>On the card of a weapon that was won, in place of its title: the same in every language.</summary>
    public string? nameOf;
    /// <summary>On that card, in place of its icon.</summary>
    [Names(Asset.Picture)] public string? progressionSprite;
    public WeaponGradeSettings[] perGradeSettings = [];
    /// <summary>
    /// The weapon has all grades of this ladder; those without attack data of their own get the base data, so many times as strong.
    /// </summary>
    public WeaponGradeLadder? ladder;
    /// <summary>Which clips of the hero are played in place of which.</summary>
    public IReadOnlyDictionary<string, string>? OverrideController { get; init; }
    /// <summary>Degrees, in place of the battle's own.</summary>
    public float? OverrideAngleToAttackTargetTolerance { get; init; }
    public bool DontLookAtTarget { get; init; }

    readonly Dictionary<Grade, BaseWeaponCharacteristics> stronger = [];

    public override string Icon => weaponPrefab.icon;
    public virtual bool AlwaysUpdateTarget => true;

    public override IReadOnlyList<MainBoostersGradeSettings> PerGradeSettings => field ??=
    [
        .. perGradeSettings
            .Concat(ladder?.damage.Keys.Where(grade => Settings(grade) == null)
            .Select(grade => new WeaponGradeSettings { grade = grade }) ?? [])
            .OrderBy(settings => settings.grade.GetIndex()),
    ];

    public override bool IsAdditionalCheck(ParamType type) => type == ParamType.AWBWeaponDamageMultiplier;

    public WeaponTemplate Prefab(Grade grade) => Settings(grade)?.OverrideWeaponPrefab ?? weaponPrefab;
    public IReadOnlyDictionary<string, string>? GetOverrideAnimator(Grade grade) =>
        Settings(grade)?.OverrideController ?? OverrideController;

    public BaseWeaponCharacteristics Characteristics(Grade grade)
    {
        if (Settings(grade)?.OverrideWeaponCharacteristic is { } own) return own;
        if (ladder == null || !ladder.damage.TryGetValue(grade, out float factor) || factor == 1) return weaponCharacteristics;
        return stronger.TryGetValue(grade, out var known) ? known : stronger[grade] = weaponCharacteristics.Stronger(factor);
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        base.Audit(all, fault);
        foreach (var template in perGradeSettings.Select(settings => settings.OverrideWeaponPrefab).Append(weaponPrefab))
            if (template is { shape: null }) fault($"a hero holds it, so {template.Label} needs its \"shape\"");
    }

    /// <summary>The first entry of a grade decides, also where it overrides nothing.</summary>
    WeaponGradeSettings? Settings(Grade grade) => Array.Find(perGradeSettings, settings => settings.grade == grade);
}

/// <summary>How many times as hard weapons hit at each grade.</summary>
public sealed class WeaponGradeLadder : Definition
{
    public required Dictionary<Grade, float> damage;

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        float before = 0;
        foreach (var (grade, factor) in damage.OrderBy(step => step.Key.GetIndex()))
        {
            if (factor <= 0 || factor < before) fault($"{grade} weapons hit {factor} times as hard, and the grade before them {before}");
            before = factor;
        }
    }
}

/// <summary>A main weapon.</summary>
public sealed class WeaponDataConfig : WeaponDataConfigBase
{
    public override EquipType EquipType => EquipType.MainWeapon;

    /// <summary>For a hero who has nothing equipped, and for weapons that are only lent.</summary>
    public IInventoryData AsZeroLevelWeaponData => ToUnStackableInventoryData(Grade.Common);

    /// <summary>A lock that names most main weapons, to give every hero a booster, must name this one, too.</summary>
    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        base.Audit(all, fault);
        int most = all.GetAllOf<WeaponDataConfig>().Count() / 2;
        foreach (var either in all.Get<ForAllSkinsBoostersConfig>().Boosters.Select(entry => entry.Lock).OfType<CompositeLock>().Distinct())
        {
            string[] worn = [.. either.locks.OfType<ByItemEquippedLock>().Select(one => one.ItemId)];
            if (worn.Count(id => all.TryGet<WeaponDataConfig>(id) != null) > most && !worn.Contains(Id))
                fault($"whoever wears it lacks the boosters behind {either.Label}, which must name it");
        }
    }
}
