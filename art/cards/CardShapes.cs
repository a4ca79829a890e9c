/*
 * Builds the solid things of cards out of simple bodies: boxes, balls, tubes and turned profiles.
 * `Shapes` maps each name to a `Sculpture` that holds a build method, and for two of them also a
 * looping clip. Such a clip moves a part by its name, so `Umbrella` and `Snores` have to declare
 * the part `all` before they add solids. In the chains, the order of `Turn` and `At` counts: a
 * turn after a move swings the solid around the middle, and a turn before it only tilts the solid
 * on the spot.
 */
using Art.Shapes;
using static Art.Shapes.Tints;

namespace Art.Cards;

/// <summary>What the cards throw, swing, shine and leave on the floor.</summary>
sealed class CardShapes : ArtSet
{
    /// <summary>
    /// `Butter` is also the colour of the flash in `popcorn_burst`, written there as a number.
    /// </summary>
    const uint Butter = 0xFFE08A, Ice = 0x8FE3FF, Frost = 0xEAFCFF, Sauce = 0xFF9A1F;

    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["popcorn_bag"] = new(PopcornBag),
        ["popcorn_carpet"] = new(PopcornCarpet),
        ["chili_jar"] = new(ChiliJar),
        ["chili_puddle"] = new(ChiliPuddle),
        ["spark"] = new(Spark),
        ["spring_glove"] = new(SpringGlove),
        ["torch_beam"] = new(kit => Beam(kit, 0xFFE45C, 0.3f)),
        ["ice_beam"] = new(kit => Beam(kit, 0x5FD0FF, 0.24f)),
        ["ice_cage"] = new(IceCage),
        ["umbrella"] = new(Umbrella, new() { ["float"] = new Clip(2.6f, loops: true).Swing("all", 6, 0, 7) }),
        ["snores"] = new(Snores, new() { ["float"] = new Clip(1.2f, loops: true).Swing("all", 0, 0, 14) }),
    };

    static void PopcornBag(ShapeKit kit)
    {
        kit.Box(0.4f, 0.5f, 0.34f, 0.04f, White).Taper(1.3f, 1.3f);
        // The stripes have the taper of the bag so that they follow its sides, and are 0.02
        // deeper, so that they show on front and back.
        foreach (float x in (float[])[-0.13f, 0, 0.13f]) kit.Box(0.06f, 0.48f, 0.36f, 0, Blue).At(x, 0, 0).Taper(1.3f, 1.3f).Line(0);
        // `i / 2` divides whole numbers, so the four blobs land on the corners of a rectangle: x
        // is -0.12 or 0.12, z is -0.1 or 0.1.
        for (int i = 0; i < 4; i++) kit.Blob(0.15f, 7, Butter, 0.25f, i).Fade(White).At(i % 2 * 0.24f - 0.12f, 0.32f, i / 2 * 0.2f - 0.1f);
    }

    /// <summary>One metre in radius.</summary>
    static void PopcornCarpet(ShapeKit kit)
    {
        kit.Creases = 0;
        // Spreads the kernels evenly, like the seeds of a sunflower: the square root gives each
        // the same share of the area, and the turn of 137.5 degrees keeps them out of rows. The
        // last is at 0.95 * sqrt(25.5 / 26) = 0.94, which with its own 0.065 makes the metre.
        for (int i = 0; i < 26; i++)
            kit.Blob(0.065f, 6, Butter, 0.3f, i).Fade(White).Scale(1, 1.7f, 1)
                .At(0.95f * MathF.Sqrt((i + 0.5f) / 26), 0.08f, 0).Turn(0, i * 137.5f, 0).Line(0.6f);
    }

    static void ChiliJar(ShapeKit kit)
    {
        kit.Lathe(Sauce, 12, (0, -0.26f), (0.2f, -0.26f), (0.26f, -0.16f), (0.26f, 0.12f), (0.19f, 0.2f), (0, 0.2f)).Fade(Yellow).Gloss();
        // A little wider than the 0.26 of the jar, or the label would vanish into the glass.
        kit.Cylinder(0.27f, 0.27f, 0.16f, 0, 12, White).At(0, -0.1f, 0).Line(0);
        kit.Cylinder(0.22f, 0.22f, 0.12f, 0.03f, 12, Blue).At(0, 0.19f, 0);
    }

    /// <summary>
    /// One metre in radius. Not pink, because it harms only Grumbles. Lower than the warnings of `GroundPaint`, which must be seen.
    /// </summary>
    static void ChiliPuddle(ShapeKit kit)
    {
        kit.Creases = 0;
        Pool(0.78f, 0.05f, 0xF2701A, 0, 0);
        // Seven pools 0.68 from the middle, about a seventh of a circle apart, make the uneven
        // rim. With radii of 0.24, 0.29 and 0.34 they reach from 0.92 to 1.02.
        for (int i = 0; i < 7; i++) Pool(0.24f + i % 3 * 0.05f, 0.05f, 0xF2701A, 0.68f, i * 51);
        // The brighter layers are 0.002 higher each, so that they don't lie in one plane with the
        // layer below and flicker.
        Pool(0.5f, 0.052f, Sauce, 0.05f, 0);
        for (int i = 0; i < 5; i++) Pool(0.1f + i % 2 * 0.05f, 0.054f, Yellow, 0.3f + i * 0.09f, i * 137);

        void Pool(float radius, float height, uint color, float away, float turn) =>
            kit.Cylinder(radius, radius, height, 0.01f, 14, color).At(away, 0, 0).Turn(0, turn, 0).Glow(0.3f).Line(0);
    }

    static void Spark(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Tube(Frost, 6, (0, 0, -0.8f, 0), (0.2f, 0, -0.4f, 0.08f),
            (-0.2f, 0, -0.2f, 0.11f), (0.16f, 0, 0.16f, 0.11f), (0, 0, 0.55f, 0)).Glow();
    }

    /// <summary>Stretched out along z, and upwards, so that it is seen above those it hits.</summary>
    static void SpringGlove(ShapeKit kit)
    {
        // Each point is x, y, z and thickness. Between its two ends, which stay at x 0, the spring
        // swings from 0.2 to -0.2 and back. It ends at z 0.3 + 8 * 0.13 = 1.34, inside the cuff,
        // so keep the two together.
        kit.Tube(0xD4E0F2, 6,
            [.. Enumerable.Range(0, 9).Select(i => (i % 8 == 0 ? 0 : i % 2 * 0.4f - 0.2f, 0.1f + i * 0.07f, 0.3f + i * 0.13f, 0.07f))]);
        kit.Cylinder(0.3f, 0.3f, 0.24f, 0.05f, 12, White).Turn(90, 0, 0).At(0, 0.7f, 1.28f);
        kit.Ball(0.56f, 14, Blue).Scale(1, 0.88f, 1.08f).Fade(0x3F9BFF).At(0, 0.75f, 1.98f).Gloss();
        kit.Ball(0.22f, 10, Blue).Scale(1, 1, 1.4f).Fade(0x3F9BFF).At(0.52f, 0.82f, 1.82f);
    }

    /// <summary>One metre along z, and wider at its far end.</summary>
    static void Beam(ShapeKit kit, uint color, float width)
    {
        kit.Creases = 0;
        kit.Tube(color, 8, (0, 0, 0, 0.1f), (0, 0, 0.96f, width), (0, 0, 1, 0)).Scale(1.4f, 0.3f, 1).Glow().Line(0);
        // The white core lies 0.09 higher and ends at 0.97, short of the coloured tube, so that
        // colour surrounds it.
        kit.Tube(0xFFFFFF, 8, (0, 0, 0, 0.05f), (0, 0, 0.94f, width * 0.45f), (0, 0, 0.97f, 0))
            .Scale(1.4f, 0.5f, 1).At(0, 0.09f, 0).Glow().Line(0);
    }

    static void IceCage(ShapeKit kit)
    {
        for (int i = 0; i < 7; i++)
        {
            // Gives 0.6, 0.8 and 1 in turn, so the spikes look irregular without chance.
            float height = 0.6f + i % 3 * 0.2f;
            kit.Lathe(Ice, 5, (0, 0), (0.17f, 0), (0.22f, height * 0.6f), (0, height)).Fade(Frost).Facets()
                .Turn(18, 0, 0).At(0, 0, 0.45f).Turn(0, i * 51.4f, 0).Glow(0.15f);
        }
    }

    /// <summary>It floats beside the hero, who would be hidden below it.</summary>
    static void Umbrella(ShapeKit kit)
    {
        const float Aside = 0.72f;
        // The clip swings everything around this point, near the handle, and not around the hero.
        kit.Part("all", Aside, -0.7f, 0);
        Put(kit.Limb(Navy, 6, (0.2f, -0.42f, 0, 0.045f), (0.1f, -0.56f, 0, 0.045f), (0, -0.4f, 0, 0.045f), (0, 0.66f, 0, 0.04f)));
        Put(kit.Lathe(Cyan, 8, (0, 0.26f), (0.5f, 0.2f), (0.4f, 0.41f), (0.24f, 0.5f)).Facets());
        Put(kit.Lathe(White, 8, (0.25f, 0.495f), (0, 0.57f)).Facets().Line(0));

        // Tilts and moves stick, canopy and cap alike; a piece that skips this would come apart
        // from the others.
        static void Put(Solid solid) => solid.Turn(0, 0, -32).At(Aside + 0.2f, -0.5f, 0);
    }

    static void Snores(ShapeKit kit)
    {
        kit.Part("all");
        foreach (var (size, x, y) in new[] { (0.13f, -0.1f, 0.1f), (0.19f, 0.26f, 0.42f) })
            kit.Tube(White, 6, (-size, size, 0, 0.05f), (size, size, 0, 0.05f), (-size, -size, 0, 0.05f), (size, -size, 0, 0.05f))
                .Turn(-50, 0, 0).At(x, y, 0).Glow(0.2f);
    }
}
