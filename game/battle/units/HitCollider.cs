using System.Runtime.CompilerServices;

namespace Battle;

/// <summary>A part of a unit that can be hit. Others aim at its middle, unless it is NoDamagable.</summary>
public sealed class HitCollider : Body
{
    public HitCollider(Unit unit, Solid solid, Fraction fraction)
    {
        Unit = unit;
        Radius = solid.Radius;
        Collider = Add(new Collider(solid, fraction.Layer()));
    }

    public Unit Unit { get; }
    public Collider Collider { get; }
    public float Radius { get; }

    /// <summary>A shot that meets it ends there, and hurts nobody.</summary>
    public bool NoDamagable { get; init; }
}

public static class HitColliderExtensions
{
    public const int MostFound = 128;

    [InlineArray(MostFound)]
    struct Found { Collider first; }

    /// <summary>Whom a ray or an overlap has found; null for walls and the like.</summary>
    public static Unit? Unit(this Collider collider) => (collider.Node as HitCollider)?.Unit;

    public static bool IsNoDamagable(this Collider collider) => collider.Node is HitCollider { NoDamagable: true };

    /// <summary>Those whose bodies reach into a ball, each once, as many as fit.</summary>
    public static int UnitsWithin(this Colliders colliders, Vector3 middle, float radius, Layers layers, Span<Unit> units)
    {
        Found buffer = default;
        Span<Collider> found = buffer;
        int count = 0;
        foreach (var collider in found[..colliders.Overlap(Solid.Ball(radius).At(middle), layers, found)])
            if (collider.Unit() is { } unit && count < units.Length && !units[..count].Contains(unit)) units[count++] = unit;
        return count;
    }
}
