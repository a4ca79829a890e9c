namespace Meta.DailyWeeklyQuests;

public sealed class HalloweenQuestsConfig : AchievementsConfigBase;

public sealed class HalloweenQuestsState : AchievementsStateBase;

public sealed class HalloweenQuestsModule(HalloweenQuestsState state, HalloweenModule halloween, TaskServices services, RewardSaveModule rolls)
    : FestivalQuestsModule<HalloweenQuestsState, HalloweenQuestsConfig>(state, halloween, halloween.GetQuestsConfig, services, rolls)
{
    public override RewardSource RewardSource => RewardSource.HalloweenQuests;
}
