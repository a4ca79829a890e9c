namespace Meta.SlotsUpgradeSystem;

public sealed class SlotsUpgradeState : StateBase
{
    [Within(0, 1000)] public Dictionary<EquipType, int> levelsBySlot { get; set; } = [];
}

/// <summary>
/// Levels belong to slots, not to items: every item has its slot's level, as far as its grade allows. Where a state can be passed, it is
/// somebody else's.
/// </summary>
public sealed class SlotsUpgradeModule(
    SlotsUpgradeState state, SlotToCardConfig cards, GlobalGradeSettings grades, DefinitionsProvider definitions, EventBroker events)
    : MetaModuleBase<SlotsUpgradeState>(state)
{
    public int GetLevelFromEquipTypeAndGrade(EquipType type, Grade grade, SlotsUpgradeState? state = null) =>
        Math.Min(grades.GetSettingsForGrade(grade).maxLvl, GetLevelsBySlot(state).GetValueOrDefault(type));

    public int GetLevelFromGradeAndEquipType(string id, Grade grade, SlotsUpgradeState? state = null) =>
        definitions.TryGet<IWithEquipTypeDef>(id) is { } item ? GetLevelFromEquipTypeAndGrade(item.EquipType, grade, state) : 0;

    public IReadOnlyDictionary<EquipType, int> GetLevelsBySlot(SlotsUpgradeState? state = null) => (state ?? State).levelsBySlot;

    public GameResourceBase? GetCardRes(EquipType type) => cards.slotToCardData.FirstOrDefault(entry => entry.equipType == type)?.card;

    /// <summary>Raises the level of a slot. The caller takes the price, and publishes the events.</summary>
    public void Upgrade(EquipType type)
    {
        State.levelsBySlot[type] = State.levelsBySlot.GetValueOrDefault(type) + 1;
        State.SetChanged();
    }

    /// <summary>For developers: all weapon and gadget slots at that level.</summary>
    public void HackUpgradeAll(int level)
    {
        foreach (var type in EquipTypeExtensions.WeaponsAndGadgets)
            if (level < 1) State.levelsBySlot.Remove(type);
            else State.levelsBySlot[type] = level;
        State.SetChanged();
        events.Publish(new EquipmentChanged(EquipType.MainWeapon));
    }
}

/// <summary>The level of an item is not stored on it.</summary>
public static class ItemLevels
{
    public static int Lvl(this IInventoryData item, SlotsUpgradeModule slots, SlotsUpgradeState? levels = null) =>
        item is IWithLevelData ? slots.GetLevelFromGradeAndEquipType(item.DefId, item.Grade, levels) : 0;
}
