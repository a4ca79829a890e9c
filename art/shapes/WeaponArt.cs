namespace Art.Shapes;

/// <summary>Weapons and what they fire.</summary>
sealed class WeaponArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["riveter"] = new(Props.Riveter),
        ["bolt"] = new(Props.Bolt),
        ["spit"] = new(Props.Spit),
        ["muzzle_fire"] = new(Props.MuzzleFire),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["riveter_icon"] = new Portrait("riveter", Turn: 110, Pitch: 8),
    };
}
