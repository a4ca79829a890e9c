/*
 * Adds a resource to the player's stock in evenly spaced ticks, which the inherited
 * OverTimeBooster drives: Reactivate restarts them and OnTick pays one.
 */
namespace Battle;

/// <summary>Pays a resource in ticks.</summary>
public sealed class ResourceBoosterData : BoosterEffectData
{
    /// <summary>For each tick and stack.</summary>
    public int count { get; init; } = 10;
    public int tickCount { get; init; } = 10;
    public float tickDelay { get; init; } = 0.3f;
    public required GameResourceBase resource { get; init; }
    public Grade grade { get; init; }

    /// <summary>
    /// The defaults give 0.3 × 10 = 3 seconds for one stack.
    /// </summary>
    public float TotalTime => tickDelay * tickCount;

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new ResourceBooster(this, grant);
}

public sealed class ResourceBooster(ResourceBoosterData data, BoosterGrant grant)
    : OverTimeBooster<ResourceBoosterData>(data, grant, data.tickDelay)
{
    protected override float TotalTime => EffectData.TotalTime * StackCount;

    public override void Reactivate() => RestartTicks(null, EffectData.tickCount);

    protected override double OnTick()
    {
        // The stack count raises each payment, so 10 with two stacks pays 20 a tick. A negative
        // count is paid as a positive one.
        Scope.Get<GameResourcesModule>().Add(EffectData.resource, Math.Abs(EffectData.count * StackCount), EffectData.grade);
        return EffectData.tickDelay;
    }
}
