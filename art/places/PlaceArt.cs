/*
 * Names the garden's shapes and pairs each with the method that builds it.
 */
namespace Art.Shapes;

/// <summary>The garden's court, and what stands around a fight.</summary>
sealed class PlaceArt : ArtSet
{
    /// <summary>
    /// A lambda stands where the builder needs a further argument; `tree` and `lime_tree` differ
    /// just in the number given to Ground.Tree.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["court"] = new(kit => Ground.Court(kit, GroundColors.Garden)),
        ["tree"] = new(kit => Ground.Tree(kit, 2)),
        ["lime_tree"] = new(kit => Ground.Tree(kit, 5)),
        ["bush"] = new(Ground.Bush),
        ["rock"] = new(Ground.Rock),
        ["grass"] = new(kit => Ground.Grass(kit, flowers: false)),
        ["daisies"] = new(kit => Ground.Grass(kit, flowers: true)),
        ["crate"] = new(Props.Crate),
        ["barrel"] = new(Props.Barrel),
        ["lamp"] = new(Props.Lamp),
        ["wall"] = new(Props.Wall),
    };
}
