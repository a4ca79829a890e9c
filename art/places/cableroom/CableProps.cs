/*
 * Builds the racks with their lamps, the ball of leads, and the floor socket with its plug in or
 * out. Lamps is apart from Rack, so that a rack can stand there without them, but its positions
 * fit Rack's front panel and the two must be changed together. The clips find their parts by name:
 * "lamps0" and "lamps1" from Lamps, "left" and "right" from Ball.
 */
using static Art.Shapes.CableRoom;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The racks, and what has become of their leads.</summary>
static class CableProps
{
    const uint PlugYellow = 0xF0AE34;

    /// <summary>A rack of sockets that hums. Its front is at +z.</summary>
    public static void Rack(ShapeKit kit, uint color, uint light)
    {
        kit.Footprint = 0.95f;
        kit.Box(1.65f, 1.9f, 1.05f, 0.08f, color).Fade(light).At(0, 0.95f, 0);
        kit.Box(1.4f, 1.55f, 0.08f, 0.02f, Dark).At(0, 0.93f, 0.51f).Line(0);
        for (int shelf = 0; shelf < 3; shelf++) kit.Box(1.4f, 0.1f, 0.16f, 0.02f, light).At(0, 0.35f + shelf * 0.5f, 0.55f).Line(0.3f);
        // The loop makes five leads from four colours, so the remainder gives the last one the
        // first colour again. Both ends lie close to the panel and the middle hangs out to 0.75.
        for (int i = 0; i < 5; i++)
            kit.Limb(Leads[i % 4], 5, (i * 0.27f - 0.54f, 0.55f, 0.57f, 0.05f), (i * 0.24f - 0.4f, 0.8f, 0.75f, 0.05f),
                (i * 0.28f - 0.62f, 1.25f, 0.57f, 0.05f)).Line(0.4f);
        for (int i = 0; i < 4; i++)
            kit.Limb(Leads[(i + 1) % 4], 5, (i * 0.35f - 0.55f, 1.85f, 0.2f, 0.08f), (i * 0.35f - 0.52f, 2.12f, -0.1f, 0.08f),
                (i * 0.35f - 0.48f, 1.7f, -0.62f, 0.08f)).Line(0.5f);
    }

    /// <summary>The lamps of a rack, for as long as it has power.</summary>
    public static void Lamps(ShapeKit kit)
    {
        // Even lamps go into one part and odd ones into the other, so that the two groups can
        // blink in turn.
        for (int group = 0; group < 2; group++)
        {
            kit.Part($"lamps{group}", 0, 1, 0);
            for (int i = group; i < 10; i += 2)
                kit.Ball(0.09f, 6, i % 3 == 0 ? 0xFFD65Au : 0x7DF3FFu).Glow().At(i % 5 * 0.29f - 0.58f, 0.6f + i / 5 * 1f, 0.56f).Line(0);
        }
    }

    /// <summary>
    /// A lamp goes out by sliding 0.12 back: from 0.56 to 0.44, where with its radius of 0.09 it
    /// ends at 0.53, behind the panel's face at 0.55. One group is hidden from 0.95 to 1.3 and the
    /// other from 0.25 to 0.6, so they are never both dark.
    /// </summary>
    public static readonly Dictionary<string, Clip> LampClips = new()
    {
        ["idle"] = new Clip(1.4f, loops: true)
            .Move("lamps0", (0, 0, 0, 0), (0.9f, 0, 0, 0), (0.95f, 0, 0, -0.12f), (1.3f, 0, 0, -0.12f))
            .Move("lamps1", (0.2f, 0, 0, 0), (0.25f, 0, 0, -0.12f), (0.6f, 0, 0, -0.12f), (0.65f, 0, 0, 0)),
    };

    /// <summary>A ball of tangled leads, with knitting needles in it.</summary>
    public static void Ball(ShapeKit kit)
    {
        kit.Footprint = 1.2f;
        kit.Part("ball");
        kit.Ball(0.98f, 14, 0x3C6CB0).At(0, 1, 0);
        // Five bundles of four parallel leads, i / 4 being the bundle and i % 4 the lead in it.
        // The fifth bundle takes the first colour again.
        for (int i = 0; i < 20; i++)
        {
            float offset = (i % 4 - 1.5f) * 0.21f;
            // The radius is that of a unit sphere cut at this offset, 0.95 at 0.315 and 0.99 at
            // 0.105, so all the leads lie on one round surface. An offset beyond 1 would give no
            // number. The bundle is turned round the origin before it is raised.
            Hoop(kit, Leads[i / 4 % 4], MathF.Sqrt(1 - offset * offset), 0.1f, 18)
                .At(0, offset, 0).Turn(i / 4 * 67 + 20, 0, i / 4 * 49).At(0, 1, 0).Line(0.6f);
        }
        foreach (int side in Sides)
        {
            // The pivot lies inside the ball, where the needle enters, so that its outer end makes
            // the wide movement.
            kit.Part(side < 0 ? "left" : "right", side * 0.3f, 1.2f, 0.3f);
            kit.Tube(WoodLight, 8, (side * 0.1f, 0.9f, 0.7f, 0.07f), (side * 1.25f, 2.5f, 0.2f, 0.09f));
            kit.Ball(0.19f, 10, Yellow).At(side * 1.29f, 2.56f, 0.18f);
        }
    }

    /// <summary>
    /// Opposite signs make the needles swing as mirror images. The ball has no entry and rests.
    /// </summary>
    public static readonly Dictionary<string, Clip> BallClips = new()
    {
        ["idle"] = new Clip(0.7f, loops: true).Swing("left", 5, 0, 6).Swing("right", -5, 0, 6),
    };

    /// <summary>The socket in the floor for `Plug`.</summary>
    public static void Socket(ShapeKit kit)
    {
        kit.Cylinder(0.62f, 0.56f, 0.14f, 0.04f, 16, Navy);
        kit.Cylinder(0.46f, 0.44f, 0.17f, 0.02f, 16, Paper).Line(0);
        // The slots lie at ±0.17, the same distance as the pins in PulledPlug.
        foreach (int side in Sides) kit.Box(0.1f, 0.02f, 0.2f, 0.005f, Dark).At(side * 0.17f, 0.18f, 0).Line(0);
    }

    /// <summary>In its socket, at the end of a lead that comes from +x.</summary>
    public static void Plug(ShapeKit kit)
    {
        PlugHead(kit, solid => solid.At(0, 0.2f, 0));
        kit.Limb(PlugYellow, 6, (0, 0.7f, 0, 0.12f), (0.3f, 1, 0, 0.12f), (0.8f, 0.5f, -0.1f, 0.11f), (1.3f, 0.12f, -0.3f, 0.11f),
            (2.2f, 0.2f, -0.6f, 0.11f));
    }

    /// <summary>The plug when it has been pulled out, with its pins at -x.</summary>
    public static void PulledPlug(ShapeKit kit)
    {
        // The head is built upright with its foot at the origin. This turn points its top to +x,
        // so the foot, where the pins go in, faces -x.
        PlugHead(kit, solid => solid.Turn(0, 0, -90).At(0, 0.4f, 0));
        foreach (int side in Sides) kit.Box(0.4f, 0.1f, 0.12f, 0.02f, 0xC5D2E0).At(-0.15f, 0.4f, side * 0.17f);
        kit.Limb(PlugYellow, 6, (0.5f, 0.4f, 0, 0.12f), (0.8f, 0.3f, 0.1f, 0.11f), (1.2f, 0.4f, -0.2f, 0.11f));
    }

    /// <summary>
    /// Lets Plug and PulledPlug share one head. It is 0.55 long, and both start their lead 0.05
    /// inside its end so that no gap shows.
    /// </summary>
    static void PlugHead(ShapeKit kit, Action<Solid> put) =>
        put(kit.Cylinder(0.4f, 0.3f, 0.55f, 0.08f, 12, PlugYellow).Fade(0xFFDC7A));
}
