namespace Battle;

public sealed class AddBoosterStateData : ThroughStateData
{
    public required BoosterEffectData booster;
}

/// <summary>Gives the enemy a booster.</summary>
public sealed class AddBoosterState(Enemy enemy, AddBoosterStateData data) : OneShotState
{
    protected override void Act() => enemy.BoosterEffectsApplier.Process(enemy, data.booster, 1, null);
}

public sealed class RemoveBoosterStateData : ThroughStateData
{
    public required BoosterEffectData booster;
}

/// <summary>Takes a booster away from it.</summary>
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
    /// <summary>Clips in place of others: the attack clip that goes with the weapon.</summary>
    public Dictionary<string, string>? animatorOverrideController;
    /// <summary>Attachments at which its shots start.</summary>
    public string? overrideProjectileStartTr, overrideGrenadeStartTr;

    internal override IEnumerable<string?> Clips => animatorOverrideController is { } others ? others.Keys.Concat(others.Values) : [];
}

/// <summary>
/// Gives it another weapon, loaded. What follows is asked while it still has the old one, so put a wind-up or an idle state between.
/// </summary>
public sealed class ChangeMainWeaponState(Enemy enemy, ChangeMainWeaponStateData data) : OneShotState
{
    protected override void Act() =>
        enemy.SetupMainWeapon(
            data.weaponCharacteristics, data.animatorOverrideController, data.overrideProjectileStartTr, data.overrideGrenadeStartTr);
}
