/*
 * Finds a unit for a weapon to aim at and reports changes through OnTargetChanged. The first
 * TryFindAttackDirection of a frame either keeps the current target or searches, and later calls
 * in that frame only read the result. A search runs one TargetSearch over the enemies and then
 * over chests or allies, depending on the owner's side, and weighs its winner against the hero,
 * who is looked up separately. The subclasses decide what counts as best, when obstacles matter
 * and whether a unit is preferred to the hero.
 */
namespace Battle;

/// <summary>Aims at a unit. It searches once a frame, however many ask; the hero sticks to a target for a while.</summary>
public abstract class TargetAttackDirectionBehaviour(TargetType best, Unit owner, BaseWeaponCharacteristics config)
    : AttackDirectionBehaviour(owner, config)
{
    readonly Battlefield battlefield = Battlefield.Of(owner);
    Ref<Unit> target;
    bool hasTarget;             // as OnTargetChanged last told it; `target` becomes empty by itself
    int lastFrameChecked = -1;
    /// <summary>
    /// When the target last changed, not when it was last searched for. Once the interval is over,
    /// a search that finds the same unit leaves this alone, so searches go on each frame until the
    /// target changes.
    /// </summary>
    double lastTimeTargetUpdated;

    public event Action<Unit?>? OnTargetChanged;

    public override Unit? AttackTarget => target.Get;
    /// <summary>Null or empty: any unit of another side.</summary>
    public IReadOnlyList<TargetPriority>? PriorityOfTargets { get; set; }
    /// <summary>Its target gets a marker.</summary>
    public virtual bool ShouldInteractWithTargetIndicator => false;

    bool IsOnHeroSide => Owner.Fraction is Fraction.Player or Fraction.Allies;

    /// <summary>
    /// Only owners of the Player fraction have a minimum range; for one that is not a Player object
    /// the global minimum alone counts.
    /// </summary>
    float MinRange => Owner.Fraction != Fraction.Player
        ? 0 : MathF.Max(battlefield.Globals.minimumMinAttackRange, (Owner as Player)?.MinRangeGetter() ?? 0);

    public override bool TryFindAttackDirection()
    {
        if (lastFrameChecked != battlefield.Loop.FrameNumber)
        {
            lastFrameChecked = battlefield.Loop.FrameNumber;
            float range = (float)Owner.Parameters.GetAttackDistance(WeaponCharacteristics);
            if (!SticksToTarget(range)) ChangeTo(FindTarget(range));
        }
        return AttackTarget != null;
    }

    public override bool TryUpdateAttackDirection() => true;

    public Unit? FindTarget(float range) => TryGetUnitInRangeAtPoint(Owner.Fraction, Owner.HitPoint.WorldPosition, MinRange, range);

    public Unit? TryGetUnitInRangeAtPoint(Fraction ownerFraction, Vector3 point, float minRange, float range)
    {
        // With no obstacle in range the rays are spared, and all lines count as free.
        bool checksLineOfSight = ChecksLineOfSight(ownerFraction) && battlefield.Obstacles.IsAnyInRange(point, range);
        var search = new TargetSearch(best, point, minRange, range, Owner.Size, checksLineOfSight ? battlefield.Colliders : null);
        // The enemies go first, so on a tie they win over the chests or allies scanned next.
        Scan(ref search, battlefield.Enemies.GetAvailableEnemies, ownerFraction);
        Scan(ref search, IsOnHeroSide ? battlefield.Enemies.GetAvailableChests : battlefield.Enemies.GetAvailableAllies, ownerFraction);
        var unit = search.Found;
        var hero = HeroInRange(point, range);
        return unit != null && (hero == null || Prefers(unit, hero)) ? unit : hero;
    }

    protected abstract bool ChecksLineOfSight(Fraction ownerFraction);
    protected abstract bool Prefers(Unit unit, Unit hero);

    void Scan(ref TargetSearch search, IReadOnlyList<Enemy> units, Fraction ownerFraction)
    {
        // Priorities may name the owner's own side, so the owner must be left out by hand. The
        // other scan skips the whole of ownerFraction.
        if (PriorityOfTargets is { Count: > 0 } priorities) search.Scan(units, priorities, except: Owner);
        else search.Scan(units, ownerFraction);
    }

    /// <summary>
    /// The hero is measured against the full range only: neither the minimum range nor obstacles
    /// rule him out here.
    /// </summary>
    Player? HeroInRange(Vector3 point, float range) =>
        !IsOnHeroSide && WantsHero() && Owner is Enemy { P: { IsAlive: true, IsCanBeTarget: true } hero }
            && hero.GetClosestHitPoint(point).Distance < hero.Size + range ? hero : null;

    bool WantsHero()
    {
        // Without priorities the hero is welcome. With them, a priority must list the Player
        // fraction; its enemy tags play no part here.
        if (PriorityOfTargets is not { Count: > 0 } priorities) return true;
        for (int i = 0; i < priorities.Count; i++)
            if (priorities[i].targetFractions.Contains(Fraction.Player)) return true;
        return false;
    }

    bool SticksToTarget(float range)
    {
        // Only the Player fraction sticks; the others search anew each frame.
        if (Owner.Fraction != Fraction.Player || AttackTarget is not { IsAlive: true, IsCanBeTarget: true } current) return false;
        float distance = current.WorldPosition.FastXZDist(Owner.WorldPosition);
        // A target inside the minimum range is kept if the two bodies touch. With minimum 3 and
        // sizes 0.5 and 1, one at 2 is dropped and one at 1.4 is kept.
        return (distance > MinRange || distance < Owner.Size + current.Size) && distance < range + current.Size
            && battlefield.Loop.GameTime - lastTimeTargetUpdated <= battlefield.Globals.updateTargetInterval;
    }

    void ChangeTo(Unit? candidate)
    {
        // If the target has emptied by itself and nobody is found, both sides are null but
        // hasTarget is still true, so listeners are told of the loss.
        if (candidate == AttackTarget && hasTarget == (candidate != null)) return;
        target = candidate;
        hasTarget = candidate != null;
        lastTimeTargetUpdated = battlefield.Loop.GameTime;
        OnTargetChanged?.Invoke(candidate);
    }
}

/// <summary>Aims at the nearest unit. Enemies prefer any ally of the hero in range to the hero, and ignore obstacles.</summary>
public sealed class ClosestTargetAttackDirectionBehaviour(Unit owner, BaseWeaponCharacteristics config)
    : TargetAttackDirectionBehaviour(TargetType.Closest, owner, config)
{
    protected override bool ChecksLineOfSight(Fraction ownerFraction) => ownerFraction != Fraction.Enemy;
    protected override bool Prefers(Unit unit, Unit hero) => true;
}

/// <summary>Aims at the unit with the most hit points when unhurt.</summary>
public sealed class MaxHpTargetAttackDirectionBehaviour(Unit owner, BaseWeaponCharacteristics config)
    : TargetAttackDirectionBehaviour(TargetType.MaxHp, owner, config)
{
    public override bool ShouldInteractWithTargetIndicator => true;

    protected override bool ChecksLineOfSight(Fraction ownerFraction) => true;
    /// <summary>
    /// On equal hit points the hero is chosen.
    /// </summary>
    protected override bool Prefers(Unit unit, Unit hero) => unit.Health!.MaxValue > hero.Health!.MaxValue;
}
