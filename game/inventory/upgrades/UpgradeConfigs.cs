/*
 * Prices the levels of slots and the swapping of items. SlotToCardConfig names the card of a slot,
 * and each ProgressionPriceConfig row gives how many of those cards, and which resources, one
 * level takes; ItemProgressionModule joins the two into a price. Check judges a definition by
 * itself, while Audit compares a row with the others of its own class, because weapons and gadgets
 * have separate tables.
 */
namespace Data.Inventory;

/// <summary>Which cards pay for the levels of each slot.</summary>
public sealed class SlotToCardConfig : Definition, IDefinitionSingle
{
    public sealed class SlotToCard
    {
        public required EquipType equipType { get; init; }
        public required GameResourceBase card { get; init; }
    }

    /// <summary>
    /// SlotsUpgradeModule.GetCardRes takes the first entry that matches, so a second entry for the
    /// same slot has no effect.
    /// </summary>
    public required IReadOnlyList<SlotToCard> slotToCardData { get; init; }

    protected override void Check(Action<string> fault)
    {
        foreach (var slot in EquipTypeExtensions.WeaponsAndGadgets.Except(slotToCardData.Select(entry => entry.equipType)))
            fault($"{slot} needs a card: without one its level cannot be raised");
    }
}

/// <summary>The price of one slot level.</summary>
public abstract class ProgressionPriceConfig : Definition
{
    /// <summary>The level that it buys.</summary>
    public required int Level { get; init; }

    /// <summary>How many of the slot's own cards it takes, besides the resources.</summary>
    public required int CardsCount { get; init; }
    /// <summary>
    /// Keyed by resource id. ItemProgressionModule leaves out counts of zero or less when it builds
    /// the price.
    /// </summary>
    [Names<GameResourceBase>] public IReadOnlyDictionary<string, int> Resources { get; init; } = new Dictionary<string, int>();

    protected override void Check(Action<string> fault)
    {
        if (Level < 1 || CardsCount < 0) fault("levels begin at 1, and a price is never negative");
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        // A lookup accepts repeated levels and returns an empty group for a missing one, so the
        // checks below can report both cases instead of throwing.
        var table = all.GetAllOf<ProgressionPriceConfig>().Where(row => row.GetType() == GetType()).ToLookup(row => row.Level);
        if (table[Level].Count() > 1) fault($"level {Level} has two prices");
        // IsMaxLvl compares the level with the number of rows, which works only without gaps. With
        // rows 1, 2 and 4 the count is 3, so at level 2 the item is not at its maximum, yet row 3
        // is not found and the refusal is NoPrice.
        if (Level > 1 && !table.Contains(Level - 1)) fault($"level {Level - 1} has no price");
        foreach (var before in table[Level - 1])
        {
            LevelRows.CheckCost(Level, CardsCount, before.CardsCount, fault);
            // A resource that the row before does not ask for is compared with 0.
            foreach (var (resource, count) in Resources)
                LevelRows.CheckCost(Level, count, before.Resources.GetValueOrDefault(resource), fault);
        }
    }
}

[GooglePageRef("SimpleWeaponProgressionPriceCon")]
public sealed class SimpleWeaponProgressionPriceConfig : ProgressionPriceConfig, IDefinitionRoot;

[GooglePageRef("GadgetProgressionPriceCon")]
public sealed class GadgetProgressionPriceConfig : ProgressionPriceConfig, IDefinitionRoot;

/// <summary>What it costs to swap an item for another of its grade. Grades that are not listed cannot be swapped.</summary>
public sealed class GlobalExchangePriceConfig : Definition, IDefinitionSingle
{
    public sealed class PricePerGrade
    {
        public required Grade Grade { get; init; }
        public required PriceData.PriceElement PriceElement { get; init; }
        public required PriceData.PriceElement STierPriceElement { get; init; }
    }

    public IReadOnlyList<PricePerGrade> Prices { get; init; } = [];

    public PriceData.PriceElement? GetPriceElement(Grade grade, bool sTier) =>
        Prices.FirstOrDefault(price => price.Grade == grade) is { } found ? sTier ? found.STierPriceElement : found.PriceElement : null;
}
