/*
 * Models the held special weapons and the two musical notes. The weapons follow one course: Stock,
 * then fixed solids if there are some, and then a named part that the clip in the table stretches;
 * the seltzer opens no part, and its clip shakes "body". Notes are not held, so they skip Stock
 * and Held and have no clip. Names given to kit.Part must match those in the clips.
 */
using Art.Shapes;
using static Art.Shapes.Tints;
using static Art.Weapons.WeaponParts;

namespace Art.Weapons;

/// <summary>The special and ultimate weapons as they are held: larger than the main ones, as they are seen only for a moment.</summary>
sealed class SpecialWeaponArt : ArtSet
{
    /// <summary>
    /// The seltzer's nine keys, 0.05 s apart, flip x between 0.025 and -0.025 while z stays at
    /// -0.06: it trembles from side to side under a steady push back.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["party_popper"] = Held(PartyPopper, Recoil(0.45f, back: 0.3f, up: 12)
            .Size("cone", (0.05f, 0.25f, 0.25f, -0.15f), (0.2f, -0.1f, -0.1f, 0.08f))),
        ["seltzer"] = Held(Seltzer, new Clip(0.5f)
            .Move("body", [.. Enumerable.Range(1, 9).Select(i => new Key(i * 0.05f, i % 2 * 0.05f - 0.025f, 0, -0.06f))])),
        ["foghorn"] = Held(Foghorn, Recoil(0.65f, back: 0.1f, up: 8).Size("horn", (0.08f, 0.25f, 0.25f, 0.1f), (0.4f, 0.1f, 0.1f, 0))),
        ["bagpipes"] = Held(Bagpipes, new Clip(0.5f).Size("bag", (0.1f, -0.2f, 0.16f, -0.1f), (0.34f, 0.12f, -0.06f, 0.08f))),
        ["quaver"] = new(kit => Note(kit, Cyan, heads: 2)),
        ["crotchet"] = new(kit => Note(kit, Yellow, heads: 1)),
    };

    static void PartyPopper(ShapeKit kit)
    {
        Stock(kit);
        kit.Part("cone", 0, 0.04f, -0.2f);
        uint[] stripes = [Blue, Yellow, Blue, Yellow, Blue];
        // Every stripe begins with the radius at which the last one ended, from 0.08 up to 0.355.
        // The fifth ends at 0.58 + 0.2 = 0.78, just where the white rim is placed.
        for (int i = 0; i < stripes.Length; i++)
            kit.Cylinder(0.08f + i * 0.055f, 0.135f + i * 0.055f, 0.2f, 0.004f, 16, stripes[i]).Gloss(0.6f).Ahead(-0.22f + i * 0.2f);
        kit.Hoop(0.35f, 0.05f, White).Ahead(0.78f);
        // Steps of 72 degrees suit five colours; a sixth ball would fall on the first. The ball is
        // moved off the axis before the turn, as a turn at the centre would not spread them.
        for (int i = 0; i < Confetti.Length; i++) kit.Ball(0.11f, 8, Confetti[i]).At(0.18f, 0, 0).Turn(0, i * 72, 0).Ahead(0.82f);
    }

    static void Seltzer(ShapeKit kit)
    {
        Stock(kit);
        kit.Lathe(0x1E9BD8, 16, (0, 0), (0.2f, 0), (0.26f, 0.07f), (0.26f, 0.5f), (0.19f, 0.65f), (0.11f, 0.72f), (0, 0.72f))
            .Fade(Cyan).Gloss().Ahead(-0.22f);
        foreach (float z in new[] { -0.08f, 0.2f }) kit.Hoop(0.255f, 0.03f, White).Ahead(z);
        kit.Cylinder(0.15f, 0.13f, 0.18f, 0.03f, 12, 0xD4E0F2).Gloss().Ahead(0.46f);
        kit.Cylinder(0.055f, 0.09f, 0.24f, 0.015f, 10, 0xD4E0F2).Gloss().Ahead(0.6f);
        kit.Tube(Yellow, 8, (0, 0.14f, 0.56f, 0.05f), (0, 0.32f, 0.5f, 0.05f), (0, 0.4f, 0.24f, 0.065f)).Gloss();
    }

    static void Foghorn(ShapeKit kit)
    {
        Stock(kit);
        kit.Ball(0.25f, 14, Blue).Scale(1, 1, 1.15f).Fade(0x66B0FF).Gloss().At(0, 0.02f, -0.05f);
        kit.Hoop(0.13f, 0.05f, White).Ahead(0.22f);
        kit.Part("horn", 0, 0.04f, 0.2f);
        // A turn of 90 would point the horn straight ahead; 66 leaves the bell raised by 24
        // degrees towards the camera.
        kit.Lathe(Brass, 20, (0, 0), (0.1f, 0), (0.12f, 0.25f), (0.2f, 0.48f), (0.36f, 0.64f), (0.5f, 0.7f), (0.5f, 0.75f), (0.44f, 0.75f))
            .Fade(0xFFE27A).Gloss()
            .Turn(66, 0, 0).At(0, 0.04f, 0.2f);
        // The dark throat starts at the point where the brass profile ends, (0.44, 0.75), and has
        // the same turn and place. Move or reshape both together, or the rim opens.
        kit.Lathe(0x8A4A12, 20, (0.44f, 0.75f), (0.24f, 0.62f), (0, 0.45f)).Turn(66, 0, 0).At(0, 0.04f, 0.2f).Line(0);
    }

    static void Bagpipes(ShapeKit kit)
    {
        Stock(kit);
        kit.Tube(Wood, 8, (0, 0, 0.4f, 0.05f), (0, -0.06f, 0.85f, 0.055f), (0, -0.08f, 0.98f, 0.13f)).Fade(WoodLight);
        // The pipe above is added first and so keeps its shape while the clip squeezes the bag,
        // its bands and its drones.
        kit.Part("bag", 0, 0.04f, 0.15f);
        kit.Ball(0.33f, 16, Blue).Scale(1.1f, 0.9f, 1.15f).Fade(0x66B0FF).At(0, 0.04f, 0.15f);
        foreach (int s in Sides)
        {
            kit.Hoop(0.3f, 0.03f, Yellow).Scale(1.1f, 1, 0.9f).Ahead(0.15f + 0.14f * s).Line(0);
            kit.Hoop(0.3f, 0.03f, White).Scale(0.9f, 1, 1.15f).Turn(0, 0, 90).At(0.14f * s, 0.04f, 0.15f).Line(0);
        }
        foreach (var (lean, length) in new[] { (-62, 0.7f), (-34, 0.92f), (50, 0.78f) })
        {
            kit.Cylinder(0.05f, 0.045f, length, 0.01f, 8, Wood).Fade(WoodLight).Turn(22, 0, lean).At(0, 0.1f, 0.2f);
            // The cap is moved along the upright pipe to 0.05 below its end, then given the pipe's
            // own turn and place. For a length of 0.7 it starts at 0.65, so the two overlap at
            // whatever lean.
            kit.Cylinder(0.07f, 0.11f, 0.15f, 0.02f, 10, White).At(0, length - 0.05f, 0).Turn(22, 0, lean).At(0, 0.1f, 0.2f);
        }
    }

    /// <summary>Lies flat, as it is read from above.</summary>
    static void Note(ShapeKit kit, uint color, int heads)
    {
        kit.Creases = 0;
        for (int i = 0; i < heads; i++)
        {
            // Heads lie 0.5 apart, at x = -0.3 and 0.2, and each stem stands 0.19 to the right of
            // its head.
            kit.Ball(0.2f, 10, color).Scale(1.2f, 0.5f, 0.9f).Glow(0.7f).At(i * 0.5f - 0.3f, 0, 0.3f);
            kit.Box(0.09f, 0.09f, 0.66f, 0.02f, color).Glow(0.7f).At(i * 0.5f - 0.11f, 0, -0.04f);
        }
        // The left edge stays at -0.16, by the first stem, for each number of heads. Two heads
        // give a bar 0.6 wide, centred between the stems at 0.14; one head gives a flag of 0.3
        // that ends at 0.14.
        kit.Box(heads * 0.3f, 0.1f, 0.16f, 0.02f, color).Glow(0.7f).At(heads * 0.15f - 0.16f, 0, -0.33f);
    }
}
