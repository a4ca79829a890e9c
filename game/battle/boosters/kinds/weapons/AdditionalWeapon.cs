/*
 * Runs an extra weapon through four phases: Idle, Animating, Firing and Reloading. Awake builds
 * the attack and the aim, so it must come before Tick, which moves the phases on and lets the
 * caller hold back a new round with mayFire. LateUpdate keeps the muzzle on its target while
 * firing, and OnDisable breaks off a running attack.
 */
namespace Battle;

/// <summary>
/// The muzzle of a booster's weapon, with its round of aiming, firing and reloading. It turns to its own target, wherever its owner looks.
/// </summary>
sealed class AdditionalWeapon(Unit owner, AdditionalWeaponBoosterData data, BaseWeaponCharacteristics config) : Body
{
    enum Phase { Idle, Animating, Firing, Reloading }

    WeaponAttackBehaviour attack = null!;
    AttackDirectionBehaviour aim = null!;
    Phase phase;
    ValueTask animation;
    float reload;
    TargetMark mark;

    public bool IsIdle => phase == Phase.Idle;
    public Unit? Target => (aim as TargetAttackDirectionBehaviour)?.AttackTarget;

    /// <summary>True when an attack has just ended. It never begins one in the frame in which it becomes idle.</summary>
    public bool Tick(float dt, bool mayFire)
    {
        aim.Tick(dt);
        attack.Tick(dt);
        if (!Alive) return false;           // its own attack has killed its owner
        // These checks follow on each other in one tick: without an animation the weapon begins
        // and fires at once, and an attack that is over immediately also goes on to Reloading.
        if (phase == Phase.Idle) TryBegin(mayFire);
        if (phase == Phase.Animating && animation.IsCompleted) Fire();
        if (phase == Phase.Firing && !attack.IsRunning)
        {
            phase = Phase.Reloading;
            reload = (float)owner.Parameters.GetAttackDelay(config);
            return true;
        }
        if (phase != Phase.Reloading) return false;
        if (aim is TargetAttackDirectionBehaviour { ShouldInteractWithTargetIndicator: true }) FindTarget();
        // A reload of 1 second with ticks of 0.4 ends in the third; the surplus of 0.2 is dropped.
        if ((reload -= dt) > 0) return false;
        phase = Phase.Idle;
        attack.OnReload();
        return false;
    }

    protected override void Awake()
    {
        attack = Weapon.CreatWeaponAttackBehaviour(owner.Parameters, config, this, this, owner, data.Label, isMain: false);
        aim = Weapon.CreatAttackDirectionBehaviour(data.overrideAttackDirectionData ?? config.AttackDirectionData, owner, config);
    }

    protected override void FixedUpdate(float dt) => attack.FixedTick(dt);

    protected override void LateUpdate(float dt)
    {
        if (phase != Phase.Firing) return;
        if (owner.IsAlive) FaceTarget();
        else attack.StopAttack(force: true);        // a fallen hero's boosters do not tick, so a beam would never end
    }

    protected override void OnDisable()
    {
        mark.SetTarget(null);
        if (phase == Phase.Firing) attack.StopAttack(force: true);
    }

    protected override void OnDestroy() => attack.Dispose();

    void TryBegin(bool mayFire)
    {
        // Searched even when it may not fire, so that aim and target mark stay up to date.
        bool found = FindTarget();
        if (!mayFire || !(found || data.AttackWithoutTarget)) return;
        aim.TryUpdateAttackDirection();
        if (config.AttackSounds.Count > 0 || owner is Enemy) owner.AudioPlayer.PlayAttackSound(config);
        phase = Phase.Animating;
        // For an owner that is no Enemy this is a default ValueTask, which counts as completed.
        animation = (owner as Enemy)?.UnitAnimator.PlayAWBAttackAnimation() ?? default;
    }

    void Fire()
    {
        var played = animation;
        // A ValueTask may be consumed only once, so the field is cleared before the result is
        // taken.
        animation = default;
        phase = Phase.Firing;
        // Rethrows a failure of the animation. The phase is already Firing, so the next tick does
        // not come back here.
        played.GetAwaiter().GetResult();
        FaceTarget();
        // The target may have died during the animation; the shot then goes straight ahead.
        if (aim is TargetAttackDirectionBehaviour && Target is not { IsAlive: true }) attack.AttackForward();
        else attack.Attack(aim);
    }

    bool FindTarget()
    {
        bool found = aim.TryFindAttackDirection();
        if (aim is TargetAttackDirectionBehaviour { ShouldInteractWithTargetIndicator: true }) mark.SetTarget(Target);
        return found;
    }

    /// <summary>
    /// Without a living target the muzzle returns to its parent's direction before an attack
    /// starts, but keeps its last direction while one is running.
    /// </summary>
    void FaceTarget()
    {
        // The direction is turned from world space into the parent's space; TransformNormal leaves
        // out the parent's position.
        if (Target is { IsAlive: true } target && Matrix4x4.Invert(((Body)Parent!).ToWorld, out var toParent))
            Face(Vector3.TransformNormal(target.WorldPosition - WorldPosition, toParent));
        else if (phase == Phase.Firing && !attack.IsRunning) Rotation = Quaternion.Identity;
    }
}
