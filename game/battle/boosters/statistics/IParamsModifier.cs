namespace Battle;

/// <summary>Every statistic of a unit is read through this, so that boosters can change it.</summary>
public interface IParamsModifier
{
    bool PierceEnabled(BaseWeaponCharacteristics? weapon);
    void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon = null);
    void ProcessResist(string? tag, ref double value, ResistModifier modifier);
    HeldEffects<WeaponBooster> WeaponBoosters => default;
    HeldEffects<CriticalBooster> CriticalBoosters => default;

    /// <summary>Adds what only counts against this enemy to a damage that has been through ProcessParam.</summary>
    void ProcessDamageByTag(Unit? enemy, ref double damage) { }
}

/// <summary>Changes nothing.</summary>
public sealed class EmptyParamsModifier : IParamsModifier
{
    public static readonly EmptyParamsModifier Instance = new();

    public bool PierceEnabled(BaseWeaponCharacteristics? weapon) => false;
    public void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon = null) { }
    public void ProcessResist(string? tag, ref double value, ResistModifier modifier) { }
}

public static class ParamsModifierExtensions
{
    /// <summary>ProcessParam as an expression.</summary>
    public static double Modified(this IParamsModifier modifier, ParamType type, double value, BaseWeaponCharacteristics? weapon = null)
    {
        modifier.ProcessParam(type, ref value, weapon);
        return value;
    }
}
