using Data.Episodes;
using Data.LevelData;
using Levels;

namespace Modes;

/// <summary>A run without an episode: its stages are in its extra data.</summary>
sealed class GigaGrindMode() : BattleMode(EpisodeType.GigaGrind)
{
    public override bool ShowsTrack(BattleRunData run) => true;
    public override (int Index, int Count) StageOf(BattleRunData run) => (Grind(run).CurrentStage, Grind(run).TotalStages);
    public override bool IsLastStage(BattleRunData run) => Grind(run).CurrentStage + 1 == Grind(run).Levels.Count;
    public override string NextStage(BattleRunData run) => Grind(run).Levels[++Grind(run).CurrentStage];
    public override string Label(BattleRunData run, Level level) => $"P_{Grind(run).LevelNumber}_S-{Grind(run).CurrentStage}";

    public override ILevelScenario CreateScenario(BaseLevelData data) =>
        data is BattleLevelData ? new GigaGrindLevelScenario() : throw new InvalidOperationException("Level must be BattleLevelData when gigagrind");

    public static GigaGrindBattleRunData Grind(BattleRunData run) =>
        run.GetExtraData<GigaGrindBattleRunData>() ?? throw new InvalidOperationException("a giga grind run needs its data");
}
