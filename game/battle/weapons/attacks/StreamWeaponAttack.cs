namespace Battle;

/// <summary>
/// What sprays and beams share: a tick at once and then one after each tick time, until their time is used up or they are stopped.
/// </summary>
public abstract class StreamWeaponAttack(Attacker attacker, StreamTemplate? effect, Body attackPoint)
    : WeaponAttackBehaviour(attacker, attackPoint)
{
    readonly Victims victims = new();
    AttackDirectionBehaviour? aim;
    Ref<AttackStream> stream;
    Countdown pause;
    bool reaimsEachTick;
    float elapsed;
    double damage;

    public override bool IsRunning => IsStreaming;

    /// <summary>
    /// How many times faster than its data say the stream runs: a shorter cooldown of the owner shortens both its ticks and the whole
    /// stream.
    /// </summary>
    protected float Haste => TickTime / (float)Parameters.GetCooldown(Attacker.Config, TickTime);

    protected bool IsStreaming { get; private set; }
    protected AttackStream? Stream => stream.Get;
    protected Unit? Target => aim?.AttackTarget;
    protected Vector3 Ahead => Heading(aim);
    protected Vector3 Origin => ProjectileStartTr.WorldPosition + Ahead * OriginOffset;

    /// <summary>Below 0: until it is stopped.</summary>
    protected abstract float Duration { get; }
    protected abstract float TickTime { get; }
    protected abstract float OriginOffset { get; }
    protected virtual bool ThrowsBack => false;

    /// <summary>The bonus against a kind of enemy comes before the critical factor, not after it.</summary>
    protected virtual bool AddsBonusFirst => false;

    public override void Tick(float dt)
    {
        if (!IsStreaming || !pause.IsOver(dt)) return;
        elapsed += TickTime;
        if (GoesOn() && (!reaimsEachTick || aim!.TryAdvance())) Hurt();
        else EndStream();
    }

    public override void StopAttack(bool force)
    {
        EndStream();
        base.StopAttack(force);
    }

    /// <summary>`reaimsEachTick`: the aim is asked again before each further tick.</summary>
    protected void BeginStream(AttackDirectionBehaviour? aim, bool reaimsEachTick)
    {
        this.aim = aim;
        this.reaimsEachTick = reaimsEachTick;
        elapsed = 0;
        pause = default;
        damage = Attacker.Damage;
        IsStreaming = GoesOn();
        if (!IsStreaming) return;
        if (effect != null && Stream == null)
            stream = AttackStream.Show(Battlefield, effect, ProjectileStartTr, aim as AngleAttackDirectionBehaviour);
        Hurt();
    }

    /// <summary>Works out what this tick covers.</summary>
    protected virtual void UpdateReach(Vector3 origin, Vector3 forward) { }
    protected abstract bool Covers(Vector3 origin, Vector3 forward, Unit unit);
    protected virtual void OnCovered(Vector3 origin, Unit unit) { }

    /// <summary>Wears away the first obstacle in the way if that can crumble, also when the stream itself goes through it.</summary>
    protected void DamageCover(Vector3 origin, Vector3 way)
    {
        if (Battlefield.Obstacles.Crumbling.Count == 0) return;
        if (Battlefield.Colliders.Ray(origin, way, AttackLayers.ObstacleHitMask, out var hit)) Battlefield.Obstacles.Knock(hit.Point, 0.1f);
    }

    bool GoesOn() => (Duration < 0 || elapsed < Duration - Countdown.Slack)
        && Attacker.Owner is { IsAlive: true, CanAttack: true } && ProjectileStartTr.Alive;

    void Hurt()
    {
        pause.Add(TickTime / Haste);
        Vector3 forward = Ahead, origin = Origin;
        UpdateReach(origin, forward);
        victims.Gather(Battlefield, Attacker.Fraction);
        if (ThrowsBack) victims.SortFarthestFirst(origin);
        for (int i = 0; i < victims.Count && Attacker.Owner != null; i++)
        {
            var unit = victims[i];
            if (!unit.IsAlive || !Covers(origin, forward, unit)) continue;
            Attacker.HitWithStream(unit, damage, AddsBonusFirst);
            OnCovered(origin, unit);
        }
    }

    void EndStream()
    {
        IsStreaming = false;
        Stream?.Release();
    }
}
