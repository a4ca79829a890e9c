namespace Meta.MetaChests;

/// <summary>A chest at the dock that can be opened once. Only one stands there at a time, in the order of `chestID`.</summary>
public sealed class MetaChest : Definition, IDefinitionRoot
{
    public required int chestID { get; init; }
    public Lock? openLock { get; init; }
    [Names(Asset.Text)] public string? OpensKey => openLock?.DescLocalizationKey;
    public required IReadOnlyList<RewardSetting> chestRewards { get; init; }
    [Names(Asset.Picture)] public string icon { get; init; } = "key";
}

public sealed class MetaChestsModuleState : StateBase
{
    public Dictionary<int, bool> Data { get; set; } = [];
}

/// <summary>Opens the chests of the dock, and remembers which are empty.</summary>
public sealed class MetaChestsModule(
    MetaChestsModuleState state, DefinitionsProvider definitions, LocksResolver locks, RewardsApplier applier, SavesManager saves)
    : MetaModuleBase<MetaChestsModuleState>(state)
{
    /// <summary>The chest that stands at the dock now; null when all have been opened.</summary>
    public MetaChest? Next =>
        definitions.GetAllOf<MetaChest>().Where(chest => !CheckChestClaimed(chest.chestID)).MinBy(chest => chest.chestID);

    public bool CheckChestClaimed(int chestId) => State.Data.ContainsKey(chestId);

    public void SetChestClaimed(int chestId)
    {
        State.Data[chestId] = true;
        State.SetChanged();
    }

    /// <summary>Rolls and gives what is in it, for the caller to show. Null when it is locked or empty.</summary>
    public List<ResourceRewardData>? Claim(MetaChest chest)
    {
        if (CheckChestClaimed(chest.chestID) || !locks.IsUnlocked(chest.openLock)) return null;
        using var step = saves.InOneStep();
        SetChestClaimed(chest.chestID);
        var rewards = applier.PickRandomScaledRewards(chest.chestRewards, RewardSource.OpenMetaChest);
        applier.ApplyRewards(rewards);
        return rewards;
    }
}
