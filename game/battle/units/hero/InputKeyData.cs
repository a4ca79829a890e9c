namespace Battle;

/// <summary>
/// The keys of a fight, each as the letter that it types. The weapon skill is the special weapon, the hero's own the ultimate one; the
/// texts "key_special" and "key_ultimate" name their keys on the buttons.
/// </summary>
public sealed class InputKeyData : Definition, IDefinitionSingle
{
    public string[] activateFirstSlotCharacterKeys = [], activateSecondSlotCharacterKeys = [], activateThirdSlotCharacterKeys = [];
    public string[] activateCharacterSkillKeys = [], activateWeaponSkillKeys = [], reloadSkillKeys = [];

    public bool ActivateFirstSlotCharacterKeyDown(Input input) => CheckAnyKeyDown(activateFirstSlotCharacterKeys, input);
    public bool ActivateSecondSlotCharacterKeyDown(Input input) => CheckAnyKeyDown(activateSecondSlotCharacterKeys, input);
    public bool ActivateThirdSlotCharacterKeyDown(Input input) => CheckAnyKeyDown(activateThirdSlotCharacterKeys, input);
    public bool ActivateCharacterSkillKeyDown(Input input) => CheckAnyKeyDown(activateCharacterSkillKeys, input);
    public bool ActivateWeaponSkillKeyDown(Input input) => CheckAnyKeyDown(activateWeaponSkillKeys, input);
    public bool ReloadSkillKeyDown(Input input) => CheckAnyKeyDown(reloadSkillKeys, input);

    static bool CheckAnyKeyDown(string[] keys, Input input)
    {
        foreach (var key in keys)
            if (input.Typed.Contains(key, StringComparison.OrdinalIgnoreCase)) return true;
        return false;
    }
}
