/*
 * Lists the heroes and the gem by name, with their clips.
 */
namespace Art.Shapes;

/// <summary>The heroes, and what they pick up.</summary>
sealed class HeroArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["penny"] = new(Penny.Armed, Penny.Clips),
        ["penny_home"] = new(Penny.AtHome, Penny.HomeClips),
        ["gem"] = new(Props.Gem, Props.GemClips),
    };

    /// <summary>
    /// The icon takes penny_home, not the armed penny, and shows only the part head.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["penny_icon"] = new Portrait("penny_home", Turn: 18) { Only = ("head", 1.25f) },
    };
}
