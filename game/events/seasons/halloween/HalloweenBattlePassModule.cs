/*
 * Ties the shared festival pass to the autumn festival, with its own config, state, place and
 * reward source. It changes one rule of the base class: the two paid lanes are claimed together.
 */
namespace Meta.BattlePass;

public sealed class HalloweenBattlePassConfig : FestivalBattlePassConfig;

public sealed class HalloweenBattlePassState : FestivalBattlePassState;

public sealed class HalloweenBattlePassModule(
    HalloweenBattlePassState state, PassServices services, HalloweenModule halloween, GameResourcesModule resources,
    DefinitionsProvider definitions, LocalMailModule mailbox)
    : FestivalBattlePassModule<HalloweenBattlePassState>(state, services, halloween, resources, definitions, mailbox)
{
    readonly HalloweenModule festival = halloween;

    public override BattlePassPlaceType Place => BattlePassPlaceType.Halloween;
    public override RewardSource RewardSource => RewardSource.HalloweenBattlePass;

    /// <summary>
    /// Null while the festival has no content, or when its pass config is of another type.
    /// </summary>
    protected override FestivalBattlePassConfig? ScheduledConfig => festival.GetBattlePassConfig();

    /// <summary>A tap on either paid lane takes both.</summary>
    public override void Claim(int level, BattlePassType lane)
    {
        // Claim(4, SuperBattlePass) and Claim(4, BattlePass) both end in the same ClaimTogether
        // call for level 4; the free lane is claimed alone.
        if (lane == BattlePassType.Free) base.Claim(level, lane);
        else ClaimTogether(level, BattlePassType.BattlePass, BattlePassType.SuperBattlePass);
    }
}
