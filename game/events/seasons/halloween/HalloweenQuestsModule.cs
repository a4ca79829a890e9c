/*
 * Binds the shared quest code to the autumn festival; unlike the winter tasks, these have no daily
 * part.
 */
namespace Meta.DailyWeeklyQuests;

public sealed class HalloweenQuestsConfig : AchievementsConfigBase;

public sealed class HalloweenQuestsState : AchievementsStateBase;

/// <summary>
/// The base class is given GetQuestsConfig itself, not its result, so it can ask again later.
/// </summary>
public sealed class HalloweenQuestsModule(
    HalloweenQuestsState state, HalloweenModule halloween, TaskServices services, RewardSaveModule rolls, LocalMailModule mailbox)
    : FestivalQuestsModule<HalloweenQuestsState, HalloweenQuestsConfig>(
        state, halloween, halloween.GetQuestsConfig, services, rolls, mailbox)
{
    public override RewardSource RewardSource => RewardSource.HalloweenQuests;
}
