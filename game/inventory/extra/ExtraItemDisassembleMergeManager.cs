/*
 * Turns extra items into components and components into random extra items. Disassemble filters
 * the chosen cells, works out the rewards, removes the items, then applies the rewards and
 * publishes events. TryCraftExtraItems checks the count against what the player can pay, spends
 * the price, draws the items and applies them. Both do their changes to the ledger inside one save
 * step.
 */
namespace Meta.ExtraInventory;

/// <summary>Takes extra items apart, and makes new ones of what they leave.</summary>
public sealed class ExtraItemDisassembleMergeManager(
    GameResourcesModule resources, EquipmentModule equipment, RewardsApplier applier,
    GlobalExtraItemConfig items, GlobalExtraItemCraftConfig config,
    SavesManager saves, RandomStreams streams, EventBroker events)
{
    const RewardSource Source = RewardSource.ExtraItem;

    readonly Random random = streams["ExtraItemCraft"];

    /// <summary>Only what lies in the ledger, so nothing that is worn; and nothing with a star.</summary>
    public bool CanDisassemble(Guid guid) => !equipment.IsStarred(guid) && resources.TryGetByGuid(guid, out _);

    /// <summary>
    /// A grade without config gives an empty list, not an error.
    /// </summary>
    public List<ResourceRewardData> GetRewardsForDisassemble(Grade grade) =>
        [.. (config.GetPerGradeConfig(grade)?.Components ?? []).Select(
            part => new ResourceRewardData(applier.PickScaledReward(part, Source)))];

    public List<ResourceRewardData> GetRewardsForDisassemble(IEnumerable<IRewardCellData> cells)
    {
        List<ResourceRewardData> rewards = [];
        foreach (var cell in GetDisassemblable(cells)) rewards.AddRewards(GetRewardsForDisassemble(cell.Grade));
        return rewards;
    }

    /// <summary>`silence`: no rewards window; the caller shows what came of it.</summary>
    public void Disassemble(IEnumerable<IRewardCellData> cells, bool silence = false)
    {
        var disassembled = GetDisassemblable(cells);
        // Must come before the removal: the cells are filtered again inside, and removed items
        // would no longer pass CanDisassemble.
        var rewards = GetRewardsForDisassemble(disassembled);
        // Nothing to gain means that nothing is removed.
        if (rewards.Count == 0) return;
        using var step = saves.InOneStep();
        foreach (var cell in disassembled) resources.RemoveUnStackable(cell.Guid);
        applier.ApplyRewards(rewards);
        if (!silence) events.Publish(new RewardsClaimedEvent(rewards, Source));
        events.Publish(new ExtraItemDisassembledEvent(disassembled, rewards));
    }

    public PriceData? GetPricesForCraft(Grade grade) => config.GetPerGradeConfig(grade)?.RandomExtraItemCraftPrice;
    public bool CanCraftExtraItems(Grade grade, int count) => count > 0 && count <= GetMaxAvailableCraftCount(grade);

    public bool CanCraftAnyExtraItems()
    {
        foreach (var entry in config.PerGradeData)
            if (resources.Has(entry.RandomExtraItemCraftPrice)) return true;
        return false;
    }

    /// <summary>
    /// The scarcest part decides. For a price of 10 and 2, a player with 35 and 9 can pay for
    /// min(3, 4) = 3. Parts with a count of zero are left out, as they set no bound and could lead
    /// to a division by zero.
    /// </summary>
    public int GetMaxAvailableCraftCount(Grade grade) => GetPricesForCraft(grade) is { IsValid: true } price
        ? price.price.Where(part => part.count > 0).Min(part => (int)(resources.Count(part.res) / price.Total(part.res)))
        : 0;

    /// <summary>With `silence`, the player has the things at once, but the caller must call OnCraftedItems later.</summary>
    public bool TryCraftExtraItems(Grade grade, int count, out List<ResourceRewardData> crafted, bool silence = false)
    {
        crafted = [];
        // Refuses zero and negative counts, and a grade without a valid price, so the price below
        // is not null.
        if (!CanCraftExtraItems(grade, count)) return false;
        using var step = saves.InOneStep();
        // The price for the whole batch is spent in one go; if that fails, `crafted` is still
        // empty.
        if (!resources.TrySpend(new PriceData(GetPricesForCraft(grade)!.price.Select(part => part * count)), "ExtraItemCraft"))
            return false;
        // Each item is its own weighted draw, so a batch can hold the same kind twice; the grade
        // is fixed.
        for (int i = 0; i < count; i++)
            crafted.Add(applier.PickScaledReward(new(items.AllExtraItemObjects.RandomElementByWeight(random)!, 1, grade), Source));
        applier.ApplyRewards(crafted);
        if (!silence) OnCraftedItems(crafted);
        return true;
    }

    /// <summary>
    /// Announces the items but grants nothing, as TryCraftExtraItems has already applied them.
    /// </summary>
    public void OnCraftedItems(IReadOnlyList<ResourceRewardData> crafted)
    {
        events.Publish(new RewardsClaimedEvent(crafted, Source));
        events.Publish(new ExtraItemCraftedEvent(crafted));
    }

    /// <summary>
    /// One cell per Guid, so an item that is passed twice pays once. The array also fixes the
    /// choice before items leave the ledger.
    /// </summary>
    IRewardCellData[] GetDisassemblable(IEnumerable<IRewardCellData> cells) =>
        [.. cells.Where(cell => cell.Resource is ExtraItemObject && CanDisassemble(cell.Guid)).DistinctBy(cell => cell.Guid)];
}
