/*
 * Sets up the hero when a stage begins and again at each change of skin. The constructor adds the
 * parts that no skin affects; Awake subscribes to changes and runs Setup, which replaces the
 * character model, the parameters, the mover and the health. The boosters holder is kept and only
 * gets its owner reset. Hit points pass from one Setup to the next through run.health.
 * LateInitialize then follows a frame later and hands out the start boosters, guarded by a flag on
 * the run.
 */
namespace Battle;

/// <summary>The hero whom the player steers. Hit points and boosters belong to the run, and so go on from stage to stage.</summary>
public sealed partial class Player : Unit
{
    /// <summary>The radius of the ring that is drawn about her feet.</summary>
    public const float RingRadius = 0.92f;

    const float Radius = 0.42f, HeadHeight = 1.65f;
    const uint RingColor = 0x59D9FF;

    [Inject] readonly ExtraItemTurretController turrets = null!;
    [Inject] readonly TransientMessageBus bus = null!;
    [Inject] readonly PlayerBoosterEffectsHolder effectsHolder = null!;
    [Inject] readonly BoosterEffectsApplier applier = null!;
    [Inject] readonly ObjectPool pool = null!;
    [Inject] readonly BattleGlobals globals = null!;
    [Inject] readonly InputProvider input = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly PlayerSkinsModule skins = null!;
    [Inject] readonly StartBoosters startBoosters = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly Random random = null!;
    readonly ShowArrow exitArrow, exitArrowGreen;
    UnitParameters parameters = null!;

    public Player()
    {
        Size = Radius;
        Height = 2.3f;
        Heading = 180;
        Hands = new(this);
        AddHitPoint(Radius, 1.6f);
        Add(new GroundMark(RingColor, RingRadius));
        Add(new RushStreaks(RingColor));
        Add(new LocationHealthBar(alwaysEnabled: true));
        Add(new EffectTakenIndicator());
        Add(new RangeVisualizer(this));
        Add(new TargetVisualizer(this));
        exitArrow = Add(new ShowExitArrow());
        exitArrowGreen = Add(new ShowGuideArrow());
    }

    /// <summary>
    /// This and the next two are null until the first Setup, and a change of skin replaces them, so
    /// read them afresh instead of keeping a reference.
    /// </summary>
    public PlayerBaseData PlayerData { get; private set; } = null!;
    public Character Character { get; private set; } = null!;
    public ControllableMover Mover { get; private set; } = null!;
    public CharacterCharacteristics Characteristics => PlayerData.characterCharacteristics;

    /// <summary>The middle of her head.</summary>
    public Vector3 Head => Position + Vector3.UnitY * HeadHeight;

    /// <summary>Real seconds in this stage.</summary>
    public float LifeTime { get; private set; }
    public float PickUpRadius => (float)parameters.PickUpRadius;
    public float LevelSpeedMultiplier => level.playerSpeedMultiplier;
    /// <summary>True at the dock. It belongs to the same run as the battle that follows, which must take over nothing from there.</summary>
    bool IsAtHome => level.Data is MetaLevelData;

    public override MessageBus UnitEventBus => bus;
    public override PlayerBoosterEffectsHolder EffectsHolder => effectsHolder;
    public override UnitParameters Parameters => parameters;
    public override Fraction Fraction => Fraction.Player;
    public override ISoundPlayerForAttack AudioPlayer => Character.CharacterSoundPlayer;
    public override BoosterEffectsApplier BoosterEffectsApplier => applier;
    public override ObjectPool Pool => pool;
    public override bool IsCanBeTarget => true;
    public override string UnitDamageTag => "Player";
    public override bool IsFullRotationToTarget => Mover.WasFullRotationDone;

    public Vector3 GetMovementDirection() => Mover.GetMovementDirection();
    /// <summary>
    /// A call with true but no target hides the arrow too. ShowExitArrow sets the same ToLook when
    /// the stage is won, so the later of the two writes wins.
    /// </summary>
    public void SetActiveArrow(bool isActive, Body? toLook = null) => exitArrow.ToLook = isActive ? toLook : null;
    public void SetActiveGreenArrow(bool isActive, Body? toLook = null) => exitArrowGreen.ToLook = isActive ? toLook : null;

    public override void RemoveEffect(BoosterEffectData boosterEffectData) => effectsHolder.Remove(boosterEffectData);

    /// <summary>Nothing throws the hero.</summary>
    public override void HandleImpulse(Vector3 impulsePoint, float impactRadius, WeaponBallisticImpulseSettings throwSettings) { }

    protected override void AddEffectInternal(BoosterEffectData boosterEffectData, int stackCount, string? unitDamageTag)
    {
        // A dead hero takes just the boosters that allow for it; others are dropped without
        // notice.
        if (IsAlive || boosterEffectData.CanApplyOnDeadUnits)
            effectsHolder.AddEffect(boosterEffectData, effectsHolder, stackCount, unitDamageTag);
    }

    protected override void Awake()
    {
        Hold(skins.SubscribeChanges((in changed) => ChangeSkin(changed.Skin)));
        Listen<EquipmentChanged>(OnEquipmentChanged);
        Listen<SceneEnding>(_ => SaveHealth());         // a card that raises the maximum moves the hit points without an event
        // Calls Setup and not ChangeSkin, so the greeting sounds only at a change and not as the
        // stage begins.
        Setup(skins.GetCurrentSkin());
    }

    protected override void FixedUpdate(float dt) => Mover.OnFixedUpdate(dt);

    protected override void Update(float dt)
    {
        // Counted before the check below, so it runs on after her death, while invulnerability and
        // boosters stand still.
        LifeTime += Loop.RealDelta;
        if (!IsAlive) return;
        CountInvulnerabilityTime(dt);
        effectsHolder.Tick(dt);
    }

    void ChangeSkin(PlayerBaseData skin)
    {
        Setup(skin);
        Character.CharacterSoundPlayer.PlayEnableCharacterSound();
    }

    void Setup(PlayerBaseData skin)
    {
        // Null at the first Setup, in spite of its declared type.
        Character?.Destroy();
        PlayerData = skin;
        Character = Add(new Character(skin.CharacterModel));
        parameters = new(Characteristics, skin.weaponData.Characteristics(Grade.Common), effectsHolder, Loop, random);
        var moveBar = skin.MoveBarIndicatorData;
        // Decided once per Setup: a lock that opens later gives her a bar only when Setup runs
        // again.
        bool hasNoBar = IsAtHome || moveBar.OnMaxReachedBoosters.Count == 0 || !locks.IsUnlocked(moveBar.DisplayLock);
        Mover = new(this, HitPoint.Collider, moveBar, hasNoBar, input, globals);
        var health = new Health(this, Character.Animator, Character.CharacterSoundPlayer, Character.CharacterEffectPlayer);
        SetupHealth(health);
        health.OnValueChanged += (_, _, _) => SaveHealth();
        // Read before the steps below, because they can change the new health and so call
        // SaveHealth through the handler just added.
        double? carried = run.health;
        effectsHolder.ResetOwner(this, Scope);      // these boosters listen to the health, and settle its maximum
        SetupWeapons();
        parameters.ClearCache();            // the weapons' boosters count for the hit points of this very frame
        // Whole points, and at least one: 250.7 carried over becomes 250, and 0.4 becomes 1
        // instead of a dead hero. Without a saved value she starts with the maximum.
        health.SetHealth(Math.Max(1, Math.Truncate(carried ?? parameters.MaxHealth)));
        LateInitialize();
    }

    /// <summary>A frame later, when everything that boosters need is in the scene.</summary>
    async void LateInitialize()
    {
        // Setup does not wait for this, so its caller goes on before any start booster is there.
        await NextFrame();
        // At the dock the flag stays unset, so the battle of the same run still gives the
        // boosters.
        if (!run.startBoostersSetup && !IsAtHome)
        {
            // Set before the wait for the turret, or a change of skin during the choice would give
            // them all a second time.
            run.startBoostersSetup = true;
            // Listed before Apply, which gives the unlocked ones. ApplyOpened then goes through
            // this list alone, so no entry is given twice.
            var closed = startBoosters.LockedBoosters();
            startBoosters.Apply(this, run);
            while (turrets.IsChoosing) await NextFrame();
            startBoosters.ApplyOpened(this, closed);
        }
        // Done after every Setup, also when the boosters were given earlier, since the character
        // is a new one.
        effectsHolder.ResetVisualEffects();
    }
}
