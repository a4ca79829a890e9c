/*
 * Runs the gear tutorial by watching windows: the weapon window's opening ends step 1, its closing
 * step 2, and the inventory's closing step 3.
 */
namespace Meta.Tutorial;

/// <summary>A step of the third tutorial: pick a weapon, equip it, close the gear.</summary>
public abstract class TutorialThirdStep(int stepNumber) : TutorialStep(3, stepNumber);

public sealed class SelectWeaponForEquipStep(SortToggles tabs) : TutorialThirdStep(1)
{
    protected override bool IsDone => windows.IsActive<WeaponUpgradeWindow>();

    protected override void Activate()
    {
        base.Activate();
        // Shows the main weapons, whatever tab was open before.
        tabs.Current = EquipType.MainWeapon;
    }
}

public sealed class ClickEquipWeaponStep() : TutorialThirdStep(2)
{
    protected override bool IsDone => !windows.IsActive<WeaponUpgradeWindow>();
}

public sealed class CloseInventoryWindowStep() : TutorialThirdStep(3)
{
    protected override bool IsDone => !windows.IsActive<InventoryWindow>();
}
