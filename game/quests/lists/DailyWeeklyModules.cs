/*
 * Binds the shared quest list to a day and to a week. Each module passes its own state, config and
 * type name to the base class, whose public Reset also fulfils the resettable interface named
 * here.
 */
namespace Meta.DailyWeeklyQuests;

/// <summary>
/// Separate types give each list its own points, collected chests and claimed tasks.
/// </summary>
public sealed class DailyQuestModuleState : DailyWeeklyQuestModuleBaseState;
public sealed class WeeklyQuestModuleState : DailyWeeklyQuestModuleBaseState;

public sealed class DailyQuestsModule(
    DailyQuestModuleState state, DailyQuestsConfig config, TaskServices services, RewardSaveModule rolls,
    LocksResolver locks, LocalMailModule mailbox, Core.ResettableModule resets)
    : DailyWeeklyQuestModuleBase<DailyQuestModuleState>(state, config, "Daily", services, rolls, locks, mailbox, resets),
        IDailyResettable;

public sealed class WeeklyQuestModule(
    WeeklyQuestModuleState state, WeeklyQuestsConfig config, TaskServices services, RewardSaveModule rolls,
    LocksResolver locks, LocalMailModule mailbox, Core.ResettableModule resets)
    : DailyWeeklyQuestModuleBase<WeeklyQuestModuleState>(state, config, "Weekly", services, rolls, locks, mailbox, resets),
        IWeeklyResettable;
