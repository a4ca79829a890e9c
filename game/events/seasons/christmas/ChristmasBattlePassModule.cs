/*
 * Ties the shared festival pass to the winter festival: the base class does the pass's work, and
 * the types here give it a config and a state of their own, a place and a reward source.
 */
namespace Meta.BattlePass;

public sealed class ChristmasBattlePassConfig : FestivalBattlePassConfig;

public sealed class ChristmasBattlePassState : FestivalBattlePassState;

public sealed class ChristmasBattlePassModule(
    ChristmasBattlePassState state, PassServices services, ChristmasModule christmas, GameResourcesModule resources,
    DefinitionsProvider definitions, LocalMailModule mailbox)
    : FestivalBattlePassModule<ChristmasBattlePassState>(state, services, christmas, resources, definitions, mailbox)
{
    readonly ChristmasModule festival = christmas;

    public override BattlePassPlaceType Place => BattlePassPlaceType.Christmas;
    public override RewardSource RewardSource => RewardSource.ChristmasBattlePass;

    /// <summary>
    /// Asked of the festival at each read. It is null while the festival has no content, or when
    /// the content's pass config is of another type.
    /// </summary>
    protected override FestivalBattlePassConfig? ScheduledConfig => festival.GetBattlePassConfig();
}
