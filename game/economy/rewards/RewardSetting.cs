using System.Diagnostics.CodeAnalysis;

namespace Data.GameResources;

/// <summary>Rewards of which one is picked by weight.</summary>
public sealed class RewardsSet : Definition, IRandomByWeight
{
    public Lock? @lock { get; init; }

    /// <summary>Its chance against the other sets of a setting.</summary>
    public int weight { get; init; } = 1;
    public required IReadOnlyList<ResourceRewardData> list { get; init; }

    public bool IsValid => list.Count > 0;
    int IRandomByWeight.Weight => weight;

    protected override void Check(Action<string> fault)
    {
        if (!IsValid) fault("the set gives nothing");
        if (weight < 0 || list.Any(entry => entry.weight < 0 || entry.resCount < 0)) fault("a weight or a count is below zero");
    }
}

/// <summary>One roll: Count times a set is picked from the open ones, and a reward from that set.</summary>
public interface IRewardSetting
{
    /// <summary>It is rolled once, and kept until it is claimed.</summary>
    bool ShouldBeSaved { get; }
    int Count { get; }
    IReadOnlyList<RewardsSet> RewardsSets { get; }

    /// <summary>The picture that stands for whatever the roll gives.</summary>
    string BaseIcon { get; }
    bool HasBaseIcon { get; }
    string? BaseBg { get; }

    ResourceRewardData GetFirstReward();
    bool HasUnlockedRewards(LocksResolver locks);
}

public class RewardSetting() : IRewardSetting
{
    [SetsRequiredMembers]
    public RewardSetting(int count, IReadOnlyList<RewardsSet> sets, string? baseIcon = null, bool shouldBeSaved = false) : this()
    {
        this.count = count;
        this.sets = sets;
        this.baseIcon = baseIcon;
        this.shouldBeSaved = shouldBeSaved;
    }

    public bool shouldBeSaved { get; init; }
    public int count { get; init; } = 1;
    public required IReadOnlyList<RewardsSet> sets { get; init; }
    [Names(Asset.Picture)] public string? baseIcon { get; init; }
    [Names(Asset.Picture)] public string? baseBg { get; init; }

    public bool ShouldBeSaved => shouldBeSaved;
    public virtual int Count => count;
    public IReadOnlyList<RewardsSet> RewardsSets => sets;
    public string BaseIcon => baseIcon ?? GetFirstReward().Icon;
    public bool HasBaseIcon => baseIcon != null;
    public string? BaseBg => baseBg;

    public ResourceRewardData GetFirstReward() => sets[0].list[0];
    public bool HasUnlockedRewards(LocksResolver locks) => sets.Any(set => locks.IsUnlocked(set.@lock));
    public RewardSetting Clone() => new(count, [.. sets], baseIcon, shouldBeSaved) { baseBg = baseBg };
}

/// <summary>A copy of a setting, with the number of picks multiplied.</summary>
[method: SetsRequiredMembers]
public sealed class ScaledRewardSetting(IRewardSetting source, float multiplier)
    : RewardSetting(source.Count, source.RewardsSets, source.HasBaseIcon ? source.BaseIcon : null, source.ShouldBeSaved)
{
    public override int Count => (int)(multiplier * count);
}

/// <summary>The rewards of one purchase or completion, where each of the first few has rewards of its own.</summary>
public sealed class SinglePassReward
{
    public required IReadOnlyList<RewardSetting> rewards { get; init; }
}
