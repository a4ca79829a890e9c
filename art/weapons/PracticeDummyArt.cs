/*
 * Models the practice target and its two clips, a looping idle sway and a short recoil when hurt.
 * Both clips move only the part "sack", which pivots at the height of 0.25, while the base and the
 * spring stay still in "foot".
 */
using Art.Shapes;
using static Art.Shapes.Tints;

namespace Art.Weapons;

/// <summary>A sack on a spring, dressed up as a Grumble, for trying weapons on.</summary>
sealed class PracticeDummyArt : ArtSet
{
    const uint Sack = 0xD9B382, SackLight = 0xF3D9AC;

    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["practice_dummy"] = new(Dummy, new()
        {
            ["idle"] = new Clip(2.6f, loops: true).Swing("sack", 0, 0, 2),
            ["hurt"] = new Clip(0.45f).Turn("sack", (0.05f, -22, 0, 4), (0.17f, 12, 0, -3), (0.3f, -5, 0, 0)),
        }),
    };

    static void Dummy(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        kit.Part("foot");
        kit.Cylinder(0.42f, 0.36f, 0.12f, 0.04f, 14, WeaponParts.Wood);
        for (int i = 0; i < 3; i++) kit.Hoop(0.13f, 0.04f, Steel).At(0, 0.17f + i * 0.1f, 0);
        kit.Part("sack", 0, 0.25f, 0);
        kit.Ball(0.48f, 16, Sack).Scale(1, 1.08f, 0.9f).Fade(SackLight).At(0, 0.88f, 0);
        kit.Tube(Bone, 8, (0.26f, 1.24f, 0, 0.1f), (0.42f, 1.42f, 0, 0.075f), (0.42f, 1.62f, 0, 0)).Mirror();
        uint[] rings = [Red, White, Red];
        // The discs shrink from 0.34 to 0.225 to 0.11 in radius while they grow from 0.14 to 0.155
        // to 0.17 in length. Each smaller one therefore stands 0.015 proud of the last and is not
        // buried in it.
        for (int i = 0; i < rings.Length; i++)
            kit.Cylinder(0.34f - i * 0.115f, 0.34f - i * 0.115f, 0.14f + i * 0.015f, 0.01f, 18, rings[i])
                .Turn(62, 0, 0).At(0, 1.03f, 0.29f).Line(i == 0 ? 1 : 0);
    }
}
