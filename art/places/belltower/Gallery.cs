/*
 * Builds the stone ring, its low walls and the things around it out of ShapeKit solids, and holds
 * the clip that lifts the balloon. Floor and Walls both read the two octagons, well and edge,
 * whose corners share one numbering: side n runs from corner n to corner n + 1, and side 7 closes
 * the ring at the far negative z. The other builders stand alone and place their solids around
 * their own origin. Where something is to move, kit.Part comes before the solids that belong to
 * it, because a clip addresses a part by name.
 */
using System.Numerics;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The gallery outside the Bell Tower: a ring round a well, where the great bell hangs. The well lies around the origin.</summary>
static class Gallery
{
    const uint Stone = 0x80A2CC, StoneLight = 0x94B4D8, Joint = 0x5C74A0;

    /// <summary>Corners of the well and of the balustrade, clockwise from the way out.</summary>
    static readonly Vector2[] well = Octagon(1.2f, 2.1f, 2.2f, 3.4f), edge = Octagon(2.7f, 5.3f, 3.8f, 8.2f);

    /// <summary>
    /// The half width is narrow at z = ±far and wide at z = ±near. Corners 7 and 0, at (∓narrow,
    /// -far), bound the side that Walls leaves open, so another order of corners would move the
    /// opening.
    /// </summary>
    static Vector2[] Octagon(float narrow, float wide, float near, float far) =>
    [
        new(narrow, -far), new(wide, -near), new(wide, near), new(narrow, far),
        new(-narrow, far), new(-wide, near), new(-wide, -near), new(-narrow, -far),
    ];

    /// <summary>Courses of stone that follow the ring, on the tower's walls.</summary>
    public static void Floor(ShapeKit kit)
    {
        const int Courses = 4;
        const float Gap = 0.03f;
        var random = Paving.Begin(kit, 31);
        for (int side = 0; side < 8; side++)
        {
            // One slab under the whole side, in the joint colour and 0.06 lower than the stones,
            // shows through the gaps between them.
            Stones(0, 1, 0, 1, depth: 9).Paint((_, _) => Joint.Rgba(0)).At(0, -0.06f, 0);
            for (int course = 0; course < Courses; course++)
            {
                float inner = (float)course / Courses, outer = inner + 1f / Courses;
                // The outer edge of the course sets the count, at about 1.5 a stone. On side 0 the
                // first course is 2.4 long there and gets 2 stones, the last is 5.1 long and gets
                // 3. Max keeps one stone where a length under 0.75 would round to none.
                int count = Math.Max(1, (int)MathF.Round(Vector2.Distance(At(side, outer, 0), At(side, outer, 1)) / 1.5f));
                for (int i = 0; i < count; i++)
                {
                    // The colour is drawn once here, outside the lambda, so that a stone has one
                    // colour however often Paint asks. The outermost course alternates two paler
                    // tints and draws no random number, so changing any count shifts the colours
                    // of the stones after it.
                    var paint = course == Courses - 1
                        ? Paving.Mix(0xB8C8DC, 0xA8BCD4, i % 2)
                        : Paving.Mix(Stone, StoneLight, random.NextSingle());
                    Stones(inner, outer, (float)i / count, (i + 1f) / count, 0.08f).Paint((_, _) => paint);
                }
            }

            Solid Stones(float inner, float outer, float from, float to, float depth)
            {
                Vector2 a = At(side, inner, from), b = At(side, outer, from), c = At(side, outer, to), d = At(side, inner, to);
                var middle = (a + b + c + d) / 4;
                return kit.Slab(0, depth, 0.035f, Inset(a), Inset(b), Inset(c), Inset(d));

                (float, float) Inset(Vector2 corner)
                {
                    // Gap is a distance from the stone's sides, but the corner moves along the
                    // diagonal, hence the 1.4: on a square stone 0.042 along the diagonal is about
                    // 0.03 off both sides.
                    var place = corner + Vector2.Normalize(middle - corner) * (Gap * 1.4f);
                    return (place.X, place.Y);
                }
            }
        }

        static Vector2 At(int side, float outwards, float along)
        {
            // The remainder joins side 7 to corner 0. At(7, 0, 0.5f), for example, lies midway
            // between (-1.2, -3.4) and (1.2, -3.4), at (0, -3.4).
            int next = (side + 1) % 8;
            return Vector2.Lerp(Vector2.Lerp(well[side], edge[side], outwards), Vector2.Lerp(well[next], edge[next], outwards), along);
        }
    }

    /// <summary>Low walls round the well and round the gallery, but for the side with the way out.</summary>
    public static void Walls(ShapeKit kit)
    {
        kit.Creases = 0;        // its long stones end inside the posts, which would darken all of them
        for (int side = 0; side < 8; side++)
        {
            Wall(well[side], well[(side + 1) % 8], 0.45f, 0.3f, BellTower.BronzeLight);
            // Side 7 of the balustrade stays open, while the well is walled on all eight sides.
            if (side != 7) Wall(edge[side], edge[(side + 1) % 8], 0.55f, 0.36f, Paper);
        }
        foreach (var corner in edge)
        {
            kit.Cylinder(0.34f, 0.3f, 0.8f, 0.05f, 8, BellTower.Masonry).Fade(BellTower.MasonryLight).At(corner.X, 0, corner.Y);
            kit.Ball(0.26f, 10, BellTower.Bronze).Fade(BellTower.BronzeLight).Gloss().At(corner.X, 0.98f, corner.Y);
        }

        void Wall(Vector2 from, Vector2 to, float height, float thick, uint lip)
        {
            var way = to - from;
            var middle = (from + to) / 2;
            // Y of these vectors holds z, and the boxes are long in z, so the angle is taken from
            // z towards x. A wall along z gets 0 degrees, and the one on side 7, with way (2.4,
            // 0), gets 90.
            float turn = float.RadiansToDegrees(MathF.Atan2(way.X, way.Y));
            // The turn must come before the move to the middle, since it goes round the origin and
            // would otherwise swing the wall away from its place.
            kit.Box(thick, height, way.Length(), 0.04f, BellTower.Masonry).Fade(BellTower.MasonryLight)
                .At(0, height / 2, 0).Turn(0, turn, 0).At(middle.X, 0, middle.Y);
            kit.Box(thick + 0.12f, 0.12f, way.Length() + 0.1f, 0.04f, lip)
                .At(0, height + 0.04f, 0).Turn(0, turn, 0).At(middle.X, 0, middle.Y);
        }
    }

    /// <summary>The little house over the stairs, its face at z = 0.</summary>
    public static void Stairhead(ShapeKit kit)
    {
        EndWall(kit, 2.9f, 3.5f, BellTower.Masonry, BellTower.MasonryLight, BellTower.Bronze);
        Clock(kit, 0, 4, 0.7f, BellTower.Bronze);
        kit.Box(6.2f, 0.3f, 1.6f, 0.06f, Blue).Fade(0x6FB0FF).At(0, 3.55f, -0.5f);
    }

    /// <summary>It hangs from a beam across the well, cracked, with two sticking plasters on it.</summary>
    public static void GreatBell(ShapeKit kit)
    {
        kit.Part("beam");
        kit.Box(4.9f, 0.34f, 0.5f, 0.07f, Wood).Fade(WoodLight).At(0, 0.72f, -0.2f);
        kit.Box(0.5f, 0.5f, 0.7f, 0.06f, Iron).At(2.2f, 0.65f, -0.2f).Mirror();
        // The pivot lies at the height of the beam, so that the bell swings from there and not
        // from its own middle. What follows belongs to this part and swings along, the crack and
        // the plasters too.
        kit.Part("bell", 0, 0.7f, -0.2f);
        BellTower.Bell(kit, solid => solid.Scale(2.3f, 1.9f, 2.3f).At(0, -1.9f, -0.2f));
        kit.Tube(Dark, 4, (0.25f, -0.02f, 0.75f, 0.05f), (0.05f, -0.5f, 0.98f, 0.05f),
            (0.3f, -0.9f, 1.06f, 0.05f), (0.1f, -1.4f, 1.35f, 0.05f)).Line(0);
        foreach (int side in Sides) kit.Box(1.15f, 0.34f, 0.1f, 0.04f, 0xF4C8A0).Turn(0, 0, side * 38).Turn(-14, 8, 0).At(0.15f, -0.5f, 1);
    }

    /// <summary>A hot-air balloon that looks like the sun.</summary>
    public static void SunBalloon(ShapeKit kit)
    {
        kit.Creases = 0;
        // SunBalloonClips moves the part of this name, 4 up by second 80, so the two names must
        // stay the same.
        kit.Part("balloon");
        kit.Ball(1.25f, 18, 0xFFB43C).Fade(0xFFF0A0).Glow(0.75f).At(0, 1.9f, 0);
        // The triangle is laid flat with its tip outwards, pushed to 1.22, just inside the ball's
        // 1.25, turned to its place in steps of 36 degrees and only then raised to the ball's
        // middle.
        for (int i = 0; i < 10; i++)
            kit.Plate(0xFF9C2C, 0.14f, (-0.28f, 0), (0.28f, 0), (0, 0.62f)).Glow(0.7f)
                .Turn(-90, 0, 0).At(0, 0, -1.22f).Turn(0, i * 36, 0).At(0, 1.9f, 0);
        // The eyes lie 1.17 from the ball's middle, so with their radius of 0.13 they stand out
        // about 0.05 from its surface. A larger ball would swallow them.
        foreach (int side in Sides) kit.Ball(0.13f, 8, Pupil).At(side * 0.4f, 2.85f, 0.55f).Line(0);
        kit.Tube(Pupil, 5, (-0.4f, 2.55f, 0.98f, 0.04f), (0, 2.4f, 1.12f, 0.05f), (0.4f, 2.55f, 0.98f, 0.04f)).Line(0);
        kit.Box(0.7f, 0.5f, 0.7f, 0.08f, Wood).Fade(WoodLight).At(0, -0.2f, 0);
        foreach (int side in Sides) kit.Tube(Paper, 4, (side * 0.3f, 0, 0.3f, 0.03f), (side * 0.7f, 1, 0.5f, 0.03f)).Line(0.4f);
    }

    /// <summary>The balloon rises for 80 seconds, about as long as the stage takes.</summary>
    public static readonly Dictionary<string, Clip> SunBalloonClips = new()
    {
        ["idle"] = new Clip(400, loops: true).Move("balloon", (0, 0, 0, 0), (80, 0, 4, 0), (390, 0, 4, 0)),
    };

    /// <summary>A telescope that takes coins.</summary>
    public static void Telescope(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        kit.Cylinder(0.34f, 0.16f, 0.3f, 0.05f, 10, Iron);
        kit.Cylinder(0.12f, 0.12f, 0.9f, 0.02f, 8, Iron).At(0, 0.2f, 0);
        Put(kit.Cylinder(0.16f, 0.28f, 1.2f, 0.05f, 12, Blue).Fade(0x6FB0FF));
        Put(Hoop(kit, Brass, 0.2f, 0.05f, 12).At(0, 0.35f, 0));
        Put(Hoop(kit, Brass, 0.28f, 0.05f, 12).At(0, 1.18f, 0));
        kit.Box(0.3f, 0.4f, 0.24f, 0.04f, Yellow).At(0, 0.75f, 0.14f);

        // Moving down by 0.5 first makes the point halfway up the lower part of the tube the
        // pivot, which ends at height 1.2. Turning 112 degrees, 22 past level, points the wide end
        // to +z and downwards. Tube and hoops share these steps and so stay together, while the
        // coin box stays upright.
        static void Put(Solid solid) => solid.At(0, -0.5f, 0).Turn(112, 0, 0).At(0, 1.2f, 0);
    }
}
