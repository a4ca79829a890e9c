/*
 * Adds up one kind of progress and hands out boosters when the sum reaches CounterValue. Time,
 * distance and stage progress are measured by Advance in each tick, while shots and critical hits
 * come in through the subscription. Both ways end in Count, which applies the weapon tags. Only
 * Tick compares the sum, asks the lock and fires, so there is at most one hand-out per tick.
 */
namespace Battle;

/// <summary>
/// Hands out boosters each time a count has reached its value: of seconds, metres, shots, critical hits or the stage's progress.
/// </summary>
public sealed class ByCounterDependentBoosterData : BoosterEffectData
{
    public enum Type { Time = 0, Distance = 1, ShotsCount = 2, CriticalShotsCount = 3, ByLevelProgress = 4 }

    public Type CounterType { get; init; }
    public float CounterValue { get; init; }
    /// <summary>When there are any, it counts only for a weapon with one of them.</summary>
    [WeaponTag] public string[] WeaponTags { get; init; } = [];
    /// <summary>-1: without end.</summary>
    public int MaxActivationsCount { get; init; } = -1;
    /// <summary>While it is shut a full count waits.</summary>
    public Lock? ActivationLock { get; init; }
    public BoosterVfx? ActivateEffectTemplate { get; init; }
    public BoostersForTargets[] Boosters { get; init; } = [];
    /// <summary>The visual stays from the first full count on, instead of being played anew each time.</summary>
    public bool ShouldActivateEffectOnce { get; init; } = true;

    internal override RepeatedAdd Repeat => MaxActivationsCount < 0 ? RepeatedAdd.BeginAgain : RepeatedAdd.ReactivateOnce;
    internal override bool NeedsImpacts => CounterType == Type.CriticalShotsCount && WeaponTags.Length == 0;

    internal override BoosterEffect Create(BoosterGrant grant) => new ByCounterDependentBooster(this, grant);

    protected override void Check(Action<string> fault)
    {
        if (!Enum.IsDefined(CounterType)) fault($"{CounterType} is nothing that can be counted");
    }
}

public sealed class ByCounterDependentBooster(ByCounterDependentBoosterData data, BoosterGrant grant)
    : BoosterEffect<ByCounterDependentBoosterData>(data, grant), IWithOwnLock
{
    /// <summary>
    /// Set by Reactivate, so that must run before the first Tick: at 0 the booster ends.
    /// </summary>
    int activationsLeft;
    float counter, lastProgress;
    Vector3? lastPosition;
    Level? level;
    bool showsVfx;

    public Lock? Lock => EffectData.ActivationLock;
    public override float NormalizedTime => 0;

    protected override BoosterVfx? Vfx => showsVfx ? EffectData.ActivateEffectTemplate : null;

    public override void Reactivate() => activationsLeft = EffectData.MaxActivationsCount;

    public override void OnScopeChanged()
    {
        // Done before the base call, so that Vfx already gives the answer for the new stage there.
        showsVfx &= EffectData.ShouldActivateEffectOnce;
        base.OnScopeChanged();
        counter = 0;
        lastProgress = 0;
        // Without this the jump to the new stage's position would count as distance. The
        // activations left are not reset.
        lastPosition = null;
        level = null;
    }

    public override bool Tick(float deltaTime)
    {
        if (!base.Tick(deltaTime) || activationsLeft == 0) return false;
        // Advance runs even if the weapon does not fit, so metres walked with the wrong weapon are
        // lost rather than added later. For shots and critical hits it adds 0.
        Count(Unit.Parameters.MainWeaponCharacteristics, Advance(deltaTime));
        if (counter < EffectData.CounterValue) return true;

        bool fires = LocksResolver.IsUnlocked(Lock);
        if (fires && !EffectData.ShouldActivateEffectOnce) HideVisual();
        // With ShouldActivateEffectOnce the visual appears at a full count even while the lock is
        // shut.
        showsVfx = fires || EffectData.ShouldActivateEffectOnce;
        ShowVisual();
        // The count is not cleared here, so the boosters are handed out in the first tick after
        // the lock opens.
        if (!fires) return true;
        // The surplus is dropped: a count of 10.4 for a value of 10 starts again at 0, not 0.4.
        counter = 0;
        if (activationsLeft > 0) activationsLeft--;
        Applier.Process(EffectData.Boosters, Unit);
        // From 2 the first hand-out leaves 1 and goes on, the second leaves 0 and ends the
        // booster. -1 is not counted down.
        return activationsLeft is > 0 or -1;
    }

    /// <summary>
    /// Several shots between two ticks can fill the count more than once, yet they set off a single
    /// hand-out.
    /// </summary>
    protected override IDisposable? Subscribe() => EffectData.CounterType switch
    {
        ByCounterDependentBoosterData.Type.ShotsCount => Unit.UnitEventBus.Subscribe((in OnShoot shot) => Count(shot.Config, 1)),
        ByCounterDependentBoosterData.Type.CriticalShotsCount =>
            Unit.UnitEventBus.Subscribe(
                (in OnImpactMessage impact) => Count(impact.WeaponCharacteristic, impact.IsCritical == CriticalType.None ? 0 : 1)),
        _ => null,
    };

    void Count(BaseWeaponCharacteristics? weapon, float amount)
    {
        if (Admits(EffectData.WeaponTags, weapon?.WeaponTags)) counter += amount;
    }

    /// <summary>What this frame adds.</summary>
    float Advance(float deltaTime)
    {
        switch (EffectData.CounterType)
        {
            case ByCounterDependentBoosterData.Type.Time:
                return deltaTime;
            case ByCounterDependentBoosterData.Type.Distance:
                // The first measurement has no earlier position and so adds 0.
                var from = lastPosition ?? Unit.WorldPosition;
                lastPosition = Unit.WorldPosition;
                return Vector3.Distance(from, Unit.WorldPosition);
            case ByCounterDependentBoosterData.Type.ByLevelProgress:
                float before = lastProgress;
                // Without a scenario the progress stands still and adds 0. A booster that arrives
                // at progress 0.4 counts that 0.4 at once, because lastProgress starts at 0.
                lastProgress = (level ??= Scope.Get<Level>()).LevelScenario?.ProgressData.Progress ?? lastProgress;
                return lastProgress - before;
            default:
                return 0;
        }
    }
}
