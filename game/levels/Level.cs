using Data.LevelData;
using Engine.World;

namespace Levels;

/// <summary>The root of a stage: it decides what is played here.</summary>
public sealed class Level(BattleRunData run) : Body
{
    public ILevelScenario LevelScenario { get; set; } = null!;
    public BaseLevelData Data { get; set; } = new MetaLevelData();
    public float playerSpeedMultiplier = 1;
    public bool IsLastScenario => run.levelsOrderConfig is not { } episode || run.currentLevelDataIndex == episode.levels.Count - 1;
}
