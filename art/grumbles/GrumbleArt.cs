/*
 * Registers the models and icons of the Grumbles, their bosses and their shots. The figures table
 * pairs build methods with clip tables from the figure classes. Shapes copies it and adds shots,
 * beams and further hydra heads, while Pictures makes portraits from its keys only. A new figure
 * therefore needs one entry here to get both a model and an icon.
 */
namespace Art.Shapes;

/// <summary>The Grumbles, their bosses, and what they throw.</summary>
sealed class GrumbleArt : ArtSet
{
    /// <summary>
    /// The luggage and the barrel share one clip table, so a change to LostProperty.Clips shows in
    /// both.
    /// </summary>
    static readonly Dictionary<string, Sculpture> figures = new()
    {
        ["fidget"] = new(Fidget.Build, Fidget.Clips),
        ["snapper"] = new(Snapper.Build, Snapper.Clips),
        ["backchat"] = new(Backchat.Build, Backchat.Clips),
        ["tantrum"] = new(Tantrum.Build, Tantrum.Clips),
        ["huff"] = new(Huff.Build, Huff.Clips),
        ["queue_jumper"] = new(QueueJumper.Build, QueueJumper.Clips),
        ["sulk"] = new(Sulk.Build, Sulk.Clips),
        ["fusspot"] = new(Fusspot.Build, Fusspot.Clips),
        ["excuse"] = new(Excuse.Build, Excuse.Clips),
        ["whinge"] = new(Whinge.Build, Whinge.Clips),
        ["know_it_all"] = new(KnowItAll.Build, KnowItAll.Clips),
        ["grudge"] = new(Grudge.Build, Grudge.Clips),
        ["gossip"] = new(Gossip.Build, Gossip.Clips),
        ["red_tape"] = new(RedTape.Build, RedTape.Clips),
        ["matron_nope"] = new(MatronNope.Build, MatronNope.Clips),
        ["old_crabby"] = new(OldCrabby.Build, OldCrabby.Clips),
        ["please_hold"] = new(PleaseHold.Build, PleaseHold.Clips),
        ["admiral_gull"] = new(AdmiralGull.Build, AdmiralGull.Clips),
        ["told_you_so"] = new(ToldYouSo.Build, ToldYouSo.Clips),
        ["brain_freeze"] = new(BrainFreeze.Build, BrainFreeze.Clips),
        ["dr_bitterpill"] = new(DrBitterpill.Build, DrBitterpill.Clips),
        ["homework_hydra"] = new(HomeworkHydra.Build, HomeworkHydra.Clips),
        ["big_bill"] = new(BigBill.Build, BigBill.Clips),
        ["bill_item"] = new(BigBill.Item, BigBill.ItemClips),
        ["merry_go_wrong"] = new(MerryGoWrong.Build, MerryGoWrong.Clips),
        ["replacement_bus"] = new(ReplacementBus.Build, ReplacementBus.Clips),
        ["monday"] = new(Monday.Build, Monday.Clips),
        ["lost_luggage"] = new(LostProperty.Luggage, LostProperty.Clips),
        ["fizz_barrel"] = new(LostProperty.Barrel, LostProperty.Clips),
    };

    /// <summary>
    /// Copying keeps the extra shapes out of figures, and so out of the icons. The getter runs in
    /// full on every read, which also makes the three hydra heads again; the left and right ones
    /// differ only in the sign of the first number.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new(figures)
    {
        ["gloom"] = new(GrumbleShots.Gloom),
        ["bitter_pill"] = new(GrumbleShots.Pill),
        ["crab_bubble"] = new(GrumbleShots.Bubble),
        ["hold_note"] = new(GrumbleShots.Note),
        ["grumble_beam"] = new(GrumbleShots.Beam),
        ["hailstone"] = new(GrumbleShots.Hailstone),
        ["paper_plane"] = new(GrumbleShots.PaperPlane),
        ["queue_ticket"] = new(GrumbleShots.Ticket),
        ["dash_lane"] = new(ReplacementBus.Lane),
        ["tape_beam"] = new(RedTape.Beam),
        ["fair_star"] = new(MerryGoWrong.Shot),
        ["hydra_head_left"] = HomeworkHydra.FurtherHead(-1.55f, 2.5f, 0.7f),
        ["hydra_head_right"] = HomeworkHydra.FurtherHead(1.55f, 2.5f, 0.7f),
        ["hydra_head_top"] = HomeworkHydra.FurtherHead(0, 4.1f, -0.9f),
    };

    /// <summary>
    /// "fidget" becomes "fidget_icon", drawn as a Portrait with default angles.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures =>
        new(figures.Keys.ToDictionary(shape => shape + "_icon", Drawing (shape) => new Portrait(shape)))
        {
            // Runs after the generated entries are copied in, and the indexer replaces the one
            // with the same key. Add would throw here, and a misspelt key would leave the default
            // portrait in place.
            ["old_crabby_icon"] = new Portrait("old_crabby", Turn: 15, Pitch: 30),
        };
}
