/*
 * Builds a crow in two ways, flying with clips of its own or perched as a detail of another
 * figure. Both use Bird for the trunk, head and beak, and differ in the wings: movable parts in
 * flight, folded balls when perched.
 */
using System.Numerics;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Fern's friends. They wear a blue neckerchief, so that nobody takes them for Grumbles.</summary>
static class Crow
{
    const uint Feather = 0x232A55, FeatherLight = 0x4C5FB0;
    const float Hover = 1.7f;

    /// <summary>
    /// The wings are up while the body is lowest and come down as it rises. In "fire" the event
    /// falls at 0.1 s, when the dive is deepest.
    /// </summary>
    public static Sculpture Flying => new(BuildFlying, new Dictionary<string, Clip>
    {
        ["idle"] = new Clip(0.44f, loops: true)
            .Move("body", (0, 0, -0.06f, 0), (0.22f, 0, 0.06f, 0))
            .Turn("wingL", (0, 0, 0, -38), (0.22f, 0, 0, 32))
            .Turn("wingR", (0, 0, 0, 38), (0.22f, 0, 0, -32)),
        ["fire"] = new Clip(0.3f).Turn("body", (0.1f, 34, 0, 0, Ease.OutQuad)).Move("body", (0.1f, 0, -0.1f, 0.25f)).Event(0.1f, "fire"),
    });

    /// <summary>
    /// Opens no part, so the crow joins the one that the caller has open and moves with it.
    /// </summary>
    public static void Perched(ShapeKit kit, Vector3 place)
    {
        Bird(kit, place);
        foreach (int s in Sides)
            kit.Ball(0.15f, 10, Feather).Scale(0.4f, 0.8f, 1.4f).Fade(FeatherLight).At(place + new Vector3(0.15f * s, 0, -0.06f));
    }

    static void BuildFlying(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Creases = 0.15f;
        kit.Part("body", 0, Hover, 0);
        Bird(kit, new(0, Hover, 0));
        foreach (int s in Sides)
        {
            kit.Part(s < 0 ? "wingL" : "wingR", 0.12f * s, Hover + 0.05f, 0);
            // Three feathers fan out by 0, 22 and 44 degrees. Moving them out by 0.26 before the
            // turn makes them swing about the wing's root.
            for (int i = 0; i < 3; i++)
                kit.Ball(0.1f, 8, i == 0 ? FeatherLight : Feather).Scale(2.9f - i * 0.4f, 0.35f, 0.9f).At(0.26f * s, 0, 0)
                    .Turn(0, i * 22 * s, 0).At(0.1f * s, Hover + 0.06f, 0.04f);
        }
    }

    static void Bird(ShapeKit kit, Vector3 place)
    {
        kit.Ball(0.17f, 12, Feather).Scale(1, 1, 1.35f).Fade(FeatherLight).At(place);
        kit.Ball(0.1f, 8, Feather).Scale(1.2f, 0.35f, 2).Turn(16, 0, 0).At(place + new Vector3(0, 0.04f, -0.3f));
        kit.Ball(0.145f, 10, Blue).Scale(1, 0.5f, 1).Fade(Cyan).Turn(30, 0, 0).At(place + new Vector3(0, 0.12f, 0.1f)).Line(0.6f);
        kit.Ball(0.135f, 12, Feather).Fade(FeatherLight).At(place + new Vector3(0, 0.22f, 0.16f));
        kit.Tube(Yellow, 6, (0, 0.21f, 0.26f, 0.06f), (0, 0.18f, 0.48f, 0)).At(place).Line(0.6f);
        foreach (int s in Sides)
        {
            kit.Ball(0.048f, 8, White).At(place + new Vector3(0.07f * s, 0.28f, 0.245f)).Line(0);
            // The pupil reaches 0.013 further forward than the white, or it would be hidden.
            kit.Ball(0.024f, 6, Pupil).At(place + new Vector3(0.075f * s, 0.285f, 0.282f)).Line(0);
        }
    }
}
