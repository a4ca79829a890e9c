/*
 * Builds the loose objects of a harbour, from bollards and crates to a boat and a crane. Each
 * method fills one ShapeKit around its own origin, with y = 0 as the ground for those that stand.
 * Boat and Buoy give their moving part the same name, so AfloatClips serves both, and CraneClips
 * swings the part that Crane calls its hook. Anchor and Boat send several solids through one local
 * function, which keeps them joined while they are tilted or bent.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What lies about in a harbour, and what floats in it.</summary>
static class HarbourProps
{
    const uint Rope = 0xD8B888;

    public static void Bollard(ShapeKit kit)
    {
        kit.Footprint = 0.35f;
        kit.Lathe(Iron, 12, (0, 0), (0.27f, 0), (0.18f, 0.1f), (0.16f, 0.42f),
            (0.28f, 0.5f), (0.27f, 0.6f), (0.15f, 0.68f), (0, 0.69f)).Fade(0x66729C);
        // Two turns 0.1 apart, each 0.11 high, so they touch and leave no bare iron between them.
        for (int i = 0; i < 2; i++) Hoop(kit, Rope, 0.21f, 0.055f, 12).At(0, 0.2f + i * 0.1f, 0).Line(0.5f);
    }

    public static void RopeCoil(ShapeKit kit)
    {
        for (int i = 0; i < 3; i++) Hoop(kit, Rope, 0.42f - i * 0.12f, 0.065f).At(0, 0.07f + i * 0.02f, 0).Line(0.5f);
        // The loose end begins on the outermost ring, at x = 0.42, so it seems to run out of the
        // coil.
        kit.Limb(Rope, 6, (0.42f, 0.06f, 0, 0.06f), (0.5f, 0.06f, 0.4f, 0.06f), (0.3f, 0.06f, 0.8f, 0.06f)).Line(0.5f);
    }

    /// <summary>Along z.</summary>
    public static void Container(ShapeKit kit, uint color, uint light)
    {
        kit.Box(1.4f, 1.3f, 2.8f, 0.05f, color).Fade(light).At(0, 0.67f, 0);
        // Ribs are wider and a little higher than the body, so they stand out 0.04 at the sides
        // and at 1.37 on top.
        for (int i = -3; i <= 3; i++) kit.Box(1.48f, 1.32f, 0.14f, 0.04f, color).Fade(light, 2).At(0, 0.71f, i * 0.36f).Line(0.3f);
        foreach (int s in Sides) kit.Box(0.16f, 1.42f, 0.16f, 0.04f, Iron).At(0.68f, 0.71f, s * 1.36f).Mirror();
        kit.Tube(0xC5D2E0, 6, (0.16f, 0.15f, 1.43f, 0.035f), (0.16f, 1.2f, 1.43f, 0.035f)).Line(0.4f).Mirror();
        // Rust lies at 1.375, just above the ribs; at the height of the body's own top, 1.32, the
        // ribs would cut through it.
        Paving.Blot(kit, Quay.Rust, 0.42f, 3).At(0.2f, 1.375f, 0.7f).Line(0);
        Paving.Blot(kit, Quay.RustLight, 0.25f, 5).At(-0.3f, 1.375f, -0.8f).Line(0);
    }

    public static void FishBox(ShapeKit kit)
    {
        kit.Footprint = 0.65f;
        kit.Box(1.1f, 0.45f, 0.8f, 0.04f, Wood).Fade(WoodLight).At(0, 0.24f, 0);
        kit.Box(0.94f, 0.08f, 0.64f, 0.03f, 0xDDF4FA).At(0, 0.45f, 0).Line(0.4f);
        for (int i = -1; i <= 1; i++)
        {
            kit.Ball(0.25f, 8, 0x4F8FD0).Scale(0.45f, 0.3f, 1).Fade(0xA8D8F5).At(i * 0.29f, 0.53f, 0.07f).Line(0.5f);
            // Turned by 80 degrees, the tail lies almost flat and ends near z = -0.32, at the edge
            // of the ice.
            kit.Plate(0x4F8FD0, 0.05f, (0, 0), (0.12f, 0.18f), (-0.12f, 0.18f)).Turn(-80, 0, 0).At(i * 0.29f, 0.54f, -0.14f).Line(0.5f);
            kit.Ball(0.03f, 5, Dark).At(i * 0.29f, 0.59f, 0.21f).Line(0);
        }
    }

    public static void Anchor(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        // The anchor is built upright and each piece is then leant back around its foot in the
        // same way. A new piece needs Lean as its last placement too, or it would stand apart from
        // the rest.
        Lean(kit.Tube(Quay.Rust, 8, (0, 0.1f, 0, 0.11f), (0, 1.5f, 0, 0.09f)).Fade(Quay.RustLight));
        Lean(kit.Limb(Quay.Rust, 8, (-0.72f, 0.6f, 0, 0.08f), (-0.45f, 0.2f, 0, 0.11f),
            (0, 0.08f, 0, 0.13f), (0.45f, 0.2f, 0, 0.11f), (0.72f, 0.6f, 0, 0.08f)));
        Lean(kit.Plate(Quay.RustLight, 0.12f, (0.5f, 0.55f), (0.92f, 0.45f), (0.8f, 0.92f))).Mirror();
        Lean(kit.Box(0.85f, 0.15f, 0.16f, 0.05f, Iron).At(0, 1.22f, 0));
        Lean(Hoop(kit, Quay.RustLight, 0.18f, 0.06f, 12).Turn(90, 0, 0).At(0, 1.66f, 0));

        static Solid Lean(Solid solid) => solid.Turn(-42, 0, 0).At(0, 0.05f, 0.5f);
    }

    /// <summary>Its bow is at +z.</summary>
    public static void Boat(ShapeKit kit, uint color)
    {
        kit.Part("boat");
        // Hull, rim and deck are made round, with a radius of about 1, and put in place before the
        // bending, so all three follow the same curve. The cabin is set straight on the finished
        // boat.
        Hull(kit.Lathe(color, 18, (0, -0.3f), (0.6f, -0.25f), (0.92f, 0.3f), (1, 0.6f), (0, 0.6f)));
        Hull(Hoop(kit, Paper, 0.97f, 0.07f, 18).At(0, 0.64f, 0));
        Hull(Paving.Disc(kit, WoodLight, 0.95f, around: 18).At(0, 0.62f, 0).Line(0));
        kit.Box(1, 0.85f, 1.1f, 0.08f, Paper).At(0, 1.05f, -0.4f);
        kit.Box(1.2f, 0.12f, 1.3f, 0.05f, color).At(0, 1.52f, -0.4f);
        kit.Box(0.76f, 0.34f, 0.06f, 0.04f, Glass).Glow(0.3f).At(0, 1.18f, 0.15f).Line(0.5f);
        kit.Cylinder(0.17f, 0.15f, 0.55f, 0.03f, 10, Yellow).At(0, 1.55f, -0.6f);
        Hoop(kit, Rope, 0.22f, 0.07f, 12).At(0, 0.76f, 0.95f).Line(0.5f);
        // The outer tyres sit 0.1 further in than the middle one, because the hull is narrower
        // towards its ends.
        for (int i = -1; i <= 1; i++) Hoop(kit, Dark, 0.14f, 0.07f, 10).Turn(0, 0, 90).At(0.92f - i * i * 0.1f, 0.42f, i * 0.75f).Mirror();

        // Stretches a round shape into a boat: both ends rise, but only the front half narrows.
        // The point (0.6, 0.6, 0.8) goes to about (0.39, 0.69, 1.52), while its twin at z = -0.8
        // keeps an x of 0.54.
        static void Hull(Solid solid) =>
            solid.Warp(p => new(p.X * 0.9f * (1 - MathF.Max(0, p.Z) * 0.35f), p.Y + p.Z * p.Z * 0.14f, p.Z * 1.9f));
    }

    public static void Buoy(ShapeKit kit)
    {
        kit.Part("boat");
        kit.Lathe(Yellow, 12, (0, -0.1f), (0.42f, 0), (0.45f, 0.2f), (0.24f, 0.3f), (0.1f, 0.95f), (0, 0.95f));
        kit.Cylinder(0.22f, 0.17f, 0.22f, 0.01f, 12, Navy).At(0, 0.48f, 0).Line(0);
        kit.Ball(0.13f, 8, 0xFFF0B8).Glow().At(0, 1.04f, 0);
    }

    /// <summary>
    /// The rise takes from 0.8 to 2.7, half of the 3.8 that the clip lasts, which leaves the same
    /// time for sinking back.
    /// </summary>
    public static readonly Dictionary<string, Clip> AfloatClips = new()
    {
        ["idle"] = new Clip(3.8f, loops: true).Swing("boat", 2, 0, 4).Move("boat", (0.8f, 0, 0, 0), (2.7f, 0, 0.1f, 0)),
    };

    /// <summary>Its jib reaches along +x.</summary>
    public static void Crane(ShapeKit kit)
    {
        kit.Part("tower");
        kit.Cylinder(0.8f, 0.65f, 0.5f, 0.06f, 10, Iron);
        kit.Box(1.2f, 1.2f, 1.1f, 0.12f, 0xD99A2E).Fade(0xFFCF5A).At(0, 1.1f, 0);
        kit.Box(0.7f, 0.45f, 0.06f, 0.04f, Glass).Glow(0.3f).At(0.1f, 1.25f, 0.55f).Line(0.5f);
        Paving.Blot(kit, Quay.Rust, 0.3f, 2).At(-0.15f, 1.7f, 0.1f).Line(0);
        foreach (int s in Sides) kit.Tube(0xE8AE3C, 6, (0.2f, 1.5f, s * 0.35f, 0.09f), (1.7f, 3.6f, s * 0.08f, 0.07f));
        // The rungs climb 0.42 for each 0.3 outwards, the slope of the jib itself, from (0.2, 1.5)
        // to (1.7, 3.6). Their length shrinks from 0.59 to 0.26 as the two beams draw together.
        for (int i = 1; i < 5; i++)
            kit.Box(0.1f, 0.1f, 0.7f - i * 0.11f, 0.02f, Quay.Rust).At(0.2f + i * 0.3f, 1.5f + i * 0.42f, 0).Line(0.5f);
        kit.Tube(Dark, 5, (-0.5f, 1.7f, 0, 0.03f), (1.7f, 3.68f, 0, 0.03f)).Line(0.3f);
        // The part hangs from the tip of the jib, and that point is also where the cable starts.
        // Moving the tip means changing the beams, this pivot, the cable and the crate together.
        kit.Part("hook", 1.7f, 3.6f, 0);
        kit.Tube(Dark, 5, (1.7f, 3.6f, 0, 0.03f), (1.7f, 2.5f, 0, 0.03f)).Line(0.3f);
        // The crate's top is at 2.5, exactly where the cable ends.
        kit.Box(0.6f, 0.5f, 0.6f, 0.05f, Wood).Fade(WoodLight).Turn(0, 25, 0).At(1.7f, 2.25f, 0);
    }

    public static readonly Dictionary<string, Clip> CraneClips = new() { ["idle"] = new Clip(3.1f, loops: true).Swing("hook", 5, 0, 6) };

    public static void Starfish(ShapeKit kit)
    {
        for (int i = 0; i < 5; i++) kit.Tube(0xE8C890, 6, (0, 0.05f, 0, 0.1f), (0, 0.04f, 0.3f, 0.035f)).Turn(0, i * 72, 0).Line(0.4f);
    }

    public static void Seaweed(ShapeKit kit)
    {
        // Strands are turned 95 degrees instead of 90, so they don't form an even cross. Each is
        // 0.06 shorter than the last, and the fourth ends at 0.42, level with its own third point.
        for (int i = 0; i < 4; i++)
            kit.Limb(0x22786E, 5, (0, 0, 0.05f, 0.06f), (0.06f, 0.22f, 0.15f, 0.08f),
                (-0.04f, 0.42f, 0.26f, 0.06f), (0.03f, 0.6f - i * 0.06f, 0.4f, 0.01f))
                .Fade(0x58B88A).Turn(0, i * 95, 0).Line(0.5f).Sway(0, 0.7f);
    }

    /// <summary>What is left of an old jetty.</summary>
    public static void Piles(ShapeKit kit)
    {
        kit.Footprint = 0.55f;
        // Each entry gives a pile's place and height. The height also sets the pale disc on top,
        // so the cut wood follows when a pile is made longer.
        foreach (var (x, z, height) in new[] { (0f, -0.15f, 1.3f), (0.3f, 0.15f, 0.95f), (-0.22f, 0.22f, 0.7f) })
        {
            kit.Cylinder(0.21f, 0.19f, height, 0.04f, 9, 0x2F7466).Fade(0x9A7458, 0.7f).At(x, 0, z);
            Paving.Disc(kit, WoodLight, 0.14f, around: 9).At(x, height, z).Line(0);
        }
        // Centred on the average of the three places, and at 0.5 it stays below the top of the
        // shortest pile, 0.7.
        Hoop(kit, Rope, 0.42f, 0.05f, 10).At(0.03f, 0.5f, 0.07f).Line(0.5f);
    }
}
