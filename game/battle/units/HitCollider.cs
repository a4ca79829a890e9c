using Engine.Physics;
using Engine.World;

namespace Battle;

/// <summary>A point at which a unit is aimed at, and what can be hit around it.</summary>
public sealed class HitCollider : Body
{
    public HitCollider(Unit unit, Solid solid, Fraction fraction) => (Unit, Radius, Collider) = (unit, solid.Radius, Add(new Collider(solid, fraction.Layer())));

    public Unit Unit { get; }
    public Collider Collider { get; }
    public float Radius { get; }
}

public static class HitColliderExtensions
{
    /// <summary>Whom a ray or an overlap has found; null for walls and the like.</summary>
    public static Unit? Unit(this Collider collider) => (collider.Node as HitCollider)?.Unit;
}
