/*
 * Runs a special weapon from its charges through each use. While idle, Update keeps its own aim
 * searching for a target; OnUse spends a charge, claims the hero's hands and starts the delays,
 * which ContinueUse then works through. OnFinishUse cleans up through EndUse and announces the
 * end. OnLvlEnd drops everything that belongs to the scene, and OnScopeChanged must supply the
 * next hero before the weapon is used again.
 */
namespace Battle;

/// <summary>
/// One special or ultimate weapon during one run. A use is a start delay, the firing and an exit delay. It lives in the run's data, so its
/// charges go on from stage to stage; only its aim belongs to a scene.
/// </summary>
public sealed partial class SpecialWeaponController
{
    const float ShortestExitDelay = 0.01f;

    /// <summary>
    /// Kept in a field because EndUse must unsubscribe the very delegate that OnUse subscribed.
    /// </summary>
    readonly Action countShot;
    Ref<Player> player;
    Ref<Weapon> weapon;
    /// <summary>
    /// Can outlast a use: with KeepActiveWhileChargesExist it is held until the charges are gone.
    /// </summary>
    WeaponClaim? claim;
    TargetMark mark;
    AttackDirectionBehaviour? aim;
    /// <summary>
    /// durationValue is in shots or seconds, depending on Config.durationType.
    /// </summary>
    double durationValue, useTimer;
    float startDelay, exitDelay;
    int shotsCounter;

    public SpecialWeaponController(Player player, SpecialWeaponConfig config, IInventoryData inventoryData, WeaponType weaponType)
    {
        Config = config;
        InventoryData = inventoryData;
        G = inventoryData.Grade;
        WeaponType = weaponType;
        // Must be set before the calls below, which pass it on to work out aim, reload and
        // charges.
        Characteristics = config.Characteristics(G);
        countShot = () =>
        {
            shotsCounter++;
            TotalShotsCount++;
        };
        OnScopeChanged(player);
        UpdateReloadAndDuration(player);
        MaxCharges = (int)Modified(player, ParamType.SpecialWeaponChargesCount, config.chargesCount);
        reloadCountAtOneTime = (int)Modified(player, ParamType.SpecialWeaponReloadCountAtOneTime, config.ReloadCountAtOneTime);
        // Weapons that reload by kills begin with their own starting count, all others full.
        CurrentCharges = config.reloadType == ReloadType.Kill ? config.StartChargesCount(G) : MaxCharges;
        player.Loop.Log.Info($"On start reload param for {config.EquipType} : {reloadValue}");
    }

    public SpecialWeaponConfig Config { get; }
    public IInventoryData InventoryData { get; }
    public Grade G { get; }
    public WeaponType WeaponType { get; }
    public BaseWeaponCharacteristics Characteristics { get; }
    /// <summary>The shots of all uses in the run.</summary>
    public int TotalShotsCount { get; private set; }
    public bool IsInUse { get; private set; }
    public bool CanUse => !IsInUse && CurrentCharges > 0;

    /// <summary>Switched off while another weapon takes its place. A use that runs then ends without a message.</summary>
    public bool Active
    {
        get;
        set
        {
            // Set before EndUse, which then gives the hands back even if charges are left.
            field = value;
            if (!value) EndUse();
        }
    } = true;

    /// <summary>Takes over the hero of a new stage.</summary>
    public void OnScopeChanged(Player hero)
    {
        player = hero;
        aim = Weapon.CreatAttackDirectionBehaviour(Characteristics.AttackDirectionData, hero, Characteristics);
    }

    public void OnLvlEnd()
    {
        // Comes first, because letting go of the hands and sending the message both need the
        // player.
        if (IsInUse) OnFinishUse();
        player = null;
        aim = null;
        claim = null;
    }

    /// <summary>Only when CanUse.</summary>
    public void OnUse(Player hero)
    {
        if (!Config.isFakeWeapon)
        {
            var previousClaim = claim;         // of a use that left charges
            claim = hero.Hands.Claim(InventoryData, WeaponType);
            // Let go only after the new claim is made, so that the hands are not without a claim
            // in between.
            hero.Hands.LetGo(previousClaim);
        }
        // Read after the claim, so that it is the claimed weapon. A fake weapon claims nothing and
        // works with the one already in hand.
        var held = hero.MainWeapon!;
        weapon = held;
        IsInUse = true;
        useTimer = durationValue;
        startDelay = Config.StartDelay(G);
        exitDelay = MathF.Max(Config.ExitDelay(G), ShortestExitDelay);
        CurrentCharges--;
        // Pieces collected towards the next charge are lost with a use: 7 of 10 becomes 0.
        if (Config.reloadType == ReloadType.ResCollect) counter = 0;
        UpdateReloadAndDuration(hero);
        if (!Config.isFakeWeapon) held.OnShoot += countShot;
        aim?.TryAdvance();
        foreach (var group in Config.OnUseBoosters) hero.BoosterEffectsApplier.Process(group, hero);
    }

    public void Update(float dt)
    {
        if (IsInUse) ContinueUse(dt);
        else
        {
            aim?.TryFindAttackDirection();
            aim?.Tick(dt);
        }
        // During a use the mark follows the aim of the held weapon, otherwise the controller's
        // own.
        var currentAim = (IsInUse ? weapon.Get?.AttackDirectionBehaviour : aim) as TargetAttackDirectionBehaviour;
        bool showsMark = Active && (IsInUse || CurrentCharges > 0) && currentAim is { ShouldInteractWithTargetIndicator: true };
        mark.SetTarget(showsMark ? currentAim!.AttackTarget : null);
    }

    /// <summary>
    /// Takes one branch per call, so the firing time starts to run only once the start delay is
    /// used up. By shots, a durationValue of 3.7 is cut to 3, and firing stops when the third shot
    /// has been counted.
    /// </summary>
    void ContinueUse(float dt)
    {
        if (weapon.Get is not { } held || player.Get is not { IsAlive: true }) OnFinishUse();
        else if (startDelay > 0)
        {
            held.IsEnable = false;
            startDelay -= dt;
        }
        else if (Config.durationType == DurationType.Shots ? shotsCounter < (int)durationValue : (useTimer -= dt) > 0) held.IsEnable = true;
        else if (exitDelay > 0)
        {
            // A real weapon is silent during the exit delay; a fake one leaves the hero's own
            // weapon firing.
            held.IsEnable = Config.isFakeWeapon;
            exitDelay -= dt;
        }
        else OnFinishUse();
    }

    void OnFinishUse()
    {
        // Before the message, so that its receivers already find IsInUse false.
        EndUse();
        if (!Active) return;
        if (player.Get is { } hero)
            hero.Scope.Get<GlobalMessageBus>()
                .PushMessage(new OnSpecialWeaponFinishUseMessage(hero, WeaponType, Config, Characteristics, CurrentCharges));
    }

    void EndUse()
    {
        // Also reached with no use running, when Active is switched off; then there is nothing to
        // unsubscribe.
        if (IsInUse && weapon.Get is { } held)
        {
            held.OnShoot -= countShot;
            held.IsEnable = Config.isFakeWeapon;
        }
        IsInUse = false;
        shotsCounter = 0;
        mark.SetTarget(null);
        if (Active && Config.KeepActiveWhileChargesExist && CurrentCharges > 0) return;
        player.Get?.Hands.LetGo(claim);
        claim = null;
    }

    /// <summary>
    /// Called at construction and at each use, so changed hero parameters reach the reload
    /// threshold only with the next use.
    /// </summary>
    void UpdateReloadAndDuration(Player hero)
    {
        reloadValue = hero.Parameters.GetSpecialWeaponReload(Characteristics, Config);
        durationValue = hero.Parameters.GetSpecialWeaponDuration(Characteristics, Config, G);
    }

    double Modified(Player hero, ParamType type, double value) => hero.EffectsHolder.Modified(type, value, Characteristics);
}
