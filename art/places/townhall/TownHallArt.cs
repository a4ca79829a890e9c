/*
 * Lists the Town Hall's shapes by name and draws its address for the map. The dictionaries hold
 * references to builders, so reading one builds no shape, but each read makes a new dictionary.
 * Only the statue comes with clips. The picture finds its shape by the name address_townhall, so
 * the two entries must be renamed together.
 */
using Art.Episodes;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Episode 9: its place and its address on the map.</summary>
sealed class TownHallArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["townhall_lobby"] = new(TownHall.Lobby),
        ["townhall_archive"] = new(TownHall.Archive),
        ["townhall_chamber"] = new(TownHall.Chamber),
        ["townhall_windows"] = new(TownHall.Windows),
        ["mayor_garden"] = new(MayorsGarden.Lawn),
        ["mayor_terrace"] = new(MayorsGarden.Terrace),
        ["mayor_hedge"] = new(MayorsGarden.Hedge),
        ["mayor_topiary"] = new(MayorsGarden.Topiary),
        ["mayor_statue"] = new(MayorsGarden.Statue, MayorsGarden.StatueClips),
        ["mayor_sign"] = new(MayorsGarden.LawnSign),
        ["rubber_stamp"] = new(HallProps.Stamp),
        ["pile_of_forms"] = new(HallProps.Forms),
        ["file_shelf"] = new(HallProps.Shelf),
        ["ticket_machine"] = new(HallProps.TicketMachine),
        ["mayor_bust"] = new(HallProps.Bust),
        ["balustrade"] = new(HallProps.Balustrade),
        ["pay_gate"] = new(HallProps.PayGate),
        ["strongbox"] = new(HallProps.Strongbox),
        ["address_townhall"] = new(Address),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["episode_townhall"] = Addresses.Picture("address_townhall"),
    };

    static void Address(ShapeKit kit)
    {
        Addresses.Island(kit, 0x58B86A);
        // The front edges step back from 2.1 to 1.55 and 1, while the backs stay within 0.1 of
        // each other, so stairs appear only in front. The top is at 0.56, and the columns start at
        // 0.55.
        for (int i = 0; i < 3; i++)
            kit.Box(5.2f - i * 0.3f, 0.2f, 4.6f - i * 0.6f, 0.04f, TownHall.Marble).At(0, 0.1f + i * 0.18f, -0.2f - i * 0.25f);
        kit.Box(4.3f, 2, 2, 0.08f, TownHall.Green).Fade(TownHall.GreenLight).At(0, 1.5f, -1.3f);
        kit.Box(0.9f, 1.4f, 0.1f, 0.04f, 0xFFE08A).Glow(0.6f).At(0, 1.25f, -0.28f);
        foreach (float x in new[] { 0.8f, 1.85f }) kit.Cylinder(0.26f, 0.22f, 1.9f, 0.04f, 10, Paper).At(x, 0.55f, 0.5f).Mirror();
        kit.Box(4.7f, 0.3f, 3.3f, 0.06f, Paper).At(0, 2.55f, -0.75f);
        kit.Plate(TownHall.MarbleLight, 3.2f, (-2.35f, 0), (2.35f, 0), (0, 1.1f)).At(0, 2.7f, -0.75f);
        kit.Cylinder(0.85f, 0.85f, 1.2f, 0.05f, 14, Paper).At(0, 2.9f, -1.2f);
        // The middle of the ball is at the top of the drum, 2.9 + 1.2 = 4.1, so only its upper
        // half shows as a dome.
        kit.Ball(0.92f, 14, 0x28A9A0).Fade(0x5FE0CF).Gloss().At(0, 4.1f, -1.2f);
        kit.Ball(0.2f, 8, Yellow).At(0, 5.1f, -1.2f);
        // Sign already faces z, so it only needs moving to the front of the gable.
        TownHall.Sign(kit, solid => solid.At(0, 3, 0.9f));
        for (int i = 0; i < 4; i++)
            kit.Box(0.7f, 0.22f, 0.85f, 0.03f, i % 2 == 0 ? Paper : Yellow).Turn(0, i * 17, 0).At(2.2f, 0.12f + i * 0.22f, 2.4f);
    }
}
