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
        (mark.ring.Color, mark.ring.Alpha, mark.ring.Radius, mark.ring.Fill) = (color, color == MarkColors.Danger ? 0.9f : 0.45f, radius, 0);
        (mark.Position, mark.Active) = (at, true);
        return mark;
    }
}
