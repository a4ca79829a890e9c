/*
 * Adds the pieces of one projectile to the ShapeKit that the caller passes in; the methods return
 * nothing and do not call each other. Each sets Creases to 0 before its first piece and gives all
 * its pieces a glow. Pieces are placed around the origin with z as the direction of flight, so
 * profiles drawn along y are turned 90 degrees about x.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What Grumbles throw. All of it is pink, and flies along z.</summary>
static class GrumbleShots
{
    const uint Pale = 0xFFD0E4;

    public static void Gloom(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Ball(0.28f, 10, Danger).Fade(Pale, 3).Glow(0.8f);
        // Moving before turning swings each ball round the y axis, to 0, 120 and 240 degrees;
        // turned first, all three would land on the same spot.
        for (int i = 0; i < 3; i++) kit.Ball(0.19f, 8, Danger).Glow(0.8f).At(0.24f, -0.04f, 0).Turn(0, i * 120, 0);
    }

    public static void Pill(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Lathe(Danger, 10, (0, 0), (0.2f, 0), (0.2f, 0.2f), (0.13f, 0.34f), (0, 0.39f)).Glow(Alight).Turn(90, 0, 0);
        kit.Lathe(Pale, 10, (0, 0), (0.2f, 0), (0.2f, 0.2f), (0.13f, 0.34f), (0, 0.39f)).Glow(0.6f).Turn(-90, 0, 0);
    }

    public static void Bubble(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Ball(0.3f, 12, Danger).Fade(Pale, 4).Glow(0.85f).Gloss();
        kit.Ball(0.12f, 8, Danger).Glow(Alight).At(0.14f, 0, -0.42f);
    }

    public static void Note(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Ball(0.23f, 10, Danger).Scale(1.2f, 0.8f, 1).Fade(Pale, 4).Glow(Alight).At(0, 0, 0.15f);
        kit.Tube(Danger, 6, (0.21f, 0, 0.15f, 0.06f), (0.21f, 0.1f, -0.5f, 0.06f)).Glow(Alight);
        kit.Tube(Danger, 6, (0.21f, 0.1f, -0.5f, 0.09f), (0.42f, 0.1f, -0.36f, 0.08f), (0.48f, 0.1f, -0.16f, 0)).Glow(Alight);
    }

    /// <summary>One metre long.</summary>
    public static void Beam(ShapeKit kit)
    {
        kit.Creases = 0;
        // Centred on z 0.5, each box runs from 0 to 1, so a stretch along z lengthens the beam
        // away from the origin. The narrower boxes are taller, 0.08, 0.12 and 0.16, and so show
        // through the wider ones.
        kit.Box(0.84f, 0.08f, 1, 0.001f, DangerEdge).Glow().At(0, 0, 0.5f).Line(0);
        kit.Box(0.7f, 0.12f, 1, 0.001f, Danger).Glow().At(0, 0, 0.5f).Line(0);
        kit.Box(0.26f, 0.16f, 1, 0.001f, Pale).Glow().At(0, 0, 0.5f).Line(0);
    }

    public static void Hailstone(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Lathe(Danger, 5, (0, -0.4f), (0.27f, 0.08f), (0, 0.42f)).Fade(Pale, 4).Facets().Glow(0.85f).Turn(90, 0, 0);
    }

    public static void PaperPlane(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Plate(Danger, 0.06f, (0, 0.5f), (-0.36f, -0.35f), (0, -0.2f), (0.36f, -0.35f)).Glow(Alight).Turn(90, 0, 0);
        kit.Plate(Pale, 0.1f, (0, 0.42f), (-0.08f, -0.22f), (0.08f, -0.22f)).Glow().Turn(90, 0, 0).Line(0);
    }

    /// <summary>A queue number, the same from both sides.</summary>
    public static void Ticket(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Box(0.62f, 0.1f, 0.86f, 0.04f, Danger).Glow(0.8f);
        // The bars are 0.13 thick in a card of 0.1, so they stand out by 0.015 on both faces.
        kit.Box(0.09f, 0.13f, 0.56f, 0.01f, Pale).Glow().At(0.1f, 0, 0).Line(0);
        kit.Box(0.42f, 0.13f, 0.09f, 0.01f, Pale).Glow().At(0, 0, -0.1f).Line(0);
        kit.Box(0.09f, 0.13f, 0.44f, 0.01f, Pale).Glow().Turn(0, 36, 0).At(-0.05f, 0, 0.08f).Line(0);
    }
}
