namespace UI.SupplyRun;

/// <summary>Shows a player who comes back how his place has changed, and the prize of a Soup Run that is over.</summary>
public sealed class SupplyRunPlaceInfoWindow : PanelWindow
{
    [Inject] readonly SupplyRunLeaderboardModule board = null!;
    [Inject] readonly TemporaryEventsModule schedules = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Text news;
    readonly CountdownView countdown;
    readonly AnimateLeaderboardView leaderboard;
    readonly Button go, done;

    public SupplyRunPlaceInfoWindow() => Frame("supply_run_title", width: 980).With(
        countdown = new CountdownView("ends_in"),
        news = Label().Wide(Full).Colored(Skin.Highlight),
        leaderboard = new AnimateLeaderboardView().Size(Full, 930),
        go = Button(Tone.Gold, "event_go", letters: Skin.Title).Size(540, 144),
        done = Button(Tone.Gold, "error_ok", letters: Skin.Title).Size(540, 144));

    bool IsOver => !schedules.IsOn<SupplyRunTemporaryEventConfig>();

    protected override void Awake()
    {
        countdown.TimeLeft = board.GetTimeUntilEndOfLeaderboard;
        leaderboard.OnAnimationFinished += ShowPrize;
        done.Clicked = Close;
        go.Clicked = () =>
        {
            Close();
            TemporaryEventsEnter.ShowWindow(windows, schedules);
        };
    }

    protected override void OnShow()
    {
        board.MarkLeaderboardInfoShownToday();
        countdown.Active = go.Active = !IsOver;
        done.Active = IsOver;
        news.Say(IsOver ? "board_over" : "board_moved");
        if (board.WasPlaceChanged()) leaderboard.StartAnimation(board);
        else
        {
            leaderboard.UpdateContent(board);
            ShowPrize();
        }
    }

    protected override void OnClose()
    {
        board.UpdateLastPlayerPlaceInfo();
        ShowPrize();            // if the player has not waited for the rows to settle
        if (!IsOver) TemporaryEventsEnter.PointAt(Scope);
    }

    void ShowPrize() => LeaderboardRewardsWindow.ShowPrize(windows, board);
}

/// <summary>
/// Shows SupplyRunPlaceInfoWindow once a day while the Soup Run is on, if the player's place has changed since he last looked.
/// </summary>
sealed class SupplyRunPlaceInfoStarter(
    SupplyRunLeaderboardModule board, TemporaryEventsModule schedules, UiWindowsManager windows) : IStartWindow
{
    public WindowType Type => WindowType.SupplyRunLeaderboardInfo;
    public PopUpRank Rank => PopUpRank.News;

    public bool CanShow => !board.WasLeaderboardInfoShownToday()
        && schedules.IsOn<SupplyRunTemporaryEventConfig>() && board.IsActivePeriod();

    public Task Show()
    {
        board.MarkLeaderboardInfoShownToday();
        return board.WasPlaceChanged() ? windows.Show<SupplyRunPlaceInfoWindow>().DisplayTask : Task.CompletedTask;
    }
}

/// <summary>The final places and their prize come before the next event is announced.</summary>
sealed class SupplyRunFarewell(SupplyRunLeaderboardModule board, TemporaryEventsModule schedules, UiWindowsManager windows)
{
    public async Task Show()
    {
        if (schedules.Current<SupplyRunTemporaryEventConfig>() == null || !board.IsPrizeWaiting) return;
        await windows.Show<SupplyRunPlaceInfoWindow>().DisplayTask;
        await windows.WaitWhileIsActive<LeaderboardRewardsWindow>();
    }
}
