namespace Battle;

/// <summary>What damage over time and healing over time share.</summary>
public abstract class HealthOverTimeBoosterData : BoosterEffectData, IWithTagBooster
{
    public string? effectTag { get; init; }
    /// <summary>Hit points a tick. The sign does not matter.</summary>
    public int count { get; init; } = 10;
    public int tickCount { get; init; } = 10;
    public float tickDelay { get; init; } = 0.3f;
    public BoosterVfx? activateEffectTemplate { get; init; }
    /// <summary>
    /// Whether hit points, number of ticks and delay go through the caster's statistics, and whether through the carrier's.
    /// </summary>
    public bool affectedByPlayerBuffs { get; init; } = true;
    public bool affectedByOwnerBuffs { get; init; }

    public string? EffectTag => effectTag;
    public float TotalTime => tickDelay * tickCount;
}

public abstract class HealthOverTimeBooster<TData>(TData data, BoosterGrant grant) : OverTimeBooster<TData>(data, grant, data.tickDelay)
    where TData : HealthOverTimeBoosterData
{
    protected override BoosterVfx? Vfx => EffectData.activateEffectTemplate;
    protected double NextDelay => Buffed(ParamType.HealthChangeTickDelay, EffectData.tickDelay);

    public override void Reactivate() => RestartTicks(EffectData.effectTag, Buffed(ParamType.HealthChangeTickCount, EffectData.tickCount));

    /// <summary>The whole hit points of one tick.</summary>
    protected double Amount(ParamType type, int stacks) =>
        Math.Truncate(Buffed(type, Resisted(EffectData.effectTag, Math.Abs(EffectData.count * stacks), ResistModifier.Value)));

    double Buffed(ParamType type, double value)
    {
        if (EffectData.affectedByPlayerBuffs) Grant.Caster.ProcessParam(type, ref value);
        if (EffectData.affectedByOwnerBuffs) Unit.EffectsHolder.ProcessParam(type, ref value);
        return value;
    }
}
