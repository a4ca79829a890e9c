/*
 * Holds the colours, door measures and ready-made pieces that the stages share. Methods add solids
 * to the ShapeKit they are given; Hoop also returns its solid, so that a caller can go on placing
 * it. The doorway constants shape the opening in EndWall, and whatever is made to fill that
 * opening must use them too.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Parts that many places share, such as doorways, windows and clocks.</summary>
static class Fittings
{
    public const uint Iron = 0x3B4566, Brass = 0xE2B04A, Wood = 0xB9804E, WoodLight = 0xDDA768, Paper = 0xF4F1E6, Glass = 0xA8E4F5, Leaf =
        0x1F8F6B, LeafLight = 0x7FD858;

    /// <summary>Half the width of a doorway, and its height.</summary>
    public const float HalfDoorWidth = 1.3f, DoorHeight = 2.7f;

    /// <summary>The wall at the far end of a stage, its face at z = 0, with a doorway in its middle.</summary>
    public static void EndWall(ShapeKit kit, float halfWidth, float height, uint color, uint top, uint frame)
    {
        // Each side runs from the doorway to halfWidth. With 4.26 the box is 2.96 wide around
        // 2.78, so it spans 1.3 to 4.26. The wall must be wider and higher than the doorway, or
        // these sizes turn negative.
        kit.Box(halfWidth - HalfDoorWidth, height, 0.8f, 0.04f, color).Fade(top)
            .At((halfWidth + HalfDoorWidth) / 2, height / 2, -0.4f).Mirror();
        // Overlaps the side pieces by 0.05 and is slightly thinner, so their faces don't lie in
        // one plane and flicker.
        kit.Box(HalfDoorWidth * 2 + 0.1f, height - DoorHeight, 0.78f, 0.02f, top).At(0, (height + DoorHeight) / 2, -0.4f).Line(0);
        kit.Box(0.3f, DoorHeight, 0.4f, 0.06f, frame).At(HalfDoorWidth + 0.1f, DoorHeight / 2, 0.05f).Mirror();
        kit.Box(HalfDoorWidth * 2 + 0.7f, 0.32f, 0.5f, 0.07f, frame).At(0, DoorHeight + 0.1f, 0.05f);
    }

    public static void Window(ShapeKit kit, float x, float y, float width, float height, uint frame, uint pane = Glass)
    {
        // Frame, pane and bars come forward in turn, with fronts at 0.08, 0.1 and 0.13, so each
        // shows before the last.
        kit.Box(width + 0.2f, height + 0.2f, 0.12f, 0.04f, frame).At(x, y, 0.02f);
        kit.Box(width, height, 0.1f, 0.01f, pane).Fade(0xF0FCFF).Glow(0.35f).At(x, y, 0.05f).Line(0);
        kit.Box(0.07f, height, 0.1f, 0.01f, frame).At(x, y, 0.08f).Line(0);
        kit.Box(width, 0.07f, 0.1f, 0.01f, frame).At(x, y + height * 0.12f, 0.08f).Line(0);
        kit.Box(width + 0.4f, 0.1f, 0.3f, 0.03f, frame).At(x, y - height / 2 - 0.12f, 0.1f);
    }

    /// <summary>Every clock in town stopped at 6:59.</summary>
    public static void Clock(ShapeKit kit, float x, float y, float radius, uint rim)
    {
        Put(kit.Cylinder(radius, radius, 0.2f, 0.05f, 22, rim).Turn(90, 0, 0));
        Put(kit.Cylinder(radius * 0.82f, radius * 0.82f, 0.22f, 0.01f, 22, Paper).Glow(0.25f).Turn(90, 0, 0).Line(0));
        // Angles run against the clock. The long hand at 6 degrees is one minute before twelve,
        // and the short one at 150 points to seven. The hand is moved out before it turns, so it
        // swings around the clock's middle, and 0.42 instead of half leaves a short tail behind
        // it.
        foreach (var (length, degrees) in new[] { (0.72f, 6), (0.5f, 150) })
            Put(kit.Box(0.08f, radius * length, 0.04f, 0.01f, Dark).At(0, radius * length * 0.42f, 0.24f).Turn(0, 0, degrees).Line(0));

        void Put(Solid solid) => solid.Turn(-18, 0, 0).At(x, y, 0.14f);
    }

    /// <summary>A ring that lies flat around the origin.</summary>
    public static Solid Hoop(ShapeKit kit, uint color, float radius, float thick, int around = 16) => kit.Lathe(color, around,
        (radius, -thick), (radius + thick * 0.87f, -thick / 2),
        (radius + thick * 0.87f, thick / 2), (radius, thick), (radius - thick * 0.87f, thick / 2),
        (radius - thick * 0.87f, -thick / 2), (radius, -thick));

    public static void PottedPlant(ShapeKit kit)
    {
        kit.Footprint = 0.45f;
        kit.Lathe(0xC9714E, 12, (0, 0), (0.25f, 0), (0.34f, 0.44f),
            (0.39f, 0.45f), (0.39f, 0.56f), (0.3f, 0.56f), (0, 0.5f)).Fade(0xE8936A);
        // A leaf is lifted until its lower tip is near the origin, tilted around that tip, and
        // only then set into the pot. The first stands almost upright; the rest lean 52 and 30
        // degrees by turns, 60 degrees apart.
        for (int i = 0; i < 7; i++)
            kit.Ball(0.42f, 8, Leaf).Scale(0.42f, 1, 0.14f).Fade(LeafLight)
                .At(0, 0.4f, 0).Turn(i == 0 ? 5 : 30 + i % 2 * 22, i * 60, 0).At(0, 0.52f, 0)
                .Sway(0.6f, 1.6f);
    }

    public static void Bench(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        for (int i = 0; i < 3; i++) kit.Box(1.7f, 0.07f, 0.17f, 0.025f, WoodLight).At(0, 0.48f, 0.2f - i * 0.2f);
        for (int i = 0; i < 2; i++) kit.Box(1.7f, 0.17f, 0.07f, 0.025f, WoodLight).At(0, 0.72f + i * 0.22f, -0.33f - i * 0.04f);
        kit.Tube(Iron, 6, (0.7f, 0, 0.26f, 0.05f), (0.7f, 0.66f, 0.26f, 0.05f), (0.7f, 0.68f, -0.36f, 0.05f)).Mirror();
        kit.Tube(Iron, 6, (0.7f, 0, -0.32f, 0.05f), (0.7f, 1.02f, -0.44f, 0.05f)).Mirror();
    }
}
