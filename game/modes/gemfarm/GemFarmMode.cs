namespace Modes;

/// <summary>The gem mine: one short episode for energy, whose crystals lie on the floor.</summary>
public sealed class GemFarmMode(BattleEntry battles, DefinitionsProvider definitions)
    : SingleEpisodeMode(EpisodeType.GemMine, RewardSource.GemMine, battles, definitions)
{
    protected override BattleRequest Request => base.Request with { SetsPrevEpisodeType = false };

    public override string Label(BattleRunData run, Level level) => Type.ToString();
    public override Task Reopen(UiWindowsManager windows) => windows.Show<GemFarmWindow>().DisplayTask;
}
