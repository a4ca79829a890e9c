namespace Battle;

/// <summary>The turret that was chosen for this run.</summary>
public sealed class ExtraItemTurretController
{
    /// <summary>The turret's own start boosters wait for it: their locks ask what was chosen.</summary>
    public bool IsChoosing { get; set; }
    public TurretData? ChosenTurretData { get; set; }
}
