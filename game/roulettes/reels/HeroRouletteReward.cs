namespace Data.Roulettes;

/// <summary>One way in which three reels can stop, and what that gives.</summary>
public sealed class HeroRouletteReward : Definition, IWithRewards, IRandomByWeight
{
    public const int Reels = 3;

    public int Weight { get; init; } = 1;
    public required IReadOnlyList<RewardSetting> Rewards { get; init; }

    /// <summary>One for each reel, in any order.</summary>
    [Names(Asset.Picture)] public required IReadOnlyList<string> IconsToDisplay { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [Rewards];

    /// <summary>The reels show only icons, not the rewards.</summary>
    public bool HidesRewards => true;

    protected override void Check(Action<string> fault)
    {
        if (IconsToDisplay.Count != Reels) fault($"it needs an icon for each of the {Reels} reels");
        if (Rewards.Count == 0) fault("it gives nothing");
    }
}

/// <summary>A group of outcomes. First a group is drawn by its weight, and then one of its outcomes.</summary>
public sealed class SetWithMatch : IRandomByWeight
{
    public required int Weight { get; init; }
    public required IReadOnlyList<HeroRouletteReward> HeroRouletteRewardPool { get; init; }

    /// <summary>For the Check of the config that holds them.</summary>
    public static void Check(
        IReadOnlyList<SetWithMatch> sets, HeroRouletteReward? first, IReadOnlyList<string> reelIcons, Action<string> fault)
    {
        if (sets.Count == 0 || sets.Any(set => set.HeroRouletteRewardPool.Count == 0)) fault("there is nothing to draw from");
        var needed = sets.SelectMany(set => set.HeroRouletteRewardPool).Append(first).SelectMany(outcome => outcome?.IconsToDisplay ?? []);
        foreach (string icon in needed.Except(reelIcons)) fault($"the reels have no \"{icon}\" to stop on");
    }
}

/// <summary>What the configs of all machines with reels have.</summary>
public interface IReelsConfig
{
    PriceData.PriceElement RollPrice { get; }

    /// <summary>What a player's very first roll gives, whatever the weights.</summary>
    HeroRouletteReward? FirstHeroRouletteReward { get; }
    ResourceRewardData FreeOneTimeGift { get; }
}
