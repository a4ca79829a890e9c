namespace Battle;

/// <summary>A boss has shown itself and has its full health.</summary>
public readonly record struct BossSpawnedEvent(Enemy Boss);
