/*
 * Builds the podium, a swaying street lantern and a stack of parcels, each by its own method on
 * the given ShapeKit. Lantern and LanternClips belong together, since the clip moves the part
 * "lamp" by name. The podium and the parcels have no named parts and no clips. DockArt hands these
 * methods out as sculptures.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The podium, the lantern and the parcels of the dock.</summary>
static class Dock
{
    const uint Iron = 0x3A3668;

    public static void Podium(ShapeKit kit)
    {
        kit.Creases = 0.3f;
        kit.Lathe(0x3A4FA8, 48, (0, 0), (1.62f, 0), (1.66f, 0.05f), (1.62f, 0.14f), (1.52f, 0.17f), (0, 0.17f)).Fade(0x5C74D6);
        // Starts at 0.16, just under the base's top of 0.17, so no gap shows between the layers.
        // The top faces lie at different heights, 0.215 here, 0.226 for the yellow ring and 0.222
        // for the inner disc, so they don't fight for the same pixels.
        kit.Lathe(0x86A4F5, 48, (1.50f, 0.16f), (1.50f, 0.20f), (1.46f, 0.215f), (0, 0.215f)).Line(0);
        kit.Lathe(Yellow, 48, (1.32f, 0.20f), (1.32f, 0.226f), (1.24f, 0.226f), (1.24f, 0.20f)).Line(0);
        kit.Lathe(0x7391EE, 48, (1.24f, 0.19f), (1.24f, 0.222f), (0, 0.222f)).Line(0);
    }

    /// <summary>Post with an arm and a lantern that sways on it.</summary>
    public static void Lantern(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Part("post");
        kit.Cylinder(0.22f, 0.17f, 0.24f, 0.05f, 14, Iron);
        kit.Limb(Iron, 10, (0, 0.1f, 0, 0.085f), (0, 1.6f, 0, 0.065f),
            (0.02f, 2.75f, 0, 0.055f), (0.22f, 3.12f, 0, 0.05f), (0.52f, 3.08f, 0, 0.045f));
        kit.Ball(0.07f, 10, Yellow).At(0.54f, 3.08f, 0);
        // The pivot is the end of the arm, so what follows swings from there while the post stands
        // still.
        kit.Part("lamp", 0.52f, 3.04f, 0);
        kit.Tube(Iron, 6, (0.52f, 3.04f, 0, 0.02f), (0.52f, 2.86f, 0, 0.02f));
        kit.Lathe(Iron, 12, (0.20f, 2.70f), (0.22f, 2.72f), (0.10f, 2.88f), (0, 2.90f)).At(0.52f, 0, 0);
        kit.Lathe(0xFFD27A, 12, (0, 2.36f), (0.13f, 2.37f), (0.185f, 2.48f), (0.175f, 2.66f), (0.12f, 2.72f), (0, 2.72f))
            .Fade(0xFFF0B8).Glow()
            .At(0.52f, 0, 0);
        kit.Lathe(Iron, 12, (0, 2.30f), (0.12f, 2.31f), (0.15f, 2.38f), (0, 2.40f)).At(0.52f, 0, 0);
        for (int i = 0; i < 4; i++)
        {
            // The half step puts the bars at 45, 135, 225 and 315 degrees. Their radii follow the
            // glass about 0.01 outside it, for example 0.195 against 0.185 near the widest point.
            var (s, c) = MathF.SinCos((i + 0.5f) * MathF.PI / 2);
            kit.Tube(Iron, 5, (0.52f + s * 0.14f, 2.36f, c * 0.14f, 0.018f), (0.52f + s * 0.195f, 2.50f, c * 0.195f, 0.018f),
                (0.52f + s * 0.18f, 2.72f, c * 0.18f, 0.018f)).Line(0.4f);
        }
        // Gets no solids: it marks a point inside the glass, and being on "lamp" it follows the
        // swing.
        kit.Part("light", 0.52f, 2.52f, 0, on: "lamp");
    }

    public static readonly Dictionary<string, Clip> LanternClips = new() { ["idle"] = new Clip(3.4f, loops: true).Swing("lamp", 3, 0, 5) };

    public static void Parcels(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        (float Size, float X, float Y, float Z, float Turn, uint Color)[] parcels =
            [(0.72f, 0, 0, 0, 8, 0xD9A066), (0.56f, -0.55f, 0, 0.42f, -20, 0xE9C08A), (0.54f, 0.06f, 0.62f, 0.02f, -14, 0xC98A5B),
                (0.34f, -0.50f, 0.48f, 0.40f, 24, 0x7FA8F0)];
        // Y is a parcel's underside. The first is 0.72 * 0.86 = 0.619 high, so the third rests on
        // it at 0.62; after a change of size, the Y of the parcel above must follow.
        foreach (var (size, x, y, z, turn, color) in parcels)
        {
            float high = size * 0.86f;
            Put(kit.Box(size, high, size, 0.03f, color).Fade(0xFFDDB0, 2));
            // The ribbons are 0.02 larger than the parcel, so they stand out by 0.01 on each side.
            Put(kit.Box(size + 0.02f, high + 0.02f, 0.07f, 0.012f, White).Line(0.4f));
            Put(kit.Box(0.07f, high + 0.02f, size + 0.02f, 0.012f, White).Line(0.4f));
            Put(kit.Ball(0.06f, 8, Red).Scale(1.4f, 0.6f, 1).At(0, high / 2 + 0.02f, 0).Line(0.5f));

            // Turns a piece about the parcel's own middle before moving it, so box, ribbons and
            // bow stay together; the bow's earlier At is still relative to that middle.
            void Put(Solid solid) => solid.Turn(0, turn, 0).At(x, y + high / 2, z);
        }
    }
}
