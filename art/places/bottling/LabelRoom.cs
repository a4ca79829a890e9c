/*
 * Builds the room where labels are made: its floor, the partition across it, the turning roll and
 * the sheep that got the wrong label. Label is the shared piece. It draws one of six pictures flat
 * at the origin and hands each solid to the caller's put, which lays it along the tape in Floor or
 * stands it up round the roll in Roll. The bottle picture is a method of its own because
 * Mislabelled uses it too.
 */
using System.Numerics;
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Where Bitterpill's bottles get their labels, most of which show something else.</summary>
static class LabelRoom
{
    const uint Tape = 0xA8B4CC, Card = 0xC8D0D8;
    /// <summary>
    /// Floor changes colour 0.4 behind this line, but Partition is built around z = 0 and doesn't
    /// read it, so whoever places the wall must use the same z.
    /// </summary>
    const float WallZ = -1.4f;

    static readonly uint[] inks = [0x3C78B8, 0x2C8C84, 0xB08434, 0x5C64B0];

    /// <summary>The floor of two rooms. An unrolled tape of labels lies across the near one.</summary>
    public static void Floor(ShapeKit kit)
    {
        var random = Begin(kit, 7);
        kit.Box(60, 0.2f, 70, 0.01f, 0x4C5880).At(0, -0.3f, 0);
        // The paint gets a row number, which is turned back into z here: darker tiles beyond -1.8,
        // lighter ones on the near side. Either branch draws one random number.
        Tiles(kit, new(2, 0.8f), 1, 0x6C6CA0, (_, row) => row * 0.8f - HalfLength < WallZ - 0.4f
            ? Mix(0x6C70A8, 0x787CB4, random.NextSingle()) : Mix(0x90A8C8, 0xA0B6D2, random.NextSingle()), 0.025f);
        // Nine points on a sine wave, from z = 0.6 to 9.8. Their distance of at least 1.15 keeps
        // the labels, 0.98 long, from overlapping.
        Vector2[] path = [.. Enumerable.Range(0, 9).Select(i => new Vector2(MathF.Sin(i * 0.62f + 0.9f) * 2.1f, i * 1.15f + 0.6f))];
        Line(kit, Tape, 1.35f, path);
        for (int i = 0; i < path.Length; i++)
        {
            // The direction at a point runs from the one before to the one after. At the ends the
            // point itself stands in for the missing one. For i = 0 that gives about (0.45, 1.15),
            // a turn of 21 degrees.
            var along = path[Math.Min(i + 1, path.Length - 1)] - path[Math.Max(i - 1, 0)];
            float turn = float.RadiansToDegrees(MathF.Atan2(along.X, along.Y));
            // The lambda reads i when it runs, and Label runs it at once. Kept for later, it would
            // see the loop's last value.
            Label(kit, i, 2, solid => solid.Turn(0, turn, 0).At(path[i].X, 0, path[i].Y));
        }
    }

    /// <summary>One label, a metre wide, flat on the ground. No two neighbours say the same.</summary>
    static void Label(ShapeKit kit, int kind, int layer, Action<Solid> put)
    {
        // Ink repeats after 4 and picture after 6, so a whole label comes back only after 12: kind
        // 6 is a fish again, but in the third ink. The kind must not be negative.
        uint ink = inks[kind % inks.Length];
        // A label takes three layers: ink, which shows as a border of 0.07, then card, then the
        // picture.
        put(Patch(kit, ink, 1.06f, 0.98f, layer));
        put(Patch(kit, Card, 0.92f, 0.84f, layer + 1));
        int top = layer + 2;
        switch (kind % 6)
        {
            case 0:         // fish
                put(Disc(kit, ink, 0.24f, top, 14).Scale(1.3f, 1, 0.8f).At(-0.06f, 0, 0));
                // Three corners make the disc a triangle, here the tail and in the next picture
                // the cone. It is shaped and placed within the label first, and put then moves it
                // with the rest.
                put(Disc(kit, ink, 0.2f, top, 3).Scale(0.8f, 1, 1).Turn(0, 90, 0).At(0.27f, 0, 0));
                break;
            case 1:         // ice cream
                put(Disc(kit, ink, 0.2f, top, 14).At(0, 0, -0.17f));
                put(Disc(kit, ink, 0.24f, top, 3).Scale(0.75f, 1, 1.1f).At(0, 0, 0.14f));
                break;
            case 2:         // sun
                put(Disc(kit, ink, 0.16f, top, 14));
                for (int i = 0; i < 8; i++) put(Patch(kit, ink, 0.07f, 0.14f, top).At(0, 0, 0.28f).Turn(0, i * 45, 0));
                break;
            case 3:         // sheep
                put(Disc(kit, ink, 0.22f, top, 9).Scale(1.25f, 1, 0.85f));
                put(Disc(kit, ink, 0.1f, top, 8).At(0.3f, 0, -0.08f));
                foreach (float x in new[] { -0.14f, 0.12f }) put(Patch(kit, ink, 0.07f, 0.18f, top).At(x, 0, 0.24f));
                break;
            case 4:         // question mark
                put(Patch(kit, ink, 0.1f, 0.16f, top).At(0, 0, 0.09f));
                put(Patch(kit, ink, 0.34f, 0.1f, top).At(0, 0, -0.26f));
                put(Patch(kit, ink, 0.1f, 0.24f, top).At(0.14f, 0, -0.14f));
                put(Patch(kit, ink, 0.22f, 0.1f, top).At(0.07f, 0, -0.01f));
                put(Disc(kit, ink, 0.07f, top, 8).At(0, 0, 0.28f));
                break;
            // Only kind 5 in each six shows what is really in the bottle.
            default: Bottle(kit, ink, top, put); break;
        }
    }

    static void Bottle(ShapeKit kit, uint ink, int layer, Action<Solid> put)
    {
        put(Patch(kit, ink, 0.3f, 0.36f, layer).At(0, 0, 0.12f));
        put(Patch(kit, ink, 0.13f, 0.26f, layer).At(0, 0, -0.18f));
    }

    /// <summary>A large roll of labels that turns on a stand.</summary>
    public static void Roll(ShapeKit kit)
    {
        const float Radius = 1.5f, Height = 1.15f;
        // Kinds follow the loop, so the last label meets kind 0. With 8 that is an ice cream
        // beside a fish, but 7 would end on kind 6 and put two fish side by side.
        const int Labels = 8;
        kit.Footprint = 1.7f;
        kit.Part("stand");
        kit.Cylinder(1.66f, 1.6f, 0.16f, 0.04f, 24, Iron);
        kit.Part("roll");
        // The profile starts on top of the stand, at 0.16, and dips by 0.2 inside radius 0.5 to
        // make room for the copper hub.
        kit.Lathe(0xB8C4DC, 28, (0, 0.16f), (Radius, 0.16f), (Radius, Height), (0.5f, Height), (0.5f, Height - 0.2f), (0, Height - 0.2f))
            .Fade(Paper);
        for (int i = 0; i < 5; i++) Hoop(kit, i % 2 == 0 ? 0x8CA0C8u : 0xBCA878u, 0.66f + i * 0.18f, 0.02f, 28).At(0, Height, 0).Line(0);
        kit.Cylinder(0.42f, 0.42f, 0.5f, 0.04f, 14, Bottling.Copper).Fade(Bottling.CopperLight).At(0, Height - 0.3f, 0);
        kit.Box(0.7f, 0.1f, 0.16f, 0.03f, Iron).At(0, Height + 0.22f, 0).Line(0.5f);
        // Turning 90 degrees round x stands the label up with its layers stacked outwards. Then it
        // moves out to the surface, at half the roll's height, and goes round in steps of 45
        // degrees.
        for (int i = 0; i < Labels; i++)
            Label(kit, i, 1, solid => solid.Scale(0.92f, 1, 0.86f).Turn(90, 0, 0).At(0, 0.66f, Radius)
                .Turn(0, i * 360f / Labels, 0).Line(0));
    }

    /// <summary>
    /// Both clips turn the part "roll" alone, so the stand keeps still. They differ only in the
    /// time, 16 against 2.4.
    /// </summary>
    public static readonly Dictionary<string, Clip> RollClips = new()
    {
        ["idle"] = Joinery.Turning("roll", 16, 1, 0),
        ["hurried"] = Joinery.Turning("roll", 2.4f, 1, 0),
    };

    /// <summary>The wall between the rooms, in three pieces. It is low, so that one sees who waits behind it.</summary>
    public static void Partition(ShapeKit kit)
    {
        // The middle piece ends at ±2 and the outer ones begin at ±4.7. The posts hide those ends
        // and leave two passages about 2.3 wide.
        Piece(0, 4);
        foreach (int side in Sides)
        {
            Piece(side * 5.25f, 1.1f);
            foreach (float x in new[] { 1.98f, 4.72f })
            {
                kit.Box(0.42f, 1.5f, 0.62f, 0.07f, Bottling.Copper).Fade(Bottling.CopperLight).Gloss().At(side * x, 0.75f, 0);
                kit.Ball(0.2f, 10, 0xFFE08A).Glow(0.7f).At(side * x, 1.62f, 0).Line(0.6f);
            }
        }

        void Piece(float x, float width)
        {
            kit.Box(width, 1, 0.46f, 0.05f, 0x2C6460).Fade(0x4C9484).At(x, 0.5f, 0);
            kit.Box(width, 0.16f, 0.62f, 0.05f, WoodLight).At(x, 1.06f, 0);
        }
    }

    /// <summary>The sheep from Lighthouse Hill, with the label of a bottle on her.</summary>
    public static void Mislabelled(ShapeKit kit)
    {
        HillProps.Sheep(kit);
        // The sheep has to be built first, since the label hangs on her part "body" and moves
        // along with it.
        kit.Part("label", on: "body");
        // Layers 1, 3 and 5 skip one in between, and Put stretches heights by 1.5, which holds the
        // sheets further apart than on the floor.
        Put(Patch(kit, inks[0], 0.62f, 0.72f, 1));
        Put(Patch(kit, Paper, 0.52f, 0.62f, 3));
        Bottle(kit, inks[0], 5, Put);

        void Put(Solid solid) => solid.Scale(1, 1.5f, 0.95f).Turn(14, 0, 0).At(0, 1.22f, -0.02f).Line(0);
    }
}
