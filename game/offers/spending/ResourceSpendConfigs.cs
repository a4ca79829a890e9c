namespace Data.TemporaryEvents;

/// <summary>An event in which spending earns points, with tasks and offers around its board. Each page may be left out.</summary>
public abstract class ResourceSpendTemporaryEventConfigBase : TemporaryEventConfigBase
{
    const string DefaultBoardType = "Base";

    public ResourceSpendQuestsConfig? ResourceSpendQuestsConfig { get; init; }
    public ResourceSpendOffersConfig? ResourceSpendOffersConfig { get; init; }
    public ResourceSpendSnakeOffersConfig? ResourceSpendSnakeOffersConfig { get; init; }
    /// <summary>The server's board on which its points count; empty for none.</summary>
    public string ResourceSpendLeaderboardType { get; init; } = DefaultBoardType;
    /// <summary>What that board calls the points.</summary>
    [Names(Asset.Text)] public string ScoreLockKey { get; init; } = "Scores";
    [Names(Asset.Text)] public string SingleScoreKey => TextsExtensions.KeyFor(ScoreLockKey, 1);
    [Names(Asset.Picture)] public required string IconInHud { get; init; }

    public override TemporaryEventType TemporaryEventType => TemporaryEventType.ResourceSpend;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (ResourceSpendLeaderboardType == DefaultBoardType)
            fault($"\"{DefaultBoardType}\" is the Cheer Chart: name another board, or \"\" for none");
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (ResourceSpendLeaderboardType != "" && all.Get<GlobalLeaderboardEventsConfig>().Find(ResourceSpendLeaderboardType) == null)
            fault($"its board \"{ResourceSpendLeaderboardType}\" never comes: GlobalLeaderboardEventsConfig lists no event with it");
    }
}

/// <summary>A point for each unit spent.</summary>
public sealed class ResourceSpendTemporaryEventConfig : ResourceSpendTemporaryEventConfigBase
{
    public required GameResourceBase GameResource { get; init; }
}

/// <summary>A point for each unit bought.</summary>
public sealed class BlueChestResourceSpendTemporaryEventConfig : ResourceSpendTemporaryEventConfigBase
{
    public required BaseShopData ShopData { get; init; }
}
