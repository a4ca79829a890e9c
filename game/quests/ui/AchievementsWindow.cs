/*
 * Shows all achievements in the shared task window, with a badge icon and a short text above the
 * list and no refresh logic of its own.
 */
namespace UI.Quests;

public sealed class AchievementsWindow : BaseTasksWindow<TaskElementView>
{
    [Inject] readonly AchievementsModule achievements = null!;

    public AchievementsWindow() : base("AchievementsConfig_title") => Head.With(
        Row(gap: 24).Wide(Full).Pad((24, 0)).With(Icon("scout_badge", 128), Body("quests_badges_text").Aligned(Align.Left).Wide(Full)));

    protected override IReadOnlyList<IProgressableData> GetRows() => achievements.GetAllAchievements();
}
