namespace Battle;

/// <summary>The hero has got a new booster. Published again in each new scene, for every booster that is still held.</summary>
public readonly record struct EffectTakenEvent(BoosterEffect BoosterEffect);

/// <summary>The hero's boosters, which last for a whole run. Those of the three equipped weapons and the talents count with them.</summary>
public sealed class PlayerBoosterEffectsHolder : BoosterEffectsHolderWithAura
{
    readonly IParamSteps talents;
    readonly WeaponSlotBoosters main, special, ultimate;
    BaseWeaponCharacteristics? currentWeapon;

    public PlayerBoosterEffectsHolder(Scope scope, AccountProgressionTreeModule talents, SlotsUpgradeModule slots) : base(null, scope)
    {
        this.talents = talents;
        var caster = new PlayerBoosterWrapper(this);
        main = new(EquipType.MainWeapon, scope, slots, caster);
        special = new(EquipType.SpecialWeapon, scope, slots, caster);
        ultimate = new(EquipType.UltimateWeapon, scope, slots, caster);
    }

    /// <summary>The slot of the weapon that the hero holds now.</summary>
    public WeaponType CurrentWeaponType { get; private set; }

    public override IEnumerable<BoosterEffect> Effects =>
        OwnEffects.Concat(main.OwnEffects).Concat(ultimate.OwnEffects).Concat(special.OwnEffects);

    internal override int HolderCount => 5;
    internal override BoosterEffectsHolder? HolderAt(int index) =>
        index switch { 2 => main, 3 => ultimate, 4 => special, _ => base.HolderAt(index) };

    public override void ResetOwner(Unit unit, Scope scope)
    {
        base.ResetOwner(unit, scope);
        special.ResetOwner(unit, scope);
        ultimate.ResetOwner(unit, scope);
        main.ResetOwner(unit, scope);
    }

    public override void Tick(float deltaTime)
    {
        base.Tick(deltaTime);
        special.Tick(deltaTime);
        main.Tick(deltaTime);
        ultimate.Tick(deltaTime);
    }

    public override void Dispose()
    {
        base.Dispose();
        special.Empty();
        ultimate.Empty();
        main.Empty();
    }

    protected override void OnAdd(BoosterEffect effect) => Scope.Publish(new EffectTakenEvent(effect));

    public override void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon, Unit? enemy) =>
        ProcessParam(type, true, ref value, TagsOf(weapon), null, enemy, true);

    public override void ProcessDamageByTag(Unit? enemy, ref double damage)
    {
        if (enemy.IsAlive()) ProcessParam(ParamType.Damage, true, ref damage, null, null, enemy, false);
    }

    /// <summary>
    /// The whole pipeline. Without `weaponTags` those of the current weapon count; `additionalBoosters` are those of a previewed item.
    /// </summary>
    public void ProcessParam(ParamType type, bool useWeaponBoosters, ref double value, IReadOnlySet<string>? weaponTags,
        BoosterEffectsHolder? additionalBoosters = null, Unit? enemy = null, bool useProgressionTree = true)
    {
        weaponTags ??= TagsOf(currentWeapon);
        ReadOnlySpan<BoosterEffectsHolder?> holders = [this, additionalBoosters, AuraHolder, main, ultimate, special];
        var steps = SumSteps(useWeaponBoosters ? holders : holders[..3], type, weaponTags, enemy);
        if (useProgressionTree) steps += talents.GetSteps(type, weaponTags, enemy);
        value = steps.ApplyTo(value);
    }

    public void UpdateCurrentWeapon(IInventoryData weapon, WeaponDataConfigBase config, WeaponType weaponType)
    {
        CurrentWeaponType = weaponType;
        currentWeapon = config.Characteristics(weapon.Grade);
        switch (weaponType)
        {
            case WeaponType.Main: UpdateMainWeapon(weapon, config); break;
            case WeaponType.Special: UpdateSpecialWeapon(weapon, config); break;
            case WeaponType.Ultimate: UpdateUltimateWeapon(weapon, config); break;
            default: throw new ArgumentOutOfRangeException(nameof(weaponType), weaponType, null);
        }
    }

    /// <summary>When the main weapon changes, the boosters of the other two weapons are added anew as well.</summary>
    public void UpdateMainWeapon(IInventoryData weapon, WeaponDataConfigBase config)
    {
        if (!main.Update(weapon, config, force: false)) return;
        special.Refill();
        ultimate.Refill();
    }

    public void UpdateSpecialWeapon(IInventoryData? weapon, WeaponDataConfigBase? config, bool force = false) =>
        special.Update(weapon, config, force);
    public void UpdateUltimateWeapon(IInventoryData? weapon, WeaponDataConfigBase? config, bool force = false) =>
        ultimate.Update(weapon, config, force);
}

/// <summary>
/// The hero's statistics without the boosters of the weapons. It is the caster of those, so that they do not strengthen themselves.
/// </summary>
sealed class PlayerBoosterWrapper(PlayerBoosterEffectsHolder hero) : IParamsModifier
{
    public HeldEffects<WeaponBooster> WeaponBoosters => hero.WeaponBoosters;
    public bool PierceEnabled(BaseWeaponCharacteristics? weapon) => hero.PierceEnabled(weapon);
    public void ProcessResist(string? tag, ref double value, ResistModifier modifier) => hero.ProcessResist(tag, ref value, modifier);

    public void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon = null) =>
        hero.ProcessParam(type, false, ref value, weapon?.WeaponTags ?? BoosterEffectsHolder.EmptySet);
}
