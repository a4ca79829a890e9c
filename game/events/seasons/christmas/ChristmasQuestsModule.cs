/*
 * Runs the winter festival's tasks, of which some last and others begin anew each day. The config
 * joins both kinds into one list for the shared quest code, and the module finds the daily ones
 * again by their ids when the day is reset.
 */
namespace Meta.DailyWeeklyQuests;

public sealed class ChristmasQuestsConfig : AchievementsConfigBase
{
    /// <summary>They begin anew each day, claims included.</summary>
    public required IReadOnlyList<AchievementBase> DailyQuests { get; init; }

    /// <summary>
    /// Joined at the first read and then kept, so the lists must be complete by then. The daily
    /// tasks come last.
    /// </summary>
    public override IReadOnlyList<AchievementBase> Achievements => field ??= [.. achievements, .. DailyQuests];
}

public sealed class ChristmasQuestsState : AchievementsStateBase;

public sealed class ChristmasQuestsModule(
    ChristmasQuestsState state, ChristmasModule christmas, TaskServices services, RewardSaveModule rolls, LocalMailModule mailbox)
    : FestivalQuestsModule<ChristmasQuestsState, ChristmasQuestsConfig>(
        state, christmas, christmas.GetQuestsConfig, services, rolls, mailbox),
        IDailyResettable
{
    public override RewardSource RewardSource => RewardSource.ChristmasQuest;

    /// <summary>
    /// An entry can have several members, so they are laid out flat. Without a config there are
    /// none, and IsResettable answers false.
    /// </summary>
    IEnumerable<Achievement> Dailies => Config?.DailyQuests.SelectMany(entry => entry.Members) ?? [];

    public bool IsResettable(string displayDataId) => Dailies.Any(quest => quest.Id == displayDataId);

    /// <summary>Gives the day's last rewards at once, because a letter can't hold what is lost with the festival.</summary>
    public void Reset()
    {
        if (Config == null) return;
        ClearProgress();
        // The rewards are given while the day's entries are still in State.progress. The loop
        // below removes those, and new tasks are generated after that.
        GiveUnclaimed(Dailies);
        foreach (var quest in Dailies) State.progress.Remove(quest.Id);
        TryGenerateTasks();
        Updated();
    }
}
