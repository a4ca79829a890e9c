using Data.GameResources;
using Data.Tasks;
using Meta.Achievements;
using Meta.Halloween;
using Meta.RewardSave;
using Meta.Tasks;

namespace Meta.DailyWeeklyQuests;

public sealed class HalloweenQuestsConfig : AchievementsConfigBase;

public sealed class HalloweenQuestsState : AchievementsStateBase;

public sealed class HalloweenQuestsModule(HalloweenQuestsState state, HalloweenModule halloween, TaskServices services, RewardSaveModule rolls)
    : FestivalQuestsModule<HalloweenQuestsState, HalloweenQuestsConfig>(state, halloween, halloween.GetQuestsConfig, services, rolls)
{
    public override RewardSource RewardSource => RewardSource.HalloweenQuests;
}
