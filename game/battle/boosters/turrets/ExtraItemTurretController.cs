namespace Battle;

/// <summary>The turret that was chosen for this run.</summary>
public sealed class ExtraItemTurretController
{
    /// <summary>While this is true, the start boosters for the turret wait, because their locks ask which one was chosen.</summary>
    public bool IsChoosing { get; set; }
    public TurretData? ChosenTurretData { get; set; }
}
