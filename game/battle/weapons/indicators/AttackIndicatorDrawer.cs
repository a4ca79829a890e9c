namespace Battle;

/// <summary>Works out the outline of what an attack will cover.</summary>
abstract class AttackIndicatorDrawer(Unit owner, Body origin)
{
    /// <summary>Lines of sight must pass above the floor to meet what stands on it.</summary>
    const float MinSightHeight = 0.3f;

    public uint Color { get; } = MarkColors.Of(owner.Fraction);

    protected Battlefield Battlefield { get; } = Battlefield.Of(owner);
    protected UnitParameters Parameters { get; } = owner.Parameters;
    protected Vector3 Position => origin.WorldPosition is var at ? at with { Y = MathF.Max(at.Y, MinSightHeight) } : default;
    protected Vector3 Forward => Bearing.Facing(origin);

    public abstract void CalcVertices(List<Vector3> vertices, bool includeObstacles);

    /// <summary>The outline as it is drawn.</summary>
    public virtual void Smooth(List<Vector3> vertices, List<Vector3> drawn) => drawn.AddRange(vertices);
}

/// <summary>A rectangle.</summary>
sealed class LaserAttackIndicatorDrawer(LaserWeaponCharacteristic config, Unit owner, Body origin) : AttackIndicatorDrawer(owner, origin)
{
    public override void CalcVertices(List<Vector3> vertices, bool includeObstacles)
    {
        var forward = Forward;
        var start = Position + forward * config.laserCalculationPositionOffSet;
        var side = new Vector3(-forward.Z, 0, forward.X) * (config.laserWidth / 2);
        float length = config.LaserLength(Parameters.ParamsModifier);
        if (includeObstacles)
            length = LaserWeaponAttack.CutLength(Battlefield.Colliders, start, forward, length, AttackLayers.DropCollisionLayer);
        vertices.AddRange(start + side, start + side + forward * length, start - side + forward * length, start - side);
    }
}
