/*
 * Models and animates the Fidget. Build opens named parts for the body, feelers, nippers and two
 * groups of three legs, and Glare adds the eyes and brows. Clips then moves the parts by those
 * names, so the "L", "R", "A" and "B" endings must agree on both sides.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Cannot sit still: a small orange bug on six legs, with feelers and a pair of nippers.</summary>
static class Fidget
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.46f;
        kit.Part("body", 0, 0.26f, 0);
        kit.Ball(0.29f, 14, Orange).Scale(1.05f, 0.85f, 1).Fade(Amber, 1.5f).Gloss(0.8f).At(0, 0.38f, 0.06f);
        kit.Ball(0.23f, 12, Orange).Scale(1, 0.85f, 1.2f).Fade(Amber, 1.5f).Gloss(0.8f).At(0, 0.36f, -0.30f);
        // Slightly larger than the abdomen, 0.235 against 0.23, but flattened along z, so only a
        // thin stripe shows around it.
        kit.Ball(0.235f, 10, Maroon).Scale(1, 0.88f, 0.3f).At(0, 0.365f, -0.31f).Line(0);
        kit.Glare(0.135f, 0.56f, 0.20f, 0.13f, Maroon);
        foreach (int s in Sides)
        {
            string side = s < 0 ? "L" : "R";
            kit.Part("feeler" + side, 0.1f * s, 0.58f, 0);
            kit.Tube(Maroon, 5, (0.10f * s, 0.56f, 0, 0.04f), (0.22f * s, 0.80f, -0.08f, 0.03f), (0.32f * s, 0.90f, 0, 0.03f));
            kit.Ball(0.07f, 7, Bone).At(0.33f * s, 0.92f, 0.01f);
            kit.Part("nipper" + side, 0.14f * s, 0.28f, 0.26f);
            kit.Tube(Bone, 6, (0.14f * s, 0.28f, 0.24f, 0.07f), (0.20f * s, 0.27f, 0.43f, 0.06f), (0.05f * s, 0.27f, 0.58f, 0)).Line(0.7f);
        }
        // Two tripods: one stands while the other steps.
        foreach (int tripod in Sides)
        {
            // A whole tripod is one part, so a single track moves three legs.
            kit.Part(tripod < 0 ? "legsA" : "legsB", 0, 0.26f, 0);
            for (int i = -1; i <= 1; i++)
            {
                // The middle leg goes on the opposite side from the other two: "legsA" has front
                // and back on the left and the middle on the right, and "legsB" the reverse.
                int s = i == 0 ? -tripod : tripod;
                float z = i * 0.17f - 0.06f;
                kit.Tube(Maroon, 5, (0.18f * s, 0.28f, z, 0.055f),
                    (0.40f * s, 0.34f, z + i * 0.07f, 0.05f), (0.50f * s, 0, z + i * 0.13f, 0.025f)).Line(0.7f);
            }
        }
    }

    /// <summary>
    /// In "run" the two leg tracks are half a loop, 0.12, apart. One tripod slides back along the
    /// ground at even speed while the other lifts 0.09 and swings forward. In "nip" the event at
    /// 0.3 meets both the end of the lunge and the closing of the nippers.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(0.5f, loops: true)
            .Turn("body", (0, -8, 5, 0), (0.25f, -8, -5, 0))
            .Swing("feelerL", 14, 0, 10).Swing("feelerR", 14, 0, 10, phase: 0.3f).Swing("nipperL", 0, 10).Swing("nipperR", 0, -10),

        ["run"] = new Clip(0.24f, loops: true)
            .Turn("body", (0, -6, 5, 4), (0.12f, -6, -5, -4))
            .Move("legsA", (0, 0, 0, 0.15f), (0.12f, 0, 0, -0.15f, Ease.Linear), (0.18f, 0, 0.09f, 0))
            .Move("legsB", (0, 0, 0, -0.15f, Ease.Linear), (0.06f, 0, 0.09f, 0), (0.12f, 0, 0, 0.15f))
            .Swing("feelerL", 20, phase: 0.2f).Swing("feelerR", 20, phase: 0.7f),

        ["nip"] = new Clip(0.5f)
            .Turn("body", (0.2f, -34, 0, 0, Ease.OutBack), (0.3f, 10, 0, 0, Ease.InQuad))
            .Move("body", (0.2f, 0, 0.12f, -0.14f), (0.3f, 0, 0.06f, 0.42f, Ease.InQuad))
            .Turn("nipperL", (0.2f, 0, -50, 0), (0.3f, 0, 14, 0)).Turn("nipperR", (0.2f, 0, 50, 0), (0.3f, 0, -14, 0))
            .Event(0.3f, "nip"),

        ["hurt"] = Shared.Hurt,
        ["appear"] = Shared.Appear,
        ["pop"] = Shared.Pop,
    };
}
