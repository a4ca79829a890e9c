/*
 * Holds a modifier whose strength is worked out anew on each call of GetModifier, from stacks,
 * lock, might and resists. Reactivate adds stacks and restarts both limits, time and shots; Tick
 * ends the booster when either is reached.
 */
namespace Battle;

/// <summary>One modifier in its carrier's statistics pipeline. The only kind that also works without a carrier.</summary>
public sealed class ParamModificatorBooster(ParamModificatorBoosterData data, BoosterGrant grant)
    : TimedBooster<ParamModificatorBoosterData>(data, grant, data.time), IStackable, IWithOwnLock, IReusableEffect
{
    int shotsFired;

    public ParamType ParameterType { get; } = data.parameterType;
    public ModificatorType ModificationType { get; } = data.modificationType;
    /// <summary>Activation adds the last one.</summary>
    public int StackCount { get; private set; } = grant.StackCount - 1;
    public Lock? Lock => EffectData.Lock;
    public bool HasShotsLimit => EffectData.maxShotsCount > 0;

    protected override BoosterVfx? Vfx => EffectData.activateEffectTemplate is { } look && LocksResolver.IsUnlocked(Lock) ? look : null;

    MightModule Might => field ??= Scope.Get<MightModule>();
    BattleRunData Run => field ??= Scope.Get<BattleRunData>();

    public static void Process(double modifier, ModificatorType modificationType, ref double value) =>
        value = ParamSteps.Of(modificationType, modifier).ApplyTo(value);

    public double GetModifier()
    {
        // A shut lock gives 0 but does not end the booster.
        if (Lock != null && !LocksResolver.IsUnlocked(Lock)) return 0;
        // A value of 0.1 with 3 stacks gives 0.3, before might and resists.
        double modifier = EffectData.value * StackCount;
        if (EffectData.affectedByPlayerMight is { } settings)
            modifier *= Might.GetEffectByPlayerMight(Run, settings.formulaType, settings.useBaseMight);
        return Resisted(EffectData.effectTag, modifier, ResistModifier.Value);
    }

    public override void Reactivate()
    {
        SecondsLeft = HasTime ? Resisted(EffectData.effectTag, EffectData.time, ResistModifier.Time) : 0;
        StackCount = Stacked(StackCount, EffectData.maxStackCount);
        shotsFired = 0;
        // Sums kept for this statistic still contain the old stack count.
        Holder.ModifiersOf(ParameterType).ClearCache();
    }

    /// <summary>
    /// With a limit of 3 the third shot still has the modifier; the booster ends at the next tick.
    /// </summary>
    public override bool Tick(float deltaTime) => base.Tick(deltaTime) && (!HasShotsLimit || shotsFired < EffectData.maxShotsCount);

    void IReusableEffect.Reset() => StackCount = Grant.StackCount - 1;

    /// <summary>
    /// Without a unit there is no event bus, so no shots are counted.
    /// </summary>
    protected override IDisposable? Subscribe() => HasShotsLimit ? Holder.Unit?.UnitEventBus.Subscribe<OnShoot>(OnShoot) : null;

    void OnShoot(in OnShoot _) => shotsFired++;
}
