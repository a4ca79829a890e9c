using Data.Inventory;

namespace Battle;

/// <summary>The turret that was chosen for this run.</summary>
public sealed class ExtraItemTurretController
{
    public TurretData? ChosenTurretData { get; set; }
}
