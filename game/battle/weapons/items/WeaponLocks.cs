namespace Data.Locks;

/// <summary>
/// Open while the equipped main weapon, whatever is in hand, has one of these kinds of attack and one of these attack data. An empty list
/// allows all.
/// </summary>
public sealed class ByMainWeaponLock : Lock
{
    public WeaponTypes[] availableTypes = [];
    public BaseWeaponCharacteristics[] availableWeapons = [];
}

/// <summary>Open while the special or the ultimate weapon has exactly so many charges.</summary>
public sealed class BySpecialWeaponChargesCountLock : Lock
{
    public enum Type { Special = 0, Ultimate = 1 }

    public Type WeaponType { get; init; }
    public int ChargesCount { get; init; }
}

/// <summary>
/// Open when the special or the ultimate weapon has fired `FirstShotNumber` shots in the run, and again at every `EveryShotNumber` more.
/// </summary>
public sealed class EveryNSpecialWeaponShootLock : Lock
{
    public enum WeaponType { Special = 0, Ultimate = 1 }

    public WeaponType TypeOfWeapon { get; init; }
    public int FirstShotNumber { get; init; }
    /// <summary>0: never again.</summary>
    public int EveryShotNumber { get; init; }
}
