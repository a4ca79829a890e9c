namespace Battle;

/// <summary>Shows where a grenade will land and how far its blast reaches. It fills as the grenade comes down.</summary>
public sealed class LandingMark : Body
{
    readonly GroundMark ring;

    public LandingMark() => ring = Add(new GroundMark(MarkColors.Danger, 1));

    public float Fill { set => ring.Fill = value; }

    public static LandingMark Show(ObjectPool pool, Vector3 at, float radius, Fraction attacker)
    {
        var mark = pool.Get<LandingMark>();
        uint color = MarkColors.Of(attacker);
        mark.ring.Color = color;
        mark.ring.OverFeet = color == MarkColors.Danger;
        mark.ring.Alpha = color == MarkColors.Danger ? 0.9f : 0.45f;
        mark.ring.Radius = radius;
        mark.ring.Fill = 0;
        mark.Position = at;
        mark.Active = true;
        return mark;
    }
}
