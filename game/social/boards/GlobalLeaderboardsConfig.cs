namespace Data.GlobalLeaderboards;

/// <summary>What the game itself knows of the server's boards. Groups, times and prizes are the server's.</summary>
public sealed class GlobalLeaderboardsConfig : Definition, IDefinitionSingle
{
    /// <summary>While it is closed, the default board is neither asked for nor sent to.</summary>
    public Lock? StartLock { get; init; }
    /// <summary>While it is closed, no board is shown.</summary>
    public Lock? OpenLock { get; init; }
    /// <summary>Seconds between two rounds of questions.</summary>
    public float LeaderboardsUpdateDelay { get; init; } = 5;
    /// <summary>The resource that counts the default board's points. The player holds those that still have to be sent.</summary>
    public required GameResourceBase LeaderboardGameResource { get; init; }
    /// <summary>After this time without a group from the server, a warning covers the board that the player saw last.</summary>
    public SerializedTime UpdateReminderTime { get; init; }
    public IReadOnlyList<PlaceChestViewData> PlaceChestViewDataList { get; init; } = [];
    /// <summary>The server's name for the default board. Every other name is an event's board.</summary>
    public string LeaderboardType { get; init; } = "Base";
    [Names(Asset.Text)] public string ScoreLockKey { get; init; } = "Scores";
    [Names(Asset.Text)] public string SingleScoreKey => TextsExtensions.KeyFor(ScoreLockKey, 1);

    public PlaceChestViewData? GetPlaceChestViewData(string? chestName) =>
        PlaceChestViewDataList.FirstOrDefault(chest => chest.ChestSpriteName == chestName);
}

/// <summary>How a band of places looks.</summary>
public sealed class PlaceChestViewData
{
    /// <summary>The server's name for it.</summary>
    public required string ChestSpriteName { get; init; }
    [Names(Asset.Text)] public required string ChestTitleLockKey { get; init; }
    [Names(Asset.Picture)] public required string ChestInfoHeaderSprite { get; init; }
    public Tone ChestInfoCloseBtnColor { get; init; } = Tone.Red;
    [Names(Asset.Picture)] public required string ChestIcon { get; init; }
    /// <summary>A picture of the place beside the chest; null for none.</summary>
    [Names(Asset.Picture)] public string? ChestPlaceIcon { get; init; }
}

public sealed class GlobalLeaderboardEventsConfig : Definition, IDefinitionSingle
{
    /// <summary>The spending events that have a board. Of two with the same board the first counts.</summary>
    public IReadOnlyList<ResourceSpendTemporaryEventConfigBase> LeaderboardEvents { get; init; } = [];

    public IEnumerable<string> Types => LeaderboardEvents.Select(one => one.ResourceSpendLeaderboardType).Distinct();

    public ResourceSpendTemporaryEventConfigBase? Find(string type) =>
        LeaderboardEvents.FirstOrDefault(one => one.ResourceSpendLeaderboardType == type);
}
