/*
 * Lists the achievements with their icon, texts and progress, finished ones first. The lines are
 * built once when the window wakes, from the steps held by LocalAchievements, so progress made
 * while it is open does not appear.
 */
namespace Platform;

/// <summary>The local platform's own screen of achievements.</summary>
public sealed class PlatformAchievementsWindow : PanelWindow
{
    [Inject] readonly LocalAchievements achievements = null!;

    readonly Scroll list;

    public PlatformAchievementsWindow() => Frame("achievement_window_title", width: 960).With(
        Well().Wide(Full).With(list = new Scroll().Size(Full, 1300).Column(gap: 14)));

    protected override void Awake()
    {
        // True sorts after false, hence the descending order; the sort is stable, so each group
        // keeps the order of All.
        foreach (var one in achievements.All.OrderByDescending(one => achievements.IsUnlocked(one.Id)))
            list.Add(Line(one, achievements.StepsOf(one.Id)));
    }

    /// <summary>
    /// Below the goal the icon is faded and a count such as 3/10 stands where the check would be.
    /// </summary>
    static Element Line(LocalAchievement achievement, int steps) => Card().Size(Full, 176).Row(gap: 20).With(
        Icon(achievement.icon, 112).Faded(steps >= achievement.steps ? 1 : 0.45f),
        Column(gap: 6).Wide(Full).With(Label(achievement.TitleKey).Wide(Full), Body(achievement.DescKey).Wide(Full)),
        Stack().Wide(170).With(
            steps >= achievement.steps ? Icon("check", 84) : Small().Wide(Full).Do(text => text.Value = $"{steps}/{achievement.steps}")));
}
