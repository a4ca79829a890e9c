namespace Battle;

/// <summary>Walks the hero where the player steers, at full speed from the first step, and turns the hero to the target.</summary>
public sealed class ControllableMover
{
    static readonly ByMoveBarMaxReachedLock whileBarDrains = new();

    readonly Player player;
    readonly Collider feet;
    readonly InputProvider inputProvider;
    readonly BattleGlobals battleGlobals;
    readonly MoveBarData moveBarData;
    readonly MoveBar moveBar;
    Ref<Unit> lookTarget;
    Vector3 moveDirection;
    bool isBlocked;

    public ControllableMover(Player player, Collider feet, MoveBarData moveBarData,
        bool isMoveBarLocked, InputProvider inputProvider, BattleGlobals battleGlobals)
    {
        this.player = player;
        this.feet = feet;
        this.moveBarData = moveBarData;
        this.inputProvider = inputProvider;
        this.battleGlobals = battleGlobals;
        moveBar = new(moveBarData, isMoveBarLocked, GrantBarBoosters);
    }

    public bool IsMoveBarLocked => moveBar.IsLocked;
    public float MoveBarValue { get => moveBar.Value; set => moveBar.Value = value; }
    public bool MoveBarMaxReached => moveBar.MaxReached;

    public float SpeedMultiplier => battleGlobals.moveActionSpeedMultiplier * player.LevelSpeedMultiplier;
    /// <summary>Metres a second.</summary>
    public float MoveSpeed => SpeedMultiplier * (float)player.Parameters.MoveSpeed;
    /// <summary>In a step of `dt` seconds, the hero makes the share `RotationSpeed * dt` of the remaining turn.</summary>
    public float RotationSpeed => SpeedMultiplier * (float)player.Parameters.RotationSpeed;

    /// <summary>The velocity of the last step, as far as walls allowed it.</summary>
    public Vector3 Velocity { get; private set; }

    public bool WasFullRotationDone
    {
        get
        {
            if (!HasLookTarget(false)) return true;
            float tolerance = player.WeaponDataConfig.OverrideAngleToAttackTargetTolerance ?? battleGlobals.angleToAttackTargetTolerance;
            return MathF.Abs(DegreesTo(WayToTarget())) <= tolerance / 2;
        }
    }

    public void SetLookTarget(Unit? target) => lookTarget = target;

    /// <summary>The velocity at which the player steers the hero, for enemies that aim ahead.</summary>
    public Vector3 GetMovementDirection() => moveDirection * MoveSpeed;

    /// <summary>Stops the hero; with `block` until further notice.</summary>
    public void ResetForces(bool block)
    {
        moveDirection = default;
        Velocity = default;
        isBlocked = block;
        player.Character.Animator.PlayMoveAnimation(default, 0, false);
    }

    public bool HasLookTarget(bool canUpdateTarget)
    {
        if (player.WeaponDataConfig.DontLookAtTarget) return false;
        if (canUpdateTarget && lookTarget.Get is not { IsAlive: true }) player.TryUpdateTarget();
        return lookTarget.Get is { IsAlive: true };
    }

    public void OnFixedUpdate(float dt)
    {
        bool canMove = !isBlocked && player.IsAlive;
        moveDirection = canMove ? inputProvider.GetMoveDirection() : default;
        moveBar.Step(moveDirection != default && MoveSpeed != 0, dt);
        if (!canMove) return;
        Velocity = feet.Reach(GetMovementDirection() * dt) / dt;        // also while standing: a closing gate pushes
        player.Position += Velocity * dt;

        bool aims = HasLookTarget(true);
        var way = aims ? WayToTarget() : moveDirection;
        player.Face(way, MathF.Abs(DegreesTo(way)) * Math.Clamp(RotationSpeed * dt, 0, 1));

        var local = Vector3.Transform(moveDirection, Quaternion.Conjugate(player.Rotation));
        player.Character.Animator.PlayMoveAnimation(new(local.X, local.Z), MoveSpeed, isBack: aims && local.Z < -1e-3f);
    }

    Vector3 WayToTarget() => lookTarget.Get!.GetClosestHitPoint(player.Position).Point.WorldPosition - player.Position;

    /// <summary>The turn from where the hero looks to `way`, in the shorter direction.</summary>
    float DegreesTo(Vector3 way)
    {
        var now = player.Forward;
        return float.RadiansToDegrees(MathF.Atan2(way.X * now.Z - way.Z * now.X, way.X * now.X + way.Z * now.Z));
    }

    void GrantBarBoosters()
    {
        var boosters = moveBarData.OnMaxReachedBoosters;
        var holder = player.EffectsHolder;
        for (int i = 0; i < boosters.Count; i++) holder.AddEffect(boosters[i], holder, 1, null, whileBarDrains);
    }
}
