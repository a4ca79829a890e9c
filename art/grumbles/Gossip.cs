/*
 * Models and animates the Gossip, two heads on one body. Build makes the left and right halves in
 * one loop, where s is the side's sign, and gives the heads and legs parts of their own. Clips
 * moves those by name, and Whisper adds the same head sway to "idle" and "run".
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Shouldn't really be telling you this: two violet heads on one handbag, each with its mouth at the other's ear.</summary>
static class Gossip
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        kit.Part("body", 0, 0.35f, 0);
        kit.Lathe(VioletDark, 14, (0, 0.18f), (0.5f, 0.2f), (0.54f, 0.36f), (0.36f, 0.78f), (0, 0.86f)).Fade(Violet).Scale(1.1f, 1, 0.85f);
        kit.Box(0.42f, 0.3f, 0.16f, 0.06f, Orange).Taper(0.75f, 0.7f).Fade(Amber).At(0, 0.42f, 0.5f);
        foreach (int s in Sides)
        {
            string side = s < 0 ? "L" : "R";
            float x = 0.43f * s;
            kit.Part("head" + side, 0.2f * s, 0.7f, 0);
            kit.Tube(Violet, 7, (0.16f * s, 0.66f, 0, 0.14f), (x, 1.05f, 0.04f, 0.12f));
            kit.Ball(0.37f, 14, Violet).Fade(VioletLight, 1.3f).Gloss(0.6f).At(x, 1.22f, 0.06f);
            kit.Ball(0.19f, 8, s < 0 ? Orange : Magenta).At(x + 0.06f * s, 1.6f, -0.14f);
            kit.Ball(0.19f, 8, VioletLight).Scale(0.8f, 1.15f, 0.4f).At(x + 0.4f * s, 1.3f, 0.04f);
            // Shifted and turned by the opposite sign of s, so either mouth sits towards the other
            // head.
            Fittings.Hoop(kit, Red, 0.11f, 0.06f, 8).Scale(1.3f, 1, 1).Turn(70, -18 * s, 0).At(x - 0.06f * s, 1.1f, 0.41f).Line(0.5f);
            // Glare places one pair mirrored about the model's centre and opens parts of its own.
            // These eyes are centred on x and stay in the head's part, so they turn with it.
            foreach (int eye in Sides)
            {
                kit.Ball(0.125f, 8, Eye).Glow(0.5f).At(x + eye * 0.14f, 1.41f, 0.29f);
                // The 0.04 * s shift makes both heads glance inwards, at each other.
                kit.Ball(0.06f, 6, Pupil).At(x + eye * 0.14f - 0.04f * s, 1.44f, 0.385f).Line(0);
                kit.Box(0.22f, 0.07f, 0.12f, 0.025f, VioletDark).Turn(10, 0, 22 * eye).At(x + eye * 0.15f, 1.55f, 0.28f).Line(0.5f);
            }
            kit.Part("leg" + side, 0.22f * s, 0.3f, 0);
            kit.Box(0.24f, 0.2f, 0.4f, 0.07f, Maroon).At(0.23f * s, 0.1f, 0.12f);
        }
    }

    /// <summary>
    /// The heads bite in turn, at 0.31 and 0.36, and the single "bite" event falls between them at
    /// 0.33. "hurt" and "pop" are made here so that the heads can be thrown apart.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = Whisper(new Clip(1, loops: true)),
        ["run"] = Whisper(new Clip(0.5f, loops: true)).Turn("body", (0, -8, 6, 5), (0.25f, -8, -6, -5))
            .Step("legL", 40, 0.12f).Step("legR", 40, 0.12f, phase: 0.5f),

        ["bite"] = new Clip(0.62f)
            .Turn("headL", (0.2f, -30, 0, 10, Ease.OutBack), (0.31f, 42, 0, -8, Ease.InQuad))
            .Turn("headR", (0.24f, -30, 0, -10, Ease.OutBack), (0.36f, 42, 0, 8, Ease.InQuad))
            .Move("body", (0.2f, 0, 0.05f, -0.15f), (0.33f, 0, 0.05f, 0.42f, Ease.InQuad))
            .Event(0.33f, "bite"),

        ["hurt"] = new Clip(0.26f).Size("body", (0.04f, 0.16f, -0.18f, 0.1f, Ease.OutQuad))
            .Turn("headL", (0.05f, 0, 0, 22)).Turn("headR", (0.05f, 0, 0, -22)),
        ["appear"] = Shared.Appear,

        ["pop"] = new Clip(0.2f) { Holds = true }.Size("body", (0.15f, 0.42f, 0.42f, 0.42f, Ease.OutQuad), (0.2f, -1, -1, -1, Ease.InExpo))
            .Turn("headL", (0.15f, 0, 0, 40)).Turn("headR", (0.15f, 0, 0, -40)).Event(0.155f, "pop"),
    };

    /// <summary>
    /// The phase keeps the heads from nodding in step.
    /// </summary>
    static Clip Whisper(Clip clip) => clip.Swing("headL", 0, 22, 7).Swing("headR", 0, 22, 7, phase: 0.2f);
}
