using System.Globalization;

namespace Data.LevelData;

public enum WaveStartConditionType { EnemyLeftCount = 0, TimeDelay = 1, ByTriggerInvoker = 2 }

/// <summary>A wave and what it waits for.</summary>
public abstract class StageData<TWave>
{
    public WaveStartConditionType ConditionType { get; init; }
    /// <summary>A number of enemies, a number of seconds or the name of a scene object.</summary>
    public required string ConditionValue { get; init; }
    public required TWave WaveData { get; init; }

    /// <summary>The wave begins when no more than so many foes are left; null if it waits for something else.</summary>
    internal int? FoesLeft =>
        ConditionType == WaveStartConditionType.EnemyLeftCount ? int.Parse(ConditionValue, CultureInfo.InvariantCulture) : null;

    internal void CheckCondition(Action<string> fault)
    {
        bool fits = ConditionType switch
        {
            WaveStartConditionType.EnemyLeftCount => uint.TryParse(ConditionValue, CultureInfo.InvariantCulture, out _),
            WaveStartConditionType.TimeDelay =>
                float.TryParse(ConditionValue, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out _),
            _ => true,
        };
        if (!fits) fault($"\"{ConditionValue}\" is no value for {ConditionType}");
    }

    internal void CheckInvoker(SceneCheck scene)
    {
        if (ConditionType == WaveStartConditionType.ByTriggerInvoker) scene.CheckInvoker(ConditionValue);
    }
}

public sealed class LevelStageData : StageData<WaveData>;

public sealed class ExtraLevelStageData : StageData<ExtraWaveData>;

public sealed class EndlessLevelStageData : StageData<EndlessWaveData>;

/// <summary>One queue of extra waves.</summary>
public sealed class ExtraStagesDataList
{
    public ExtraLevelStageData[] ExtraLevelStagesData { get; init; } = [];
}

/// <summary>One queue of extra waves of an endless level.</summary>
public sealed class ExtraEndlessStagesDataList
{
    public EndlessLevelStageData[] extraEndlessStagesData = [];
}
