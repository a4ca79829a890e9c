namespace Data.Inventory;

/// <summary>A definition that belongs to a slot of the loadout.</summary>
public interface IWithEquipTypeDef
{
    string Icon { get; }
    EquipType EquipType { get; }
    bool IsSItem => false;
}
