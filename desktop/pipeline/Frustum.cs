using System.Numerics;

namespace Desktop.Pipeline;

/// <summary>What matters for one picture: the things in it, and those that throw their shadow into it.</summary>
readonly struct Frustum
{
    /// <summary>Metres: for the outline, and for leaves in the wind.</summary>
    const float Margin = 0.2f;

    readonly Plane left, right, bottom, top;
    readonly Vector3 shadowWay;

    public Frustum(in CameraShot shot)
    {
        var m = Matrix4x4.Transpose(shot.ToCamera * shot.Projection);
        var x = m.GetRow(0);
        var y = m.GetRow(1);
        var w = m.GetRow(3);
        left = Side(w + x);
        right = Side(w - x);
        bottom = Side(w + y);
        top = Side(w - y);
        shadowWay = -new Vector3(shot.ToSun.M13, shot.ToSun.M23, shot.ToSun.M33) / MathF.Max(0.1f, shot.ToSun.M23);

        static Plane Side(Vector4 side) => Plane.Normalize(new(side));
    }

    public bool Sees(Vector3 middle, float radius) => Touches(middle, middle, radius);

    public bool SeesShadowOf(Vector3 middle, float radius) => Touches(middle, middle + shadowWay * MathF.Max(0, middle.Y + radius), radius);

    /// <summary>A ball on its way between two points; in doubt, yes.</summary>
    bool Touches(Vector3 from, Vector3 to, float radius)
    {
        return Within(left) && Within(right) && Within(bottom) && Within(top);

        bool Within(in Plane side) => MathF.Max(Plane.DotCoordinate(side, from), Plane.DotCoordinate(side, to)) > -radius - Margin;
    }
}
