namespace Battle;

/// <summary>Hurts all in a straight beam, which ends just behind the first thing on its centre line.</summary>
public sealed class LaserWeaponAttack(Attacker attacker, LaserWeaponCharacteristic config, Body attackPoint)
    : StreamWeaponAttack(attacker, config.effect, attackPoint)
{
    const float LengthBehindFirstHit = 0.5f;

    float length;

    protected override float Duration => config.laserTime;
    protected override float TickTime => config.AttackTickTime(Parameters.ParamsModifier);
    protected override float OriginOffset => config.laserCalculationPositionOffSet;

    /// <summary>How long a beam is that may be cut short by these layers.</summary>
    internal static float CutLength(Colliders colliders, Vector3 origin, Vector3 forward, float length, Layers layers) =>
        colliders.Ray(origin, forward * length, layers, out var hit) ? hit.Distance + LengthBehindFirstHit : length;

    /// <summary>The beam hurts only at its ticks, but its visible length changes as soon as somebody steps in or out.</summary>
    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (IsStreaming) Stream?.Length = OriginOffset + LengthFrom(Origin, Ahead);
    }

    protected override void Begin(AttackDirectionBehaviour? aim) => BeginStream(aim, reaimsEachTick: aim != null);

    protected override void UpdateReach(Vector3 origin, Vector3 forward)
    {
        length = LengthFrom(origin, forward);
        Stream?.Length = OriginOffset + length;
        DamageCover(origin, forward * length);
    }

    protected override bool Covers(Vector3 origin, Vector3 forward, Unit unit)
    {
        var way = (unit.GetClosestHitPoint(Attacker.Owner!.WorldPosition).Point.WorldPosition - origin).XZ();
        float along = Vector2.Dot(way, forward.XZ()), across = MathF.Abs(way.X * forward.Z - way.Y * forward.X);
        float beyondEnd = MathF.Max(-along, along - length), beyondSide = across - config.laserWidth / 2;
        // The circle of the unit must reach over a side or an end of the beam. To touch only a corner does not count.
        if (MathF.Min(beyondEnd, beyondSide) > 0 || MathF.Max(beyondEnd, beyondSide) > unit.ColliderRadius) return false;
        return !unit.NoDamagable || !Battlefield.Colliders.Ray(origin, forward * length, AttackLayers.DropCollisionLayer, out _);
    }

    float LengthFrom(Vector3 origin, Vector3 forward)
    {
        float full = config.LaserLength(Parameters.ParamsModifier);
        return config.IgnoreColliding ? full
            : CutLength(Battlefield.Colliders, origin, forward, full, AttackLayers.GetMaskForFraction(Attacker.Fraction));
    }
}
