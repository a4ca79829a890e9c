using System.Runtime.InteropServices;

namespace Battle;

// The statistics pipeline.
partial class BoosterEffectsHolder
{
    public static readonly IReadOnlySet<string> EmptySet = new HashSet<string>();

    static readonly int paramCount = Enum.GetValues<ParamType>().Length;

    // By statistic: a query meets only the modifiers that are about it. Nothing is cached, as locks and resists change unannounced.
    readonly List<ParamModificatorBooster>?[] modifiers = new List<ParamModificatorBooster>?[paramCount];

    public void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon = null) => ProcessParam(type, ref value, weapon, null);

    /// <summary>With an enemy only the modifiers that are about certain enemies count; without one, only the others.</summary>
    public virtual void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon, Unit? enemy) =>
        RunSteps([this], null, type, TagsOf(weapon), enemy, ref value);

    public virtual void ProcessDamageByTag(Unit? enemy, ref double damage)
    {
        if (enemy.IsAlive()) ProcessParam(ParamType.Damage, ref damage, null, enemy);
    }

    public double GetAbsModifier(ParamType type, IReadOnlySet<string> tags, Unit? enemy) => Sum(ModificatorType.Abs, type, tags, enemy);
    public double GetPctStackModifier(ParamType type, IReadOnlySet<string> tags, Unit? enemy) => Sum(ModificatorType.PctStack, type, tags, enemy);
    public void ProcessPct(ParamType type, IReadOnlySet<string> tags, Unit? enemy, ref double value) => Apply(ModificatorType.Pct, type, tags, enemy, ref value);

    public void ProcessInversePlus(ParamType type, IReadOnlySet<string> tags, Unit? enemy, ref double value) =>
        Apply(ModificatorType.InversePlus, type, tags, enemy, ref value);

    protected static IReadOnlySet<string> TagsOf(BaseWeaponCharacteristics? weapon) => weapon?.WeaponTags ?? EmptySet;

    /// <summary>The four steps, each over all sources. `holders` is used up.</summary>
    protected static void RunSteps(Span<BoosterEffectsHolder?> holders, IParamSteps? further, ParamType type, IReadOnlySet<string> tags, Unit? enemy,
        ref double value)
    {
        if (enemy is { Alive: false }) enemy = null;
        int count = 0;
        foreach (var holder in holders)
            if (holder?.modifiers[(int)type] is { Count: > 0 }) holders[count++] = holder;
        holders = holders[..count];

        double abs = further?.GetAbsModifier(type, tags, enemy) ?? 0, pctStack = further?.GetPctStackModifier(type, tags, enemy) ?? 0;
        foreach (var holder in holders)
        {
            abs += holder!.GetAbsModifier(type, tags, enemy);
            pctStack += holder.GetPctStackModifier(type, tags, enemy);
        }
        value += abs;
        value += value * pctStack;
        foreach (var holder in holders) holder!.ProcessPct(type, tags, enemy, ref value);
        further?.ProcessPct(type, tags, enemy, ref value);
        foreach (var holder in holders) holder!.ProcessInversePlus(type, tags, enemy, ref value);
        further?.ProcessInversePlus(type, tags, enemy, ref value);
    }

    /// <summary>The Abs step knows an enemy by its additional tags too.</summary>
    protected virtual bool AbsMatches(string? enemyTag, Unit enemy) =>
        Matches(enemyTag, enemy) || (enemy is Enemy foe && foe.EnemyCharacteristics.AdditionalTags.Contains(enemyTag!));

    static bool Matches(string? enemyTag, Unit enemy) => string.IsNullOrEmpty(enemyTag) || enemyTag == enemy.UnitDamageTag;

    List<ParamModificatorBooster> ModifiersOf(ParamType type) => modifiers[(int)type] ??= [];

    double Sum(ModificatorType step, ParamType type, IReadOnlySet<string> tags, Unit? enemy)
    {
        double sum = 0;
        foreach (var modifier in CollectionsMarshal.AsSpan(modifiers[(int)type]))
            if (modifier.ModificationType == step && Selects(modifier.EffectData, tags, enemy)) sum += modifier.GetModifier();
        return sum;
    }

    void Apply(ModificatorType step, ParamType type, IReadOnlySet<string> tags, Unit? enemy, ref double value)
    {
        foreach (var modifier in CollectionsMarshal.AsSpan(modifiers[(int)type]))
            if (modifier.ModificationType == step && Selects(modifier.EffectData, tags, enemy))
                ParamModificatorBooster.Process(modifier.GetModifier(), step, ref value);
    }

    bool Selects(ParamModificatorBoosterData data, IReadOnlySet<string> tags, Unit? enemy)
    {
        bool needsEffect = !string.IsNullOrEmpty(data.enemyEffectTag);
        if ((needsEffect || !string.IsNullOrEmpty(data.enemyTag)) != (enemy != null)) return false;
        if (!string.IsNullOrEmpty(data.weaponTag) && !tags.Contains(data.weaponTag)) return false;
        if (!string.IsNullOrEmpty(data.excludeTag) && tags.Contains(data.excludeTag)) return false;
        if (enemy == null) return true;
        return (data.modificationType == ModificatorType.Abs ? AbsMatches(data.enemyTag, enemy) : Matches(data.enemyTag, enemy))
            && (!needsEffect || enemy.EffectsHolder.HasBoosterWithTag(data.enemyEffectTag));
    }
}
