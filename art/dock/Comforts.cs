/*
 * Models the small furnishings of the dock, one builder method per model, each adding solids to
 * the ShapeKit it is given. The builders share colours and imported helpers such as Rod and Round,
 * but no state, so they can run in any order. Inside a builder order does matter: a call to Part
 * opens a named part, and the solids made after it belong to that part.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Joinery;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The dock's toaster, pennants, seats, jam jar and practice dummy.</summary>
static class Comforts
{
    const uint Toast = 0xD98A3A, Crumb = 0xF8D08A, Straw = 0xE8C060;

    /// <summary>A toaster as big as a cupboard. Its part "heap" is the toasties that are ready.</summary>
    public static void ToastieMaker(ShapeKit kit)
    {
        kit.Footprint = 1.1f;
        kit.Box(1.9f, 0.16f, 1.25f, 0.05f, Dark).At(0, 0.1f, 0);
        kit.Box(1.8f, 1.35f, 1.15f, 0.3f, Cherry).Fade(CherryLight).Gloss().At(0, 0.82f, 0);
        foreach (int side in Sides) kit.Box(1.3f, 0.08f, 0.24f, 0.03f, 0xFF9A2E).Glow(0.8f).At(0, 1.48f, side * 0.2f).Line(0.5f);
        Round(kit, Chrome, 0.26f, 0.16f).At(-0.35f, 0.7f, 0.6f);
        Label(kit, Dark, 0.06f, 0.3f).At(-0.35f, 0.74f, 0.68f);
        kit.Ball(0.1f, 6, GreenLight).Glow().At(0.4f, 0.7f, 0.58f);
        kit.Box(0.36f, 0.14f, 0.4f, 0.05f, Dark).At(1, 1.05f, 0);
        // Keep the slices and the steam after this call and the toaster before it, so that the
        // heap stays a part of its own. Positions are still those of the whole model, not offsets
        // from the 1.4 given here.
        kit.Part("heap", 0, 1.4f, 0);
        foreach (int side in Sides)
        {
            // Side 1 gives a slice at y 1.75 and side -1 one at 1.95, tilted opposite ways. Their
            // lower edges, near 1.28 and 1.48, both end below the toaster's top at 1.495, so they
            // seem to stand in the glowing slots, which have the same z.
            kit.Box(1.1f, 0.95f, 0.17f, 0.08f, Toast).Turn(0, 0, side * 6).At(0, 1.85f - side * 0.1f, side * 0.2f);
            Label(kit, Crumb, 0.84f, 0.66f).Turn(0, 0, side * 6).At(0, 1.87f - side * 0.1f, side * 0.2f + 0.08f);
        }
        Puffs(kit, White, 0.16f, 0, 1.7f, -0.4f, spacing: 0.4f);
    }

    public static void Toastie(ShapeKit kit)
    {
        (float, float)[] half = [(-0.3f, -0.2f), (0.3f, -0.2f), (0, 0.3f)];
        kit.Slab(Toast, 0.1f, 0.03f, half).At(0, 0.25f, 0);
        // Scaled by 1.15, the filling's corner at 0.3 moves to 0.345 and peeps out between the two
        // breads.
        kit.Slab(Yellow, 0.06f, 0.02f, half).Scale(1.15f, 1, 1.15f).At(0, 0.31f, 0).Line(0.4f);
        kit.Slab(Crumb, 0.1f, 0.03f, half).At(0, 0.41f, 0);
    }

    /// <summary>Across the whole square.</summary>
    public static void Pennants(ShapeKit kit) => Bunting(kit, half: 6.4f, y: 2.7f, z: 0, count: 22);

    /// <summary>
    /// Uses the same Bunting helper as Pennants, so a change there alters both.
    /// </summary>
    public static void FewPennants(ShapeKit kit) => Bunting(kit, half: 0.8f, y: 1, z: 0, count: 4);

    public static void Deckchair(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        // Five strips of 0.19 lie edge to edge, 0.95 in all, between the rods at 0.52 on either
        // side. In C# -1 % 2 is -1, so the test against 0 also keeps the stripes alternating left
        // of the middle.
        for (int i = -2; i <= 2; i++)
        {
            uint stripe = i % 2 == 0 ? Cherry : White;
            kit.Box(0.19f, 1.1f, 0.05f, 0.01f, stripe).Turn(-38, 0, 0).At(i * 0.19f, 0.72f, -0.33f).Line(0.3f);
            kit.Box(0.19f, 0.05f, 0.7f, 0.01f, stripe).Turn(-12, 0, 0).At(i * 0.19f, 0.35f, 0.34f).Line(0.3f);
        }
        // Seen from the side, this rod and the next cross at a height of about 0.25; Mirror
        // supplies the other side's pair.
        Rod(kit, WoodLight, 0.05f, (0.52f, 0, 0.3f), (0.52f, 1.2f, -0.72f)).Mirror();
        Rod(kit, WoodLight, 0.05f, (0.52f, 0, -0.7f), (0.52f, 0.46f, 0.72f)).Mirror();
    }

    public static void JamJar(ShapeKit kit)
    {
        kit.Part("jar");
        kit.Lathe(0xB41C46, 14, (0, 0), (0.44f, 0), (0.52f, 0.12f), (0.52f, 0.72f), (0.4f, 0.9f), (0, 0.9f)).Fade(0xFF5A6A).Gloss();
        kit.Lathe(White, 10, (0.58f, 0.78f), (0.42f, 0.94f), (0.44f, 1.08f), (0, 1.14f));
        kit.Cylinder(0.45f, 0.45f, 0.07f, 0.02f, 10, Green).At(0, 0.92f, 0).Line(0.4f);
        // The glass has a radius of 0.52 here, so the label sits at its surface and the star 0.04
        // further out.
        Round(kit, 0xFFF4E0, 0.27f, 0.08f).At(0, 0.4f, 0.5f).Line(0.4f);
        Star(kit, Gold, 0.2f).At(0, 0.4f, 0.54f).Line(0);
    }

    public static void Stool(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        kit.Cylinder(0.66f, 0.66f, 0.14f, 0.04f, 12, Wood).Fade(WoodLight).At(0, 0.48f, 0);
        // Legs stand at 60, 180 and 300 degrees, and their tops at 0.5 end inside the seat, which
        // starts at 0.48.
        for (int i = 0; i < 3; i++) Rod(kit, Wood, 0.07f, (0, 0, 0.55f), (0, 0.5f, 0.38f)).Turn(0, i * 120 + 60, 0);
    }

    /// <summary>Straw on a pole, with a target on chest and back.</summary>
    public static void Dummy(ShapeKit kit)
    {
        kit.Footprint = 0.6f;
        kit.Cylinder(0.45f, 0.35f, 0.14f, 0.04f, 10, Wood);
        kit.Part("body");
        Rod(kit, Wood, 0.07f, (0, 0, 0), (0, 1.3f, 0));
        Rod(kit, Straw, 0.11f, (-0.75f, 1.2f, 0), (0.75f, 1.2f, 0));
        kit.Ball(0.44f, 10, 0xC89A48).Scale(1, 1.1f, 0.8f).Fade(Straw).At(0, 0.95f, 0);
        kit.Ball(0.3f, 10, Cardboard).Fade(Crumb).At(0, 1.62f, 0);
        kit.Ball(0.05f, 6, Dark).At(0.11f, 1.72f, 0.26f).Line(0).Mirror();
        // Rings have radii 0.32, 0.21 and 0.10, and each is 0.03 thicker than the one before, so
        // the smaller ones show in front. The sign of side flips both tilt and z, for chest and
        // back.
        foreach (int side in Sides)
            for (int ring = 0; ring < 3; ring++)
                Round(kit, ring == 1 ? White : Red, 0.32f - ring * 0.11f, 0.08f + ring * 0.03f)
                    .Turn(-14 * side, 0, 0).At(0, 1, 0.34f * side).Line(0);
    }
}
