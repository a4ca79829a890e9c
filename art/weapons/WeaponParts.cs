using Art.Shapes;
using static Art.Shapes.Tints;

namespace Art.Weapons;

/// <summary>What weapons and their shots have in common.</summary>
static class WeaponParts
{
    public const uint Wood = 0xB8703A, WoodLight = 0xE59B57, Brass = 0xF0A31E,
        Jam = 0xE0301E, JamLight = 0xFF6038, Foam = 0xE8FBFF, Soda = 0x38C8F0;

    public static readonly uint[] Confetti = [Yellow, 0x3FD0FF, 0x7FE02B, White, 0xFF9A1F];

    public static Sculpture Held(Action<ShapeKit> build, Clip recoil) => new(build, new() { ["recoil"] = recoil });

    /// <summary>Thrown back by so many metres and up by so many degrees at once, and back at rest after `seconds`.</summary>
    public static Clip Recoil(float seconds, float back, float up) =>
        new Clip(seconds).Move("body", (0.03f, 0, 0, -back, Ease.OutQuad)).Turn("body", (0.05f, -up, 0, 0, Ease.OutQuad));

    /// <summary>Begins the body with the piece that lies against the hero.</summary>
    public static void Stock(ShapeKit kit)
    {
        kit.Part("body");
        kit.Box(0.14f, 0.20f, 0.24f, 0.05f, Dark).At(0, -0.01f, -0.33f);
    }

    /// <summary>Lays something that was turned on a lathe along the line of fire, from `z` on.</summary>
    public static Solid Ahead(this Solid solid, float z) => solid.Turn(90, 0, 0).At(0, 0.04f, z);

    /// <summary>A ring that lies flat.</summary>
    public static Solid Hoop(this ShapeKit kit, float radius, float thick, uint color) => kit.Lathe(color, 16,
        (radius, -thick), (radius + thick, -thick / 2), (radius + thick, thick / 2), (radius, thick),
        (radius - thick, thick / 2), (radius - thick, -thick / 2), (radius, -thick));

    /// <summary>Grandma's: white, with a blue rim and a flower.</summary>
    public static List<Solid> BestPlate(this ShapeKit kit, float radius)
    {
        List<Solid> pieces =
        [
            kit.Lathe(0xFFFFFF, 20, (0, 0), (radius * 0.6f, 0), (radius, 0.07f),
                (radius, 0.11f), (radius * 0.6f, 0.06f), (0, 0.06f)).Gloss(0.5f),
            kit.Lathe(Blue, 20, (radius * 0.94f, 0.112f), (radius * 0.76f, 0.09f)).Line(0),
            kit.Ball(radius * 0.14f, 8, Yellow).Scale(1, 0.3f, 1).At(0, 0.075f, 0).Line(0),
        ];
        for (int i = 0; i < 5; i++)
            pieces.Add(kit.Ball(radius * 0.15f, 8, Blue).Scale(0.8f, 0.25f, 1.2f).At(0, 0.068f, radius * 0.31f).Turn(0, i * 72, 0).Line(0));
        return pieces;
    }
}
