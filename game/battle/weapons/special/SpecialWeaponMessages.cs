namespace Battle;

/// <summary>On the global bus, when the player has triggered a special or ultimate weapon.</summary>
public readonly record struct OnSpecialWeaponUseMessage(
    WeaponType type, SpecialWeaponConfig config, BaseWeaponCharacteristics baseWeaponCharacteristics);

/// <summary>On the global bus, when that use has ended.</summary>
public readonly record struct OnSpecialWeaponFinishUseMessage(
    Unit owner, WeaponType type, SpecialWeaponConfig config, BaseWeaponCharacteristics baseWeaponCharacteristics, int ChargesLeft);
