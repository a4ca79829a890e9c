/*
 * Picks the autumn festival out of the season's content and hands its pass and quest configs to
 * the modules that need them.
 */
namespace Meta.Halloween;

public sealed class HalloweenState : FestivalState;

/// <summary>The autumn festival, which players know as "Lantern Night".</summary>
public sealed class HalloweenModule(HalloweenState state, SeasonEventModule season, HalloweenResource resource, Scope account)
    : FestivalModule(state, season, resource, account)
{
    public bool WasHalloweenStarted => WasStarted;

    public HalloweenBattlePassConfig? GetBattlePassConfig() => Content?.BattlePassConfig as HalloweenBattlePassConfig;
    public HalloweenQuestsConfig? GetQuestsConfig() => Content?.AchievementsConfig as HalloweenQuestsConfig;

    /// <summary>
    /// The type of the content decides whose season it is. The casts above give null if a config is
    /// of another type.
    /// </summary>
    protected override bool IsOwn(SeasonEventConfigBase content) => content is HalloweenConfig;
}
