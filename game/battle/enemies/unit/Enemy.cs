namespace Battle;

/// <summary>
/// Every unit but the hero: Grumbles, bosses, luggage, barrels, allies. One object lives many lives, each from Initialize until it has
/// sunk away; EnemyFactory brings it into the scene.
/// </summary>
public sealed partial class Enemy : Unit
{
    [Inject] readonly BattleGlobals globals = null!;
    [Inject] readonly Player player = null!;
    [Inject] readonly BoosterEffectsApplier applier = null!;
    [Inject] readonly ObjectPool pool = null!;
    [Inject] readonly TransientMessageBus bus = null!;
    [Inject] readonly Random random = null!;
    [Inject] readonly View view = null!;
    readonly Body visualRoot;
    readonly Dictionary<string, Attachment> attachments = [];
    readonly Weapon? weapon;
    readonly StuckWatch stuckWatch;
    EnemyBoosterEffectsHolder holder = null!;
    UnitParameters parameters = null!;
    FSM? ai;

    public Enemy(EnemyTemplate template)
    {
        Template = template;
        Name = template.Label;
        UnitDamageTag = template.DamageTag;
        Size = template.radius;
        Height = template.height;
        KillNotRequiredForLevelCompletion = template.killNotRequiredForLevelCompletion;
        // The hero's shots fly through neutrals, but a barrel that is on nobody's side must still be hit.
        AddParts(hitAs: Tag.IsObject() ? Fraction.Enemy : Fraction);

        visualRoot = Add(new Body { Name = "visual", Scale = new(template.scale) });
        Model = visualRoot.Add(new Model(template.shape) { Motion = template.animator.idleKey });
        foreach (var attachment in template.attachments)
            attachments[attachment.name] = Add(new Attachment(attachment) { AttackingEnemy = this, Active = false });
        BallisticBulletsLaunchPoint = Add(new Body { Name = "muzzle", Position = template.projectileStart });

        Mover = Add(new Walker(template.radius)
        {
            Weight = template.weight > 0 ? template.weight : float.PositiveInfinity,
            Clearance = template.clearance ?? template.radius,
            Elbows = Tag.IsObject() ? 0 : template.elbows,
        });
        UnitAnimator = template.animator.Create(this, Model);
        Add((Component)UnitAnimator);
        SoundPlayer = Add(new UnitSoundPlayer(template.sounds));
        Model.ClipEvent += SoundPlayer.OnClipEvent;
        EffectPlayer = Add(new UnitEffectPlayer(template.effects, Model));
        if (template.weaponData != null) weapon = Add(new Weapon(new() { projectileStart = template.projectileStart }));
        flight = Add(new EnemyFlight(this));
        dodge = new(this);
        stuckWatch = new(this);
        Add(new LocationHealthBar());
        var arrow = Add(new TargetWithIndicator
        {
            enableOnSpawn = false, overrideIcon = template.Icon, indicatorScale = 0.8f, iconScale = 1.25f,
        });
        SetupTargetIndicator(Add(new TargetIndicator(arrow)));
    }

    /// <summary>It has begun to die, and still has its boosters.</summary>
    public event Action<Enemy>? OnSetDeath;
    public event Action<Enemy>? OnDead;
    /// <summary>It has shown itself and can be hit from now on.</summary>
    public event Action<Enemy>? OnSpawn;

    public EnemyTemplate Template { get; }
    public EnemyCharacteristics EnemyCharacteristics => Template.enemyData;
    public EnemyTag Tag => EnemyCharacteristics.Tag;
    public int Strength => EnemyCharacteristics.Strength;
    public Model Model { get; }
    public Walker Mover { get; }
    public IUnitAnimator UnitAnimator { get; }
    public UnitSoundPlayer SoundPlayer { get; }
    public UnitEffectPlayer EffectPlayer { get; }

    /// <summary>The hero.</summary>
    public Player P => player;
    /// <summary>Makes metres a second of a stored speed.</summary>
    public float SpeedMultiplier => globals.moveActionSpeedMultiplier;

    /// <summary>Set before Initialize: another mind than its template's, for this life.</summary>
    public FSMDataObject? OverrideAI { get; set; }
    public FSMState? CurrentState => ai?.CurrentState;

    /// <summary>Seconds, shared by all states of its mind.</summary>
    public float DashCooldown { get; set; }
    public float PreparingToAttackCooldown { get; set; }

    public bool KillNotRequiredForLevelCompletion { get; set; }
    /// <summary>Summoned, or of an extra wave: the stage does not wait for it.</summary>
    public bool ShouldBeIgnored { get; private set; }
    public bool RotateToPlayerOnSpawn => Template.rotateToPlayerOnSpawn;

    /// <summary>It has shown itself in this life, and is not away in a teleport.</summary>
    public bool IsActive => Initialized && ActiveInTree;
    /// <summary>A fighter, not a thing.</summary>
    public bool IsAliveEnemy => !Tag.IsObject();
    /// <summary>Frozen or asleep. A unit that resists this, such as a boss, is only slowed.</summary>
    public bool IsStunned => holder.HasBoosterWithTag("Stun") && holder.Modified(ParamType.MoveSpeed, 1) <= 0;

    public override MessageBus UnitEventBus => bus;
    public override BoosterEffectsHolder EffectsHolder => holder;
    public override UnitParameters Parameters => parameters;
    public override Fraction Fraction => EnemyCharacteristics.Fraction;
    public override bool IsInAttackState => CurrentState is AttackAiState;
    public override ISoundPlayerForAttack AudioPlayer => SoundPlayer;
    public override BoosterEffectsApplier BoosterEffectsApplier => applier;
    public override Weapon? MainWeapon => weapon;
    public override ObjectPool Pool => pool;
    public override bool IsCanBeTarget => Template.canBeTarget && ActiveInTree;
    public override bool CanAttack => IsActive && IsAlive && !IsStunned;
    public override string UnitDamageTag { get; }
    public override UnitNotificationsSettings? OverrideNotifications => Template.overrideNotifications;

    public Attachment? FindAttachment(string? name) => name == null ? null : attachments.GetValueOrDefault(name);

    /// <summary>Names that it does not have are skipped.</summary>
    public void ShowAttachments(List<string> names, bool show)
    {
        foreach (var name in names) FindAttachment(name)?.Active = show;
    }

    public void PlayEffect(string? effect, Vector3 place) { if (effect != null) view.Effects.Play(effect, place); }

    /// <summary>Whom its weapon would aim at within that range.</summary>
    public Unit? FindTargetInRange(float range) => weapon?.TargetAttackDirectionBehaviour?.FindTarget(range);

    public void PrintBoostersTags() =>
        Loop.Log.Warn($"{Name} carries:\n{string.Join('\n', holder.Effects.Select(effect => effect.Data.Label))}");
    public void PrintCurrFSMData() => Loop.Log.Warn($"{Name} is in {CurrentState?.ToString() ?? "no state"}");

    public void SetupMainWeapon(
        BaseWeaponCharacteristics data, IReadOnlyDictionary<string, string>? animatorOverrideController = null,
        string? overrideProjectileStartTr = null, string? overrideGrenadeStartTr = null)
    {
        if (weapon == null) throw new InvalidOperationException($"{Name} has no weapon that could be changed");
        if (animatorOverrideController != null) UnitAnimator.OverrideController = animatorOverrideController;
        parameters.MainWeaponCharacteristics = data;
        weapon.Dispose();
        InitializeWeapon(data, overrideProjectileStartTr, overrideGrenadeStartTr);
        weapon.TryUpdateTarget(allowStop: false);
    }

    void InitializeWeapon(BaseWeaponCharacteristics data, string? projectileStart = null, string? grenadeStart = null) =>
        weapon!.Initialize(parameters, data, this, UnitAnimator, SoundPlayer, Tag == EnemyTag.Boss
            ? EnemyCharacteristics.Label : UnitDamageTag,
            WeaponType.Main, projectileStart, grenadeStart);

    protected override void Update(float dt)
    {
        if (dt == 0) return;
        DashCooldown -= dt;
        PreparingToAttackCooldown -= dt;
        RecoverFromHits(dt);
        GoWithCarrier();
        if (!Initialized || isDead) return;
        CountInvulnerabilityTime(dt);
        ai?.Update();
        if (!isDead) holder.Tick(dt);
        if (!isDead) stuckWatch.Tick(dt);
    }
}
