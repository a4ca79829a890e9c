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

    public Hands Hands { get; }

    public IInventoryData CurrentData { get; private set; } = null!;
    public WeaponType CurrentWeaponType { get; private set; }
    public WeaponDataConfigBase WeaponDataConfig { get; private set; } = null!;
    public bool IsWithSpecialWeapon => CurrentWeaponType != WeaponType.Main;

    /// <summary>False while a special or ultimate weapon only stays in hand between two uses.</summary>
    public bool IsUsingSpecialWeapon => IsWithSpecialWeapon && run.TryGetController(CurrentWeaponType, out var used) && used.IsInUse;

    /// <summary>Metres from the hero to where shots start. An enemy nearer than that is aimed at only if it touches the hero.</summary>
    public float MinRangeGetter() => weapon?.ProjectileStartTR?.WorldPosition.FastXZDist(Position) ?? 0;

    public override Weapon? MainWeapon => weapon;
    public override bool IsInAttackState => weapon is { Enabled: true };

    internal IInventoryData EquippedMainWeapon => Equipped(WeaponType.Main) ?? PlayerData.weaponData.AsZeroLevelWeaponData;

    /// <summary>The main weapon in its slot, whatever is in hand just now.</summary>
    internal BaseWeaponCharacteristics WornMainWeapon => ConfigOf(EquippedMainWeapon).Characteristics(EquippedMainWeapon.Grade);

    /// <summary>Only Hands calls this.</summary>
    internal void SetupCurrentWeapon(IInventoryData data, WeaponType type)
    {
        var config = ConfigOf(data);
        CurrentWeaponType = type;
        WeaponDataConfig = config;
        CurrentData = data;
        effectsHolder.UpdateCurrentWeapon(data, config, type);
        globalBus.PushMessage(new WeaponUpdated(type));
        Publish(new WeaponTakenEvent(config.Id, config.Prefab(data.Grade).icon));
        var characteristics = parameters.MainWeaponCharacteristics = config.Characteristics(data.Grade);
        var held = UpdateWeaponVisual(config, data.Grade);
        held.Initialize(parameters, characteristics, this, Character.Animator, Character.CharacterSoundPlayer, config.Id, type);
        // the others are fired by their controllers
        held.IsEnable = type == WeaponType.Main && !IsDeadIncludeNotRevived && !IsAtHome;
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

    /// <summary>Brings the boosters of a special or ultimate weapon up to date with what lies in its slot, which may be lent.</summary>
    public void UpdateWeapon(WeaponType weaponType)
    {
        var item = run.TryGetController(weaponType, out var controller) ? controller.InventoryData : Equipped(weaponType);
        var config = item == null ? null : ConfigOf(item);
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
        Hands.HoldNewestClaim();
        UpdateWeapon(WeaponType.Special);
        UpdateWeapon(WeaponType.Ultimate);
    }

    void OnEquipmentChanged(EquipmentChanged e)
    {
        if (e.equipType == EquipType.MainWeapon) Hands.HoldNewestClaim();
    }

    Weapon UpdateWeaponVisual(WeaponDataConfigBase config, Grade grade)
    {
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
