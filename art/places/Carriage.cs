/*
 * Builds the inside of a railway carriage, the land that runs past it, and the engine and
 * carriages seen from outside. Each method fills the ShapeKit it is given and none calls another,
 * so a caller picks the pieces it needs. The inside is laid out around HalfWidth. Movement comes
 * from LandClips, which finds its target by the part name that Land sets.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Joinery;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The Night Train: a carriage from within, the land outside, and engine and carriages for the mode's window.</summary>
static class Carriage
{
    const float HalfWidth = 3.9f, LandStep = 8;
    const uint Panel = 0x4C3C98, PanelLight = 0x7C68CC, Plush = 0x1F8F86, PlushLight = 0x4FD0B8;

    /// <summary>
    /// Moves the part by exactly one LandStep. Land repeats itself at that distance, so the jump
    /// back to the start can't be seen.
    /// </summary>
    public static Dictionary<string, Clip> LandClips => new() { ["idle"] = Tram.Passing("land", 0.8f, 0, LandStep) };

    public static void Floor(ShapeKit kit)
    {
        var random = Begin(kit, 9);
        kit.Box(HalfWidth * 2, 0.1f, 21.4f, 0.01f, 0x4C6088).At(0, -0.1f, 0.3f);
        // Twelve lanes of 3.9 / 6 = 0.65 fill the full width of 7.8. Boards are 0.05 narrower and
        // 0.06 shorter than their step, and the dark box beneath shows in the gaps.
        for (int lane = 0; lane < 12; lane++)
            for (int i = 0; i < 5; i++)
            {
                // Drawn once, outside the lambda, so a board has a single tint however often Paint
                // asks for it.
                var paint = Mix(0x7C98C0, 0x90AACC, random.NextSingle());
                Patch(kit, 0, HalfWidth / 6 - 0.05f, 4.22f, 0).Paint((_, _) => paint)
                    .At((lane - 5.5f) * HalfWidth / 6, 0, i * 4.28f - 8.26f);
            }
        Patch(kit, 0xDCCB9A, 3.2f, 21.2f).At(0, 0, 0.3f);
        Patch(kit, 0x4F78B0, 2.9f, 21.2f, 2).At(0, 0, 0.3f);
        for (int i = 0; i < 7; i++) Star(kit, 0x7CA0D0, 0.6f, 0.01f).Turn(-90, 0, 0).At(0, 0.03f, i * 3 - 8.6f);
    }

    public static void Walls(ShapeKit kit)
    {
        // The inner face lies at HalfWidth and the top at 0.95. The posts carry the rail from
        // there up to 2, which leaves openings through which the land is seen.
        kit.Box(0.36f, 2, 21.6f, 0.06f, Panel).Fade(PanelLight).At(HalfWidth + 0.18f, -0.05f, 0.2f).Mirror();
        kit.Box(0.2f, 0.16f, 21.6f, 0.05f, Brass).At(HalfWidth + 0.18f, 2, 0.2f).Mirror();
        for (int i = 0; i < 8; i++)
        {
            float z = i * 3 - 10.1f;
            kit.Box(0.3f, 1.1f, 0.4f, 0.05f, PanelLight).At(HalfWidth + 0.18f, 1.45f, z).Mirror();
            kit.Ball(0.2f, 8, Lit).Glow().At(HalfWidth - 0.08f, 1.65f, z).Line(0.5f).Mirror();
        }
        // Its top is only at 0.55, well below the rail of the side walls.
        kit.Box(HalfWidth * 2 + 0.7f, 1.6f, 0.36f, 0.06f, Panel).Fade(PanelLight).At(0, -0.25f, 11.1f);
    }

    /// <summary>The front wall, and the roof of the carriage beyond it.</summary>
    public static void Front(ShapeKit kit)
    {
        EndWall(kit, HalfWidth + 0.36f, 3.3f, Panel, PanelLight, Brass);
        Window(kit, -2.8f, 1.9f, 1.1f, 0.9f, Brass, Lit);
        Clock(kit, 2.8f, 2.1f, 0.5f, Brass);
        // Reaches from z = -1.4 back to -13.4, behind the wall, which is 0.8 thick. Its top at 3.2
        // carries the star.
        kit.Box(HalfWidth * 2 + 0.7f, 4, 12, 0.5f, Navy).Fade(0x4A5CA0).At(0, 1.2f, -7.4f);
        Star(kit, Yellow, 1, 0.05f).Glow(0.6f).Turn(-90, 0, 0).At(0, 3.22f, -3.6f).Line(0);
    }

    public static void Land(ShapeKit kit)
    {
        kit.Creases = 0;
        // Ground and track bed have a part of their own, so that the clip leaves them still while
        // the land moves.
        kit.Part("ground");
        kit.Box(40, 0.1f, 70, 0.01f, 0x2C6868).At(0, -1.7f, 0).Line(0);
        kit.Box(10.6f, 0.1f, 70, 0.01f, 0x4C5580).At(0, -1.6f, 0).Line(0);
        kit.Part("land");
        for (int i = -4; i < 2; i++)
        {
            float z = i * LandStep;
            // Four sleepers 2 apart fill one step of 8, so the row runs on evenly into the next
            // step.
            for (int sleeper = 0; sleeper < 4; sleeper++) Patch(kit, 0x7A5A58, 9.8f, 0.6f).At(0, -1.52f, z + sleeper * 2).Line(0);
            foreach (int side in Sides)
            {
                kit.Cylinder(1, 0.05f, 2.8f, 0.05f, 7, Leaf).Fade(0x58B878).At(side * 6.5f, -1.6f, z + side * 2).Line(0.5f);
                kit.Ball(0.5f, 6, Leaf).At(side * 5.7f, -1.5f, z - side * 1.6f).Line(0.5f);
            }
        }
    }

    /// <summary>Two benches back to back.</summary>
    public static void Seats(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        kit.Box(1.2f, 0.3f, 1.5f, 0.04f, Wood).At(0, 0.15f, 0);
        kit.Box(1.2f, 0.28f, 1.6f, 0.12f, Plush).Fade(PlushLight).At(0, 0.42f, 0);
        // Stands in the middle of a cushion 1.6 deep, which leaves 0.62 of seat on either side.
        kit.Box(1.2f, 0.8f, 0.36f, 0.14f, Plush).Fade(PlushLight).At(0, 0.85f, 0);
        // A little deeper than the backrest, 0.4 against 0.36, so the cloth shows on both faces.
        kit.Box(0.6f, 0.3f, 0.4f, 0.05f, Paper).At(0, 1.13f, 0).Line(0);
    }

    public static void Outside(ShapeKit kit, uint color)
    {
        kit.Box(2.3f, 1.6f, 4.6f, 0.12f, color).Fade(Skin.Mix(color, White, 0.25f)).At(0, 1.1f, 0);
        kit.Box(2.55f, 0.5f, 4.5f, 0.24f, Navy).Fade(color).At(0, 2.05f, -0.05f);
        kit.Box(1.3f, 0.3f, 3.9f, 0.12f, color).At(0, 2.35f, -0.05f);
        for (int i = -2; i <= 2; i++) kit.Box(0.3f, 0.08f, 0.5f, 0.03f, Lit).Glow().At(0.92f, 2.31f, i * 0.8f).Line(0.4f).Mirror();
        // The loop sets the wheels front and back and Mirror sets them left and right, four in
        // all. The two windows both belong to the +z end, where side only moves them sideways.
        foreach (int side in Sides)
        {
            Star(kit, Yellow, 0.36f, 0.05f).Glow(0.6f).Turn(-90, 0, 0).At(0, 2.52f, side * 1.5f).Line(0);
            Label(kit, Lit, 0.5f, 0.6f).Glow().At(side * 0.72f, 1.25f, 2.31f).Line(0.5f);
            kit.Box(0.25f, 0.6f, 0.9f, 0.1f, Dark).At(1.05f, 0.25f, side * 1.5f).Mirror();
        }
        Label(kit, Navy, 0.6f, 1.2f).At(0, 0.98f, 2.31f);
        kit.Box(0.4f, 0.2f, 0.7f, 0.05f, Dark).At(0, 0.4f, 2.6f);
    }

    public static void Engine(ShapeKit kit)
    {
        kit.Box(2.3f, 0.4f, 4.8f, 0.08f, Cherry).At(0, 0.5f, 0);
        // The boiler points to -z and the cab stands at +z, so the engine's front is at -z.
        Round(kit, 0x2C48B0, 0.9f, 3).Fade(0x5A8CF5).Gloss().At(0, 1.4f, -0.8f);
        foreach (float z in new[] { -1.2f, -0.3f }) Round(kit, Yellow, 0.94f, 0.16f).At(0, 1.4f, z).Line(0);
        kit.Lathe(Navy, 10, (0.3f, 0), (0.3f, 0.4f), (0.55f, 0.8f), (0.45f, 0.95f), (0, 0.7f)).At(0, 2.1f, -1.7f);
        kit.Box(2.2f, 1.9f, 1.7f, 0.1f, 0x2C48B0).Fade(0x5A8CF5).At(0, 1.55f, 1.5f);
        kit.Box(2.55f, 0.35f, 2, 0.16f, Cherry).Fade(CherryLight).At(0, 2.6f, 1.5f);
        Label(kit, Lit, 1.5f, 0.7f).Glow().At(0, 1.7f, 2.36f).Line(0.5f);
        // Each puff is larger, higher and further back than the last: radius 0.34, 0.44, 0.54.
        for (int i = 0; i < 3; i++)
            kit.Ball(0.34f + i * 0.1f, 8, 0xE4DCF4).Fade(White).At(-i * 0.5f, 3.3f + i * 0.2f, -1.6f + i * 0.5f).Line(0.5f);
    }
}
