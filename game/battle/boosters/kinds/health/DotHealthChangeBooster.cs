/*
 * Deals damage in ticks whose size, pace and extra boosters can grow with the stack count.
 * Activation and repeated adds go through Reactivate, which counts the stack and starts the ticks
 * afresh; OnTick then hurts the carrier, hands out boosters and returns the delay to the next
 * tick. SpentEffects may give an ended object a new grant, and calls Reset before it is held
 * again.
 */
namespace Battle;

/// <summary>Burn, poison, itch: damage in ticks, which may hand the carrier further boosters on the way.</summary>
public sealed class DotHealthChangeBoosterData : HealthOverTimeBoosterData
{
    public BoosterEffectData[] EveryNTicksBoosters { get; init; } = [];
    /// <summary>The N of `EveryNTicksBoosters`. Below 1 those are never handed out.</summary>
    public int WhichEveryTickShouldApplyBoosters { get; init; }
    public BoosterEffectData[] LastTickBoosters { get; init; } = [];
    public bool ShouldApplyBoostersOnLastTick { get; init; }
    /// <summary>Below 1 there is no limit.</summary>
    public int MaxStackCount { get; init; } = 1;
    public bool StackShouldSumCount { get; init; }
    public bool StackShouldReduceTickDelay { get; init; }
    public bool StackShouldIncreaseBoosterApplyCount { get; init; }

    internal override RepeatedAdd Repeat => RepeatedAdd.ReactivatePerStack;
    internal override BoosterEffect Create(BoosterGrant grant) => new DotHealthChangeBooster(this, grant);
}

public sealed class DotHealthChangeBooster : HealthOverTimeBooster<DotHealthChangeBoosterData>, IReusableEffect
{
    int totalTicks;

    public DotHealthChangeBooster(DotHealthChangeBoosterData data, BoosterGrant grant) : base(data, grant) => Reset();

    /// <summary>
    /// Taken from the data alone, 0.3 * 10 = 3 by default; statistics and stacks that change the
    /// delay or the tick count are not in it.
    /// </summary>
    protected override float TotalTime => EffectData.TotalTime;

    public void Reset()
    {
        StackCount = Grant.StackCount - 1;          // activation adds the last stack
        ResetDelay();
    }

    public override void Reactivate()
    {
        StackCount = Stacked(StackCount, EffectData.MaxStackCount);
        base.Reactivate();
        // Copied only after the base call has restarted the ticks, so that OnTick numbers them
        // from 1 again.
        totalTicks = TicksLeft;
    }

    protected override double OnTick()
    {
        var data = EffectData;
        // With 10 ticks in all, TicksLeft 10 gives number 1 and TicksLeft 1 gives 10; an N of 3
        // then hands out at 3, 6 and 9.
        int number = totalTicks - TicksLeft + 1;
        bool isLast = TicksLeft == 1;
        double damage = Amount(ParamType.Damage, data.StackShouldSumCount ? StackCount : 1);
        Unit.GetDamage(new(damage, data.Label, Grant.UnitDamageTag));
        if (data.WhichEveryTickShouldApplyBoosters >= 1 && number % data.WhichEveryTickShouldApplyBoosters == 0)
            AddEffects(data.EveryNTicksBoosters);
        if (data.ShouldApplyBoostersOnLastTick && isLast) AddEffects(data.LastTickBoosters);
        // A delay of 0.3 with 3 stacks becomes 0.1; Max keeps the divisor from falling below 1.
        return NextDelay / (data.StackShouldReduceTickDelay ? Math.Max(StackCount, 1) : 1);
    }

    void AddEffects(BoosterEffectData[] boosters)
    {
        foreach (var booster in boosters)
            Unit.AddEffect(booster, EffectData.StackShouldIncreaseBoosterApplyCount ? StackCount : 1, Grant.UnitDamageTag);
    }
}
