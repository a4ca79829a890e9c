/*
 * Builds the harbour in two states, Floor with the water high and LowTide with the bed laid bare,
 * and the warehouse at its end. Both grounds take one seeded random from Begin and pass it on to
 * Sea at the end, so a change in how many numbers are drawn earlier also moves the waves. Thin
 * layers of paint are told apart by small steps in height.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Rusty Harbour: the ground, the water and the warehouse.</summary>
static class Quay
{
    public const uint Rust = 0x96644E, RustLight = 0xBC8C70;

    public static void Floor(ShapeKit kit)
    {
        var random = Begin(kit, 6);
        Tiles(kit, new(1.1f, 0.74f), 0.55f, 0x587CA0, (_, _) =>
            random.Next(14) == 0 ? Mix(0x80B0B8, 0x7496BC, random.NextSingle()) : Mix(0x7EA2C4, 0x92B4D0, random.NextSingle()));
        // Blocks 1.42 long at steps of 1.47 leave joints of 0.05. They reach down to y = -1.32,
        // below the sea's level of -0.9, so no lower edge shows above the water.
        foreach (int side in Sides)
            for (int i = 0; i < 15; i++)
                kit.Box(0.7f, 1.4f, 1.42f, 0.07f, 0x4F7088)
                    .Fade(i % 2 == 0 ? 0xB9C8D2u : 0xC8CCB4u, 3).At(side * 5.75f, -0.62f, i * 1.47f - 10.3f);
        kit.Box(12, 1.4f, 0.6f, 0.07f, 0x4F7088).Fade(0xB9C8D2, 3).At(0, -0.62f, 11);
        for (int i = 0; i < 24; i++) Patch(kit, 0x7890B0, 1.6f, 0.26f).At(-2.9f, 0, i * 0.9f - 10.2f);
        foreach (int side in Sides) kit.Box(0.11f, 0.08f, 21.6f, 0.02f, 0x6A7090).At(-2.9f + side * 0.5f, 0.01f, 0);
        Compass(kit, 1, -0.5f);
        Puddle(kit, 0x6C90B4, 0x74BCE0, 0.8f, 2.4f, 5.4f);
        Puddle(kit, 0x6C90B4, 0x74BCE0, 0.6f, -0.6f, -5.6f);
        Sea(kit, random, -0.9f, 0);
    }

    /// <summary>The harbour's bed, with the sea drawn back on both sides.</summary>
    public static void LowTide(ShapeKit kit)
    {
        var random = Begin(kit, 8);
        kit.Box(11, 0.2f, 44, 0.01f, 0x8FB2CC).At(0, -0.1f, 0);
        for (int i = 0; i < 24; i++)
        {
            // Blots cover the bed's straight edge at x = 5.5 with an uneven shore. The pale one is
            // 0.25 wider and lies lower, so it shows as a rim of foam; sharing seed i gives both
            // the same outline, and the rim follows the shore.
            float x = Sides[i % 2] * (4.9f + random.NextSingle() * 0.5f), z = i / 2 * 2.2f - 11;
            Blot(kit, 0x8FB2CC, 1.7f, i, 0).At(x, -0.002f, z);
            Blot(kit, 0xD4F4FF, 1.95f, i, 0).At(x, -0.06f, z);
        }
        // The tiny rise with i keeps overlapping blots from lying at one height, where they would
        // flicker.
        for (int i = 0; i < 12; i++)
            Blot(kit, i % 2 == 0 ? 0x98BAD0u : 0x86AAC6u, 1 + random.NextSingle(), i)
                .At(random.NextSingle() * 7 - 3.5f, i * 0.0004f, i * 1.8f - 9.5f);
        for (int i = 0; i < 46; i++)
        {
            float x = random.NextSingle() * 9 - 5, z = random.NextSingle() * 21 - 10;
            kit.Limb(0xA9C6D8, 4, (x, 0, z, 0.01f), (x + 0.35f, 0, z - 0.1f, 0.045f),
                (x + 0.7f, 0, z + 0.06f, 0.045f), (x + 1.05f, 0, z - 0.05f, 0.01f));
            // The ripple's two draws are used again, swapped and scaled, to put the pebble
            // elsewhere: x = 2, z = -4 puts it at x = -1.8, z = 4.
            kit.Ball(0.06f + random.NextSingle() * 0.06f, 6, i % 3 == 0 ? 0xDCE4E0u : 0x6F8CA0u)
                .Scale(1.2f, 0.6f, 1).At(z * 0.45f, 0.02f, x * 2);
        }
        foreach (var (radius, x, z) in new[] { (1.2f, -2.2f, 3.6f), (0.8f, 2.7f, 6.4f), (1f, 2.6f, -2.2f), (0.7f, -2.9f, -5.4f) })
            Puddle(kit, 0x779EBC, 0x54B0D0, radius, x, z);
        Sea(kit, random, -0.12f, 1);
    }

    static void Sea(ShapeKit kit, Random random, float level, float offset)
    {
        kit.Box(60, 0.1f, 70, 0.01f, 0x2F9CBC).Glow(0.2f).At(0, level - 0.05f, 0);
        for (int i = 0; i < 110; i++)
        {
            // Beyond z = 11.5, past the quay's end, waves lie right across; elsewhere they keep to
            // the sides, from 6.5 + offset outwards. Both branches draw one number, so the choice
            // does not shift the sequence for later waves.
            float z = random.NextSingle() * 32 - 16, x = z > 11.5f
                ? random.NextSingle() * 16 - 8 : Sides[i % 2] * (6.5f + offset + random.NextSingle() * 3.5f);
            kit.Box(0.3f + random.NextSingle() * 0.6f, 0.02f, 0.08f, 0.005f, i % 3 == 0 ? 0xD8F8F0u : 0x62C4D8u)
                .Glow(0.35f).At(x, level + 0.01f, z).Sway(-5, -4);
        }
    }

    static void Compass(ShapeKit kit, float x, float z)
    {
        Disc(kit, 0xB9CCD2, 2.2f).At(x, 0, z);
        Disc(kit, 0x6C98BC, 2, 2).At(x, 0, z);
        // A point is two halves, pale on one flank and coloured on the other, so it looks folded.
        // The plates are laid flat by -90 and turned by 45 a step. Even ones are longer and lie
        // 0.01 higher, so they cover the short ones where they cross.
        for (int i = 0; i < 8; i++)
            foreach (int side in Sides)
                kit.Plate(side < 0 ? 0xB9CCD2u : i % 2 == 0
                    ? 0xDCCB9Au : 0x8FB2C2u, 0.01f, (0, 0), (side * 0.36f, 0.4f), (0, i % 2 == 0 ? 1.9f : 1.3f))
                    .Turn(-90, i * 45, 0).At(x, i % 2 == 0 ? 0.036f : 0.026f, z);
    }

    public static void Warehouse(ShapeKit kit)
    {
        EndWall(kit, 6.2f, 3.7f, Rust, RustLight, Iron);
        for (float x = 1.9f; x < 6.2f; x += 0.42f)
            kit.Box(0.12f, 3.6f, 0.1f, 0.03f, 0x7C5244).Fade(0xA87860).At(x, 1.85f, 0).Line(0).Mirror();
        kit.Box(4.7f, 1.9f, 0.9f, 0.05f, 0x4F7088).Fade(0x93A6B8).At(3.95f, -0.45f, -0.35f).Mirror();
        kit.Plate(0x3793A0, 0.8f, (-6.2f, 0), (6.2f, 0), (0, 1.5f)).At(0, 3.68f, -0.4f);
        // The angle is the gable's slope: 1.5 up over 6.2 across is 13.6 degrees. At x = 3.2 the
        // gable is about 4.41 high, and half a board's thickness on top gives the 4.5. Change the
        // gable and both numbers must follow.
        for (int i = 0; i < 7; i++)
            kit.Box(6.7f, 0.18f, 0.8f, 0.05f, i % 3 == 1 ? Rust : 0x5E7C9Cu)
                .Turn(0, 0, -13.6f).At(3.2f, 4.5f, -0.1f - i * 0.8f).Line(0.6f).Mirror();
        foreach (int side in Sides) Window(kit, side * 4.6f, 2.3f, 1.3f, 0.9f, Paper, 0xFFD98A);
        Lifebelt(kit, -2.6f, 1.8f);
        Clock(kit, 2.7f, 2.3f, 0.5f, Iron);
        kit.Ball(0.5f, 12, 0x9FDCEC).Scale(1.7f, 0.75f, 0.25f).Fade(Paper).At(-0.2f, 3.6f, 0.35f);
        kit.Plate(0x9FDCEC, 0.14f, (0.5f, 0), (1.15f, 0.42f), (1.15f, -0.42f)).At(0, 3.6f, 0.35f);
        kit.Ball(0.07f, 8, Dark).At(-0.7f, 3.7f, 0.45f).Line(0);
    }

    static void Lifebelt(ShapeKit kit, float x, float y)
    {
        Hoop(kit, Paper, 0.4f, 0.14f).Turn(90, 0, 0).At(x, y, 0.2f);
        // The band is moved out to the ring's radius, turned about the origin, and then carried to
        // the belt's place; its 0.4 must match the hoop's.
        for (int i = 0; i < 4; i++) kit.Box(0.2f, 0.3f, 0.31f, 0.08f, Blue).At(0, 0.4f, 0).Turn(0, 0, 45 + i * 90).At(x, y, 0.2f).Line(0);
    }
}
