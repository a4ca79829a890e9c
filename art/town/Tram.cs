/*
 * Builds the tram, the street behind it and a drone, together with the clips that move them. The
 * tram stays in place and the street slides past: houses and paving repeat within one Block, so
 * the jump back at the end of the clip can't be seen. Clips address parts by name, so the names in
 * the clips and in the builders must agree. Build and Street also share measures, such as the
 * track at z 0.66.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Joinery;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Tram 9 from the side, the street that passes behind it, and the drone that rides ahead.</summary>
static class Tram
{
    /// <summary>The street repeats after so many metres.</summary>
    const float Block = 12, BlockSeconds = 4;
    /// <summary>
    /// The count sets the spacing too: 5 colours over 12 metres put a house every 2.4. A sixth
    /// would make that 2, and the last of the 14 houses would then end the slide at x 6, short of
    /// the ground's edge at 9.
    /// </summary>
    static readonly uint[] houseColors = [0xF2B880, 0x9FC8F0, 0xE89A9A, 0xB8E0B0, 0xD0B8F0];

    public static Dictionary<string, Clip> Clips => new()
    {
        ["idle"] = new Clip(0.7f, loops: true).Swing("body", 0, 0, 0.8f).Move("body", (0, 0, 0, 0), (0.35f, 0, 0.04f, 0)),
    };

    public static Dictionary<string, Clip> StreetClips => new() { ["idle"] = Passing("street", BlockSeconds, -Block, 0) };

    /// <summary>
    /// In "fire" the pea flies at an even speed until 0.0001 seconds before the end and then snaps
    /// back to the muzzle, ready for the next shot. Meanwhile the drone kicks up and back, against
    /// the shot.
    /// </summary>
    public static Dictionary<string, Clip> DroneClips => new()
    {
        ["idle"] = Turning("rotor", 0.8f, 3, 0).Move("drone", (0, 0, 0, 0), (0.4f, 0, 0.14f, 0)),
        ["fire"] = Turning("rotor", 0.2f, 1, 0).Move("drone", (0, 0, 0, 0), (0.05f, -0.12f, 0.1f, 0))
            .Move("pea", (0, 0, 0, 0, Ease.Linear), (0.1999f, 1.7f, -1.7f, 0, Ease.Linear)),
    };

    /// <summary>A part that slides by and jumps back, for scenery that repeats after that way.</summary>
    public static Clip Passing(string part, float seconds, float x, float z) =>
        new Clip(seconds, loops: true).Move(part, (0, 0, 0, 0, Ease.Linear), (seconds - 0.0001f, x, 0, z, Ease.Linear));

    public static void Build(ShapeKit kit)
    {
        kit.Part("wheels");
        foreach (float x in new[] { -1.5f, -0.75f, 0.75f, 1.5f }) Wheel(kit, Cherry, 0.32f, x, 0.66f);
        kit.Part("body", 0, 0.4f, 0);
        kit.Box(4.5f, 1, 1.5f, 0.2f, Teal).Fade(0x4FD8C0).Gloss().At(0, 0.95f, 0);
        kit.Box(4.3f, 1.05f, 1.4f, 0.12f, White).At(0, 1.9f, 0);
        kit.Box(4.7f, 0.3f, 1.65f, 0.14f, Cherry).Fade(CherryLight).At(0, 2.52f, 0);
        Label(kit, Yellow, 4.1f, 0.12f).At(0, 1.3f, 0.76f);
        // Five windows at x -1.6 to 1.6. The wall's face is at z 0.7, so 0.71 keeps them just in
        // front of it.
        for (int i = -2; i <= 2; i++) Label(kit, Lit, 0.62f, 0.62f).Glow(0.6f).At(i * 0.8f, 1.92f, 0.71f).Line(0.5f);
        kit.Ball(0.2f, 8, Lit).Glow().At(2.26f, 0.95f, 0.3f);
        Round(kit, White, 0.38f, 0.1f).At(0, 0.88f, 0.78f).Line(0.5f);
        // The hoop, stood upright, is the loop of the 9 and the tube after it is the tail, both in
        // front of the white disc.
        Hoop(kit, Navy, 0.12f, 0.045f, 10).Turn(90, 0, 0).At(0, 0.99f, 0.85f).Line(0);
        kit.Tube(Navy, 6, (0.125f, 0.99f, 0.85f, 0.042f), (0.09f, 0.74f, 0.85f, 0.042f), (-0.09f, 0.66f, 0.85f, 0.042f)).Line(0);
        // The pole starts inside the roof and ends at 3.6, just under the wire that Street hangs
        // at 3.62.
        kit.Tube(Dark, 6, (0.9f, 2.6f, 0, 0.06f), (0.4f, 3.1f, 0, 0.06f), (0.95f, 3.6f, 0, 0.06f));
        Parcel(kit, Cardboard, Cherry, 0.8f, -1.5f, 2.65f, 0, 12);
        Parcel(kit, Sky, White, 0.55f, -0.65f, 2.65f, 0.1f, -16);
    }

    public static void Street(ShapeKit kit)
    {
        kit.Creases = 0;
        // Ground, rails and wire look the same all along x, so they stay still in a part of their
        // own.
        kit.Part("ground");
        kit.Box(18, 0.2f, 12, 0.01f, 0x8FA8C8).At(0, -0.12f, 1.5f).Line(0);
        foreach (int side in Sides) kit.Box(18, 0.08f, 0.1f, 0.02f, Chrome).At(0, 0, side * 0.66f).Line(0.4f);
        Rod(kit, Dark, 0.025f, (-9, 3.62f, 0), (9, 3.62f, 0)).Line(0);
        kit.Part("street");
        // Houses run from x -9.6 to 21.6, and after the slide of -12 from -21.6 to 9.6, so the 18
        // metres of ground are covered throughout.
        for (int i = -4; i < 10; i++)
        {
            // Adding 5 keeps the remainder from going negative at i = -4, where it gives 1. Kinds
            // repeat every 5 houses, which is exactly one Block.
            int kind = (i + 5) % houseColors.Length;
            // Multiplication and remainder run left to right, so kinds 0 to 4 add 0, 1, 2, 0 and 1
            // steps of 0.35 to the height.
            House(kit, i * Block / houseColors.Length, 2.1f + kind * 7 % 3 * 0.35f, houseColors[kind]);
        }
        // The rows repeat every 3 metres, which divides Block evenly; otherwise the paving would
        // jump when the clip restarts.
        for (int i = -8; i < 21; i++) Paving.Patch(kit, 0xA9BED8, 0.6f, 0.5f).At(i, 0, 1.6f + (i + 8) % 3 * 0.7f).Line(0);
    }

    public static void Drone(ShapeKit kit)
    {
        kit.Part("drone");
        kit.Ball(0.38f, 12, Blue).Fade(Sky).Gloss();
        Round(kit, White, 0.17f, 0.12f).At(0.08f, 0.05f, 0.33f).Line(0.5f);
        kit.Ball(0.08f, 6, Dark).At(0.13f, 0.03f, 0.4f).Line(0);
        Rod(kit, Yellow, 0.11f, (0.1f, -0.15f, 0), (0.58f, -0.58f, 0));
        // Hanging pea and rotor on the drone makes them follow its bobbing and recoil on top of
        // their own moves.
        kit.Part("pea", on: "drone");
        kit.Ball(0.1f, 6, GreenLight).Glow().At(0.5f, -0.5f, 0);
        kit.Part("rotor", 0, 0.45f, 0, on: "drone");
        kit.Box(1.1f, 0.06f, 0.18f, 0.02f, Yellow).At(0, 0.46f, 0);
    }

    static void House(ShapeKit kit, float x, float height, uint color)
    {
        kit.Box(2.25f, height, 1, 0.04f, color).At(x, height / 2, -3.4f).Line(0.4f);
        kit.Plate(Skin.Mix(color, Navy, 0.45f), 1.2f, (-1.25f, 0), (1.25f, 0), (0, 0.8f)).At(x, height, -3.4f).Line(0.4f);
        // The wall's face is at z -2.9, so doors and windows at -2.88 stand just clear of it.
        Label(kit, Navy, 0.5f, 0.9f).At(x - 0.5f, 0.45f, -2.88f);
        foreach (int side in Sides) Label(kit, Glass, 0.5f, 0.55f).At(x + side * 0.5f, height - 0.6f, -2.88f);
    }
}
