/*
 * Ties each Grumble's name to its builder and clips, and gives each an icon.
 */
namespace Art.Shapes;

/// <summary>The Grumbles and their bosses.</summary>
sealed class GrumbleArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["snapper"] = new(Snapper.Build, Snapper.Clips),
        ["backchat"] = new(Backchat.Build, Backchat.Clips),
        ["huff"] = new(Huff.Build, Huff.Clips),
        ["old_crabby"] = new(OldCrabby.Build, OldCrabby.Clips),
    };

    /// <summary>
    /// A portrait finds its shape by name, so these must match the keys above; only old_crabby sets
    /// its own angles.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["snapper_icon"] = new Portrait("snapper"),
        ["backchat_icon"] = new Portrait("backchat"),
        ["huff_icon"] = new Portrait("huff"),
        ["old_crabby_icon"] = new Portrait("old_crabby", Turn: 15, Pitch: 30),
    };
}
