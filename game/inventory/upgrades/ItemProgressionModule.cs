namespace Meta.ItemProgression;

/// <summary>`HasEnoughForNextUpgrade`: the player could pay the same price again.</summary>
public readonly record struct ItemUpgradedEvent(bool HasEnoughForNextUpgrade, IInventoryData InventoryData);

/// <summary>Why a level cannot be bought. The texts are "UpgradeRefusal_" and the name.</summary>
public enum UpgradeRefusal { MaxLevel, NoPrice, NotEnough }

/// <summary>The services that both kinds of ItemProgressionModule need.</summary>
public sealed record ProgressionServices(
    DefinitionsProvider Definitions, GlobalGradeSettings Grades,
    GlobalExchangePriceConfig ExchangePrices, EquipmentUpgradePriceModifierData PriceModifiers,
    GameResourcesModule Resources, GameResourcesModuleWithExchange Wallet,
    EquipmentModule Equipment, SlotsUpgradeModule Slots, LocksResolver Locks,
    SavesManager Saves, EventBroker Events);

/// <summary>Sells levels for an item's slot. Weapons and gadgets differ only in their price tables.</summary>
public abstract partial class ItemProgressionModule(
    ProgressionServices services, IEnumerable<ProgressionPriceConfig> table, string spendReason)
{
    readonly Dictionary<int, ProgressionPriceConfig> prices = table.ToDictionary(price => price.Level);

    public int GetMaxLvl(IInventoryData item) => services.Grades.GetSettingsForGrade(item.Grade).maxLvl;

    /// <summary>The grade allows no more, or the table ends here.</summary>
    public bool IsMaxLvl(IInventoryData item) => LevelOf(item) >= Math.Min(GetMaxLvl(item), prices.Count);

    /// <summary>Empty when there is no next level to buy. The slot's cards come last.</summary>
    public PriceData GetNextPrice(IInventoryData item)
    {
        if (NextRow(item) is not { } row || services.Slots.GetCardRes(SlotOf(item)) is not { } card) return new();
        var resources = row.Resources.Where(part => part.Value > 0)
            .Select(part => new PriceData.PriceElement(services.Definitions.Get<GameResourceBase>(part.Key), (uint)part.Value));
        return services.PriceModifiers.Process(services.Locks, new PriceData([.. resources, new(card, (uint)row.CardsCount)]));
    }

    /// <summary>Null when the next level can be bought now.</summary>
    public UpgradeRefusal? GetRefusal(IInventoryData item)
    {
        if (IsMaxLvl(item)) return UpgradeRefusal.MaxLevel;
        var price = GetNextPrice(item);
        if (!price.IsValid) return UpgradeRefusal.NoPrice;
        return services.Resources.Has(price) ? null : UpgradeRefusal.NotEnough;
    }

    public bool CanUpgrade(IInventoryData item) => GetRefusal(item) == null;

    /// <summary>A player who is short may be offered a deal for what is missing.</summary>
    public bool TryUpgrade(IInventoryData item)
    {
        var price = GetNextPrice(item);
        if (!price.IsValid) return false;
        using (services.Saves.InOneStep())
        {
            if (!services.Wallet.TrySpend(price, spendReason)) return false;
            services.Slots.Upgrade(SlotOf(item));
        }
        services.Events.Publish(new EquipmentChanged(EquipType.MainWeapon));
        services.Events.Publish(new ItemUpgradedEvent(services.Resources.Has(price), item));
        return true;
    }

    protected ProgressionPriceConfig? NextRow(IInventoryData item) => IsMaxLvl(item) ? null : prices.GetValueOrDefault(LevelOf(item) + 1);

    int LevelOf(IInventoryData item) => services.Slots.GetLevelFromGradeAndEquipType(item.DefId, item.Grade);
    EquipType SlotOf(IInventoryData item) => services.Definitions.Get<InventoryItemConfigBase>(item.DefId).EquipType;
}

public sealed class SimpleWeaponProgressionModule(ProgressionServices services)
    : ItemProgressionModule(services, services.Definitions.GetAllOf<SimpleWeaponProgressionPriceConfig>(), "WeaponUpgrade")
{
    /// <summary>Before any discount.</summary>
    public int GetNextCardsCount(IInventoryData item) => NextRow(item)?.CardsCount ?? 0;
}

public sealed class GadgetProgressionModule(ProgressionServices services)
    : ItemProgressionModule(services, services.Definitions.GetAllOf<GadgetProgressionPriceConfig>(), "GadgetUpgrade");
