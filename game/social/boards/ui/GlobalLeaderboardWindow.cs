/*
 * Hosts the view for the default board type and shows its countdown. OnShow hands the view the
 * stored onlyRewards, so SetParameters has to come before it to count.
 */
namespace UI.GlobalLeaderboards;

/// <summary>The default board.</summary>
public sealed class GlobalLeaderboardWindow : PanelWindow
{
    [Inject] readonly GlobalLeaderboardsModule boards = null!;

    readonly CountdownView timer = new("ends_in");
    readonly GlobalLeaderboardView view = new();
    bool onlyRewards;

    public GlobalLeaderboardWindow() =>
        Frame("boards_title", width: 1020).High(1680).Column(gap: 18).With(timer, view, Body("boards_how").Wide(Full));

    public void SetParameters(bool shouldShowOnlyRewards) => onlyRewards = shouldShowOnlyRewards;

    protected override void Awake()
    {
        timer.TimeLeft = () => view.TimeLeft;
        Listen<OnLeaderboardEnded>(e =>
        {
            if (e.Type == boards.LeaderboardType) view.TryClaimRewards(e.Type);
        });
    }

    protected override void OnShow()
    {
        view.Show(boards.LeaderboardType, onlyRewards);
        // Show sets its group before it first awaits, so TimeLeft can be read right after the
        // call.
        timer.Active = view.TimeLeft > TimeSpan.Zero;
    }
}
