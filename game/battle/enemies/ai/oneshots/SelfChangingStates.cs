namespace Battle;

public sealed class AddBoosterStateData : ThroughStateData
{
    public required BoosterEffectData booster;
}

public sealed class AddBoosterState(Enemy enemy, AddBoosterStateData data) : OneShotState
{
    protected override void Act() => enemy.BoosterEffectsApplier.Process(enemy, data.booster, 1, null);
}

public sealed class RemoveBoosterStateData : ThroughStateData
{
    public required BoosterEffectData booster;
}

public sealed class RemoveBoosterState(Enemy enemy, RemoveBoosterStateData data) : OneShotState
{
    protected override void Act() => enemy.RemoveEffect(data.booster);
}

public sealed class EnableDisableTransformStateData : ThroughStateData
{
    public List<string> transformNames = [];
    public bool enable = true;
}

/// <summary>Shows or hides attachments.</summary>
public sealed class EnableDisableTransformState(Enemy enemy, EnableDisableTransformStateData data) : OneShotState
{
    protected override void Act() => enemy.ShowAttachments(data.transformNames, data.enable);
}

public sealed class ChangeMainWeaponStateData : ThroughStateData
{
    public required BaseWeaponCharacteristics weaponCharacteristics;
    /// <summary>Clips that are played in place of others, such as the attack clip that goes with the weapon.</summary>
    public Dictionary<string, string>? animatorOverrideController;
    /// <summary>Attachments at which its shots start.</summary>
    public string? overrideProjectileStartTr, overrideGrenadeStartTr;

    internal override IEnumerable<string?> Clips => animatorOverrideController is { } others ? others.Keys.Concat(others.Values) : [];
}

/// <summary>
/// Gives the enemy another weapon, loaded. The state after this one is asked whether it can be entered while the old weapon is still there,
/// so put a wind-up or an idle state between.
/// </summary>
public sealed class ChangeMainWeaponState(Enemy enemy, ChangeMainWeaponStateData data) : OneShotState
{
    protected override void Act() =>
        enemy.SetupMainWeapon(
            data.weaponCharacteristics, data.animatorOverrideController, data.overrideProjectileStartTr, data.overrideGrenadeStartTr);
}
