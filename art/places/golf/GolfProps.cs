using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What stands in the way of a golf ball.</summary>
static class GolfProps
{
    const float KerbLength = 7;

    /// <summary>Along x.</summary>
    public static void Kerb(ShapeKit kit)
    {
        const int Stones = 10;
        const float Stone = KerbLength / Stones;
        for (int i = 0; i < Stones; i++)
            kit.Box(Stone, 0.46f, 0.5f, 0.08f, i % 2 == 0 ? 0xE8E4D8 : 0x3F7CD0u).Fade(i % 2 == 0 ? 0xFFFFFF : 0x6CA8F0u)
                .At((i + 0.5f) * Stone - KerbLength / 2, 0.22f, 0).Line(0.7f);
    }

    /// <summary>Its door is at +z. The golf ball rolls out of it.</summary>
    public static void Windmill(ShapeKit kit)
    {
        kit.Footprint = 1.1f;
        kit.Part("tower");
        kit.Cylinder(0.98f, 0.62f, 2.3f, 0.04f, 8, 0xE4DCC8).Facets().Fade(0xFFFFFF);
        kit.Cylinder(1.04f, 1.02f, 0.16f, 0.03f, 8, Blue).At(0, 0.06f, 0);
        kit.Lathe(0x2E6FD0, 8, (0, 2.3f), (0.82f, 2.3f), (0.45f, 2.8f), (0, 3.05f)).Facets().Fade(0x6CA8F0);
        kit.Cylinder(0.42f, 0.42f, 0.2f, 0.03f, 14, Navy).Turn(90, 0, 0).At(0, 0.38f, 0.8f);
        kit.Box(0.84f, 0.4f, 0.22f, 0.03f, Navy).At(0, 0.2f, 0.91f).Line(0);
        kit.Part("sails", 0, 2.2f, 0.95f);
        kit.Cylinder(0.17f, 0.17f, 0.5f, 0.04f, 10, Navy).Turn(90, 0, 0).At(0, 2.2f, 0.7f);
        for (int i = 0; i < 4; i++)
        {
            Sail(kit.Box(0.1f, 1.5f, 0.08f, 0.02f, WoodLight).At(0, 0.8f, 0));
            Sail(kit.Box(0.42f, 1.05f, 0.05f, 0.02f, i % 2 == 0 ? Yellow : Paper).At(0.23f, 0.97f, 0));

            void Sail(Solid solid) => solid.Turn(0, 0, i * 90 + 20).At(0, 2.2f, 1.08f);
        }
    }

    public static readonly Dictionary<string, Clip> WindmillClips = new()
    {
        ["idle"] = new Clip(7, loops: true).Turn("sails", (0, 0, 0, 0, Ease.Linear), (6.999f, 0, 0, -360, Ease.Linear)),
    };

    /// <summary>A whale that seems to swallow the kerb beside it. Its tail is at -x.</summary>
    public static void Whale(ShapeKit kit)
    {
        const uint Back = 0x2E6FC0, BackLight = 0x68A8EC;
        kit.Footprint = 1.3f;
        kit.Part("body");
        kit.Ball(1, 16, Back).Scale(1.35f, 0.95f, 0.8f).Fade(BackLight).Gloss(0.5f).At(0, 0.3f, 0);
        kit.Ball(1, 14, Paper).Scale(1.2f, 0.42f, 0.84f).At(0.14f, 0.1f, 0.02f).Line(0.5f);
        kit.Limb(Back, 8, (-0.9f, 0.45f, 0, 0.42f), (-1.45f, 0.65f, 0, 0.24f), (-1.7f, 1.15f, 0, 0.14f)).Fade(BackLight);
        foreach (int side in Sides)
            kit.Ball(0.42f, 10, Back).Scale(1, 0.34f, 0.6f).Fade(BackLight).Turn(0, 0, side * 28).At(side * 0.32f - 1.72f, 1.36f, 0);
        kit.Ball(0.11f, 8, Dark).At(0.72f, 0.62f, 0.62f).Line(0);
        kit.Ball(0.045f, 6, White).Glow().At(0.75f, 0.67f, 0.71f).Line(0);
        kit.Part("spout", 0.1f, 1.2f, 0);
        foreach (int side in Sides)
            kit.Limb(Glass, 6, (0.1f, 1.15f, 0, 0.09f), (0.1f + side * 0.1f, 1.6f, 0, 0.1f), (0.1f + side * 0.42f, 1.62f, 0, 0.05f))
                .Glow(0.3f).Line(0.5f);
    }

    public static readonly Dictionary<string, Clip> WhaleClips = new()
    {
        ["idle"] = new Clip(2.6f, loops: true)
            .Size("spout", (0, -0.9f, -0.95f, -0.9f), (1.2f, -0.9f, -0.95f, -0.9f), (1.5f, 0, 0.1f, 0), (2.1f, 0, 0, 0)),
    };

    /// <summary>A pond full of golf balls.</summary>
    public static void Pond(ShapeKit kit)
    {
        kit.Ground = true;
        kit.Creases = 0;
        Blot(kit, 0xD8E4E0, 1.85f, 2, 5).Scale(1, 1, 0.5f);
        Blot(kit, 0x4CA8D0, 1.7f, 2, 6).Scale(1, 1, 0.48f);
        for (int i = 0; i < 9; i++)
            kit.Ball(0.13f, 8, White).Glow(0.2f).At(MathF.Sin(i * 2.4f) * 1.2f, 0.1f, MathF.Cos(i * 1.7f) * 0.4f);
    }

    /// <summary>A gull's nest with golf balls for eggs.</summary>
    public static void Nest(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        Hoop(kit, 0xD8B888, 0.42f, 0.13f, 12).At(0, 0.12f, 0);
        for (int i = 0; i < 6; i++) kit.Ball(0.14f, 8, 0xFFFFFF).At(MathF.Sin(i) * 0.24f, 0.2f, MathF.Cos(i) * 0.24f).Line(0.6f);
    }

    /// <summary>
    /// The ball that comes out of the windmill and rolls to the hole. It goes round two kerbs, as the hero does on the way out.
    /// </summary>
    public static void Ball(ShapeKit kit)
    {
        kit.Part("ball", 0, 0.3f, 0);
        kit.Ball(0.3f, 12, 0xFFFFFF).Gloss().At(0, 0.3f, 0);
    }

    /// <summary>In metres from the windmill's door. At the end the ball stays in the hole for an hour, longer than anybody looks.</summary>
    public static readonly Dictionary<string, Clip> BallClips = new()
    {
        ["idle"] = new Clip(3600, loops: true).Move("ball",
            (0, 0, 0, 0, Ease.Linear), (0.5f, 0, 0, 1, Ease.OutQuad), (2.2f, -6.5f, 0, 0.9f, Ease.Linear),
            (3, -6.5f, 0, -3.3f, Ease.Linear), (4.7f, 0.9f, 0, -3.5f, Ease.Linear), (5.5f, 1.1f, 0, -7.4f, Ease.OutQuad),
            (5.7f, 1.1f, -0.7f, -7.6f, Ease.InQuad), (3599, 1.1f, -0.7f, -7.6f)),
    };

    /// <summary>A hole with its flag.</summary>
    public static void Hole(ShapeKit kit)
    {
        kit.Part("hole");
        Disc(kit, 0xD8E4E0, 0.5f, 6).Line(0);
        Disc(kit, Dark, 0.4f, 7).Line(0);
        kit.Tube(Paper, 6, (0, 0, 0, 0.05f), (0, 1.9f, 0, 0.045f));
        kit.Part("flag", 0, 1.6f, 0);
        kit.Plate(Yellow, 0.05f, (0, 0), (0.85f, 0.28f), (0, 0.56f)).At(0.04f, 1.32f, 0);
    }

    public static readonly Dictionary<string, Clip> HoleClips = new() { ["idle"] = new Clip(1.6f, loops: true).Swing("flag", 0, 16) };

    /// <summary>A board full of strokes, one for each try at the first hole.</summary>
    public static void ScoreBoard(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        kit.Tube(WoodLight, 6, (0.45f, 0, 0, 0.07f), (0.45f, 1.4f, -0.05f, 0.07f)).Mirror();
        Put(kit.Box(1.5f, 1.1f, 0.12f, 0.04f, WoodLight));
        Put(kit.Box(1.3f, 0.9f, 0.14f, 0.02f, 0x2F5F66).Line(0));
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 9; i++)
                Put(kit.Box(0.045f, 0.2f, 0.16f, 0.01f, Paper).Turn(0, 0, i % 5 == 4 ? 65 : 0)
                    .At(i * 0.14f - (i % 5 == 4 ? 0.85f : 0.56f), 0.28f - row * 0.28f, 0).Line(0));

        static void Put(Solid solid) => solid.Turn(-30, 0, 0).At(0, 1.25f, 0);
    }
}
