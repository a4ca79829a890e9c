/*
 * Builds the boss with its first head, and on demand further heads as sculptures of their own.
 * Neck and Head serve both: they take the head's position and place their solids from it. Neck has
 * to run while body is the open part, because Head opens eyes and jaw and leaves jaw open behind
 * it. The boss's clips are a copy of BossClips.Upright with two added.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>
/// The school's boss: a pile of exercise books on pencil legs. Its heads are books that bite, and there is always one more.
/// </summary>
static class HomeworkHydra
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.7f;
        kit.Creases = 0.5f;
        kit.Part("body", 0, 0.6f, 0);
        // The lambda captures i itself, which C# shares between passes of a for loop, so Book has
        // to place its solids before it returns. The books turn by -20, 2 and 24 degrees.
        for (int i = 0; i < 3; i++)
            SchoolProps.Book(kit, new[] { BossDark, Violet, Boss }[i], 2.6f - i * 0.3f,
                solid => solid.Scale(1, 0.8f, 1).Turn(0, i * 22 - 20, 0).At(0, 0.75f + i * 0.5f, -0.2f));
        kit.Limb(Boss, 7, (0, 0.9f, -1.1f, 0.3f), (0.4f, 1.1f, -1.8f, 0.22f), (0.1f, 1.8f, -2.1f, 0)).Fade(BossLight);
        Neck(kit, 0, 3, 0.7f);
        kit.BellShard(0, 3.7f, 0.15f, 0.55f);
        Head(kit, 0, 3, 0.7f, Boss);
        kit.Legs(0.8f, 0.6f, Amber, Orange);
        foreach (int side in Sides)
        {
            kit.Part(side < 0 ? "armL" : "armR", 1.15f * side, 1.4f, 0.2f);
            kit.Tube(Orange, 6, (1.1f * side, 1.45f, 0.2f, 0.24f), (1.75f * side, 0.85f, 0.7f, 0.24f)).Fade(Amber);
            kit.Tube(Bone, 6, (1.75f * side, 0.85f, 0.7f, 0.24f), (2.1f * side, 0.5f, 0.98f, 0));
        }
    }

    /// <summary>
    /// The loop lasts 1.3 seconds plus a tenth of x, 1.1 at x -2 and 1.5 at x 2, so heads side by
    /// side drift out of step.
    /// </summary>
    public static Sculpture FurtherHead(float x, float y, float z) => new(kit =>
    {
        kit.Part("body", 0, 1.7f, -0.2f);
        Neck(kit, x, y, z);
        Head(kit, x, y, z, x == 0 ? Orange : Violet);
    }, new() { ["idle"] = new Clip(1.3f + x * 0.1f, loops: true).Swing("body", 4, 6, 4).Turn("jaw", (0, 0, 0, 0), (0.5f, 24, 0, 0)) });

    /// <summary>
    /// The base moves by only 0.3 of x, so necks spread from almost one root as they rise. The end
    /// stops 0.4 behind the head's centre, inside the book's spine.
    /// </summary>
    static void Neck(ShapeKit kit, float x, float y, float z) =>
        kit.Limb(Boss, 8, (x * 0.3f, 1.7f, -0.3f, 0.36f), (x * 0.8f, (y + 1.7f) / 2, z - 1.1f, 0.3f),
            (x, y - 0.05f, z - 0.85f, 0.28f), (x, y, z - 0.4f, 0.28f))
            .Fade(BossLight);

    static void Head(ShapeKit kit, float x, float y, float z, uint cover)
    {
        kit.Box(1.25f, 0.16f, 1.3f, 0.05f, cover).Gloss(0.5f).Turn(-14, 0, 0).At(x, y + 0.24f, z + 0.1f);
        kit.Box(1.12f, 0.18f, 1.18f, 0.02f, Bone).Turn(-14, 0, 0).At(x, y + 0.09f, z + 0.1f).Line(0.4f);
        kit.Box(1.25f, 0.6f, 0.24f, 0.1f, cover).At(x, y - 0.1f, z - 0.5f);
        for (int i = 0; i < 4; i++) kit.Tube(
            White, 5, (x + i * 0.28f - 0.42f, y + 0.2f, z + 0.66f, 0.12f), (x + i * 0.28f - 0.42f, y - 0.12f, z + 0.8f, 0)).Line(0.4f);
        kit.Part("eyes", x, y + 0.45f, z);
        foreach (int side in Sides)
        {
            kit.Ball(0.25f, 10, Eye).Glow(0.5f).At(x + side * 0.3f, y + 0.48f, z + 0.2f);
            kit.Ball(0.12f, 8, Pupil).At(x + side * 0.28f, y + 0.56f, z + 0.38f).Line(0);
            kit.Box(0.48f, 0.14f, 0.22f, 0.05f, BossDark).Turn(10, 0, side * 24).At(x + side * 0.31f, y + 0.74f, z + 0.16f);
        }
        // The hinge lies by the spine at the back, so a turn opens the front edge like a cover.
        kit.Part("jaw", x, y - 0.25f, z - 0.45f);
        kit.Box(1.25f, 0.16f, 1.45f, 0.05f, cover).Turn(8, 0, 0).At(x, y - 0.42f, z + 0.2f);
        kit.Box(1.1f, 0.12f, 1.3f, 0.02f, Bone).Turn(8, 0, 0).At(x, y - 0.3f, z + 0.2f).Line(0.3f);
        kit.Box(0.26f, 0.05f, 1.2f, 0.02f, Red).Turn(12, 0, 0).At(x, y - 0.27f, z + 0.6f).Line(0.4f);
    }

    /// <summary>
    /// The recite event shares 0.26 with the widest opening of the jaw.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new(BossClips.Upright)
    {
        ["inhale"] = new Clip(0.9f).Size("body", (0.75f, 0.1f, 0.12f, 0.1f))
            .Turn("body", (0.75f, -16, 0, 0)).Turn("jaw", (0.75f, 34, 0, 0)).Event(0.05f, "inhale"),
        ["recite"] = new Clip(0.36f).Turn("jaw", (0.26f, 36, 0, 0)).Turn("body", (0.2f, -7, 0, 0), (0.28f, 6, 0, 0)).Event(0.26f, "recite"),
    };
}
