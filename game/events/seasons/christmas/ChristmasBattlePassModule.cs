namespace Meta.BattlePass;

public sealed class ChristmasBattlePassConfig : FestivalBattlePassConfig;

public sealed class ChristmasBattlePassState : BattlePassState;

public sealed class ChristmasBattlePassModule(
    ChristmasBattlePassState state, PassServices services, ChristmasModule christmas, GameResourcesModule resources)
    : FestivalBattlePassModule<ChristmasBattlePassState>(state, services, christmas, resources)
{
    readonly ChristmasModule festival = christmas;

    public override BattlePassPlaceType Place => BattlePassPlaceType.Christmas;
    public override RewardSource RewardSource => RewardSource.ChristmasBattlePass;

    protected override FestivalBattlePassConfig? ScheduledConfig => festival.GetBattlePassConfig();
}
