namespace Battle;

/// <summary>What a special or ultimate weapon adds to each of its shots.</summary>
public sealed class UltimateWeaponVFXSettings
{
    [Names(Asset.Effect)] public string? vfx;
    public UltimateWeaponVFXManager.WeaponType weaponType;
    public ShakeSettings shakeSettings = new();
    /// <summary>Seconds from a shot until its effect stays behind. None: it goes with the muzzle for as long as it lasts.</summary>
    public float? enableUnParentDelay;
    public bool forceDisableOnEnableVfx, shakeOnEnable;
}

/// <summary>The camera trembles by `amount` times `shakePower` metres.</summary>
public sealed class ShakeSettings
{
    public float amount = 1, duration = 0.2f, shakePower = 0.05f;
}

/// <summary>
/// Plays the hero's move, the effect and the camera's tremble with each shot of a special or ultimate weapon. It changes no rule.
/// </summary>
public sealed class UltimateWeaponVFXManager(Weapon weapon, UltimateWeaponVFXSettings settings) : Component
{
    public enum WeaponType { Special = 0, Ultimate = 1 }

    [Inject] readonly View view = null!;
    readonly Shake shake = new(settings.shakeSettings.amount * settings.shakeSettings.shakePower, settings.shakeSettings.duration);
    Body parentGO = null!;
    int shootsCount, spawnedEffect;
    bool onEnableWasSpawn;

    bool IsSpecial => settings.weaponType == WeaponType.Special;

    protected override void Awake()
    {
        parentGO = weapon.Add(new Body { Name = "effects", Position = weapon.Muzzle });
        weapon.OnAttackBehaviourShoot += OnShoot;
    }

    protected override void OnEnable()
    {
        shootsCount = 0;
        if (settings.shakeOnEnable) view.Effects.Shake(shake);
    }

    /// <summary>A special weapon's first effect comes with the turn to its target.</summary>
    protected override void Update(float dt)
    {
        if (!IsSpecial || settings.forceDisableOnEnableVfx || onEnableWasSpawn || weapon.Owner is not { IsFullRotationToTarget: true })
            return;
        onEnableWasSpawn = true;
        Spawn();
    }

    void OnShoot()
    {
        (weapon.Owner as Player)?.Character.Animator.PlayShot(IsSpecial ? "SpecialShot" : "UltimateShot");
        if (++shootsCount > 1 || !IsSpecial) Spawn();
        view.Effects.Shake(shake);
        if (settings.enableUnParentDelay is { } seconds) view.Effects.DetachAfter(spawnedEffect, seconds);
    }

    void Spawn()
    {
        if (settings.vfx != null) spawnedEffect = view.Effects.PlayOn(parentGO, settings.vfx, Bearing.Facing(weapon));
    }
}
