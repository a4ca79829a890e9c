/*
 * Scales rewards by the source they come from. The row of that source supplies the configs, each
 * config gives a factor for the resource under the current locks, and the product is applied to
 * the reward. Audit reports sources without a row, since the lookup treats a missing row like an
 * empty one.
 */
namespace Data.GameResources;

public sealed class RewardScalesSettings
{
    public required RewardSource rewardSource { get; init; }
    public IReadOnlyList<RewardScalesConfig> rewardScalesConfigs { get; init; } = [];
}

/// <summary>Which scales hold for the rewards of each source. Several multiply.</summary>
public sealed class GlobalRewardScalableConfig : Definition, IDefinitionSingle
{
    public IReadOnlyList<RewardScalesSettings> rewardScalesSettings { get; init; } = [];

    public IReadOnlyList<RewardScalesConfig> GetRewardScalesConfigs(RewardSource source)
    {
        // The first row of a source wins; a second one for the same source has no effect.
        for (int i = 0; i < rewardScalesSettings.Count; i++)
            if (rewardScalesSettings[i].rewardSource == source) return rewardScalesSettings[i].rewardScalesConfigs;
        return [];
    }

    /// <summary>Every source needs a row, or else a new one would silently not be scaled.</summary>
    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        foreach (var source in Enum.GetValues<RewardSource>().Distinct().Except(rewardScalesSettings.Select(row => row.rewardSource)))
            fault($"{source} has no row; one without scales leaves its rewards as they are");
    }

    public float GetRewardMultiplier(LocksResolver locks, GameResourceBase resource, RewardSource source)
    {
        var configs = GetRewardScalesConfigs(source);
        // Starts at 1, so a source without configs leaves rewards unscaled. Factors of 1.5 and 2
        // give 3, and a single 0 makes the whole product 0.
        float product = 1;
        for (int i = 0; i < configs.Count; i++) product *= configs[i].GetRewardMultiplier(locks, resource);
        return product;
    }

    /// <summary>
    /// The factor depends on the resource, too, so rewards from one source may scale differently.
    /// </summary>
    public ResourceRewardData GetScaledReward(LocksResolver locks, ResourceRewardData reward, RewardSource source) =>
        reward.Scaled(GetRewardMultiplier(locks, reward.resource, source));

    public List<ResourceRewardData> GetScaledRewards(LocksResolver locks, IEnumerable<ResourceRewardData> rewards, RewardSource source) =>
        [.. rewards.Select(reward => GetScaledReward(locks, reward, source))];
}
