namespace Battle;

/// <summary>One shot of a range weapon. In each step it looks at the way it is about to fly, and hits what is there.</summary>
public sealed partial class Projectile : Body
{
    /// <summary>Makes metres a second of stored speeds.</summary>
    public const float SpeedMultiplier = 7;
    /// <summary>A shot that was aimed down at somebody small and missed goes on level at this height, not into the floor.</summary>
    const float LevelOffHeight = 0.4f;

    static readonly StraightTrajectoryData straight = new();

    readonly ProjectileTemplate template;
    readonly Dictionary<TrajectoryData, TrajectoryBehaviour> trajectories = [];
    Attacker attacker = null!;
    RangeWeaponCharacteristic config = null!;
    TrajectoryBehaviour trajectory = null!;
    Ref<Unit> target;
    float speed, maxSpeed, distance, movedDistance, age, homingTimer;

    public Projectile(ProjectileTemplate template)
    {
        this.template = template;
        Add(new Model(template.shape) { HidesNobody = true });
        if (template.trail is { } trail) Add(trail.Make());
    }

    public Fraction Fraction => attacker.Fraction;

    Battlefield Battlefield => attacker.Battlefield;
    float FullDistance => (float)attacker.Parameters.GetAttackDistance(config) + config.AttackAdditionalDistance;

    /// <summary>Starts a flight from where it stands, along where it looks. `damage` has the critical factor in it.</summary>
    public void Initialize(Attacker attacker, RangeWeaponCharacteristic config, Unit? target, CriticalType critical, double damage)
    {
        this.attacker = attacker;
        this.config = config;
        this.target = target;
        var parameters = attacker.Parameters;
        speed = (float)parameters.GetProjectileSpeed(config) * SpeedMultiplier;
        maxSpeed = (float)parameters.GetProjectileMaxSpeed(config) * SpeedMultiplier;
        distance = FullDistance;
        movedDistance = 0;
        age = 0;
        homingTimer = 0;
        Scale = new(template.size);
        SetupHits(critical, damage);

        var data = config.TrajectoryData ?? straight;
        if (!trajectories.TryGetValue(data, out trajectory!)) trajectories[data] = trajectory = data.CreateTrajectoryBehaviour();
        var forward = Forward;
        if (UsesBoxCast) Rotation = Bearing.Look(forward with { Y = 0 });
        trajectory.Initialize(attacker.Owner, this);
        Active = true;

        // An enemy that touches the muzzle can stand behind the start, so the metre behind that is searched, too.
        TryHit(Position - forward, forward, 1);
    }

    protected override void FixedUpdate(float dt)
    {
        float step = speed * dt, lifeTime = config.OverrideProjectileLifeTime > 0 ? config.OverrideProjectileLifeTime : template.lifeTime;
        if (!trajectory.TryGetFuturePositionAndRotateBody(step, out var future) || (age += dt) > lifeTime) { Expire(); return; }
        if (template.scaling > 0) Scale = Scale with { X = float.Lerp(Scale.X, Scale.X * 10, MathF.Min(1, template.scaling * dt)) };
        if (config.HasHoming) TurnToTarget(dt);
        speed = MathF.Max(0, MathF.Min(speed + MathF.Max(0, config.ProjectileAcceleration) * dt, maxSpeed));

        var direction = config.RaycastAlwaysTarget && target.Get is { } unit
            ? Bearing.Normalized(unit.HitPoint.WorldPosition - Position) : Forward;
        if (TryHit(Position, direction, MathF.Max(step, config.MinDistanceToCheck))) return;

        trajectory.DoMoveStep(step, future);
        if (trajectory.Center.Y < LevelOffHeight && direction.Y < 0) trajectory.LevelOff();
        movedDistance += step;
        if ((distance -= step) <= 0) Expire();
    }

    void TurnToTarget(float dt)
    {
        if (homingTimer <= 0 && target.Get is { IsAlive: true } unit)
        {
            var now = trajectory.CenterRotation;
            var wanted = Bearing.Look(unit.HitPoint.WorldPosition - trajectory.Center);
            float angle = float.RadiansToDegrees(2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(now, wanted)))));
            trajectory.CenterRotation = angle <= config.HomingMaxAngle
                ? wanted : Quaternion.Slerp(now, wanted, config.HomingMaxAngle / angle);
            homingTimer = config.HomingSpeed;
        }
        homingTimer -= dt;
    }
}
