namespace Meta.GlobalLeaderboards;

// When a board opens by itself, and how its prize is handed over.
partial class GlobalLeaderboardManager : IStartWindow
{
    /// <summary>The boards that had changed when the player came, and those whose prize he has not been led to yet.</summary>
    readonly HashSet<string> withNews = [], withPrize = [];

    /// <summary>The boards whose prize is being claimed or looked at.</summary>
    readonly HashSet<string> claiming = [];

    WindowType IStartWindow.Type => WindowType.GlobalLeaderboard;
    PopUpRank IStartWindow.Rank => PopUpRank.News;
    bool IStartWindow.CanShow => FirstDue() != null;

    Task IStartWindow.Show() => FirstDue() is { } type ? ShowGlobalLeaderboardWindow(type) : Task.CompletedTask;

    public bool CanShowGlobalLeaderboardAtStart(string type) =>
        withPrize.Contains(type) && HasPrize(type) && boards.TryGetActualLeaderBoardsConfigShared(type, out _)
        || withNews.Contains(type) && HasNews(type);

    /// <summary>Done when it has closed.</summary>
    public Task ShowGlobalLeaderboardWindow(string type)
    {
        withNews.Remove(type);
        withPrize.Remove(type);
        if (type == config.LeaderboardType)
            return windows.Show<GlobalLeaderboardWindow>(w => w.SetParameters(shouldShowOnlyRewards: !boards.TryGetActiveTimeLeft(type, out _))).DisplayTask;
        return windows.Show<ResourceSpendGlobalLeaderboardWindow>(window =>
        {
            if (eventBoards.TryGetEntry(type, out int scheduleIndex, out _)) window.SetParameters(scheduleIndex);
            else window.SetOnlyReward(type);
        }).DisplayTask;
    }

    /// <summary>True when there was a prize, once the player has looked at it. It is his before that, whatever becomes of the windows.</summary>
    public async Task<bool> TryClaimRewards(string type)
    {
        if (!claiming.Add(type)) return false;
        try
        {
            if (await prizes.Claim(type) is not { } prize) return false;
            prizeIsKnown.Remove(type);              // an older one may wait behind it
            if (!hub.Alive) return false;
            await windows.WaitWhileIsActive<GlobalLeaderboardRewardsWindow>();
            await windows.Show<GlobalLeaderboardRewardsWindow>(w => w.SetParameters(prize)).DisplayTask;
            await windows.WaitWhileIsActive<RewardsWindow>();
            return true;
        }
        finally { claiming.Remove(type); }
    }

    string? FirstDue()
    {
        foreach (string type in types)
            if (CanShowGlobalLeaderboardAtStart(type)) return type;
        return null;
    }

    bool HasNews(string type) => boards.CanShowLeaderboard(type) && boards.WasPlacesChanged(type);

    bool HasPrize(string type) => prizeIsKnown.Contains(type) && !claiming.Contains(type) && prizes.Waits(type);

    /// <summary>What changes later in the visit waits until the player looks.</summary>
    void NoteNews() => withNews.UnionWith(types.Where(HasNews));

    async Task AskForPrize(string type)
    {
        await server.GetUnclaimedRewards(type, hub.Ended);
        if (!server.WasGetUnclaimedRewardsReceived.GetValueOrDefault(type)) return;
        prizeIsKnown.Add(type);
        withPrize.Add(type);
    }
}
