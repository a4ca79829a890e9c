namespace UI.GlobalLeaderboards;

/// <summary>The board of a spending event, as one of its pages; or alone, when only its prize is left.</summary>
public sealed class ResourceSpendGlobalLeaderboardWindow : ResourceSpendWindow
{
    readonly GlobalLeaderboardView view = new();
    string? pastType;

    public ResourceSpendGlobalLeaderboardWindow() => Page("boards_event_title", view);

    string? BoardType => pastType ?? Config?.ResourceSpendLeaderboardType;

    /// <summary>The shorter of two times, the event's and the board's: the first event may begin in the middle of a board's week.</summary>
    TimeSpan TimeLeft =>
        spending.TimeLeft(ScheduleIndex) is var sale && sale > TimeSpan.Zero && sale < view.TimeLeft ? sale : view.TimeLeft;

    /// <summary>For a board whose event is no longer current.</summary>
    public void SetOnlyReward(string type)
    {
        pastType = type;
        SetParameters(scheduleIndex: -1);
    }

    /// <summary>Unlike the other pages it stays when its time is up, to hand over the prize.</summary>
    protected override void Awake()
    {
        Timer.TimeLeft = () => TimeLeft;
        Listen<OnLeaderboardEnded>(e => view.TryClaimRewards(e.Type));
    }

    protected override void OnShow()
    {
        Tabs.Active = spending.IsOn(ScheduleIndex);
        if (BoardType is { } type) view.Show(type, onlyRewards: pastType != null);
        else Close();
    }
}

/// <summary>The board of a spending event, as the fourth of its pages.</summary>
sealed class ResourceSpendBoard(
    GlobalLeaderboardsModule boards, GlobalLeaderboardManager manager, ResourceSpendModule spending, UiWindowsManager windows)
{
    public bool CanShow(ResourceSpendTemporaryEventConfigBase config) => boards.CanShowLeaderboard(config.ResourceSpendLeaderboardType);

    /// <summary>Shows the board in the place of the page `from`.</summary>
    public async void Show(ResourceSpendWindow from)
    {
        if (spending.ConfigOf(from.ScheduleIndex) is not { } config) return;
        if (await manager.HandOverWithoutBoard(config.ResourceSpendLeaderboardType) || !from.Alive) return;
        windows.Switch<ResourceSpendGlobalLeaderboardWindow>(from, w => w.SetParameters(from.ScheduleIndex));
    }
}
