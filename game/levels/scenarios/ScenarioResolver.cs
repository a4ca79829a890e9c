using Data.Episodes;
using Data.LevelData;

namespace Levels;

/// <summary>Makes a new scenario for level data, by its class.</summary>
public sealed class ScenarioResolver(Scope scope, BattleRunData run)
{
    public ILevelScenario Resolve(BaseLevelData data)
    {
        bool gigaGrind = run.episodeType == EpisodeType.GigaGrind;
        if (gigaGrind && data is not BattleLevelData) throw new InvalidOperationException("Level must be BattleLevelData when gigagrind");
        ILevelScenario scenario = data switch
        {
            MetaLevelData => new MetaLevelScenario(),
            BossLevelData => new BossLevelScenario(),
            BattleLevelData => gigaGrind ? new GigaGrindLevelScenario() : new BattleLevelScenario(),
            PitStopLevelData => new PitStopLevelScenario(),
            EndlessBattleLevelData => new EndlessBattleLevelScenario(),
            LevelDataSet => new SetScenario(),
            _ => throw new ArgumentOutOfRangeException(nameof(data), data, "no scenario plays this level data"),
        };
        scope.Inject(scenario);
        return scenario;
    }
}
