namespace Levels;

/// <summary>A main wave has been spawned; chest waves do not publish this. `Current` counts from 1.</summary>
public readonly record struct SpawnNewWaveEvent(WaveData Data, int Current, int Total, int WaveCapacity, int UnSpawnedStrength);

/// <summary>A wave has brought supplies.</summary>
public readonly record struct AirdropEvent;

/// <summary>A level with waves has been won.</summary>
public readonly record struct KillAllEnemyEvent;

/// <summary>The run's countdown has run out.</summary>
public readonly record struct TimeOutEvent(TimeOutCondition TimeOutCondition);

/// <summary>The hero has begun to fall; a revive may still follow.</summary>
public readonly record struct PlayerStartDeathEvent;

/// <summary>The run is lost for good.</summary>
public readonly record struct DefeatEvent(LoseState defeatReason);

public enum LoseState { PlayerDead = 0, TimeOut = 1 }

/// <summary>The score of a fight against bosses has changed.</summary>
public readonly record struct WasCurrentScoreUpdated(int Score);
