using System.Diagnostics.CodeAnalysis;

namespace Battle;

// Where a unit is hit, and where things start from it.
partial class Unit
{
    readonly List<HitCollider> hitPoints = [];

    /// <summary>The radius of its body for aiming and walking, in metres.</summary>
    public float Size { get; protected set; }
    public float ColliderRadius { get; set; }

    /// <summary>Metres from its feet to its top, where bars and numbers go.</summary>
    public float Height { get; protected set; } = 1.8f;

    public HitCollider HitPoint => hitPoints[0];

    [AllowNull] public Body BallisticBulletsLaunchPoint { get => field ?? this; protected set; }
    [AllowNull] public Body BoosterEffectsTransform { get => field ?? this; protected set; }

    /// <summary>Makes a thing of the scene go with this unit from now on, starting from where that thing is.</summary>
    public void Carry(Body thing)
    {
        if (Matrix4x4.Invert(ToWorld, out var toOwn)) Add(thing).Position = Vector3.Transform(thing.Position, toOwn);
    }

    /// <summary>The first one is the main point; large units have more. `solid` lies around `at`. Fraction must be known by now.</summary>
    protected HitCollider AddHitPoint(Solid solid, Vector3 at, Fraction? hitAs = null)
    {
        var point = Add(new HitCollider(this, solid, hitAs ?? Fraction) { Position = at });
        if (hitPoints.Count == 0) ColliderRadius = point.Radius;
        hitPoints.Add(point);
        return point;
    }

    /// <summary>An upright capsule that stands on the ground.</summary>
    protected HitCollider AddHitPoint(float radius, float height, Fraction? hitAs = null) =>
        AddHitPoint(Solid.Capsule(radius, height), new(0, height / 2, 0), hitAs);

    /// <summary>Measured over the ground; of equal ones the earlier.</summary>
    public (HitCollider Point, float Distance) GetClosestHitPoint(Vector3 position)
    {
        var best = HitPoint;
        float least = float.MaxValue;
        foreach (var point in hitPoints)
        {
            float distance = ((point.WorldPosition - position) with { Y = 0 }).LengthSquared();
            if (distance < least)
            {
                best = point;
                least = distance;
            }
        }
        return (best, MathF.Sqrt(least));
    }

    public (HitCollider Own, HitCollider Other) GetClosestHitPoint(Unit other)
    {
        var pair = (HitPoint, other.HitPoint);
        float least = float.MaxValue;
        foreach (var own in hitPoints)
        {
            var (theirs, distance) = other.GetClosestHitPoint(own.WorldPosition);
            if (distance < least)
            {
                pair = (own, theirs);
                least = distance;
            }
        }
        return pair;
    }
}
