using Art.Pictures;
using Art.Shapes;

namespace Art;

/// <summary>
/// Art that belongs together, by name: the weapons, a place, the cards. GameArt finds every set; a name may be in only one.
/// </summary>
abstract class ArtSet
{
    /// <summary>Its shapes are in the first picture, and so are made before all others.</summary>
    public virtual bool ShownFirst => false;

    /// <summary>Shapes whose portraits are in the first picture: those take all their corners, in every quality.</summary>
    public virtual string[] PortrayedFirst => [];

    public virtual Dictionary<string, Func<IconKit>> Icons => [];

    /// <summary>Larger painted pieces, and portraits of shapes.</summary>
    public virtual Dictionary<string, Drawing> Pictures => [];

    public virtual Dictionary<string, Sculpture> Shapes => [];
    public virtual Dictionary<string, Effect> Effects => [];
}
