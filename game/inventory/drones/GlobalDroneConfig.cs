namespace Data.GameResources;

/// <summary>What the drones' kills are worth, and which drones the shop shows.</summary>
public sealed class GlobalDroneConfig : Definition, IDefinitionSingle
{
    public float BasePower { get; init; } = 1;
    public float PowerPerKill { get; init; } = 1;
    public int? DroneKillCountLimit { get; init; }

    /// <summary>The drones on the shelf of the shop, and the lock that opens the shelf.</summary>
    public IReadOnlyList<BaseDronePersistentBuffItem> OnShelf { get; init; } = [];
    public Lock? ShelfLock { get; init; }
}
