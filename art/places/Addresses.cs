/*
 * Builds three small models, a hospital, a harbour and a telephone exchange, and a map picture of
 * each. Shapes ties a name to the method that fills a ShapeKit, and Pictures refers back to those
 * names through Picture. Every model first lays its ground with Island, whose top is at y = 0, and
 * then stacks solids on it by absolute position. Moving one solid therefore means moving whatever
 * rests on it.
 */
using Art.Shapes;
using static Art.Shapes.Tints;

namespace Art.Episodes;

/// <summary>The addresses of the first three episodes, each as a toy on a piece of ground, for the map.</summary>
sealed class Addresses : ArtSet
{
    const uint Lit = 0xFFE08A, Brick = 0xD9664A, Slate = 0x46558C, Plank = 0xE0A25C, Wood = 0xB9773F, Leaf = 0x3FB257, LeafLight = 0xA6E85C;

    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["address_hospital"] = new(Hospital),
        ["address_harbour"] = new(Harbour),
        ["address_exchange"] = new(Exchange),
    };

    /// <summary>
    /// The strings must equal keys in Shapes, as nothing but the text links a picture to its model.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["episode_hospital"] = Picture("address_hospital"),
        ["episode_harbour"] = Picture("address_harbour"),
        ["episode_exchange"] = Picture("address_exchange"),
    };

    static void Hospital(ShapeKit kit)
    {
        Island(kit, 0x58B86A);
        kit.Box(1.3f, 0.1f, 2.2f, 0.04f, 0xE4CC94).At(0, 0.02f, 1.75f).Line(0);
        kit.Box(4.9f, 1.9f, 2.2f, 0.1f, 0xC9E4F0).Fade(White).At(0, 0.95f, -0.9f);
        kit.Box(5.2f, 0.3f, 2.5f, 0.1f, 0x28A9A0).At(0, 2, -0.9f);
        kit.Box(2.1f, 3.5f, 2.6f, 0.1f, 0xDDEBF0).Fade(White).At(0, 1.75f, -0.7f);
        kit.Box(2.5f, 0.8f, 3, 0.1f, 0x28A9A0).Taper(0.45f, 0.5f).Fade(0x5FE0CF).At(0, 3.85f, -0.7f);
        kit.Cylinder(0.66f, 0.66f, 0.16f, 0.04f, 20, Blue).Turn(90, 0, 0).At(0, 2.7f, 0.56f);
        kit.Box(0.86f, 0.28f, 0.14f, 0.04f, White).At(0, 2.7f, 0.74f).Line(0);
        kit.Box(0.28f, 0.86f, 0.14f, 0.04f, White).At(0, 2.7f, 0.74f).Line(0);
        kit.Box(1, 1.2f, 0.14f, 0.05f, Navy).At(0, 0.6f, 0.6f);
        kit.Box(1.7f, 0.22f, 0.9f, 0.08f, Yellow).Turn(12, 0, 0).At(0, 1.45f, 0.95f);
        // The wings' front face is at z = -0.9 + 1.1 = 0.2, so each window is half sunk in it. The
        // inner column starts at x = 1.21, clear of the middle block, which ends at 1.05.
        foreach (float y in new[] { 0.6f, 1.35f })
            foreach (float x in new[] { 1.42f, 2.05f })
                kit.Box(0.42f, 0.48f, 0.1f, 0.03f, Lit).Glow(0.6f).At(x, y, 0.2f).Line(0.5f).Mirror();
        foreach (int side in Sides)
        {
            kit.Cylinder(0.14f, 0.1f, 0.7f, 0.02f, 8, Wood).At(2.15f * side, 0, 1.95f);
            kit.Blob(0.62f, 14, Leaf, 0.08f, side + 3).Fade(LeafLight).At(2.15f * side, 1.1f, 1.95f);
            kit.Blob(0.3f, 10, Leaf, 0.08f, side + 6).Fade(LeafLight).At(1.05f * side, 0.2f, 2.3f);
        }
    }

    static void Harbour(ShapeKit kit)
    {
        Island(kit, 0x2FB4D8);
        kit.Box(5.6f, 0.7f, 2.6f, 0.1f, 0x8FA0BE).Fade(0xB9C6DC).At(0, 0.3f, -1.45f);
        // Planks 0.36 deep are laid every 0.4, which leaves a gap of 0.04 between them.
        for (int i = 0; i < 6; i++) kit.Box(1.15f, 0.14f, 0.36f, 0.04f, Plank).At(-1.8f, 0.52f, 0.05f + i * 0.4f).Line(0.5f);
        foreach (int side in Sides) kit.Cylinder(0.14f, 0.14f, 0.95f, 0.04f, 8, Wood).At(-1.8f + 0.6f * side, 0, 2.1f);

        // Each drum begins with the radius the last one ended on: 0.8 to 0.73, then 0.73 to 0.66.
        // Four drums of 0.7 on a base at 0.6 end at 3.4, where the gallery sits; lamp and roof
        // follow at 3.55 and 4.1.
        for (int i = 0; i < 4; i++)
            kit.Cylinder(0.8f - i * 0.07f, 0.73f - i * 0.07f, 0.7f, 0.02f, 16, i % 2 == 0 ? White : Red).At(-1.6f, 0.6f + i * 0.7f, -1.5f);
        kit.Cylinder(0.78f, 0.78f, 0.16f, 0.04f, 16, Navy).At(-1.6f, 3.4f, -1.5f);
        kit.Cylinder(0.42f, 0.42f, 0.55f, 0.02f, 12, Lit).Glow().At(-1.6f, 3.55f, -1.5f);
        kit.Lathe(Red, 16, (0, 0), (0.64f, 0), (0.4f, 0.35f), (0, 0.6f)).At(-1.6f, 4.1f, -1.5f);

        kit.Box(0.5f, 3, 0.5f, 0.06f, Orange).Fade(Amber).At(2, 2.1f, -1.7f);
        kit.Box(2.9f, 0.34f, 0.36f, 0.06f, Yellow).Turn(0, 0, -10).At(1.3f, 3.7f, -1.7f);
        kit.Box(0.8f, 0.7f, 0.8f, 0.08f, Blue).At(2, 3, -1.55f);
        // The cable ends at 2.9, just inside the crate, whose top is at 2.6 + 0.35 = 2.95.
        kit.Tube(Dark, 6, (0.15f, 3.8f, -1.7f, 0.04f), (0.15f, 2.9f, -1.7f, 0.04f));
        kit.Box(0.7f, 0.7f, 0.7f, 0.06f, Plank).Turn(0, 20, 0).At(0.15f, 2.6f, -1.7f);
        kit.Box(1.5f, 0.75f, 0.8f, 0.06f, 0x28A9A0).At(0.6f, 1.02f, -0.9f);

        kit.Box(2.1f, 0.65f, 1, 0.2f, Red).Taper(1.3f, 1.25f).Fade(RedLight).At(1, 0.28f, 1.5f);
        kit.Box(1.1f, 0.7f, 0.85f, 0.08f, White).At(1.25f, 0.92f, 1.5f);
        kit.Box(0.7f, 0.26f, 0.9f, 0.04f, Navy).At(1.25f, 1, 1.5f).Line(0);
        kit.Cylinder(0.2f, 0.24f, 0.55f, 0.04f, 10, Yellow).At(1.35f, 1.25f, 1.5f);
    }

    static void Exchange(ShapeKit kit)
    {
        Island(kit, 0x8E9DB8);
        kit.Box(3.9f, 2.7f, 2.7f, 0.1f, 0xB84A48).Fade(Brick).At(-0.3f, 1.35f, -0.7f);
        kit.Box(4.2f, 0.3f, 3, 0.1f, Slate).At(-0.3f, 2.8f, -0.7f);
        // The two middle columns get no lower window, because the door fills x from -0.85 to 0.25
        // there. That leaves six windows, centred on x = -0.3 like the building.
        for (int column = 0; column < 4; column++)
            for (int row = 0; row < 2; row++)
                if (row == 1 || column is 0 or 3)
                    kit.Box(0.52f, 0.7f, 0.1f, 0.03f, Lit).Glow(0.6f).At(-1.65f + column * 0.9f, 0.85f + row * 1.15f, 0.66f).Line(0.5f);
        kit.Box(1.1f, 1.25f, 0.16f, 0.05f, Navy).At(-0.3f, 0.62f, 0.66f);
        kit.Box(1.7f, 0.2f, 0.8f, 0.05f, 0xD5DCEC).At(-0.3f, 0.1f, 1.05f);

        // The roof is a telephone.
        kit.Box(2.4f, 1, 1.8f, 0.25f, Violet).Taper(0.7f, 0.6f).Fade(VioletLight).Gloss().At(-0.3f, 3.4f, -0.6f);
        kit.Cylinder(0.42f, 0.42f, 0.14f, 0.04f, 16, White).Turn(70, 0, 0).At(-0.3f, 3.42f, 0.1f);
        kit.Cylinder(0.15f, 0.15f, 0.2f, 0.03f, 10, Yellow).Turn(70, 0, 0).At(-0.3f, 3.42f, 0.1f).Line(0);
        // The handset is centred on x = -0.3 too, and the cups below it stand 1.35 to either side,
        // so a shift of the house must reach all of them.
        kit.Limb(Violet, 10, (-1.55f, 4.05f, -0.6f, 0.28f), (-1, 4.35f, -0.6f, 0.24f),
            (0.4f, 4.35f, -0.6f, 0.24f), (0.95f, 4.05f, -0.6f, 0.28f)).Fade(VioletLight);
        foreach (int side in Sides)
            kit.Cylinder(0.5f, 0.3f, 0.45f, 0.08f, 14, Violet).Fade(VioletLight).At(-0.3f + 1.35f * side, 3.65f, -0.6f);

        kit.Cylinder(0.13f, 0.1f, 3.2f, 0.02f, 8, Wood).At(2.3f, 0, 1.5f);
        foreach (float y in new[] { 2.45f, 2.9f }) kit.Box(1, 0.13f, 0.13f, 0.03f, Wood).At(2.3f, y, 1.5f);
        kit.Limb(Dark, 6, (1.9f, 2.95f, 1.5f, 0.04f), (1.7f, 2.6f, 1, 0.04f), (1.5f, 2.9f, 0.4f, 0.04f));
        kit.Box(0.75f, 1.3f, 0.75f, 0.1f, Blue).Fade(0x66B4FF).At(-2.1f, 0.65f, 2);
        // Deeper than the booth, 0.8 against 0.75, so one box shows as a pane at the front and at
        // the back.
        kit.Box(0.45f, 0.65f, 0.8f, 0.03f, Lit).Glow(0.6f).At(-2.1f, 0.78f, 2).Line(0);
    }

    /// <summary>
    /// One angle for all three, so that the toys match on the map.
    /// </summary>
    public static Portrait Picture(string shape) => new(shape, Turn: 24, Pitch: 20) { Line = 0.35f };

    public static void Island(ShapeKit kit, uint top)
    {
        // The earth widens from 3.9 to 3.9 * 1.48 = 5.77, a little less than the slab of 6, which
        // so keeps a small overhang.
        kit.Box(3.9f, 1, 3.9f, 0.2f, 0x6B4A55).Taper(1.48f, 1.48f).Fade(0xA8724E).At(0, -0.8f, 0);
        kit.Box(6, 0.45f, 6, 0.16f, top).At(0, -0.22f, 0);
    }
}
