namespace UI.Leaderboards;

/// <summary>A simulated board as it stands: running, final or resting. Looking at it hands over a prize that is due.</summary>
public sealed class LeaderboardView : Element
{
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly PlayerInfoModule player = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly LeaderboardScrollRect list;
    readonly Element resting;
    readonly Text restingName;
    LeaderboardState phase;

    public LeaderboardView() => this.Column(gap: 16).With(
        list = new LeaderboardScrollRect().High(Full),
        resting = Well().Fill().Column(gap: 24, align: Center).Hidden().With(
            Icon("trophy", 260),
            restingName = Heading().Wide(640),
            Body("board_resting").Wide(640)));

    /// <summary>Counts down until the board ends, closes or begins again. The window decides where it stands.</summary>
    public CountdownView Countdown { get; } = new();

    ILeaderboardModule Board => list.Board;

    public void SetLeaderboardModule(ILeaderboardModule module) => list.Board = module;

    protected override void Awake()
    {
        Countdown.TimeLeft = GetTimeLeft;
        Countdown.RanOut = () =>
        {
            if (phase != LeaderboardState.Inactive || Board.LeaderboardConfig.isRepeatable) RefreshSoon();
        };
        Listen<GameAside>(_ => RefreshSoon());
        Listen<GameResourceCountChanged>(change =>
        {
            if (change.Resource == Board.LeaderboardConfig.templateResource) RefreshSoon();
        });
    }

    protected override void Refresh()
    {
        Board.UpdateLastPlayerPlaceInfo();
        LeaderboardRewardsWindow.ShowPrize(windows, Board);           // first: the next period would clear it
        phase = Board.GetStateWithStartDateUpdate();
        resting.Active = phase == LeaderboardState.Inactive;
        restingName.Value = player.GetPlayerName();
        list.Active = !resting.Active;
        if (list.Active) list.UpdateScroll();
        Countdown.Key = phase switch
        {
            LeaderboardState.Active => "ends_in",
            LeaderboardState.Completed => "board_final",
            _ => "starts_in",
        };
        Report();
    }

    TimeSpan GetTimeLeft() => phase switch
    {
        LeaderboardState.Active => Board.GetTimeUntilEndOfLeaderboard(),
        LeaderboardState.Completed => Board.GetTimeUntilCompletedEndOfLeaderboard(),
        _ => Board.GetTimeUntilEndOfLeaderboardCooldown(),
    };

    void Report()
    {
        var left = phase == LeaderboardState.Active ? Board.GetTimeUntilEndOfLeaderboard() : Board.GetTimeUntilEndOfLeaderboardCooldown();
        analytics.TrackEvent("leaderboardStatus",
            ("place", list.Active ? list.PlayerPlaceNumber : -1),
            ("status", phase switch { LeaderboardState.Active => "active", LeaderboardState.Completed => "completed", _ => "finished" }),
            ("endTime", (int)left.TotalHours),
            ("score", Board.GetLeaderboardPoints()),
            ("leaderboardID", Board.LeaderboardConfig.id),
            ("leaderboardNumber", Board.GetAllLeaderboardsPeriodCount()));
    }
}

/// <summary>The prize of a board, which the player has already.</summary>
public sealed class LeaderboardRewardsWindow : RewardsWindow
{
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    public LeaderboardRewardsWindow() => Frame.SetHeading("trophy", "board_prize");

    /// <summary>The button says "claim", because the player first hears of the prize here.</summary>
    protected override string LastButtonKey => "claim";

    /// <summary>Gives and shows the prize, if there is one to give.</summary>
    public static void ShowPrize(UiWindowsManager windows, ILeaderboardModule board)
    {
        if (board.TryFinishSeasonWithGettingRewards() is { } prize) windows.Show<LeaderboardRewardsWindow>(w => w.Announce(prize));
    }

    /// <summary>Lucky things follow in their own window, where they can be looked at and taken apart.</summary>
    public void Announce(List<ResourceRewardData> prize)
    {
        var lucky = prize.FindAll(reward => reward.Resource is ExtraItemObject);
        var others = prize.FindAll(reward => reward.Resource is not ExtraItemObject);
        SetParameters(others, lucky.Count == 0 ? null : () => windows.Show<ExtraItemRewardsWindow>(w => w.SetParameters(lucky)));
        analytics.TrackRewardsReceived(resources, prize, nameof(RewardSource.leaderboardRewards));
    }
}
