namespace IronwakeServerShared.Services;

public interface IRandomByWeight
{
    int Weight { get; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class LeaderBoardsRewards
{
    public List<PlaceRewardData>? RewardsPerPlace { get; set; }

    /// <summary>The first entry that covers the place, which is counted from 1.</summary>
    public PlaceRewardData? GetRewardForPlace(int place) =>
        RewardsPerPlace?.Find(entry => entry?.PlaceFrom <= place && place <= entry.PlaceTo);
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class PlaceRewardData
{
    public int PlaceFrom { get; set; }
    public int PlaceTo { get; set; }

    /// <summary>The chest that stands for these places.</summary>
    public string? Icon { get; set; }
    public List<RewardSettings>? RewardSettings { get; set; }
}

/// <summary>Draws `Count` times: first one of the sets, then one of its rewards.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class RewardSettings
{
    public int Count { get; set; }

    /// <summary>Shown in place of the first reward's icon.</summary>
    public string? Sprite { get; set; }
    public List<RewardList>? RewardSets { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class RewardList : IRandomByWeight
{
    public int Weight { get; set; }
    public List<RewardDataWithWeight>? Rewards { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class RewardDataWithWeight : RewardData, IRandomByWeight
{
    public int Weight { get; set; }
}
