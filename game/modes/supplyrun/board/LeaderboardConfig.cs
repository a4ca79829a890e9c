namespace Data.Leaderboards;

/// <summary>A board on which the player meets made-up neighbours, with no server.</summary>
public abstract class LeaderboardConfig : Definition
{
    public int id { get; init; }
    public Lock? activationLock { get; init; }
    [Names(Asset.Text)] public string? OpensKey => activationLock?.DescLocalizationKey;
    public int periodInDays { get; init; } = 1;
    public bool isRepeatable { get; init; }
    /// <summary>For so many days after its end the final places are shown.</summary>
    public int completedPeriodInDays { get; init; }
    /// <summary>From its end to the next start, those days included.</summary>
    public int cooldownPeriodInDays { get; init; }
    public int CycleDays => periodInDays + cooldownPeriodInDays;
    public bool mustDropTemplateResourceAfterReset { get; init; }
    /// <summary>The resource of which each unit gained gives the player a point.</summary>
    public required GameResourceBase templateResource { get; init; }
    /// <summary>For one bot, over the whole period.</summary>
    public int maxProgressRewardsCount { get; init; }
    public IReadOnlyList<PrizeWinningPlace> prizeWinningPlaces { get; init; } = [];
    public IReadOnlyList<LeaderboardBots> leaderboardBotsList { get; init; } = [];
    public GamePassRewardList gamePassRewardList { get; init; } = new();

    public LeaderboardBot? GetLeaderboardBot(int botId) =>
        leaderboardBotsList.FirstOrDefault(group => group.leaderboardBot.id == botId)?.leaderboardBot;

    /// <summary>Null for places that win nothing.</summary>
    public PrizeWinningPlace? GetPrizeWinningPlace(int placeNumber)
    {
        int last = 0;
        foreach (var band in prizeWinningPlaces)
            if ((last += band.placeCount) >= placeNumber) return band;
        return null;
    }

    protected override void Check(Action<string> fault)
    {
        if (periodInDays < 1 || cooldownPeriodInDays < 0) fault("it must be on for at least a day");
        if (leaderboardBotsList.Sum(group => group.botsCount) < 1) fault("it needs a bot");
        if (gamePassRewardList.gamePassRewards.Count == 0) fault("a bot's run must be worth something");
        if (leaderboardBotsList.Any(group => group.leaderboardBot.activityPeriodList.activityPeriods.Count == 0))
            fault("a bot is never awake");
    }
}

public class SupplyRunLeaderboardConfig : LeaderboardConfig;

/// <summary>In force while no supply run brings a board of its own.</summary>
public sealed class DefaultSupplyRunLeaderboardConfig : SupplyRunLeaderboardConfig, IDefinitionSingle
{
    public EpisodeConfig? defaultEpisodeConfig { get; init; }
}

/// <summary>So many places in a row that win the same.</summary>
public sealed class PrizeWinningPlace : Definition, IWithRewards
{
    public int placeCount { get; init; } = 1;
    public required IReadOnlyList<RewardSetting> rewards { get; init; }
    [Names(Asset.Picture)] public string? placeIcon { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [rewards];
}
