namespace Battle;

/// <summary>The three weapons that a hero carries are the first three slots of the loadout.</summary>
public static class WeaponTypeExtensions
{
    public static EquipType GetEquipType(this WeaponType weaponType) =>
        weaponType is >= WeaponType.Main and <= WeaponType.Ultimate
            ? (EquipType)weaponType : throw new ArgumentOutOfRangeException(nameof(weaponType));

    public static WeaponType GetWeaponType(this EquipType equipType) =>
        equipType.IsWeapon() ? (WeaponType)equipType : throw new ArgumentOutOfRangeException(nameof(equipType));
}
