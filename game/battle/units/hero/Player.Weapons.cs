namespace Battle;

/// <summary>The hero has taken a weapon into its hands.</summary>
public readonly record struct WeaponTakenEvent(string Id, string Icon);

// What the hero holds, and whom it aims at.
partial class Player
{
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly GlobalMessageBus globalBus = null!;
    Weapon? weapon;

    public event Action<Unit?>? OnTargetChanged;

    public IInventoryData CurrentData { get; private set; } = null!;
    public WeaponType CurrentWeaponType { get; private set; }
    public WeaponDataConfigBase WeaponDataConfig { get; private set; } = null!;
    /// <summary>The one that is seen, which may be drawn before it is used.</summary>
    public WeaponDataConfigBase VisualWeaponDataConfig { get; private set; } = null!;
    public bool IsWithSpecialWeapon => CurrentWeaponType != WeaponType.Main;

    /// <summary>Metres from the hero to where its shots start: who is nearer cannot be hit by them.</summary>
    public float MinRangeGetter() => weapon?.ProjectileStartTR?.WorldPosition.FastXZDist(Position) ?? 0;

    public override Weapon? MainWeapon => weapon;
    public override bool IsInAttackState => weapon is { Enabled: true };

    /// <summary>The equipped weapon of that kind; for the main one without any, the hero's own.</summary>
    public void SetupDefaultWeapon(WeaponType weaponType, bool andUse)
    {
        if ((Equipped(weaponType) ?? (weaponType == WeaponType.Main ? PlayerData.weaponData.AsZeroLevelWeaponData : null)) is not { } item)
        {
            // A lent weapon may have left its boosters in the empty slot.
            if (weaponType == WeaponType.Special) effectsHolder.UpdateSpecialWeapon(null, null);
            if (weaponType == WeaponType.Ultimate) effectsHolder.UpdateUltimateWeapon(null, null);
            return;
        }
        if (andUse || weaponType == effectsHolder.CurrentWeaponType) SetupCurrentWeapon(item, weaponType);
        UpdateWeapon(weaponType, item, ConfigOf(item), lockOther: false);
    }

    public void SetupCurrentWeapon(IInventoryData data, WeaponType type)
    {
        var config = ConfigOf(data);
        (CurrentWeaponType, WeaponDataConfig, CurrentData) = (type, config, data);
        effectsHolder.UpdateCurrentWeapon(data, config, type);
        Publish(new WeaponTakenEvent(config.Id, config.Prefab(data.Grade).icon));
        var characteristics = parameters.MainWeaponCharacteristics = config.Characteristics(data.Grade);
        var held = UpdateWeaponVisual(config, data.Grade);
        held.Initialize(parameters, characteristics, this, Character.Animator, Character.CharacterSoundPlayer, config.Id, type);
        held.IsEnable = type == WeaponType.Main && !IsDeadIncludeNotRevived && !IsAtHome;        // the others are fired by their controllers
        if (held.TargetAttackDirectionBehaviour is { } aim)
        {
            aim.OnTargetChanged += SetNewTarget;
            SetNewTarget(held.Target);
        }
        else
        {
            Mover.SetLookTarget(null);
            OnTargetChanged?.Invoke(null);
        }
    }

    /// <summary>Brings a slot's boosters up to date. With `lockOther` a special or ultimate weapon is drawn, too.</summary>
    public void UpdateWeapon(WeaponType weaponType, IInventoryData item, WeaponDataConfigBase config, bool lockOther)
    {
        if (lockOther && weaponType != WeaponType.Main) UpdateWeaponVisual(config, item.Grade);
        if (weaponType == WeaponType.Main) effectsHolder.UpdateMainWeapon(item, config);
        if (weaponType == WeaponType.Special) effectsHolder.UpdateSpecialWeapon(item, config);
        if (weaponType == WeaponType.Ultimate) effectsHolder.UpdateUltimateWeapon(item, config);
        globalBus.PushMessage(new WeaponUpdated(weaponType));
    }

    public void SetNewTarget(Unit? target)
    {
        Mover.SetLookTarget(target);
        Character.Animator.PlayAttackReadyAnimation(target != null || IsWithSpecialWeapon);
        OnTargetChanged?.Invoke(target);
    }

    public void TryUpdateTarget()
    {
        if (WeaponDataConfig.AlwaysUpdateTarget && weapon?.Owner != null) weapon.TryUpdateTarget(allowStop: false);
    }

    void SetupWeapons()
    {
        SetupDefaultWeapon(WeaponType.Main, andUse: true);
        if (Equipped(WeaponType.Special) is { } special) effectsHolder.UpdateSpecialWeapon(special, ConfigOf(special));
        if (Equipped(WeaponType.Ultimate) is { } ultimate) effectsHolder.UpdateUltimateWeapon(ultimate, ConfigOf(ultimate));
    }

    void OnEquipmentChanged(EquipmentChanged e)
    {
        if (e.equipType == EquipType.MainWeapon) SetupDefaultWeapon(WeaponType.Main, andUse: true);
    }

    Weapon UpdateWeaponVisual(WeaponDataConfigBase config, Grade grade)
    {
        VisualWeaponDataConfig = config;
        weapon?.TargetAttackDirectionBehaviour?.OnTargetChanged -= SetNewTarget;
        weapon?.Destroy();
        Character.Animator.SetOverrideController(config.GetOverrideAnimator(grade));
        Character.Animator.PlayAttackReadyAnimation(true);
        weapon = Character.WeaponPoint.Add(new Weapon(config.Prefab(grade)));
        weapon.SetConfig(config, grade, parameters);
        return weapon;
    }

    WeaponDataConfigBase ConfigOf(IInventoryData item) => definitions.Get<WeaponDataConfigBase>(item.DefId);

    IInventoryData? Equipped(WeaponType weaponType) => equipment[weaponType.GetEquipType()]?.ItemData;
}
