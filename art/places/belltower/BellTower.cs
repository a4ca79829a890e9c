/*
 * Models the floors of the bell tower, its belfry wall and the bell itself. The floor methods call
 * Begin before they lay anything and then stack discs and patches by layer number, so a shape that
 * must cover another needs the higher layer. Bell does not place itself: the caller passes an
 * action that Bell applies to each of its solids, so they move as one.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;

namespace Art.Shapes;

/// <summary>The Bell Tower, from the ringers' loft through the works up to the clock's face.</summary>
static class BellTower
{
    public const uint Masonry = 0x7888AC, MasonryLight = 0xBCC8DC, Bronze = 0xC8882C, BronzeLight = 0xFFD870;
    const uint Gilt = 0xB4BCB0;

    /// <summary>Boards, with a bell laid into them and its hum in rings around it.</summary>
    public static void Loft(ShapeKit kit)
    {
        var random = Begin(kit, 13);
        Tiles(kit, new(0.8f, 4.4f), 0, 0x4C6088, (_, _) => Mix(0x7490B8, 0x88A4C4, random.NextSingle()), 0.022f);
        // Each pair of discs leaves one thin ring: the second is 0.14 smaller and one layer
        // higher. The integer division i / 2 keeps a pair together, so the radii run 4.1, 3.96,
        // 3.55, 3.41, 3 and 2.86.
        for (int i = 0; i < 6; i++)
            Disc(kit, i % 2 == 0 ? 0xA8C0D4u : 0x6888B4u, 4.1f - i / 2 * 0.55f - i % 2 * 0.14f, 1 + i, 48).At(0, 0, -1);
        Disc(kit, 0xA8C0D4, 0.42f, 7, 14).At(0, 0, 0.7f);
        Disc(kit, Gilt, 0.3f, 7, 12).At(0, 0, -3.15f);
        // The outline is drawn upright and laid flat by the turn, so its y runs towards -z. The
        // mouth at y = -1.4 lands at z = 0.4 and the crown at 1.95 lands at z = -2.95, where the
        // two discs above peep out as clapper and loop.
        kit.Plate(Gilt, 0.004f, (-1.85f, -1.4f), (1.85f, -1.4f), (1.8f, -1.05f),
            (1.3f, -0.5f), (1.1f, 1), (0.7f, 1.7f), (0, 1.95f), (-0.7f, 1.7f),
            (-1.1f, 1), (-1.3f, -0.5f), (-1.8f, -1.05f)).Turn(-90, 0, 0).At(0, 0.064f, -1);
        kit.Tube(0x6888B4, 4, (0.2f, 0, 0.4f, 0.1f), (-0.2f, 0, -0.2f, 0.09f),
            (0.3f, 0, -0.8f, 0.08f), (-0.1f, 0, -1.5f, 0.06f), (0.15f, 0, -2.1f, 0))
            .Scale(1, 0.1f, 1).At(0, 0.07f, 0);
    }

    /// <summary>Dark plates, on which the great wheels turn.</summary>
    public static void Works(ShapeKit kit)
    {
        var random = Begin(kit, 14);
        Tiles(kit, new(2, 2), 0, 0x44587C, (_, _) => Mix(0x5C78A4, 0x6884AC, random.NextSingle()));
        // The rivets repeat every 2 units, like the tiles; with another pitch they would drift
        // across the seams.
        for (int row = 0; row < 11; row++)
            for (int column = 0; column < 6; column++) Disc(kit, 0x88A0C0, 0.08f, 1, 6).At(column * 2 - 5.75f, 0, row * 2 - 10.75f);
    }

    /// <summary>A wheel that lies flush with the floor.</summary>
    public static void FloorCog(ShapeKit kit, float radius, int teeth, uint color)
    {
        Begin(kit, 0);
        Disc(kit, color, radius - 0.2f, 2);
        Disc(kit, 0x4C6490, radius - 0.65f, 3);
        // The teeth overlap the disc's rim and are spread evenly over the circle, 20 degrees apart
        // for 18. Wheels look as if they mesh only when radius / teeth is equal: 3 with 18 and 2
        // with 12 both give about 1.05 along the rim.
        for (int i = 0; i < teeth; i++)
            kit.Slab(color, 0.02f, 0.004f, (-0.3f, -0.3f), (0.3f, -0.3f), (0.17f, 0.22f), (-0.17f, 0.22f))
                .At(0, 0.015f, radius).Turn(0, i * 360f / teeth, 0);
        // Three strips through the centre make six spokes. They reach to radius - 0.5, past the
        // dark disc at radius - 0.65, and so join the rim.
        for (int i = 0; i < 3; i++) Patch(kit, color, 0.36f, radius * 2 - 1, 4).Turn(0, i * 60, 0);
        Disc(kit, color, 0.62f, 5, 16);
        Disc(kit, 0x4C6490, 0.24f, 6, 6);
    }

    /// <summary>The clock's face as a floor. It shows a minute to seven.</summary>
    public static void Face(ShapeKit kit)
    {
        var random = Begin(kit, 15);
        Tiles(kit, new(1.5f, 1), 0.75f, 0x506488, (_, _) => Mix(0x6090B8, 0x70A0C4, random.NextSingle()));
        Put(Disc(kit, Gilt, 5.1f, 1, 60));
        Put(Disc(kit, 0x5878A8, 4.85f, 2, 60));
        Put(Disc(kit, 0x9CCCE8, 4.4f, 3, 60));
        Put(Disc(kit, 0x84B8DC, 2.6f, 4));
        for (int i = 0; i < 60; i++) Put(Patch(kit, 0xBCD0E0, 0.07f, 0.26f, 4).At(0, 0, 4.62f).Turn(0, i * 6, 0));
        for (int hour = 0; hour < 12; hour++)
        {
            int strokes = hour % 3 == 0 ? 3 : 1;
            // Integer division centres the strokes: three of them give x = -0.3, 0 and 0.3, and a
            // single one gives 0.
            for (int i = 0; i < strokes; i++)
                Put(Patch(kit, 0x5878A8, 0.17f, 1.05f, 4).At((i - strokes / 2) * 0.3f, 0, 3.55f).Turn(0, hour * 30, 0));
        }
        // Positive angles run anticlockwise seen from above, so 6 degrees puts the long hand one
        // minute before twelve, and 150 puts the short one at 360 - 150 = 210 clockwise, the
        // seven.
        foreach (var (length, degrees) in new[] { (4f, 6), (2.7f, 150) })
            Put(kit.Plate(0x4C6898, 0.004f, (0, -0.8f), (0.3f, 0), (0.22f, length * 0.7f), (0, length), (-0.22f, length * 0.7f), (-0.3f, 0))
                .Turn(-90, degrees, 0).At(0, 0.045f, 0));
        Put(Disc(kit, Gilt, 0.42f, 7, 16));

        // Comes after a solid's own Turn, so that marks and hands turn about the middle of the
        // dial before it is moved to z = -1.
        static void Put(Solid solid) => solid.At(0, 0, -1);
    }

    /// <summary>Battlements, and the arches in which the small bells hang.</summary>
    public static void Belfry(ShapeKit kit)
    {
        EndWall(kit, 6.5f, 4.6f, Masonry, MasonryLight, Bronze);
        foreach (float x in new[] { -5, -2.9f, 2.9f, 5 })
        {
            // The box ends at y = 2.2, where the disc of the same half width, 0.75, rounds it off
            // into an arch.
            kit.Box(1.5f, 1.5f, 0.1f, 0.01f, 0xFFB88C).Fade(0xFFE0A0).Glow(0.6f).At(x, 1.45f, 0).Line(0);
            kit.Cylinder(0.75f, 0.75f, 0.05f, 0.01f, 16, 0xFFE0A0).Glow(0.6f).Turn(90, 0, 0).At(x, 2.2f, 0).Line(0);
            kit.Box(1.8f, 0.2f, 0.45f, 0.05f, MasonryLight).At(x, 0.62f, 0.1f);
            Bell(kit, solid => solid.Scale(0.75f, 0.75f, 0.6f).At(x, 1.5f, 0.25f));
        }
        Clock(kit, 0, 3.8f, 0.8f, Bronze);
        kit.Box(0.6f, 6, 21, 0.05f, 0x46527C).Fade(Masonry).At(6.2f, -2.6f, 10.5f).Mirror();
        kit.Box(13, 6, 0.6f, 0.05f, 0x46527C).Fade(Masonry).At(0, -2.6f, 20.7f);
        for (int i = 0; i < 10; i++)
            kit.Box(0.72f, 0.6f, 1.1f, 0.08f, Masonry).Fade(MasonryLight).At(6.2f, 0.65f, 1.4f + i * 2.1f).Mirror();
    }

    /// <summary>A metre and a quarter high, its lip on y = 0.</summary>
    public static void Bell(ShapeKit kit, Action<Solid> put)
    {
        put(kit.Lathe(Bronze, 16, (0, 0.05f), (0.72f, 0), (0.74f, 0.1f), (0.54f, 0.32f), (0.45f, 0.85f), (0.3f, 1.08f), (0, 1.15f))
            .Fade(BronzeLight).Gloss());
        put(Hoop(kit, Bronze, 0.13f, 0.055f, 8).Turn(90, 0, 0).At(0, 1.22f, 0));
        put(Hoop(kit, Bronze, 0.53f, 0.04f).At(0, 0.36f, 0).Line(0.3f));
    }
}
