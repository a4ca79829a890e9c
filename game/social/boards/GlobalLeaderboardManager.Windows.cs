using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

// When a board opens by itself, and how its prize is handed over.
partial class GlobalLeaderboardManager : IStartWindow
{
    WindowType IStartWindow.Type => WindowType.GlobalLeaderboard;

    /// <summary>A prize is never held back for the next visit.</summary>
    PopUpRank IStartWindow.Rank => BoardWithPrize() != null ? PopUpRank.Owed : PopUpRank.News;
    bool IStartWindow.CanShow => BoardToShow() != null;

    Task IStartWindow.Show() => BoardToShow() is { } type ? ShowGlobalLeaderboardWindow(type) : Task.CompletedTask;

    public bool CanShowGlobalLeaderboardAtStart(string type) => IsPrizeDue(boards.Of(type)) || AreNewsDue(boards.Of(type));

    /// <summary>Done when it has closed, or when a prize was handed over instead.</summary>
    public async Task ShowGlobalLeaderboardWindow(string type)
    {
        var board = boards.Of(type);
        board.HasNews = false;
        if (board.PrizeNews == PrizeNews.Answered) board.PrizeNews = PrizeNews.Shown;
        if (await HandOverWithoutBoard(type) || !hub.Alive) return;
        if (type == config.LeaderboardType)
        {
            bool isOver = !boards.TryGetActiveTimeLeft(type, out _);
            await windows.Show<GlobalLeaderboardWindow>(w => w.SetParameters(shouldShowOnlyRewards: isOver)).DisplayTask;
            return;
        }
        await windows.Show<ResourceSpendGlobalLeaderboardWindow>(window =>
        {
            if (eventBoards.TryGetEntry(type, out int scheduleIndex, out _)) window.SetParameters(scheduleIndex);
            else window.SetOnlyReward(type);
        }).DisplayTask;
    }

    /// <summary>
    /// Hands a prize over without showing a board if the game does not know the group in which it was won: any other list would contradict
    /// it. True if there was such a prize, or if it is being handed over already.
    /// </summary>
    public async Task<bool> HandOverWithoutBoard(string type)
    {
        var board = boards.Of(type);
        if (board.UnseenPrize != null) return await TryClaimRewards(type);
        if (board.PrizeNews == PrizeNews.Unasked || !prizes.HasUnclaimed(type)) return false;
        if (prizes.IsWonIn(boards.GetGroupToShow(type), type)) return false;
        return board.IsHandingOver || await TryClaimRewards(type);
    }

    /// <summary>
    /// Claims a prize and shows it. True if there was one, after the player has looked at it. It is his before that, even if the window is
    /// closed early.
    /// </summary>
    public async Task<bool> TryClaimRewards(string type)
    {
        var board = boards.Of(type);
        if (board.IsHandingOver) return false;
        board.IsHandingOver = true;
        try
        {
            if (board.UnseenPrize == null)
            {
                if (await prizes.Claim(type) is not { } paid) return false;
                board.UnseenPrize = paid;
                board.WonGroup = null;
                board.PrizeNews = PrizeNews.Unasked;            // an older one may wait behind it
            }
            if (!hub.Alive) return false;
            var prize = board.UnseenPrize;
            board.UnseenPrize = null;
            await windows.WaitWhileIsActive<GlobalLeaderboardRewardsWindow>();
            await windows.Show<GlobalLeaderboardRewardsWindow>(w => w.SetParameters(prize)).DisplayTask;
            await windows.WaitWhileIsActive<RewardsWindow>();
            return true;
        }
        finally { board.IsHandingOver = false; }
    }

    string? BoardToShow()
    {
        if (BoardWithPrize() is { } type) return type;
        foreach (var board in knownBoards)
            if (AreNewsDue(board)) return board.Type;
        return null;
    }

    string? BoardWithPrize()
    {
        foreach (var board in knownBoards)
            if (IsPrizeDue(board)) return board.Type;
        return null;
    }

    bool IsPrizeDue(KnownBoard board) =>
        board.UnseenPrize != null || board.PrizeNews == PrizeNews.Answered && HasPrize(board) && HasRules(board);

    bool AreNewsDue(KnownBoard board) => board.HasNews && IsNewsworthy(board);

    bool IsNewsworthy(KnownBoard board) => boards.CanShowLeaderboard(board.Type) && boards.WasPlacesChanged(board.Type);

    bool HasPrize(KnownBoard board) => board.PrizeNews != PrizeNews.Unasked && !board.IsHandingOver && prizes.HasUnclaimed(board.Type);

    /// <summary>The game knows the final state of the group in which the prize was won, and its rules.</summary>
    bool CanShowPrize(KnownBoard board) => HasRules(board) && prizes.IsWonIn(boards.GetGroupToShow(board.Type), board.Type);

    bool HasRules(KnownBoard board) => boards.TryGetActualLeaderBoardsConfigShared(board.Type, out _);

    /// <summary>Notes which boards have news. It is called once a visit, so later changes open no board by themselves.</summary>
    void NoteNews()
    {
        foreach (var board in knownBoards) board.HasNews |= IsNewsworthy(board);
    }

    async Task AskForPrize(KnownBoard board)
    {
        await server.GetUnclaimedRewards(board.Type, hub.EndToken);
        if (!server.WasGetUnclaimedRewardsReceived.GetValueOrDefault(board.Type)) return;
        if (!prizes.IsWonIn(board.WonGroup, board.Type)) board.WonGroup = await FetchWonGroup(board.Type);
        board.PrizeNews = PrizeNews.Answered;
    }

    /// <summary>
    /// Asks the server for the group in which a prize was won, if the game did not see that group's end. Null when there is no prize, or
    /// the group is known.
    /// </summary>
    async Task<GroupDataShared_V2?> FetchWonGroup(string type)
    {
        if (prizes.WonAt(type) is not { } won || prizes.IsWonIn(boards.GetActualGroupDataShared(type), type)) return null;
        var group = await server.GetEndedGroup(type, won.Group, hub.EndToken);
        return prizes.IsWonIn(group, type) ? group : null;
    }
}
