/*
 * Models what leaves a weapon: bolts, plates, blobs, streamers, waves, a beam and the flash at the
 * muzzle. Still shapes go through Glowing, which turns creases off before it runs the builder. The
 * plate, the jam blob and the light beam have a looping "idle" clip instead, made by Idle, and so
 * set Creases themselves. Front is positive z, which is why tails and leaves have negative z.
 */
using System.Numerics;
using Art.Shapes;
using static Art.Shapes.Tints;
using static Art.Weapons.WeaponParts;

namespace Art.Weapons;

/// <summary>What weapons fire. All of it flies along z.</summary>
sealed class ShotArt : ArtSet
{
    /// <summary>
    /// The bolt's paint blends by z: at -0.1 and behind it keeps its orange, and from about 0.19 on
    /// it is fully pale. The plate turns 360 degrees in a straight line over nearly the whole loop,
    /// so the restart at 0 shows no jump.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["bolt"] = Glowing(kit => kit.Tube(
            0xFF9A1F, 10, (0, 0, -0.36f, 0), (0, 0, -0.05f, 0.10f), (0, 0, 0.14f, 0.135f), (0, 0, 0.27f, 0.10f), (0, 0, 0.33f, 0))
            .Paint((p, c) => Vector4.Lerp(c, 0xFFF7C8u.Rgba(0), Math.Clamp(p.Z * 3.5f + 0.35f, 0, 1))).Glow()),
        ["knuckle"] = Glowing(kit => kit.Ball(0.14f, 10, Brass).Fade(0xFFF2A8).Glow(0.7f)),
        ["staple"] = Glowing(kit => kit.Tube(0xC8FAFF, 6,
            (-0.16f, 0, 0.2f, 0.045f), (-0.16f, 0, -0.1f, 0.05f), (-0.11f, 0, -0.15f, 0.05f),
            (0.11f, 0, -0.15f, 0.05f), (0.16f, 0, -0.1f, 0.05f), (0.16f, 0, 0.2f, 0.045f)).Glow(0.7f)),
        ["plate"] = new(Plate, Idle(new Clip(0.3f, loops: true).Turn("body", (0, 0, 0, 0, Ease.Linear), (0.299f, 0, 360, 0, Ease.Linear)))),
        ["jam_blob"] = new(
            JamBlob, Idle(new Clip(0.3f, loops: true).Size("body", (0, 0.18f, 0.18f, -0.15f), (0.15f, -0.12f, -0.12f, 0.25f)))),
        ["blue_streamer"] = Streamer(0x3FD0FF),
        ["yellow_streamer"] = Streamer(Yellow),
        ["green_streamer"] = Streamer(0x7FE02B),
        ["sound_wave"] = Glowing(SoundWave),
        ["light_beam"] = new(LightBeam, Idle(new Clip(0.2f, loops: true).Size("body", (0, 0.12f, 0.12f, 0), (0.1f, -0.1f, -0.1f, 0)))),
        ["spit"] = Glowing(kit =>
        {
            kit.Footprint = 0.24f;
            kit.Ball(0.19f, 14, Danger).Fade(0xFFB0D8).Glow(Alight);
        }),
        ["muzzle_fire"] = Glowing(MuzzleFire),
    };

    static Dictionary<string, Clip> Idle(Clip clip) => new() { ["idle"] = clip };

    /// <summary>
    /// Creases is set before the builder runs, so a builder can still choose another value.
    /// </summary>
    static Sculpture Glowing(Action<ShapeKit> build) => new(kit =>
    {
        kit.Creases = 0;
        build(kit);
    });

    static Sculpture Streamer(uint color) => Glowing(kit =>
    {
        kit.Ball(0.17f, 8, color).Glow(0.5f).At(0, 0, 0.1f);
        // Fourteen points wind backwards as a spiral of radius 0.13. The last, i = 13, lies at z =
        // -0.975 after 14.3 radians, a little over two turns, and the ribbon has thinned from 0.06
        // to 0.034.
        kit.Tube(color, 6, [.. Enumerable.Range(0, 14)
            .Select(i => (MathF.Sin(i * 1.1f) * 0.13f, MathF.Cos(i * 1.1f) * 0.13f, -i * 0.075f, 0.06f - i * 0.002f))])
            .Glow(0.4f);
    });

    static void Plate(ShapeKit kit)
    {
        kit.Footprint = 0.4f;
        kit.Creases = 0;
        kit.BestPlate(0.52f);
    }

    static void JamBlob(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Creases = 0;
        kit.Blob(0.29f, 14, Jam, 0.1f, 3).Fade(JamLight).Gloss().Glow(0.15f);
        // One leaf is drawn pointing up and then rolled about the line of flight; 72 degrees
        // spaces five of them evenly.
        for (int i = 0; i < 5; i++)
            kit.Tube(0x3FB84A, 6, (0, 0, -0.28f, 0.05f), (0, 0.16f, -0.3f, 0.08f), (0, 0.34f, -0.26f, 0)).Turn(0, 0, i * 72);
        // Each seed starts on the nose, at the blob's radius, and is tipped back by 25 to 103
        // degrees while it rolls 137 more each time. That is close to the golden angle, so the
        // seeds scatter without forming rows.
        for (int i = 0; i < 14; i++) kit.Ball(0.04f, 6, 0xFFE27A).At(0, 0, 0.29f).Turn(25 + i * 6, 0, i * 137).Line(0);
    }

    static void SoundWave(ShapeKit kit)
    {
        Arc(0, 0.55f, 0.1f, White);
        Arc(-0.34f, 0.42f, 0.075f, Cyan);
        Arc(-0.62f, 0.28f, 0.055f, 0x4AA8FF);

        // Range(-4, 9) yields -4 to 4, so the arc is symmetrical. For a half width of 0.55 the
        // ends lie at x = ±0.55, about 0.31 behind the middle, with a ninth of its thickness. The
        // f in 18f matters: i * i / 18 in whole numbers would be 0 throughout.
        void Arc(float z, float half, float thick, uint color) => kit.Tube(color, 6,
            [.. Enumerable.Range(-4, 9).Select(i => (half * i / 4, 0f, z - half * i * i / 28, thick * (1 - i * i / 18f)))]).Glow(0.7f);
    }

    /// <summary>A metre of it; it is stretched to its length. The white core lies on top, where the camera sees it.</summary>
    static void LightBeam(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Ground = true;         // light throws no shadow
        kit.Tube(0xFFC83C, 8, (0, 0, 0, 0.1f), (0, 0, 0.06f, 0.17f), (0, 0, 0.96f, 0.27f), (0, 0, 1, 0.05f))
            .Scale(1, 0.3f, 1).Glow().Line(0);
        // The yellow beam is flattened to 0.3 of its height, 0.081 at its widest, while this core
        // reaches 0.04 + 0.13 = 0.17. That keeps the white above it.
        kit.Tube(0xFFFFF0, 8, (0, 0.04f, 0, 0.06f), (0, 0.04f, 0.06f, 0.09f),
            (0, 0.04f, 0.95f, 0.13f), (0, 0.04f, 0.99f, 0.02f)).Glow().Line(0);
    }

    /// <summary>Cones, so that it reads from any side.</summary>
    static void MuzzleFire(ShapeKit kit)
    {
        Ray(0, 0, 1.05f, 0.17f, 0xFFD23E);
        foreach (int s in Sides) { Ray(52 * s, 0, 0.62f, 0.11f, 0xFFB52E); Ray(100 * s, 0, 0.34f, 0.08f, 0xFFB52E); }
        Ray(0, -60, 0.5f, 0.11f, 0xFFB52E);
        Ray(0, 60, 0.5f, 0.11f, 0xFFB52E);
        Ray(0, 0, 0.66f, 0.11f, 0xFFFBE2);
        kit.Ball(0.17f, 10, 0xFFFBE2).Glow();

        // The cone starts at -0.04, behind the centre, so that the roots overlap inside the ball.
        // It is built along z and turned last, so yaw and pitch swing it about the muzzle.
        void Ray(float yaw, float pitch, float length, float radius, uint color) =>
            kit.Tube(color, 7, (0, 0, -0.04f, radius * 0.6f), (0, 0, length * 0.35f, radius), (0, 0, length, 0)).Glow().Turn(pitch, yaw, 0);
    }
}
