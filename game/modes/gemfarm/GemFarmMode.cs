namespace Modes;

/// <summary>The gem mine: one short episode for energy, whose crystals lie on the floor.</summary>
public sealed class GemFarmMode(BattleEntry battles, DefinitionsProvider definitions)
    : BattleMode(EpisodeType.GemMine, RewardSource.GemMine)
{
    public EpisodeConfig Episode => field ??= definitions.SetOf(Type).levelsOrderConfigs[0];

    public override string Label(BattleRunData run, Level level) => Type.ToString();
    public override Task Reopen(UiWindowsManager windows) => windows.Show<GemFarmWindow>().DisplayTask;

    public bool TryStart() => battles.TryStart(new(new(Type, Episode) { mightType = MightType.Lagging })
    {
        Fee = battles.Fee(Episode.enterCost, "EpisodeEnter"),
        SetsPrevEpisodeType = false,
    });
}
