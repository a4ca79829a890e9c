/*
 * Heals the carrier through its Health on each tick, with stacks raising both the size of a tick
 * and the length of the run.
 */
namespace Battle;

/// <summary>Heals in ticks; each stack heals as much again.</summary>
public sealed class HotHealthChangeBoosterData : HealthOverTimeBoosterData
{
    internal override BoosterEffect Create(BoosterGrant grant) => new HotHealthChangeBooster(this, grant);
}

public sealed class HotHealthChangeBooster(HotHealthChangeBoosterData data, BoosterGrant grant)
    : HealthOverTimeBooster<HotHealthChangeBoosterData>(data, grant)
{
    /// <summary>
    /// Three stacks of 5 seconds last 15.
    /// </summary>
    protected override float TotalTime => EffectData.TotalTime * StackCount;

    protected override double OnTick()
    {
        Unit.Health!.SetHeal(Amount(ParamType.HealthChangeCount, StackCount));
        return NextDelay;
    }
}
