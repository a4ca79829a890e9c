namespace Data.Missions;

/// <summary>The daily missions: which there are, how they are drawn, and the chests on their bar.</summary>
public sealed class MissionsConfig : Definition, IDefinitionSingle, IWithRewards
{
    public const int MAX_MISSION_FOR_DISPLAY_COUNT = 4;

    public Lock? OpenLock { get; init; }
    [Names(Asset.Text)] public string? OpensKey => OpenLock?.DescLocalizationKey;
    public IReadOnlyList<ProgressRewardWithIcon> ProgressRewardsWithIcon { get; init; } = [];
    public IReadOnlyList<MissionStage> MissionStages { get; init; } = [];
    public IReadOnlyList<Mission> Missions { get; init; } = [];
    public MightType MightType { get; init; }
    public int RefreshMaxCountPerDay { get; init; } = 2;
    public int MissionTicketsCountPerDay { get; init; } = 5;
    public required PriceData.PriceElement StartPrice { get; init; }

    public IReadOnlyList<ProgressReward> Milestones => field ??= [.. ProgressRewardsWithIcon.Select(entry => entry.progressReward)];

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => ProgressReward.Settings(Milestones);

    protected override void Check(Action<string> fault)
    {
        ProgressReward.Check([.. ProgressRewardsWithIcon.Select(entry => entry.progressReward)], fault);
        if (MissionsValidator.FindFault(this) is { } found) fault(found);
    }
}

public sealed class ProgressRewardWithIcon
{
    public required ProgressReward progressReward { get; init; }
    [Names(Asset.Picture)] public required string icon { get; init; }
}

/// <summary>How grades are drawn once so many missions were passed today.</summary>
public sealed class MissionStage
{
    public int NumberOfStage { get; init; }
    public IReadOnlyList<MissionRandomSettings> MissionRandomSettings { get; init; } = [];
}

/// <summary>`MaxDropDownCount`: the most missions of this grade in one drawing.</summary>
public sealed record MissionRandomSettings(Grade Grade, int Weight, int MaxDropDownCount) : IRandomByWeight;
