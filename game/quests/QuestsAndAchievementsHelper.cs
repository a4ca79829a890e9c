/*
 * Puts the four quest lists behind one QuestType, to ask for their badges and to open their
 * windows. Without a given type, OpenQuestsWindow takes the first list that FirstWithBadge finds.
 */
namespace UI.Quests;

/// <summary>
/// The numbers also set which list opens first when several have a badge, since GetValues sorts by
/// them.
/// </summary>
public enum QuestType { Daily = 0, Weekly = 1, Achievements = 2, Season = 3 }

/// <summary>The four lists on the fridge, as the rest of the dock deals with them.</summary>
public sealed class QuestsAndAchievementsHelper(
    DailyQuestsModule daily, WeeklyQuestModule weekly, AchievementsModule achievements, SeasonTasksModule season, UiWindowsManager windows)
{
    static readonly QuestType[] order = Enum.GetValues<QuestType>();

    public bool HasCompletedQuestsInAnyModule => FirstWithBadge() != null;

    /// <summary>
    /// A new QuestType needs a case here and in OpenQuestsWindow; without one here, FirstWithBadge
    /// throws once it gets that far.
    /// </summary>
    public bool ShouldShowPoi(QuestType windowType) => windowType switch
    {
        QuestType.Daily => daily.ShouldShowPoi,
        QuestType.Weekly => weekly.ShouldShowPoi,
        QuestType.Achievements => achievements.HasCompletedAchievements,
        QuestType.Season => season.ShouldShowPoi,
        _ => throw new ArgumentOutOfRangeException(nameof(windowType), windowType, null),
    };

    /// <summary>
    /// With no badge anywhere, the daily list opens.
    /// </summary>
    public Window OpenQuestsWindow() => OpenQuestsWindow(FirstWithBadge() ?? QuestType.Daily);

    public Window OpenQuestsWindow(QuestType type) => type switch
    {
        QuestType.Daily => windows.Show<DailyQuestsWindow>(),
        QuestType.Weekly => windows.Show<WeeklyQuestsWindow>(),
        QuestType.Achievements => windows.Show<AchievementsWindow>(),
        QuestType.Season => windows.Show<SeasonTasksWindow>(),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    QuestType? FirstWithBadge()
    {
        foreach (var type in order)
            if (ShouldShowPoi(type)) return type;
        return null;
    }
}
