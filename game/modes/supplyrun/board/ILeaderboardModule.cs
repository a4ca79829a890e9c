namespace Meta.Leaderboards;

/// <summary>What the view of a simulated board needs. Times may be negative.</summary>
public interface ILeaderboardModule
{
    LeaderboardConfig LeaderboardConfig { get; }

    /// <summary>Begins a period when one is due.</summary>
    LeaderboardState GetStateWithStartDateUpdate();
    List<LeaderboardMemberData> GetActualPlaceOrderList();
    LeaderboardMemberData? GetPlayerPlaceData(IEnumerable<LeaderboardMemberData> list) => list.FirstOrDefault(row => row.isPlayer);
    TimeSpan GetTimeUntilEndOfLeaderboard();
    TimeSpan GetTimeUntilCompletedEndOfLeaderboard();
    TimeSpan GetTimeUntilEndOfLeaderboardCooldown();
    /// <summary>Gives the prize, once after the period's end; the caller only shows it. Null when there is none.</summary>
    List<ResourceRewardData>? TryFinishSeasonWithGettingRewards();
    int GetLeaderboardPoints();
    int GetAllLeaderboardsPeriodCount();
    /// <summary>To be called when the player has seen his place.</summary>
    void UpdateLastPlayerPlaceInfo();
}

/// <summary>What every simulated board works with.</summary>
public sealed record LeaderboardServices(
    Scope Account, LeaderboardBotPlanner Bots, RewardSaveModule Rolls, RewardsApplier Applier, GameResourcesModule Resources,
    PlayerInfoModule Player, LocksResolver Locks, ITimeProvider Clock, SavesManager Saves, Log Log);
