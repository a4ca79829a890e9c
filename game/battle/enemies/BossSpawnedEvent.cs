namespace Battle;

public readonly record struct BossSpawnedEvent(Enemy Boss);
