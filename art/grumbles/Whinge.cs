/*
 * Builds a wheeled figure and the clips that move its parts. Build opens a part for each piece
 * that moves alone, and the clips then address body, lid, spout and wheels by those names. Both
 * wheels share one part, since they turn on one axle.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Goes on and on, and somehow the others feel better: an orange kettle on wheels, with a whistle for a nose.</summary>
static class Whinge
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.72f;
        kit.Part("body", 0, 0.3f, 0);
        kit.Lathe(Orange, 18, (0, 0.24f), (0.54f, 0.24f), (0.58f, 0.40f), (0.52f, 0.76f), (0.36f, 1.04f), (0.22f, 1.12f), (0, 1.13f))
            .Fade(Amber, 1.3f).Gloss();
        kit.Cylinder(0.58f, 0.60f, 0.13f, 0.03f, 18, Stone).At(0, 0.2f, 0);
        kit.Limb(Stone, 7, (-0.38f, 0.92f, -0.1f, 0.055f),
            (-0.40f, 1.38f, -0.26f, 0.055f), (0, 1.60f, -0.34f, 0.06f), (0.40f, 1.38f, -0.26f, 0.055f),
            (0.38f, 0.92f, -0.1f, 0.055f));
        kit.Tube(Maroon, 8, (-0.2f, 1.56f, -0.33f, 0.09f), (0, 1.61f, -0.34f, 0.105f), (0.2f, 1.56f, -0.33f, 0.09f));
        kit.Glare(0.20f, 1.0f, 0.31f, 0.16f, Stone, frown: -24);
        kit.Part("lid", 0, 1.12f, -0.05f);
        kit.Lathe(Maroon, 10, (0, 1.10f), (0.24f, 1.10f), (0.16f, 1.2f), (0.05f, 1.23f), (0.09f, 1.32f), (0, 1.36f)).At(0, 0, -0.06f);
        kit.Part("spout", 0, 0.58f, 0.48f);
        kit.Tube(Orange, 9, (0, 0.54f, 0.42f, 0.2f), (0, 0.60f, 0.72f, 0.13f), (0, 0.70f, 0.88f, 0.10f)).Fade(Amber);
        kit.Ball(0.135f, 9, Bone).At(0, 0.73f, 0.92f);
        kit.Part("wheels", 0, 0.27f, 0);
        // The cylinder stands on its base, so the turn lays it along x, from 0.58 to 0.73. Its
        // centre is as high as its radius, 0.27, which sets the rim on the ground.
        kit.Cylinder(0.27f, 0.27f, 0.15f, 0.04f, 12, Maroon).Turn(0, 0, -90).At(0.58f, 0.27f, 0).Mirror();
        // At 0.19 wide the spokes stick out of both faces of the 0.15 wheel.
        kit.Box(0.19f, 0.56f, 0.10f, 0.02f, Bone).At(0.66f, 0.27f, 0).Line(0.3f).Mirror();
        kit.Box(0.19f, 0.10f, 0.56f, 0.02f, Bone).At(0.66f, 0.27f, 0).Line(0.3f).Mirror();
    }

    /// <summary>
    /// The wheels make one even turn per run loop: Linear keeps the speed steady, and 360 at 0.7999
    /// looks the same as the 0 it restarts from. The whinge event at 0.38 comes just before the
    /// spout is widest at 0.42.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(1.4f, loops: true).Turn("body", (0, -10, 0, 0), (0.7f, -4, 0, 0)).Swing("lid", 0, 0, 8).Swing("spout", 5),

        ["run"] = new Clip(0.8f, loops: true)
            .Turn("wheels", (0, 0, 0, 0), (0.7999f, 360, 0, 0, Ease.Linear))
            .Turn("body", (0, -12, 0, 3), (0.2f, -12, 0, -3), (0.4f, -12, 0, 3), (0.6f, -12, 0, -3)).Swing("lid", 0, 0, 14),

        ["whinge"] = new Clip(0.9f)
            .Size("body", (0.25f, 0.12f, -0.12f, 0.12f), (0.42f, -0.08f, 0.16f, -0.08f, Ease.OutBack))
            .Turn("body", (0.42f, -16, 0, 0)).Size("spout", (0.25f, -0.1f, -0.1f, -0.2f), (0.42f, 0.25f, 0.25f, 0.25f))
            .Move("lid", (0.3f, 0, 0, 0), (0.42f, 0, 0.2f, 0), (0.52f, 0, 0.02f, 0), (0.62f, 0, 0.14f, 0))
            .Event(0.38f, "whinge"),

        ["hurt"] = Shared.Hurt,
        ["appear"] = Shared.Appear,
        ["pop"] = Shared.Pop,
    };
}
