namespace Battle;

/// <summary>A place in which a DamageAreaHub acts: a box that stands on the ground, or a circle of any height.</summary>
public sealed class DamageArea : SceneBehaviour
{
    /// <summary>
    /// [width, height, depth]. Its sides stay parallel to the axes of the world: when it is turned, it grows to hold its corners.
    /// </summary>
    public Vector3? box;
    public float radius;

    Vector3 least, most;
    GroundShape? shape;

    bool HasNoArea => box == null && radius <= 0;

    public void UpdateBounds()
    {
        if (box is not { } size) return;
        var solid = Engine.Physics.Solid.Box(size.X, size.Y, size.Z).Standing().In(Body.ToWorld);
        least = solid.Middle - solid.Reach;
        most = solid.Middle + solid.Reach;
    }

    /// <summary>The border counts as inside.</summary>
    public bool IsInArea(Vector3 position) =>
        box == null ? position.FastXZSqrDist(Position) <= radius * radius : Vector3.Clamp(position, least, most) == position;

    /// <summary>Paints it on the ground as it is now.</summary>
    public void Show(uint color, float alpha)
    {
        const int Corners = 32;
        shape ??= Node.Add(new GroundShape());
        shape.Color = color;
        shape.OverFeet = color == MarkColors.Danger;
        shape.Alpha = alpha;
        shape.Outline.Clear();
        if (box != null) shape.Outline.AddRange(least, least with { X = most.X }, most, most with { X = least.X });
        else for (int i = 0; i < Corners; i++) shape.Outline.Add(Position + Bearing.Along(360f * i / Corners) * radius);
    }

    protected internal override void Check(Action<string> fault)
    {
        if (HasNoArea) fault("a DamageArea needs a \"box\" or a \"radius\"");
    }

    protected override void Awake()
    {
        if (HasNoArea) throw new NotSupportedException("Only box and sphere collider allowed for damageArea");
    }

    protected override void OnEnable() => UpdateBounds();
}
