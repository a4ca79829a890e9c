namespace Battle;

/// <summary>
/// Makes a unit fire. From its attack data it builds an aim, which finds a target or an angle, and an attack, which does the harm. It is
/// also what is seen in a hero's hands, and can be shown without ever being initialized.
/// </summary>
public sealed partial class Weapon : Body
{
    static readonly WeaponTemplate emptyTemplate = new();

    readonly WeaponTemplate template;
    readonly Model? model;
    readonly AttackIndicator attackIndicator;
    readonly Action onVolley;
    Battlefield battlefield = null!;
    UnitParameters parameters = null!;
    BaseWeaponCharacteristics config = null!;
    IAnimatorForAttack? animator;
    ISoundPlayerForAttack? soundPlayer;
    WeaponAttackBehaviour? attack;
    Node? shownOnAttack;
    IReadOnlyList<Node> shownThroughoutAttack = [];

    public Weapon(WeaponTemplate? template = null)
    {
        this.template = template ??= emptyTemplate;
        Scale = new(template.size);
        if (template.shape != null) model = Add(new Model(template.shape) { HidesNobody = true });
        if (template.projectileStart is { } muzzle) ProjectileStartTR = Add(new Body { Name = "projectile start", Position = muzzle });
        if (template.ultimateEffects is { } effects) Add(new UltimateWeaponVFXManager(this, effects));
        attackIndicator = Add(new AttackIndicator());
        onVolley = OnVolley;
    }

    /// <summary>Raised for each volley of projectiles, each spray and each bite, but not for grenades and beams.</summary>
    public event Action? OnAttackBehaviourShoot;
    /// <summary>At the end of each attack.</summary>
    public event Action? OnShoot;

    public Unit? Owner { get; private set; }
    public WeaponType WeaponType { get; private set; }
    public bool IsSpecial => WeaponType is WeaponType.Special or WeaponType.Ultimate;
    public string Icon => template.icon;
    public Body? ProjectileStartTR { get; }
    /// <summary>Where fire is seen to leave it, relative to the grip.</summary>
    public Vector3 Muzzle => template.effectsTr ?? template.projectileStart ?? default;

    public AttackDirectionBehaviour? AttackDirectionBehaviour { get; private set; }
    public TargetAttackDirectionBehaviour? TargetAttackDirectionBehaviour => AttackDirectionBehaviour as TargetAttackDirectionBehaviour;
    public Unit? Target => AttackDirectionBehaviour?.AttackTarget;
    public float AttackDistance => (float)parameters.GetAttackDistance(config);

    /// <summary>Where the last volley was aimed, or else where the target is.</summary>
    public Vector3 AttackPosition => attack?.AttackPosition is { } aimed
        && aimed.LengthSquared() >= 1e-10f ? aimed : Target?.WorldPosition ?? default;

    /// <summary>It may start attacks. Switching it off also stops the one that runs.</summary>
    public bool IsEnable
    {
        get => isEnable;
        set
        {
            if (isEnable && !value)
            {
                attack?.StopAttack(force: true);
                AttackDirectionBehaviour?.ResetAttackDirection();
            }
            isEnable = value;
        }
    }

    /// <summary>
    /// `source` names the weapon in every hit. The two names choose other places of the owner for shots and grenades to start from.
    /// </summary>
    public void Initialize(UnitParameters parameters, BaseWeaponCharacteristics config, Unit owner, IAnimatorForAttack? animator,
        ISoundPlayerForAttack? soundPlayer, string source,
        WeaponType weaponType = WeaponType.Main, string? overrideProjectileStartTr = null,
        string? overrideGrenadeStartTr = null)
    {
        this.parameters = parameters;
        this.config = config;
        Owner = owner;
        this.animator = animator;
        this.soundPlayer = soundPlayer;
        WeaponType = weaponType;
        battlefield = Battlefield.Of(owner);
        var projectileStart = WeaponAttackBehaviour.FindPoint(owner, overrideProjectileStartTr) ?? ProjectileStartTR ?? owner;
        var grenadeStart = WeaponAttackBehaviour.FindPoint(owner, overrideGrenadeStartTr) ?? owner.BallisticBulletsLaunchPoint;
        if (grenadeStart == owner) grenadeStart = projectileStart;          // rather than from between its feet

        isReloading = false;
        delayTime = 0;
        attack?.Dispose();
        attack = CreatWeaponAttackBehaviour(parameters, config, projectileStart, grenadeStart, owner, source, isMain: true);
        attack.OnAttackBehaviourShoot += onVolley;
        AttackDirectionBehaviour = CreatAttackDirectionBehaviour(config.AttackDirectionData, owner, config);
        if (phase is Phase.Turning or Phase.Animating) AttackDirectionBehaviour.TryAdvance();
        attackIndicator.Setup(config, owner, projectileStart);
    }

    /// <summary>Enough for a weapon that is only shown. One that is to fire needs Initialize.</summary>
    public void SetConfig(WeaponDataConfigBase weaponData, Grade grade, UnitParameters parameters)
    {
        config = weaponData.Characteristics(grade);
        this.parameters = parameters;
    }

    /// <summary>Stops everything; it does nothing until it is initialized again.</summary>
    public void Dispose()
    {
        attack?.Dispose();
        ShowAttachments(onAttack: false, throughoutAttack: false);
        attack = null;
        phase = Phase.Idle;
        animation = default;
        isReloading = false;
        delayTime = 0;
        AttackCount = 0;
        attackIndicator.Deactivate();
        AttackDirectionBehaviour?.ResetAttackDirection();
    }

    /// <summary>Shown from the start of an attack until its animation allows the shot.</summary>
    public void SetTransformToActivateOnAttack(Node? shown)
    {
        if (shown == null) shownOnAttack?.Active = false;
        shownOnAttack = shown;
    }

    /// <summary>Shown from the start of an attack to its end.</summary>
    public void SetTransformsToActivateThroughoutAttack(IReadOnlyList<Node>? shown)
    {
        if (shown == null) foreach (var old in shownThroughoutAttack) old.Active = false;
        shownThroughoutAttack = shown ?? [];
    }

    public void ActivateAttackIndicator(bool shouldAlwaysUpdate, bool shouldConsiderObstacles) =>
        attackIndicator.Activate(shouldAlwaysUpdate, shouldConsiderObstacles);

    public void DeactivateAttackIndicator(float delay) => attackIndicator.DeactivateWithDelay(delay);

    protected override void OnDestroy() => Dispose();

    void ShowAttachments(bool onAttack, bool throughoutAttack)
    {
        shownOnAttack?.Active = onAttack;
        for (int i = 0; i < shownThroughoutAttack.Count; i++) shownThroughoutAttack[i].Active = throughoutAttack;
    }
}
