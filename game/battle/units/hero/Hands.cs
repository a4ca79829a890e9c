namespace Battle;

/// <summary>A reason to hold a weapon. Two claims to the same weapon are still two, and each must be let go.</summary>
public sealed class WeaponClaim(IInventoryData item, WeaponType type)
{
    public IInventoryData Item => item;
    public WeaponType Type => type;
}

/// <summary>
/// Decides what the hero holds: the newest claim, and without any the equipped main weapon. When a claim is let go, the one below it counts
/// again.
/// </summary>
public sealed class Hands(Player hero)
{
    readonly List<WeaponClaim> claims = [];
    WeaponClaim? held;

    /// <summary>
    /// Takes it up at once. One that `waits` is taken up when the hero lets go of what is in hand now. So is a main weapon that comes while
    /// a special or ultimate one is in use: it would end that use, and its charge would be gone.
    /// </summary>
    public WeaponClaim Claim(IInventoryData item, WeaponType type, bool waits = false)
    {
        waits |= type == WeaponType.Main && hero.IsUsingSpecialWeapon;
        var claim = new WeaponClaim(item, type);
        if (waits && held != null) claims.Insert(claims.IndexOf(held), claim);
        else claims.Add(claim);
        if (!waits) HoldNewestClaim();
        return claim;
    }

    public void LetGo(WeaponClaim? claim)
    {
        if (claim != null && claims.Remove(claim) && claim == held) HoldNewestClaim();
    }

    /// <summary>Takes up the weapon of the newest claim. Also called when the equipment or the hero's looks have changed.</summary>
    public void HoldNewestClaim()
    {
        held = claims.Count > 0 ? claims[^1] : null;
        hero.SetupCurrentWeapon(held?.Item ?? hero.EquippedMainWeapon, held?.Type ?? WeaponType.Main);
    }
}
