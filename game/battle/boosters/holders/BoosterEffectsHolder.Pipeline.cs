namespace Battle;

// The statistics pipeline.
partial class BoosterEffectsHolder : IParamSteps
{
    public static readonly IReadOnlySet<string> EmptySet = new HashSet<string>();

    static readonly int paramCount = Enum.GetValues<ParamType>().Length;

    readonly StatisticModifiers?[] modifiers = new StatisticModifiers?[paramCount];

    public void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon = null) =>
        ProcessParam(type, ref value, weapon, null);

    /// <summary>With an enemy only the modifiers that are about certain enemies count; without one, only the others.</summary>
    public virtual void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon, Unit? enemy) =>
        value = GetSteps(type, TagsOf(weapon), enemy).ApplyTo(value);

    public virtual void ProcessDamageByTag(Unit? enemy, ref double damage)
    {
        if (enemy.IsAlive()) ProcessParam(ParamType.Damage, ref damage, null, enemy);
    }

    /// <summary>The steps of its own effects, without those of other holders.</summary>
    public ParamSteps GetSteps(ParamType type, IReadOnlySet<string> tags, Unit? enemy) =>
        modifiers[(int)type]?.GetSteps(tags, enemy.IsAlive() ? enemy : null) ?? default;

    internal StatisticModifiers ModifiersOf(ParamType type) => modifiers[(int)type] ??= new(this);

    protected static IReadOnlySet<string> TagsOf(BaseWeaponCharacteristics? weapon) => weapon?.WeaponTags ?? EmptySet;

    /// <summary>Adds up the modifiers of all these holders, so that each step runs only once.</summary>
    protected static ParamSteps SumSteps(
        ReadOnlySpan<BoosterEffectsHolder?> holders, ParamType type, IReadOnlySet<string> tags, Unit? enemy)
    {
        ParamSteps steps = default;
        foreach (var holder in holders)
            if (holder?.modifiers[(int)type] != null) steps += holder.GetSteps(type, tags, enemy);
        return steps;
    }
}
