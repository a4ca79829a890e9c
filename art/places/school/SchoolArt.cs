/*
 * Gives the sculptures of school and canteen and the school's map picture their string keys.
 * Shapes ties keys to builders in School, Canteen and SchoolProps; the pot and the globe also
 * bring clips that move their parts. Pictures names "address_school", the key under which Shapes
 * holds Address, a small schoolhouse with a giant pencil and two books.
 */
using Art.Episodes;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Episode 8: its place and its address on the map.</summary>
sealed class SchoolArt : ArtSet
{
    /// <summary>
    /// Reading this makes a new dictionary, but the clips of the pot are one static object shared
    /// by them.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["school_playground"] = new(School.Playground),
        ["school_classroom"] = new(School.Classroom),
        ["school_gym"] = new(School.Gym),
        ["school_front"] = new(School.Front),
        ["canteen_floor"] = new(Canteen.Floor),
        ["canteen_counter"] = new(Canteen.Counter),
        ["canteen_table"] = new(Canteen.Table),
        ["canteen_pot"] = new(Canteen.Pot, Canteen.PotClips),
        ["canteen_menu"] = new(Canteen.Menu),
        ["school_fence"] = new(SchoolProps.Fence),
        ["school_desk"] = new(SchoolProps.Desk),
        ["school_books"] = new(SchoolProps.Books),
        ["school_globe"] = new(SchoolProps.Globe, SchoolProps.GlobeClips),
        ["school_satchel"] = new(SchoolProps.Satchel),
        ["school_vaulting_box"] = new(SchoolProps.VaultingBox),
        ["school_hoops"] = new(SchoolProps.Hoops),
        ["address_school"] = new(Address),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["episode_school"] = Addresses.Picture("address_school"),
    };

    static void Address(ShapeKit kit)
    {
        Addresses.Island(kit, 0x7898B4);
        kit.Box(4.4f, 1.9f, 2.4f, 0.1f, 0xB85C48).Fade(0xE08C68).At(-0.3f, 0.95f, -1);
        // The triangle is drawn across and 4.7 deep; the quarter turn lays its ridge along the
        // house, where it overhangs the walls of 4.4.
        kit.Plate(Navy, 4.7f, (-1.5f, 0), (1.5f, 0), (0, 1.1f)).Fade(0x5870B8).Turn(0, 90, 0).At(-0.3f, 1.9f, -1);
        kit.Box(1.5f, 3.2f, 1.2f, 0.08f, Paper).At(-0.3f, 1.6f, 0);
        // Four sides turn the lathe's cone into a pyramid for the tower, which ends at 3.2.
        kit.Lathe(Navy, 4, (0, 0), (1.3f, 0), (0, 1.2f)).Fade(0x5870B8).At(-0.3f, 3.2f, 0);
        Joinery.Round(kit, Navy, 0.5f, 0.1f).At(-0.3f, 2.45f, 0.6f).Line(0);
        kit.Lathe(Yellow, 12, (0, 0), (0.38f, 0), (0.27f, 0.17f), (0.2f, 0.5f), (0, 0.6f)).Gloss().At(-0.3f, 2.15f, 0.75f);
        kit.Box(0.85f, 1.25f, 0.1f, 0.04f, Blue).At(-0.3f, 0.62f, 0.62f);
        // Set out from the house's middle at -0.3, since Mirror would reflect across x 0 and miss
        // it.
        foreach (int side in Sides) kit.Box(0.8f, 0.8f, 0.1f, 0.03f, 0xFFE08A).Glow(0.6f).At(-0.3f + side * 1.5f, 1.05f, 0.22f).Line(0.5f);
        kit.Cylinder(0.4f, 0.4f, 2.5f, 0.04f, 6, Yellow).At(2.3f, 0, 1);
        // The wood takes over the pencil's radius of 0.4 at 2.5 and hands 0.15 to the tip at 3.1,
        // so the three pieces join without a step.
        kit.Lathe(0xF4DCAC, 6, (0.4f, 2.5f), (0.15f, 3.1f)).At(2.3f, 0, 1);
        kit.Lathe(Navy, 6, (0.15f, 3.1f), (0, 3.45f)).At(2.3f, 0, 1);
        // The second book lies 0.38 higher and 25 degrees askew; the callback turns it before
        // moving it, so it stays over the first.
        for (int i = 0; i < 2; i++)
            SchoolProps.Book(kit, i == 0 ? Blue : Leaf, 1.4f, solid => solid.Turn(0, i * 25, 0).At(-1.9f, 0.2f + i * 0.38f, 1.9f));
    }
}
