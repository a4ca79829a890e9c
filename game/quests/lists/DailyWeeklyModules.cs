namespace Meta.DailyWeeklyQuests;

public sealed class DailyQuestModuleState : DailyWeeklyQuestModuleBaseState;
public sealed class WeeklyQuestModuleState : DailyWeeklyQuestModuleBaseState;

public sealed class DailyQuestsModule(
    DailyQuestModuleState state, DailyQuestsConfig config, TaskServices services,
    RewardSaveModule rolls, LocksResolver locks, VipCardModule club)
    : DailyWeeklyQuestModuleBase<DailyQuestModuleState>(state, config, "Daily", services, rolls, locks, club), IDailyResettable;

public sealed class WeeklyQuestModule(
    WeeklyQuestModuleState state, WeeklyQuestsConfig config, TaskServices services,
    RewardSaveModule rolls, LocksResolver locks, VipCardModule club)
    : DailyWeeklyQuestModuleBase<WeeklyQuestModuleState>(state, config, "Weekly", services, rolls, locks, club), IWeeklyResettable;
