namespace Meta.ChallengeStatistic;

public sealed class ChallengeStatisticState : StateBase
{
    /// <summary>The rewards that were earned, by episode id and stars: true once claimed.</summary>
    public Dictionary<string, bool> Data { get; set; } = [];
}

/// <summary>Which rewards of the episode challenges are earned, and which of them are claimed.</summary>
public sealed class ChallengeStatisticModule(
    ChallengeStatisticState state, EpisodeChallengeConfig config,
    EndlessChallengeModule endlessChallenge, RewardSaveModule rolls, RewardsApplier applier,
    SavesManager saves) : MetaModuleBase<ChallengeStatisticState>(state)
{
    public bool HasRewardToClaim => State.Data.ContainsValue(false);

    public static string MakeDataKey(string episodeId, int starsCount) => episodeId + starsCount;

    public bool WasRewardMarkedToClaim(string key) => State.Data.ContainsKey(key);
    public bool WasRewardClaimed(string key) => State.Data.GetValueOrDefault(key);
    public bool CanClaim(string key) => WasRewardMarkedToClaim(key) && !WasRewardClaimed(key);

    /// <summary>True while it is still to be claimed.</summary>
    public bool TryMarkChallengeRewardToClaim(string key)
    {
        if (State.Data.TryAdd(key, false)) State.SetChanged();
        return CanClaim(key);
    }

    /// <summary>Before the pass doubles them.</summary>
    public List<ResourceRewardData> GetRewards(EpisodeConfig episode, int stars)
    {
        var chest = new ChallengeChest(episode, stars, config);
        return rolls.GetRewards(chest, chest.Rewards, RewardSource.Challenge);
    }

    /// <summary>Nothing happens unless they are earned and still to be claimed.</summary>
    public void ClaimRewards(EpisodeConfig episode, int stars)
    {
        string key = MakeDataKey(episode.id, stars);
        if (!CanClaim(key)) return;
        using var step = saves.InOneStep();
        State.Data[key] = true;
        State.SetChanged();
        applier.Grant(GetRewards(episode, stars)
            .ConvertAll(reward => reward.Scaled(endlessChallenge.GetChallengePassMultiplier())), RewardSource.Challenge);
    }

    /// <summary>All that was claimed in these episodes, before the pass doubles it.</summary>
    public List<ResourceRewardData> GetClaimedRewards(IEnumerable<EpisodeConfig> episodes)
    {
        List<ResourceRewardData> rewards = [];
        foreach (var episode in episodes)
            for (int stars = 1; stars <= EpisodeChallengeConfig.DifficultySetSize; stars++)
                if (WasRewardClaimed(MakeDataKey(episode.id, stars))) rewards.AddRewards(GetRewards(episode, stars));
        return rewards;
    }
}
