/*
 * Lists the riveter, its shots and their effects by name.
 */
namespace Art.Shapes;

/// <summary>Weapons and what they fire.</summary>
sealed class WeaponArt : ArtSet
{
    /// <summary>
    /// The recoil pushes the part body back 0.1 along z at 0.03 of a clip of 0.2, so the kick is
    /// quick and the return slow.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["riveter"] = new(Props.Riveter, new() { ["recoil"] = new Clip(0.2f).Move("body", (0.03f, 0, 0, -0.1f)) }),
        ["bolt"] = new(Props.Bolt),
        ["spit"] = new(Props.Spit),
        ["muzzle_fire"] = new(Props.MuzzleFire),
    };

    public override Dictionary<string, Effect> Effects => new()
    {
        ["shot_fizzle"] = new(new Spray(Dot.Puff, 0xFFE9C0, 0.16f, 0.2f)),
        ["big_bolt_hit"] = new(new Spray(Dot.Star, 0xFFD23E, 1, 0.16f)),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["riveter_icon"] = new Portrait("riveter", Turn: 110, Pitch: 8),
    };
}
