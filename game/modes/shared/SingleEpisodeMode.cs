namespace Modes;

/// <summary>A mode with a single episode, whose price is paid at a window of its own.</summary>
public abstract class SingleEpisodeMode(EpisodeType type, RewardSource source, BattleEntry battles, DefinitionsProvider definitions)
    : BattleMode(type, source)
{
    public EpisodeConfig Episode => field ??= definitions.SetOf(Type).levelsOrderConfigs[0];

    protected virtual BattleRequest Request =>
        new(new(Type, Episode) { mightType = MightType.Lagging }) { Fee = battles.Fee(Episode.enterCost, "EpisodeEnter") };

    public bool TryStart() => battles.TryStart(Request);
}
