/*
 * Lets the run's mode choose the scenario first, falls back on the class of the data, and injects
 * the fields that Start will need.
 */
namespace Levels;

/// <summary>Makes a new scenario for level data, by its class.</summary>
public sealed class ScenarioResolver(Scope scope, BattleRunData run)
{
    public ILevelScenario Resolve(BaseLevelData data)
    {
        // The boss arm stands before the battle arm, as boss data is battle data too.
        var scenario = run.Mode.CreateScenario(data) ?? data switch
        {
            MetaLevelData => new MetaLevelScenario(),
            BossLevelData => new BossLevelScenario(),
            BattleLevelData => new BattleLevelScenario(),
            PitStopLevelData => new PitStopLevelScenario(),
            EndlessBattleLevelData => new EndlessBattleLevelScenario(),
            LevelDataSet => new SetScenario(),
            _ => throw new ArgumentOutOfRangeException(nameof(data), data, "no scenario plays this level data"),
        };
        scope.Inject(scenario);
        return scenario;
    }
}
