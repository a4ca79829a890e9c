/*
 * Builds the goods train, the rail signal with its lamps, and the small things that stand about
 * the yard. A solid joins the kit as it is made, so many calls drop the result once they have
 * turned, moved and coloured it. Engine, Wagon and Bogie instead pass each solid, already in its
 * place within the model, to `put`, through which a caller moves or scales the model as a whole; a
 * `put` that does nothing leaves it at the origin. SignalLamps and SignalLampClips are tied by the
 * part names "left" and "right".
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.RailYard;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Rolling stock, and what stands beside the tracks.</summary>
static class RailProps
{
    /// <summary>An engine and three wagons, fourteen metres along x; the engine is at +x.</summary>
    public static void Train(ShapeKit kit)
    {
        Engine(kit, solid => solid.At(5.3f, 0, 0));
        // The wagons land at x = 1.8, -1.7 and -5.2, in yellow, pale and yellow. Steps of 3.5
        // between chassis 3.3 long leave gaps of 0.2, the one behind the engine included.
        for (int i = 0; i < 3; i++) Wagon(kit, i % 2 == 0 ? Yellow : Paper, solid => solid.At(1.8f - i * 3.5f, 0, 0));
    }

    public static void Engine(ShapeKit kit, Action<Solid> put)
    {
        Bogie(kit, put);
        // A cylinder stands on its base, so the quarter turn lays this one from x = -0.55 to 1.55,
        // where the lamp closes it. The turn must come before At, or it would swing the offset
        // round as well.
        put(kit.Cylinder(0.6f, 0.6f, 2.1f, 0.12f, 14, Paint).Turn(0, 0, -90).Fade(PaintLight).Gloss().At(-0.55f, 1.2f, 0));
        foreach (float x in new[] { 0, 0.7f }) put(Hoop(kit, Brass, 0.6f, 0.05f, 14).Turn(0, 0, 90).At(x, 1.2f, 0).Line(0.4f));
        put(kit.Box(1.1f, 1.5f, 1.45f, 0.08f, Paint).Fade(PaintLight).At(-1, 1.4f, 0));
        put(kit.Box(0.6f, 0.5f, 1.5f, 0.04f, 0xFFE08A).Glow(0.7f).At(-1, 1.65f, 0).Line(0.4f));
        put(kit.Box(1.35f, 0.16f, 1.65f, 0.06f, Paper).At(-1, 2.2f, 0));
        put(kit.Cylinder(0.2f, 0.34f, 0.7f, 0.05f, 10, Iron).At(1.15f, 1.7f, 0));
        put(kit.Ball(0.24f, 8, 0xFFF0B8).Glow().At(1.6f, 1.25f, 0));
    }

    /// <summary>Full of coal, along x.</summary>
    public static void Wagon(ShapeKit kit, uint color, Action<Solid> put)
    {
        Bogie(kit, put);
        put(kit.Box(2.9f, 0.9f, 1.35f, 0.06f, color).Taper(1.06f, 1.12f).At(0, 1.1f, 0));
        for (int i = -1; i <= 1; i++)
        {
            // The ribs are 1.56 deep and the body 1.35, or 1.51 where the taper widens it, so they
            // stand out all the way up.
            put(kit.Box(0.12f, 0.94f, 1.56f, 0.03f, Iron).At(i * 1.1f, 1.1f, 0).Line(0.4f));
            put(kit.Blob(0.62f, 7, Dark, 0.14f, i + 3).Scale(1, 0.6f, 0.95f).Facets().Fade(0x687498).At(i * 0.85f, 1.55f, 0));
        }
    }

    public static void Signal(ShapeKit kit)
    {
        kit.Footprint = 0.35f;
        kit.Cylinder(0.3f, 0.24f, 0.2f, 0.04f, 8, Iron);
        for (int i = 0; i < 4; i++) kit.Cylinder(0.09f, 0.09f, 0.4f, 0.01f, 6, i % 2 == 0 ? Paper : Navy).At(0, 0.2f + i * 0.4f, 0);
        kit.Box(1, 0.5f, 0.2f, 0.1f, Dark).Turn(-30, 0, 0).At(0, 1.7f, 0.1f);
        kit.Ball(0.15f, 8, 0x8090B0).At(0.25f, 1.76f, 0.2f).Line(0).Mirror();
        foreach (int side in Sides) kit.Box(1.2f, 0.18f, 0.06f, 0.02f, Paper).Turn(0, 0, 35 * side).Turn(-30, 0, 0).At(0, 2.3f, -0.1f);
    }

    /// <summary>The two lamps of a signal, alight by turns.</summary>
    public static void SignalLamps(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Part("signal");
        foreach (int side in Sides)
        {
            // The pivot is the centre of the dull lamp that Signal puts here, so a shrinking light
            // draws back into it. Move one and the other must follow.
            kit.Part(side < 0 ? "left" : "right", 0.25f * side, 1.76f, 0.2f);
            kit.Ball(0.24f, 8, Danger).Glow(Alight).At(0.25f * side, 1.78f, 0.24f);
        }
    }

    /// <summary>Arrows on the track, the way the train goes. Dark and pale, as some players can't tell pink from the floor.</summary>
    public static void Arrows(ShapeKit kit)
    {
        for (int i = -4; i <= 4; i++)
            foreach (int side in Sides)
            {
                // Dark goes on layer 7 and pale on layer 8, because the second leg's dark stroke
                // is laid after the first leg's pale one and would otherwise cover it at the tip.
                // The pale stroke is 0.16 narrower, which leaves a rim of 0.08 on both sides.
                Stroke(Dark, 0.36f, 0.84f, 7);
                Stroke(Paper, 0.2f, 0.7f, 8);

                void Stroke(uint color, float width, float length, int layer) =>
                    Paving.Patch(kit, color, width, length, layer).At(0, 0, -0.26f).Turn(0, side * 52, 0).Turn(0, 90, 0).At(i * 1.7f, 0, 0);
            }
    }

    /// <summary>
    /// A key is a time, then what is added to the size on x, y and z: 0 is full size and -0.9
    /// leaves a tenth. A tenth of the 0.24 light is 0.024, which vanishes inside the dull lamp of
    /// 0.15.
    /// </summary>
    public static readonly Dictionary<string, Clip> SignalLampClips = new()
    {
        ["idle"] = new Clip(0.5f, loops: true).Size("left", (0, 0, 0, 0), (0.25f, -0.9f, -0.9f, -0.9f))
            .Size("right", (0, -0.9f, -0.9f, -0.9f), (0.25f, 0, 0, 0)),
    };

    public static void Coal(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        kit.Blob(0.75f, 9, Dark, 0.14f, 2).Scale(1, 0.8f, 1).Facets().Fade(0x687498).At(0, 0.15f, 0);
        kit.Tube(WoodLight, 6, (0.1f, 0.5f, 0.2f, 0.05f), (0.45f, 1.45f, 0.3f, 0.05f));
        kit.Box(0.36f, 0.1f, 0.1f, 0.03f, Yellow).Turn(0, 0, -20).At(0.46f, 1.48f, 0.3f);
    }

    public static void Cone(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Box(0.55f, 0.08f, 0.55f, 0.03f, Navy).At(0, 0.04f, 0);
        kit.Cylinder(0.22f, 0.05f, 0.7f, 0.02f, 10, Yellow).At(0, 0.08f, 0);
        // The band has to follow the cone's slope. At y = 0.36 the cone has narrowed to 0.152 and
        // the band is 0.165; at 0.53 they are 0.111 and 0.125, so it stays just proud.
        kit.Cylinder(0.165f, 0.125f, 0.17f, 0.005f, 10, Paper).Glow(0.3f).At(0, 0.36f, 0).Line(0);
    }

    /// <summary>It is overgrown: no bus ever comes.</summary>
    public static void BusStop(ShapeKit kit)
    {
        kit.Footprint = 0.4f;
        kit.Tube(Paper, 6, (0, 0, 0, 0.07f), (0, 2.1f, 0, 0.06f));
        Put(kit.Cylinder(0.5f, 0.5f, 0.1f, 0.03f, 16, Yellow).Glow(0.4f).Turn(90, 0, 0));
        Put(kit.Box(0.64f, 0.36f, 0.06f, 0.02f, Paint).At(0, 0.04f, 0.11f).Line(0));
        Put(kit.Box(0.5f, 0.12f, 0.06f, 0.01f, Paper).At(0, 0.1f, 0.13f).Line(0));
        foreach (int side in Sides) Put(kit.Ball(0.07f, 6, Dark).At(0.18f * side, -0.16f, 0.12f).Line(0));
        kit.Box(0.5f, 0.65f, 0.08f, 0.03f, Paper).Glow(0.3f).At(0, 1.15f, 0.08f);
        for (int i = 0; i < 3; i++)
            kit.Blob(0.26f - i * 0.05f, 8, Leaf, 0.1f, i).Fade(LeafLight).At(Sides[i % 2] * 0.12f, 0.2f + i * 0.27f, 0.05f);

        // The sign's pieces are laid out flat around its centre and tilted here together; tilted
        // one by one after moving, they would not stay on the disc's face.
        static void Put(Solid solid) => solid.Turn(-30, 0, 0).At(0, 2.2f, 0.1f);
    }

    public static void Bogie(ShapeKit kit, Action<Solid> put)
    {
        put(kit.Box(3.3f, 0.22f, 1.3f, 0.05f, Iron).At(0, 0.58f, 0));
        foreach (float x in new[] { -0.95f, 0.95f })
        {
            put(kit.Cylinder(0.4f, 0.4f, 1.4f, 0.04f, 10, Dark).Turn(90, 0, 0).At(x, 0.42f, -0.7f));
            put(kit.Cylinder(0.18f, 0.18f, 1.5f, 0.02f, 8, Brass).Turn(90, 0, 0).At(x, 0.42f, -0.75f).Line(0));
        }
    }
}
