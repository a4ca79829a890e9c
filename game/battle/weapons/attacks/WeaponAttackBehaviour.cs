namespace Battle;

/// <summary>
/// How one kind of weapon attacks. Attack starts one; what takes time then goes on in Tick and FixedTick for as long as IsRunning says.
/// </summary>
public abstract class WeaponAttackBehaviour(Attacker attacker, Body projectileStartTr) : IDisposable
{
    /// <summary>Raised for each volley of projectiles, each spray and each bite, but not for grenades and beams.</summary>
    public event Action? OnAttackBehaviourShoot;

    /// <summary>Where the last volley was aimed; zero for nowhere.</summary>
    public Vector3 AttackPosition { get; protected set; }
    public virtual bool IsRunning => false;
    public virtual bool CanShootWhenReloading => false;

    protected Attacker Attacker => attacker;
    protected UnitParameters Parameters => attacker.Parameters;
    protected Battlefield Battlefield => attacker.Battlefield;
    protected Body ProjectileStartTr { get; private set; } = projectileStartTr;

    public void Attack(AttackDirectionBehaviour aim) => Begin(aim);
    public void AttackForward() => Begin(null);

    public virtual void StopAttack(bool force) => AttackPosition = default;
    public virtual void OnReload() { }
    public virtual void Tick(float dt) { }
    public virtual void FixedTick(float dt) { }
    public virtual void Dispose() => StopAttack(force: true);

    public bool TryOverrideProjectileStartTr(string name)
    {
        if (attacker.Owner is not { } owner || FindPoint(owner, name) is not { } found) return false;
        ProjectileStartTr = found;
        return true;
    }

    internal static Body? FindPoint(Unit owner, string? name)
    {
        if (string.IsNullOrEmpty(name)) return null;
        var found = owner.RecursiveFindChild(name) as Body;
        if (found == null) owner.Loop.Log.Warn("Couldn't find transform with name " + name);
        return found;
    }

    /// <summary>Without an aim it goes straight ahead.</summary>
    protected abstract void Begin(AttackDirectionBehaviour? aim);

    /// <summary>The owner is ready and, where the aim is at a unit, that unit lives.</summary>
    protected virtual bool CheckCanAttackConditions(AttackDirectionBehaviour? aim) =>
        attacker.Owner is { CanAttack: true } && (aim is not TargetAttackDirectionBehaviour || aim.AttackTarget is { IsAlive: true });

    /// <summary>Over the ground: along the aim's angle if it has one, else where the muzzle points.</summary>
    protected Vector3 Heading(AttackDirectionBehaviour? aim) =>
        aim is AngleAttackDirectionBehaviour angle ? Bearing.Along(angle.AttackAngle) : Bearing.Facing(ProjectileStartTr);

    protected void OnShoot() => OnAttackBehaviourShoot?.Invoke();
}
