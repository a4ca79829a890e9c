/*
 * Builds the exits of the stages: four kinds of door leaf, the daylight behind them, the marker in
 * front and a plate for the floor. The leaves share the width and height of the doorway from
 * Fittings, so two side by side close it. Marker splits its solids into named parts, and
 * MarkerClips moves one of them.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The way out of a stage. A leaf is half a door around its own middle; two of them slide apart.</summary>
static class Gates
{
    public const uint ExitGreen = 0x5CF29A;

    public static void GlassLeaf(ShapeKit kit)
    {
        kit.Box(HalfDoorWidth, DoorHeight, 0.12f, 0.04f, 0x3FB59A).Fade(0x63D3B4).At(0, DoorHeight / 2, 0);
        kit.Cylinder(0.4f, 0.4f, 0.1f, 0.03f, 16, Paper).Turn(90, 0, 0).At(0, 1.8f, 0);
        kit.Cylinder(0.3f, 0.3f, 0.12f, 0.01f, 16, Glass).Glow(0.3f).Turn(90, 0, 0).At(0, 1.8f, 0).Line(0);
        kit.Box(HalfDoorWidth - 0.2f, 0.45f, 0.16f, 0.02f, 0xC5D2E0).At(0, 0.35f, 0).Line(0.4f);
    }

    public static void IronLeaf(ShapeKit kit)
    {
        // Five bars, 0.27 apart, reach 0.59 to each side and stay within the leaf's 0.65. The
        // spikes start 0.02 below the bar tops, so no gap shows.
        for (int i = -2; i <= 2; i++)
        {
            kit.Tube(Iron, 6, (i * 0.27f, 0.05f, 0, 0.05f), (i * 0.27f, 1.9f, 0, 0.05f));
            kit.Lathe(Brass, 6, (0, 0), (0.1f, 0.1f), (0, 0.32f)).At(i * 0.27f, 1.88f, 0).Line(0.6f);
        }
        foreach (float y in new[] { 0.3f, 1.55f }) kit.Box(HalfDoorWidth, 0.11f, 0.12f, 0.03f, Iron).At(0, y, 0);
        Hoop(kit, Brass, 0.26f, 0.05f).Turn(90, 0, 0).At(0, 0.95f, 0.06f).Line(0.6f);
    }

    public static void PlankLeaf(ShapeKit kit)
    {
        for (int i = 0; i < 4; i++)
            kit.Box(HalfDoorWidth / 4, DoorHeight, 0.12f, 0.03f, i % 2 == 0 ? 0x2E7F8Fu : 0x3793A0u)
                .At((i - 1.5f) * HalfDoorWidth / 4, DoorHeight / 2, 0).Line(0.5f);
        foreach (float y in new[] { 0.4f, 2.2f }) kit.Box(HalfDoorWidth - 0.06f, 0.2f, 0.1f, 0.03f, Paper).At(0, y, 0.07f).Line(0.5f);
        // Two braces cross between the rails. At 31 degrees a length of 2 covers 1.71 in height,
        // where the rails are 1.8 apart, and 1.03 in width, inside the leaf's 1.3.
        foreach (int side in Sides) kit.Box(0.16f, 2f, 0.08f, 0.03f, Paper).Turn(0, 0, 31 * side).At(0, 1.3f, 0.07f).Line(0.5f);
    }

    public static void LiftLeaf(ShapeKit kit)
    {
        kit.Box(HalfDoorWidth, DoorHeight, 0.12f, 0.04f, 0xB98A3C).Fade(0xF0C868).Gloss(0.5f).At(0, DoorHeight / 2, 0);
        // Thicker than the leaf, 0.15 against 0.12, so the panel stands out on both faces.
        kit.Box(HalfDoorWidth - 0.36f, DoorHeight - 0.5f, 0.15f, 0.02f, 0x2F5F66).Fade(0x478488).At(0, DoorHeight / 2, 0).Line(0.4f);
        kit.Plate(Brass, 0.2f, (0, -0.6f), (0.3f, 0), (0, 0.6f), (-0.3f, 0)).At(0, 1.45f, 0).Line(0.4f);
    }

    /// <summary>Daylight behind a door.</summary>
    public static void Doorway(ShapeKit kit)
    {
        kit.Ground = true;
        kit.Creases = 0;
        // Set at the back of the opening, just inside an end wall 0.8 thick, so the wall's sides
        // frame the light.
        kit.Box(HalfDoorWidth * 2, DoorHeight, 0.05f, 0.01f, 0xFFF2B8).Fade(0xFFD27A).Glow(0.8f).At(0, DoorHeight / 2, -0.72f);
        Paving.Patch(kit, 0xFFEFB8, HalfDoorWidth * 2, 0.6f, 5).Glow(0.6f).At(0, 0, -0.45f);
    }

    /// <summary>Where to stand: a ring, and arrows that run towards the door.</summary>
    public static void Marker(ShapeKit kit)
    {
        kit.Ground = true;
        kit.Creases = 0;
        kit.Part("ring");
        Hoop(kit, ExitGreen, 1.25f, 0.07f, 32).Scale(1, 0.3f, 1).Glow(0.8f).At(0, 0.07f, 0);
        kit.Part("arrows");
        // The outline is half an arrow, which Mirror completes. Laid flat by the turn, its tip
        // points to -z, where the door is.
        for (int i = 0; i < 2; i++)
            kit.Plate(ExitGreen, 0.03f, (0, 0.42f), (0.62f, -0.1f), (0.62f, -0.42f), (0, 0.06f))
                .Glow(0.8f).Turn(-90, 0, 0).At(0, 0.08f, 0.3f - i * 0.62f).Mirror();
    }

    /// <summary>
    /// Only the arrows slide, 0.16 to either side of their place, and are furthest towards the door
    /// at half time. The ring is another part and stays still.
    /// </summary>
    public static readonly Dictionary<string, Clip> MarkerClips =
        new() { ["idle"] = new Clip(0.9f, loops: true).Move("arrows", (0, 0, 0, 0.16f), (0.45f, 0, 0, -0.16f)) };

    /// <summary>A plate in the floor that sets something off when the hero stands on it.</summary>
    public static void Plate(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Cylinder(0.9f, 0.82f, 0.08f, 0.02f, 24, Navy);
        kit.Cylinder(0.7f, 0.66f, 0.11f, 0.02f, 24, Yellow).Line(0);
        // The knob's outline starts at 0.1, a little below the yellow disc's top at 0.11, so it
        // sits firmly in it.
        kit.Lathe(Brass, 14, (0, 0.1f), (0.32f, 0.1f), (0.28f, 0.26f), (0.14f, 0.36f), (0.04f, 0.38f), (0.07f, 0.47f), (0, 0.49f))
            .Fade(0xFFF0B8).Gloss();
    }
}
