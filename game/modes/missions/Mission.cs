namespace Data.Missions;

/// <summary>An episode that can be drawn as a daily mission, at any of its grades.</summary>
public sealed class Mission : Definition, ILocalizableItem
{
    public required EpisodeConfig EpisodeConfig { get; init; }
    [Names(Asset.Picture)] public string Icon { get; init; } = "";
    public IReadOnlyList<MissionSettings> MissionSettingsList { get; init; } = [];

    /// <summary>Missions of the same tag are never displayed together.</summary>
    public string? Tag { get; init; }

    /// <summary>The id by which saves and reports know the mission.</summary>
    public string EpisodeId => EpisodeConfig.id;

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";

    public MissionSettings? GetMissionSettings(Grade grade) => MissionSettingsList.FirstOrDefault(settings => settings.Grade == grade);

    public bool Excludes(Mission other) => other == this || !string.IsNullOrEmpty(Tag) && other.Tag == Tag;
}

/// <summary>One grade of one mission. It has an id of its own, under which its rolled rewards are kept.</summary>
public sealed class MissionSettings : Definition, IWithRewards
{
    public Grade Grade { get; init; }
    public FinishByTimerData? FinishByTimerData { get; init; }
    public IReadOnlyList<Leveling.EnemyBooster> EnemyBoosters { get; init; } = [];
    /// <summary>Its foes follow the player's might, but are never made for less than this.</summary>
    public int LeastMight { get; init; }
    public IReadOnlyList<RewardSetting> Rewards { get; init; } = [];

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [Rewards];
}
