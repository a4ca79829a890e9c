/*
 * Builds a bell that hangs in a wooden frame, with a dark core and a shell of bright bands around
 * it. Core, crack and shards take their shape from Radius, the latter two so that they follow the
 * core's surface. Crack, clapper and shards are parts on "bell", so one swing carries them along.
 * Clips refers to the parts by the names that Build gives them.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The Iron Bell in its frame: a dark stump, which the shards cover with bright metal from the lip upwards.</summary>
public static class DockBell
{
    /// <summary>The parts "shard0" and on.</summary>
    public const int Shards = 12;

    const uint Timber = 0xB86A3C, TimberLight = 0xE09A5A, Iron = 0x4A4F86;
    const float Lip = 1.62f, Tall = 0.84f, Beam = 2.66f;

    /// <summary>
    /// In "ring" the clapper's keys come 0.06 after the bell's and turn the other way. Its turn
    /// adds to that of the bell it hangs on: 20 and -16 leave about 4, so it lags behind.
    /// </summary>
    internal static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(4.2f, loops: true).Swing("bell", 0, 0, 2.5f),
        ["ring"] = new Clip(1.6f)
            .Turn("bell", (0.14f, 0, 0, 20), (0.44f, 0, 0, -16), (0.74f, 0, 0, 11), (1.04f, 0, 0, -6), (1.32f, 0, 0, 3))
            .Turn("clapper", (0.2f, 0, 0, -16), (0.5f, 0, 0, 16), (0.8f, 0, 0, -10), (1.1f, 0, 0, 5)),
    };

    internal static void Build(ShapeKit kit)
    {
        kit.Creases = 0.25f;
        kit.Part("frame");
        kit.Box(0.15f, Beam, 0.17f, 0.03f, Timber).Fade(TimberLight).At(0.66f, Beam / 2, 0).Mirror();
        kit.Box(0.28f, 0.2f, 0.5f, 0.04f, Iron).At(0.66f, 0.1f, 0).Mirror();
        kit.Box(1.56f, 0.16f, 0.2f, 0.03f, TimberLight).At(0, Beam, 0);
        kit.Box(1.0f, 0.1f, 0.6f, 0.03f, Blue).Fade(0x6FB0FF).Turn(0, 0, -22).At(0.44f, Beam + 0.25f, 0).Mirror();
        kit.Ball(0.09f, 10, Yellow).At(0, Beam + 0.53f, 0.1f);

        kit.Part("bell", 0, Beam - 0.06f, 0);
        kit.Cylinder(0.07f, 0.07f, 0.18f, 0.02f, 10, Yellow).At(0, Lip + Tall - 0.03f, 0);
        kit.Lathe(Iron, 18, [(0, Lip + 0.1f), .. Outline(0, 1, 0), (0, Lip + Tall)]).Fade(0x8C96CC).Gloss();
        kit.Lathe(Yellow, 18, (0.44f, Lip - 0.04f), (0.53f, Lip - 0.04f), (0.54f, Lip + 0.02f), (0.48f, Lip + 0.06f)).Gloss();
        kit.Part("crack", 0, Lip + Tall / 2, 0, on: "bell");
        // Six points zigzag between x 0.02 and 0.13. Taking 0.012 off the radius sinks the tube,
        // 0.022 thick, partly into the metal.
        kit.Tube(0xFF7A52, 5, [.. Enumerable.Range(0, 6)
            .Select(i => (0.02f + i % 2 * 0.11f, Lip + Tall * (0.1f + i * 0.15f), Radius(0.1f + i * 0.15f) - 0.012f, 0.022f))])
            .Glow(0.8f).Line(0.4f);

        kit.Part("clapper", 0, Lip + 0.6f, 0, on: "bell");
        kit.Ball(0.11f, 10, Yellow).At(0, Lip - 0.08f, 0);

        for (int i = 0; i < Shards; i++)
        {
            // Band i covers heights i/12 to (i + 1)/12, so shard0 is at the lip and shard11 at the
            // crown.
            kit.Part($"shard{i}", 0, Lip + Tall / 2, 0, on: "bell");
            kit.Lathe(0xE0901C, 18, Outline((float)i / Shards, (i + 1f) / Shards, 0.03f)).Warp(Jagged).Fade(0xF5B838).Gloss().Line(0.5f);
        }
    }

    /// <summary>`height`: 0 at the lip, 1 at the crown.</summary>
    static float Radius(float height) => (0.33f + 0.16f * MathF.Pow(1 - height, 4)) * MathF.Sqrt(1.001f - MathF.Pow(height, 6));

    /// <summary>
    /// Samples nine heights, both ends included. Radius runs from 0.49 at the lip to 0.01 at the
    /// crown, where 1.001 keeps its root above zero. `beyond` widens the outline and also raises
    /// its top, so the shell clears the crown as well.
    /// </summary>
    static (float, float)[] Outline(float from, float to, float beyond) =>
        [.. Enumerable.Range(0, 9).Select(i => float.Lerp(from, to, i / 8f))
            .Select(height => (Radius(height) + beyond, Lip + height * (Tall + beyond)))];

    /// <summary>
    /// The shift depends only on the point, so two neighbouring shards get the same teeth on their
    /// common edge and fit together. It is zero at the lip and strongest halfway up.
    /// </summary>
    static System.Numerics.Vector3 Jagged(System.Numerics.Vector3 p) =>
        p with { Y = p.Y + 0.08f * MathF.Sin((p.Y - Lip) / Tall * MathF.PI) * MathF.Sin(9 * MathF.Atan2(p.X, p.Z) + MathF.PI / 4) };
}
