using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The crazy golf on the promenade: the felt, and the hut that lends the clubs.</summary>
static class CrazyGolf
{
    public const uint Felt = 0x3F8894, Fairway = 0x62A6AC;

    /// <summary>The way of the ball lies on it, from the tee to the hole.</summary>
    public static void Course(ShapeKit kit)
    {
        Begin(kit, 7);
        kit.Box(60, 0.2f, 70, 0.01f, Promenade.Sand).At(0, -0.2f, 0);
        kit.Box(12, 0.1f, 22, 0.01f, Felt).At(0, -0.05f, 0);
        for (int i = 0; i < 10; i++) Patch(kit, 0x468F9A, 12, 1.1f).At(0, -0.004f, i * 2.2f - 9.9f);
        Way(0xA4CCD0, 2.5f, 0);
        Way(Fairway, 2.3f, 0.004f);
        Bunker(-4, 5.6f, 1.5f);
        Bunker(4.3f, 7.6f, 1.1f);
        Disc(kit, 0xA4CCD0, 0.75f, 3).At(0, 0, 7.4f);
        Disc(kit, Felt, 0.62f, 4).At(0, 0, 7.4f);

        void Bunker(float x, float z, float radius)
        {
            Blot(kit, 0x357A88, radius + 0.14f, 3, 4).At(x, 0, z);
            Blot(kit, 0xB4BCAC, radius, 3, 5).At(x, 0, z);
        }

        void Way(uint color, float width, float y)
        {
            foreach (var (x, z, wide, length) in new[]
            {
                (0, 6.6f, width, 3.4f), (1.8f, 4.6f, 3.6f + width, width), (3.6f, 2.3f, width, 4.6f),
                (0, 0.2f, 7.2f + width, width), (-3.6f, -2.1f, width, 4.6f),
                (0, -4.4f, 7.2f + width, width), (3.6f, -6.2f, width, 3.6f), (1.8f, -8.3f, 3.6f + width, width),
            }) Patch(kit, color, wide, length, 2).At(x, y, z);
        }
    }

    public static void Hut(ShapeKit kit)
    {
        EndWall(kit, 6.6f, 3.9f, 0xD8B070, 0xF4E0B0, Navy);
        for (int i = 0; i < 12; i++) kit.Box(0.07f, 3.8f, 0.06f, 0.01f, 0xC89858).At(1.9f + i * 0.42f, 1.9f, 0.02f).Line(0).Mirror();
        kit.Box(13.4f, 0.3f, 1.3f, 0.08f, 0x2E8F9C).At(0, 4, -0.35f);
        for (int i = 0; i < 4; i++)
        {
            kit.Tube(Steel, 6, (2.4f + i * 0.7f, 2.6f, 0.2f, 0.05f), (2.5f + i * 0.7f, 0.9f, 0.3f, 0.05f)).Line(0.5f).Mirror();
            kit.Box(0.42f, 0.2f, 0.2f, 0.05f, Navy).At(2.62f + i * 0.7f, 0.85f, 0.32f).Line(0.5f).Mirror();
        }
    }

    /// <summary>White pickets along z, for the length of a stage.</summary>
    public static void Fence(ShapeKit kit)
    {
        foreach (float y in new[] { 0.25f, 0.6f }) kit.Box(0.08f, 0.12f, 21, 0.02f, Paper).At(0, y, 0).Line(0.5f);
        for (int i = 0; i < 30; i++) kit.Box(0.08f, 0.85f, 0.3f, 0.03f, Paper).At(-0.07f, 0.42f, i * 0.7f - 10.2f).Line(0.6f);
    }
}
