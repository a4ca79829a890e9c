using Data.GameResources;

namespace Data.LevelData;

/// <summary>A fight of waves, won when they are all beaten.</summary>
public class BattleLevelData : BaseLevelData, IQuickBuffsSetOverride, IMainResourcesOverrider
{
    /// <summary>The lose screen starts the level again instead of offering a revive.</summary>
    public bool CanRestartAfterDeath { get; init; }
    public WaveData[] StartSpawnData { get; init; } = [];
    public LevelStageData[] LevelStagesData { get; init; } = [];
    public ExtraStagesDataList[] ExtraStagesDataList { get; init; } = [];
    public int overridenMaxEnemiesCount;
    public GameResourceBase? overrideResToCount;

    public GameResourceBase? OverrideMainResource => overrideResToCount;
    public bool IsBossWave => StartSpawnData is [{ IsBossWave: true }, ..];

    public bool TryGetOverrideEnemiesCount(out int count) => (count = overridenMaxEnemiesCount) > 0;
}

/// <summary>A fight that is won when its last boss is beaten.</summary>
public sealed class BossLevelData : BattleLevelData
{
    /// <summary>Replaces the behaviour of every boss of the level.</summary>
    public FSMDataObject? BossOverrideAI { get; init; }
}
