namespace Levels;

/// <summary>Keeps what the waves of a flow have brought.</summary>
public interface ISpawnable
{
    List<Ref<Unit>> SpawnedUnits { get; }
    List<Ref<Node>> SpawnedObjects { get; }
}

/// <summary>
/// A queue of waves of which one at a time is armed: when its condition completes, it is spawned and the next one is armed.
/// </summary>
public abstract class WavesFlow<TWave>(
    IReadOnlyList<StageData<TWave>> stages, Action<TWave> spawnWave, WaveStartConditionCreator conditions) where TWave : class
{
    readonly Queue<(IWaveStartCondition Condition, TWave Wave)> waves = [];

    /// <summary>The level is over: nothing more is armed.</summary>
    public bool IsFinished { get; set; }
    public bool IsEmpty => waves.Count == 0;
    public bool WasEnded => IsEmpty && ArmedWave == null;

    /// <summary>How many waves have been armed.</summary>
    public int CurrentWaveNumber { get; private set; }

    protected TWave? ArmedWave { get; private set; }
    protected int CycleNumber { get; set; } = 1;

    public void FillWaves()
    {
        waves.Clear();
        ArmedWave = null;
        foreach (var stage in stages)
            if (stage.WaveData is not ICyclicWave cyclic || cyclic.RunsInCycle(CycleNumber))
                waves.Enqueue((conditions.GetCondition(stage.ConditionType, stage.ConditionValue), stage.WaveData));
    }

    public virtual void TrySpawnNextWave()
    {
        if (IsEmpty && !IsFinished) OnQueueEmpty();
        if (IsFinished || !waves.TryDequeue(out var next))
        {
            ArmedWave = null;
            RemoveSilentlySpawnedThings();
            return;
        }
        ArmedWave = next.Wave;
        CurrentWaveNumber++;
        next.Condition.OnComplete += () =>
        {
            RemoveSilentlySpawnedThings();
            spawnWave(next.Wave);
            TrySpawnNextWave();
        };
        next.Condition.Activate();
    }

    /// <summary>Begins the next cycle. If no wave takes part in that, the flow ends for good.</summary>
    protected virtual void OnQueueEmpty()
    {
        CycleNumber++;
        FillWaves();
    }

    protected virtual void RemoveSilentlySpawnedThings() { }
}

/// <summary>A flow of a battle level: a wave may ask that all it brought vanishes when the next one begins.</summary>
public abstract class SpawningWavesFlow<TWave>(
    IReadOnlyList<StageData<TWave>> stages, Action<TWave> spawnWave, WaveStartConditionCreator conditions)
    : WavesFlow<TWave>(stages, spawnWave, conditions), ISpawnable where TWave : WaveData
{
    bool shouldRemoveSpawnThings;

    public List<Ref<Unit>> SpawnedUnits { get; } = [];
    public List<Ref<Node>> SpawnedObjects { get; } = [];

    public override void TrySpawnNextWave()
    {
        shouldRemoveSpawnThings = ArmedWave is { shouldRemoveSilentlySpawnThingsWhenWaveFinished: true };
        base.TrySpawnNextWave();
    }

    protected override void RemoveSilentlySpawnedThings()
    {
        // Emptied first: each removal changes the enemy count, which may start a wave.
        var units = SpawnedUnits.ToArray();
        var objects = SpawnedObjects.ToArray();
        SpawnedUnits.Clear();
        SpawnedObjects.Clear();
        if (!shouldRemoveSpawnThings) return;
        foreach (var unit in units)
            if (unit.Get is { IsAlive: true } alive) alive.AutoKill(silently: true);
        foreach (var thing in objects) thing.Get?.Release();
    }
}

/// <summary>The waves that must be beaten: each comes once.</summary>
public sealed class MainWavesFlow(IReadOnlyList<LevelStageData> stages, Action<WaveData> spawnWave, WaveStartConditionCreator conditions)
    : SpawningWavesFlow<WaveData>(stages, spawnWave, conditions)
{
    protected override void OnQueueEmpty() { }
}

/// <summary>Waves beside the main ones, in cycles.</summary>
public sealed class ExtraWavesFlow(
    IReadOnlyList<ExtraLevelStageData> stages, Action<ExtraWaveData> spawnWave, WaveStartConditionCreator conditions)
    : SpawningWavesFlow<ExtraWaveData>(stages, spawnWave, conditions);

/// <summary>The cycles of an endless level.</summary>
public class EndlessWavesFlow(
    IReadOnlyList<EndlessLevelStageData> stages, Action<EndlessWaveData> spawnWave, WaveStartConditionCreator conditions)
    : WavesFlow<EndlessWaveData>(stages, spawnWave, conditions);

/// <summary>The same, telling the number of each cycle that it enters.</summary>
public sealed class MainEndlessWavesFlow(
    IReadOnlyList<EndlessLevelStageData> stages, Action<EndlessWaveData> spawnWave,
    WaveStartConditionCreator conditions, Action<int> onWavesCycleEnded)
    : EndlessWavesFlow(stages, spawnWave, conditions)
{
    protected override void OnQueueEmpty()
    {
        base.OnQueueEmpty();
        onWavesCycleEnded(CycleNumber);
    }
}
