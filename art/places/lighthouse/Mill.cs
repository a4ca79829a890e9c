/*
 * Builds the mill, its wheel with a running sheep, and the sign, wall, lavender and haystacks
 * around it. The wheel is split into named parts: the frame stands still, while WheelClips turns
 * the rim, lifts the runner and swings its legs in one shared rhythm. Wheel opens the first two
 * parts and then hands over to Runner, which opens the rest. The sign is laid out flat around its
 * own centre and tilted piece by piece at the end.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The mill on the brook. A sheep runs in its wheel.</summary>
static class Mill
{
    const uint Thatch = 0xC08A48, ThatchLight = 0xF0C878;

    /// <summary>Seen from its gable, which lies at z = 0; the house goes back from there.</summary>
    public static void House(ShapeKit kit)
    {
        const float HalfWidth = 1.45f, Height = 1.9f, Depth = 4.2f;
        kit.Box(HalfWidth * 2, Height, Depth, 0.06f, 0xC4CCDC).Fade(Paper).At(0, Height / 2, -Depth / 2);
        kit.Plate(Paper, Depth - 0.1f, (-HalfWidth, 0), (HalfWidth, 0), (0, 1.15f)).At(0, Height, -Depth / 2);
        // The strips climb 0.35 for 0.45 inwards, a slope of about 38 degrees, which is why they
        // are turned by 38. Changing one of the three numbers opens steps in the roof. Higher
        // strips are slightly shorter, so their ends don't coincide.
        foreach (int side in Sides)
            for (int i = 0; i < 4; i++)
                kit.Box(0.62f, 0.24f, Depth + 0.5f - i * 0.06f, 0.08f, Thatch).Fade(ThatchLight)
                    .Turn(0, 0, side * -38).At(side * (1.62f - i * 0.45f), Height - 0.06f + i * 0.35f, -Depth / 2);
        kit.Box(0.5f, 0.24f, Depth + 0.6f, 0.1f, Blue).At(0, Height + 1.28f, -Depth / 2);
        Window(kit, 0, 1.95f, 0.7f, 0.6f, Blue, 0xFFE08A);
    }

    /// <summary>Turns about its middle, at the origin.</summary>
    public static void Wheel(ShapeKit kit)
    {
        const float Radius = 1.5f;
        kit.Part("frame");
        kit.Tube(Wood, 6, (0, 0, -0.6f, 0.14f), (0, 0, 0.1f, 0.14f));
        kit.Part("wheel");
        foreach (float z in new[] { -0.42f, 0.42f })
            Hoop(kit, Wood, Radius, 0.12f, 24).Turn(90, 0, 0).Fade(WoodLight).At(0, 0, z);
        // Moved to the rim first and turned afterwards, so the turn carries the boards around the
        // axle: 12 times 30 degrees closes the circle.
        for (int i = 0; i < 12; i++)
            kit.Box(0.5f, 0.1f, 0.86f, 0.03f, i % 2 == 0 ? Blue : Paper).At(0, Radius, 0).Turn(0, 0, i * 30).Line(0.6f);
        // Three bars as long as the diameter make six spokes. They lie only at the back, z =
        // -0.45, and leave the front open to show the sheep.
        for (int i = 0; i < 3; i++) kit.Box(0.16f, Radius * 2, 0.12f, 0.03f, WoodLight).Turn(0, 0, i * 60).At(0, 0, -0.45f).Line(0.6f);
        Runner(kit);
    }

    /// <summary>The sheep that runs in the wheel.</summary>
    static void Runner(ShapeKit kit)
    {
        const float Floor = -1.36f;
        // The point given to the part is the top of the leg, so the leg swings from the hip.
        foreach (var (name, x) in new[] { ("front", 0.3f), ("back", -0.3f) })
        {
            kit.Part(name, x, Floor + 0.5f, 0);
            kit.Tube(Navy, 6, (x, Floor + 0.5f, 0.16f, 0.09f), (x, Floor + 0.06f, 0.16f, 0.08f));
        }
        kit.Part("runner", 0, Floor + 0.5f, 0);
        kit.Blob(0.48f, 12, 0xD4DCE8, 0.1f, 2).Scale(1.2f, 0.9f, 0.85f).Fade(White).At(0, Floor + 0.78f, 0);
        kit.Ball(0.24f, 10, Navy).Scale(1.2f, 1, 0.9f).Fade(0x4A5C9C).At(0.66f, Floor + 1.02f, 0.06f);
        kit.Ball(0.2f, 8, White).At(0.5f, Floor + 1.24f, 0.04f).Line(0.5f);
        kit.Ball(0.08f, 6, White).At(0.74f, Floor + 1.14f, 0.24f).Line(0.3f);
        kit.Ball(0.04f, 5, Pupil).At(0.78f, Floor + 1.15f, 0.3f).Line(0);
    }

    /// <summary>
    /// The wheel makes one linear turn, with its 360 key just short of the loop's end, where the
    /// pose equals the start. The 16 keys of the runner are 0.25 apart and end at 3.75; as their
    /// number is even, the alternation carries on across the restart. Front and back legs get
    /// opposite signs and so swing against each other.
    /// </summary>
    public static readonly Dictionary<string, Clip> WheelClips = new()
    {
        ["idle"] = new Clip(4, loops: true)
            .Turn("wheel", (0, 0, 0, 0, Ease.Linear), (3.9999f, 0, 0, 360, Ease.Linear))
            .Move("runner", [.. Enumerable.Range(0, 16).Select(i => new Key(i * 0.25f, 0, i % 2 * 0.07f, 0))])
            .Turn("front", [.. Enumerable.Range(0, 16).Select(i => new Key(i * 0.25f, 0, 0, Sides[i % 2] * 38))])
            .Turn("back", [.. Enumerable.Range(0, 16).Select(i => new Key(i * 0.25f, 0, 0, Sides[i % 2] * -38))]),
    };

    /// <summary>A sheep, and an arrow onto its back: that is how one crosses here.</summary>
    public static void CrossingSign(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Tube(Iron, 6, (0, 0, 0, 0.07f), (0, 0.9f, 0, 0.07f));
        Put(kit.Box(1.5f, 1.5f, 0.12f, 0.1f, Blue));
        Put(Joinery.Label(kit, Paper, 1.25f, 1.25f).At(0, 0, 0.06f));
        Put(kit.Ball(0.3f, 9, Navy).Scale(1.25f, 0.75f, 0.1f).At(-0.06f, -0.25f, 0.1f).Line(0));
        Put(kit.Ball(0.14f, 8, Navy).Scale(1.2f, 1, 0.2f).At(0.4f, -0.14f, 0.1f).Line(0));
        foreach (float x in new[] { -0.26f, 0.14f }) Put(Joinery.Label(kit, Navy, 0.1f, 0.2f).At(x, -0.5f, 0.1f));
        // The arrow's tip is its origin, placed at 0.02, just above the sheep's back at about
        // -0.03.
        Put(kit.Plate(Blue, 0.05f, (0, 0), (0.3f, 0.26f), (0.12f, 0.26f), (0.12f, 0.55f), (-0.12f, 0.55f), (-0.12f, 0.26f), (-0.3f, 0.26f))
            .At(-0.06f, 0.02f, 0.1f).Line(0));

        void Put(Solid solid) => solid.Turn(-24, 0, 0).At(0, 1.35f, 0.02f);
    }

    /// <summary>The upper end of the meadow: a dry wall with a gap for the gate, and hay behind it.</summary>
    public static void FieldWall(ShapeKit kit)
    {
        // Pairs of i share a distance, one stone on either side. Stones 0.78 wide at steps of 0.74
        // overlap slightly, and the upper row is shifted by 0.3 to break the joints. The sign
        // multiplies the whole sum, so that shift goes outwards on both sides.
        for (int i = 0; i < 22; i++)
            for (int row = 0; row < 2; row++)
                kit.Box(0.78f, 0.5f, 0.7f, 0.12f, LighthouseHill.Granite).Fade(LighthouseHill.GraniteLight)
                    .At((1.95f + i / 2 * 0.74f + row * 0.3f) * Sides[i % 2], 0.25f + row * 0.44f, -0.35f).Line(0.6f);
        // Posts and lintel are measured from the shared door size, and the lintel reaches 0.06
        // below the posts' tops so no gap shows.
        kit.Box(0.34f, DoorHeight, 0.5f, 0.06f, Paper).At(HalfDoorWidth + 0.12f, DoorHeight / 2, 0).Mirror();
        kit.Box(HalfDoorWidth * 2 + 0.8f, 0.36f, 0.5f, 0.07f, Blue).At(0, DoorHeight + 0.12f, 0);
        foreach (var (x, size) in new[] { (-3.9f, 1.3f), (4.8f, 1.5f), (7.6f, 1.2f) }) Haystack(kit, size, x, -2.3f);
    }

    /// <summary>The miller grows it between the brook and the wall. The sheep sleep well.</summary>
    public static void Lavender(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        kit.Creases = 0;
        kit.Blob(0.36f, 9, 0x3C7C84, 0.1f, 3).Scale(1.1f, 0.7f, 1).Fade(0x6CA8A0).At(0, 0.2f, 0);
        for (int i = 0; i < 9; i++)
        {
            // The first spike stands upright in the middle; the other eight lean by 20 degrees and
            // are spread 45 apart.
            float lean = i == 0 ? 0 : 20;
            kit.Ball(0.1f, 6, 0x6C50C0).Scale(0.8f, 2.4f, 0.8f).Fade(0xB49CF4).At(0, 0.68f, 0).Turn(lean, i * 45, 0).Line(0.4f);
        }
    }

    public static void Haystack(ShapeKit kit, float size, float x = 0, float z = 0) =>
        kit.Lathe(Thatch, 12, (size, 0), (size * 1.05f, size * 0.5f), (size * 0.5f, size * 1.2f), (0, size * 1.5f))
            .Fade(ThatchLight).At(x, 0, z);
}
