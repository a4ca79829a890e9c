namespace Data.LevelData;

/// <summary>A budget of strength to be spent on enemies of some tags, and the objects that come with them.</summary>
public class WaveData
{
    /// <summary>What it brought vanishes when the next wave begins.</summary>
    public bool shouldRemoveSilentlySpawnThingsWhenWaveFinished;
    public bool showSwarmNotification;
    public bool showAirdropNotification;
    public int WaveCapacity { get; init; }
    public EnemyTag[] EnemyTags { get; init; } = [];
    public bool DisableRandomRotationForEnemies { get; init; }
    /// <summary>If there are any, an enemy must carry one of them.</summary>
    public string[] MonstersAdditionalTags { get; init; } = [];
    /// <summary>The group of spawn points; all of them without one.</summary>
    public string? GroupName { get; init; }
    public WaveRegularity? waveRegularity;

    public SceneObject[] ObjectsToSpawn { get; init; } = [];
    public int objectsSpawnCount;
    public bool shouldDisableRandomForObjects;
    public string? objectsGroupName;
    public string? objectTag;
    public WaveRegularity? objectsWaveRegularity;

    public bool IsChestWave => EnemyTags.Contains(EnemyTag.Chest) || EnemyTags.Contains(EnemyTag.Chest2);
    public bool IsBossWave => EnemyTags.Contains(EnemyTag.Boss);

    /// <summary>Those of a level's templates that it draws from. A tag that is listed twice counts twice.</summary>
    public IEnumerable<EnemyTemplate> TemplatesAmong(IReadOnlyList<EnemyTemplate> templates) => EnemyTags
        .SelectMany(tag => templates.Distinct().Where(template => template.Tag == tag))
        .Where(template => MonstersAdditionalTags.Length == 0 || MonstersAdditionalTags.Any(template.enemyData.AdditionalTags.Contains));
}

/// <summary>A wave of a queue that repeats. Cycles count from 1, and both ends of the range take part.</summary>
public interface ICyclicWave
{
    bool RunsInCycle(int cycle);
}

/// <summary>A wave beside the main ones, which nobody has to finish.</summary>
public sealed class ExtraWaveData : WaveData, ICyclicWave
{
    public int startCycleNum;
    public int endCycleNum = 10;

    public bool RunsInCycle(int cycle) => cycle >= startCycleNum && cycle <= endCycleNum;
}

/// <summary>The seconds over which a wave's spawns are spread. In an endless level, each of them waits that long.</summary>
public sealed class WaveRegularity
{
    public float RegularityTime { get; init; }
}
