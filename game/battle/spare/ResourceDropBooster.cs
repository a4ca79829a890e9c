/*
 * Publishes a ResourceDropEvent on each beat that TickableBooster counts, so it needs no timer of
 * its own.
 */
namespace Battle;

/// <summary>Drops loot around the hero at a steady beat.</summary>
public sealed class ResourceDropBoosterData : TickableBoosterData
{
    public required DropData dropData { get; init; }

    internal override bool IsHeroOnly => true;
    internal override BoosterEffect Create(BoosterGrant grant) => new ResourceDropBooster(this, grant);
}

public sealed class ResourceDropBooster(ResourceDropBoosterData data, BoosterGrant grant)
    : TickableBooster<ResourceDropBoosterData>(data, grant)
{
    /// <summary>
    /// The position is read anew on each tick, so the loot follows a moving hero.
    /// </summary>
    protected override void OnTick() => Scope.Publish(new ResourceDropEvent(EffectData.dropData, Unit.WorldPosition, Vector3.Zero));
}
