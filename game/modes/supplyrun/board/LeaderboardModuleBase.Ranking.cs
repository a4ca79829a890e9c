/*
 * Turns collected units of the board's template resource into points and ranks the player by them
 * against the stored bots. Handle adds the points, while GetActualPlaceOrderList and
 * GetPlayerPlace first let the bots collect what is due by now, then read the order. Rank alone
 * leaves the bots as they are. The prize follows from the place at the moment of claiming, so it
 * has to be taken before the calendar half of the class clears the period.
 */
namespace Meta.Leaderboards;

// Points, places and the prize.
partial class LeaderboardModuleBase<TState>
{
    /// <summary>
    /// The prize keeps waiting after the active days, even past the end of the cycle, until it is
    /// claimed or the period is cleared.
    /// </summary>
    public bool IsPrizeWaiting => !IsBaseProgressCleared && !Period.wasPrizeClaimed
        && HasStarted && GetTimeUntilEndOfLeaderboard() <= TimeSpan.Zero;

    public int GetLeaderboardPoints() => Period.leaderboardPoints;

    public int GetCurrentResourceBalance() => Services.Resources.Count(LeaderboardConfig.templateResource);

    public List<LeaderboardMemberData> GetActualPlaceOrderList()
    {
        PayBots();
        return Rank();
    }

    public void UpdateLastPlayerPlaceInfo()
    {
        int place = GetPlayerPlace();
        // Points can grow without passing a bot, so an unchanged place alone is no reason to stop:
        // the unseen count must still go back to 0.
        if (place == Period.lastPlayerPlace && Period.unseenLeaderboardPoints == 0) return;
        Period.lastPlayerPlace = place;
        Period.unseenLeaderboardPoints = 0;
        State.SetChanged();
    }

    public List<ResourceRewardData>? TryFinishSeasonWithGettingRewards()
    {
        if (!IsPrizeWaiting) return null;
        using var step = Services.Saves.InOneStep();
        // Marked before the place is looked up, so a place outside the prize bands also closes the
        // period, and later calls return null at once.
        Period.wasPrizeClaimed = true;
        State.SetChanged();
        if (LeaderboardConfig.GetPrizeWinningPlace(GetPlayerPlace()) is not { } band) return null;
        var rewards = Services.Rolls.GetRewards(band, band.rewards, RewardSource.leaderboardRewards);
        Services.Applier.ApplyRewards(rewards);
        return rewards;
    }

    /// <summary>What is collected now brings points.</summary>
    protected virtual bool IsCounting => GetState() == LeaderboardState.Active;

    /// <summary>The player loses every tie.</summary>
    protected int GetPlayerPlace()
    {
        PayBots();
        // With 50 points against bots at 80, 50 and 20, two bots count and the player is third.
        return 1 + Period.leaderboardBotDataList.Count(bot => bot.leaderboardPoints >= Period.leaderboardPoints);
    }

    /// <summary>
    /// The sort is stable and the player is appended after the bots, so he lands behind bots with
    /// equal points, in agreement with GetPlayerPlace.
    /// </summary>
    protected List<LeaderboardMemberData> Rank() =>
    [
        .. Period.leaderboardBotDataList.Append<ILeaderboardMemberData>(Period)
            .OrderByDescending(member => member.GetLeaderboardPoints())
            .Select(
                (member, index) => new LeaderboardMemberData(member.GetLeaderboardPoints(), index + 1, NameOf(member), member == Period)),
    ];

    string NameOf(ILeaderboardMemberData member) => member == Period ? Services.Player.GetPlayerName() : member.GetMemberName();

    void PayBots()
    {
        if (Services.Bots.ClaimPastRewardsByBots(LeaderboardConfig, Period, Services.Clock.GetTime())) State.SetChanged();
    }

    void Handle(GameResourceCountChanged change)
    {
        // Spending gives a negative Diff and is ignored, so points never fall with the balance.
        if (change.Diff <= 0 || change.Resource != LeaderboardConfig.templateResource || !IsCounting) return;
        Period.leaderboardPoints += change.Diff;
        Period.unseenLeaderboardPoints += change.Diff;
        State.SetChanged();
    }
}
