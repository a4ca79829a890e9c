/*
 * Removes retired gadgets from the worn slots and from the ledger, and turns them into mail.
 * `Migrate` first collects what is to go, then empties the slots and the ledger, and last looks up
 * a compensation by grade for each removed item. Without retired gadgets it returns before a save
 * step is opened.
 */
namespace Meta.Migrations;

/// <summary>Gadgets that were taken out of the game, and what their owners get instead.</summary>
public sealed class GadgetsMigrationConfig : Definition, IDefinitionSingle
{
    public sealed class Config
    {
        public Grade ItemGrade { get; init; }
        public required IReadOnlyList<ResourceRewardDataWithoutWeight> ItemsToReceive { get; init; }
    }

    public StringHashSet ItemIds { get; init; } = [];
    public IReadOnlyList<Config> MigrationData { get; init; } = [];
    public required LocalMailItem LocalMailItemTemplate { get; init; }

    /// <summary>Once in each letter, after all else.</summary>
    public IReadOnlyList<ResourceRewardDataWithoutWeight> MailRewards { get; init; } = [];
}

/// <summary>Takes retired gadgets away, and posts one letter for all of them in the same step.</summary>
public sealed class GadgetsMigrator(
    GameResourcesState ledger, EquipmentModuleState loadout,
    LocalMailModule mailbox, GadgetsMigrationConfig config, SavesManager saves, Log log)
{
    public void Migrate()
    {
        var worn = loadout.equippedItems.Where(slot => IsRetired(slot.Value)).ToArray();
        // Worn gadgets come first, then those of the ledger from last to first, and their rewards
        // stand in the letter in that order. The array must be filled before the ledger is emptied
        // below, or its gadgets would bring no rewards.
        var retired = worn.Select(slot => slot.Value!)
            .Concat(Enumerable.Reverse(ledger.UnStackableResourcesData).Where(IsRetired)).ToArray();
        if (retired.Length == 0) return;

        using var step = saves.InOneStep();
        foreach (var (slot, _) in worn) loadout.equippedItems[slot] = null;
        ledger.UnStackableResourcesData.RemoveAll(IsRetired);
        // Paid for each item: two gadgets of the same grade bring the rewards twice.
        var compensation = retired.SelectMany(item => CompensationFor(item.ItemData)).ToList();
        // When no removed item has a reward, no letter goes out, so `MailRewards` are not given
        // either.
        if (compensation.Count > 0) mailbox.Post(config.LocalMailItemTemplate, [.. compensation, .. config.MailRewards]);
    }

    bool IsRetired(UnStackableGameResourceItem? item) => item != null && config.ItemIds.Contains(item.ItemData.DefId);

    IReadOnlyList<ResourceRewardDataWithoutWeight> CompensationFor(IInventoryData item)
    {
        log.Info($"Gadgets Migration - Unequip unexisted item {item.DefId}");
        // The grade must match exactly, and the first entry with it wins. A gadget without an
        // entry is still removed, but brings nothing.
        if (config.MigrationData.FirstOrDefault(entry => entry.ItemGrade == item.Grade)?.ItemsToReceive is not { } rewards) return [];
        log.Info($"Gadget Migrate unStackable{item.DefId}-{item.Grade}=>{string.Join(", ", rewards.Select(reward => reward.Id))}");
        return rewards;
    }
}
