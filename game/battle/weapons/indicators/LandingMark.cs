using Engine.World;

namespace Battle;

/// <summary>The colours of marks on the ground. Only what can hurt the hero is pink.</summary>
public static class MarkColors
{
    public const uint Danger = 0xFF3D8B, Friendly = 0xFFC42E, Healing = 0x2EE68C, Neutral = 0x7DF3FF;

    public static uint Of(Fraction attacker) => attacker is Fraction.Player or Fraction.Allies ? Friendly : Danger;
}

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
