/*
 * Models the brewing gear, the containers and the safe, standing on y = 0. Bottle is the shared
 * piece: it makes one bottle at the origin and leaves the placing to its caller, so that crates,
 * shelves and the map can all use it. Flask is the one with a moving part, "bubbles", which
 * FlaskClips drives by that name.
 */
using static Art.Shapes.Bottling;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What the tonic is brewed and kept in, and the safe for the money.</summary>
static class BottlingProps
{
    /// <summary>
    /// Calls put three times, for glass, label and cap, so put has to do the same to whatever solid
    /// it gets. The foot is at y = 0 and the top at 1.07 before scaling.
    /// </summary>
    public static void Bottle(ShapeKit kit, int kind, Action<Solid> put)
    {
        // A kind outside 0 to 2 throws. The u suffixes make all the pairs (uint, uint), which
        // gives the array one type.
        var (glass, light) = new[] { (Green, GreenLight), (Brown, 0xD89848u), (0x2860B0u, 0x68A8F0u) }[kind];
        put(kit.Lathe(glass, 8, (0.27f, 0), (0.27f, 0.55f), (0.11f, 0.75f), (0.11f, 0.98f)).Fade(light).Gloss().Line(0.7f));
        // The label is only 0.01 wider than the glass, enough to lie outside it.
        put(kit.Lathe(Paper, 8, (0.28f, 0.16f), (0.28f, 0.44f)).Line(0));
        put(kit.Lathe(Yellow, 6, (0.14f, 0.95f), (0.14f, 1.06f), (0, 1.07f)).Line(0.4f));
    }

    public static void Crate(ShapeKit kit)
    {
        kit.Footprint = 0.75f;
        kit.Box(1.15f, 0.5f, 1.05f, 0.05f, Wood).Fade(WoodLight).At(0, 0.25f, 0);
        // i % 2 and i / 2 give column and row. The bottles stand at 0.15, inside the solid crate,
        // so only their upper parts show.
        for (int i = 0; i < 4; i++)
            Bottle(kit, 0, solid => solid.Scale(0.85f, 0.9f, 0.85f).At(i % 2 * 0.52f - 0.26f, 0.15f, i / 2 * 0.48f - 0.24f));
    }

    public static void Still(ShapeKit kit)
    {
        kit.Footprint = 0.95f;
        kit.Cylinder(0.8f, 0.75f, 0.3f, 0.05f, 12, Iron);
        kit.Lathe(Copper, 16, (0.6f, 0.3f), (0.88f, 0.65f), (0.82f, 1.15f), (0.35f, 1.55f), (0.24f, 1.95f), (0, 2))
            .Fade(CopperLight).Gloss();
        kit.Limb(CopperLight, 7, (0, 1.9f, 0, 0.15f), (0.3f, 2.25f, 0, 0.12f), (0.9f, 1.95f, 0, 0.1f), (1.05f, 0.9f, 0, 0.09f)).Gloss();
        Joinery.Round(kit, Iron, 0.32f, 0.2f).Turn(-25, 0, 0).At(0, 1.05f, 0.78f);
        // The glowing pane is narrower than the iron ring but longer, 0.24 against 0.2, so that it
        // shows in front. Both need the same turn and place.
        Joinery.Round(kit, Tonic, 0.23f, 0.24f).Glow(0.7f).Turn(-25, 0, 0).At(0, 1.05f, 0.78f).Line(0);
    }

    public static void Flask(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        kit.Part("flask");
        kit.Lathe(0x38B868, 14, (0, 0), (0.62f, 0), (0.7f, 0.15f), (0.44f, 0.75f)).Fade(Tonic).Glow(0.45f);
        // The first point repeats the last one of the tonic, so that glass and liquid meet without
        // a gap at 0.75.
        kit.Lathe(Glass, 14, (0.44f, 0.75f), (0.2f, 1.25f), (0.2f, 1.55f), (0.28f, 1.62f), (0, 1.56f)).Fade(White).Gloss();
        kit.Part("bubbles", 0, 1.6f, 0);
        for (int i = 0; i < 3; i++)
            kit.Ball(0.13f - i * 0.025f, 6, Tonic).Glow(0.6f).At(i % 2 * 0.18f - 0.06f, 1.7f + i * 0.26f, 0).Line(0.4f);
    }

    /// <summary>
    /// The bubbles rise by 0.55 until 0.99, which leaves only the last hundredth of the loop for
    /// the way back, too short to be seen as sinking.
    /// </summary>
    public static readonly Dictionary<string, Clip> FlaskClips = new()
    {
        ["idle"] = new Clip(1, loops: true).Move("bubbles", (0, 0, -0.3f, 0), (0.99f, 0, 0.25f, 0)),
    };

    /// <summary>Lying, with its tap towards z.</summary>
    public static void Cask(ShapeKit kit)
    {
        // The profile is drawn upright and the turn lays it along z. It goes up to the rim at 0.7
        // and back to 0.62, which sinks the front end by 0.08, on the side of the tap.
        kit.Lathe(Wood, 12, (0, -0.7f), (0.72f, -0.7f), (0.88f, 0), (0.72f, 0.7f), (0.62f, 0.7f), (0.62f, 0.62f), (0, 0.62f))
            .Turn(90, 0, 0).Fade(WoodLight).At(0, 0.85f, 0);
        foreach (int z in Sides) Hoop(kit, Iron, 0.8f, 0.06f, 12).Turn(90, 0, 0).At(0, 0.85f, z * 0.38f).Line(0.3f);
        kit.Tube(Brass, 6, (0, 0.6f, 0.6f, 0.08f), (0, 0.6f, 0.92f, 0.08f), (0, 0.4f, 0.95f, 0.07f));
    }

    public static void Safe(ShapeKit kit, bool open)
    {
        kit.Footprint = 0.8f;
        kit.Box(1.2f, 1.3f, 1, 0.12f, Navy).Fade(0x5870B8).Gloss().At(0, 0.68f, 0);
        // The same panel serves as the door or, in dark, as the opening behind it.
        kit.Box(0.92f, 1, 0.1f, 0.04f, open ? Dark : Yellow).At(0, 0.68f, 0.5f).Line(0.5f);
        kit.Cylinder(0.3f, 0.3f, 0.08f, 0.02f, 12, Yellow).Glow(0.4f).At(0, 1.33f, 0).Line(0.5f);
        // The open door stands edge-on at the left, reaching forwards from the safe's front.
        // Closed, three bars at 0, 60 and 120 degrees cross to make a handle with six spokes.
        if (open) kit.Box(0.1f, 1, 0.9f, 0.04f, Yellow).At(-0.55f, 0.68f, 0.95f);
        else for (int i = 0; i < 3; i++) kit.Box(0.6f, 0.1f, 0.1f, 0.03f, Navy).Turn(0, 0, i * 60).At(0, 0.7f, 0.6f).Line(0.3f);
    }
}
