namespace Data.TrainEnter;

/// <summary>The Night Train. Carriages are numbered from 1, from the last towards the engine.</summary>
public sealed class TrainEnterConfig : Definition, IDefinitionSingle, IWithRewards
{
    [Names(Asset.Picture)] public required string DefaultCarriageSprite { get; init; }
    public Lock? OpenLock { get; init; }
    [Names(Asset.Text)] public string? OpensKey => OpenLock?.DescLocalizationKey;
    public required IReadOnlyList<Carriage> Carriages { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [.. Carriages.Select(carriage => carriage.RewardSettings)];

    protected override void Check(Action<string> fault)
    {
        if (Carriages.Count == 0) fault("it needs a carriage");
    }
}

public sealed class Carriage
{
    [Names(Asset.Picture)] public string? OverrideCarriageSprite { get; init; }
    /// <summary>
    /// Carriages share their levels: the first `leveling` entry of the episode makes this one's foes as strong as they are.
    /// </summary>
    public required EpisodeConfig EpisodeConfig { get; init; }
    public required IReadOnlyList<RewardSetting> RewardSettings { get; init; }
}
