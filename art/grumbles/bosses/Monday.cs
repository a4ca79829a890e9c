/*
 * Builds an alarm-clock boss from simple solids and holds the clips that move it. Build names a
 * part, then adds the solids that belong to it, so the order of calls decides what moves with
 * what; Side does this for one bell and one arm. Clips and Ringing find the parts by those names,
 * so a part must be renamed in both places. The face is written as if it stood upright at the
 * origin, and OnDial then tips and lifts its pieces together.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The last Grumble: an alarm clock with bags under its eyes, its hands for a moustache and a mug that is always empty.</summary>
static class Monday
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.8f;
        kit.Creases = 0.7f;
        kit.Part("body", 0, 0.8f, 0);
        // The case is 1.15 deep and set back by 1.15, which leaves its front at about 0. The face,
        // 0.06 thick, the ticks at 0.07 and the violet bags at 0.08 are layered outwards from
        // there.
        OnDial(kit.Cylinder(1.55f, 1.55f, 1.15f, 0.25f, 24, Boss).Turn(90, 0, 0).Fade(BossLight).Gloss().At(0, 0, -1.15f));
        OnDial(Fittings.Hoop(kit, Orange, 1.36f, 0.13f, 24).Turn(90, 0, 0).Fade(Amber).Gloss());
        OnDial(kit.Cylinder(1.3f, 1.3f, 0.06f, 0.01f, 24, Bone).Glow(0.55f).Turn(90, 0, 0).Line(0));
        // Moving comes before turning: the tick is put 1.1 above the centre and then swung round
        // it, so i = 3 ends 90° round. Turned first, the twelve would pile up in one place.
        for (int i = 0; i < 12; i++) OnDial(kit.Box(0.08f, 0.2f, 0.04f, 0.01f, BossDark).At(0, 1.1f, 0.07f).Turn(0, 0, i * 30).Line(0));
        foreach (int s in Sides)
        {
            OnDial(kit.Ball(0.4f, 10, Violet).Scale(1.05f, 0.8f, 0.25f).At(0.48f * s, 0.14f, 0.08f).Line(0.4f));
            OnDial(kit.Plate(BossDark, 0.08f, (0, 0.1f), (0.5f * s, 0.02f), (0.95f * s, -0.38f), (0.4f * s, -0.2f), (0, -0.1f))
                .At(0, -0.24f, 0.2f).Line(0.4f));
        }
        OnDial(kit.Ball(0.17f, 8, Red).Gloss().At(0, -0.18f, 0.24f));
        // These numbers do not pass through OnDial, so a new lean or height there has to be worked
        // into them by hand.
        kit.Glare(0.48f, 2.52f, 0.42f, 0.37f, BossDark, frown: 20);
        kit.Part("jaw", 0, 1.6f, 0.7f);
        OnDial(kit.Box(0.95f, 0.36f, 0.14f, 0.07f, Pupil).At(0, -0.74f, 0.08f).Line(0));
        foreach (float x in new[] { -0.3f, 0, 0.3f })
            OnDial(kit.Tube(White, 6, (x, -0.92f, 0.17f, 0.11f), (x, -0.62f, 0.2f, 0)).Line(0.4f));

        kit.Part("hammer", 0, 3.2f, -0.7f);
        kit.Tube(BossDark, 6, (0, 3.2f, -0.7f, 0.1f), (0, 3.9f, -0.95f, 0.09f));
        kit.BellShard(0, 4.2f, -1, 0.85f);
        foreach (int s in Sides) Side(kit, s, s < 0 ? "L" : "R");
        kit.Legs(0.75f, 0.9f, BossDark, Violet);
    }

    /// <summary>The dial leans back, so that the camera sees it.</summary>
    static void OnDial(Solid solid) => solid.Turn(-28, 0, 0).At(0, 2.15f, 0.5f);

    static void Side(ShapeKit kit, int s, string side)
    {
        kit.Part("bell" + side, 0.9f * s, 3.1f, -0.6f);
        kit.Lathe(Orange, 14, (0, 0), (0.75f, 0), (0.72f, 0.25f),
            (0.45f, 0.58f), (0.12f, 0.68f), (0.14f, 0.85f), (0, 0.9f)).Fade(Lava).Gloss()
            .Turn(-15, 0, -32 * s).At(1.05f * s, 3.25f, -0.65f);
        kit.Part("arm" + side, 1.5f * s, 2.1f, 0);
        kit.Limb(BossDark, 8, (1.45f * s, 2.1f, 0, 0.2f), (1.95f * s, 1.7f, 0.1f, 0.17f), (2 * s, 1.1f, 0.35f, 0.17f));
        kit.Ball(0.4f, 10, Boss).Fade(BossLight).At(2 * s, 0.95f, 0.4f);
        if (s < 0) return;
        kit.Cylinder(0.34f, 0.38f, 0.65f, 0.05f, 12, Bone).At(2, 0.75f, 0.95f);
        // The mug stands at 0.75 and is 0.65 tall, so 1.4 is level with its rim. Both belong to
        // armR and rise with it in the sip clip.
        Paving.Disc(kit, Stone, 0.28f, around: 12).At(2, 1.4f, 0.95f).Line(0);
    }

    /// <summary>
    /// Starts from a copy of BossClips.Upright; a name set here replaces the entry of that name.
    /// The keys of the snooze lean on each other: the eyes shut at 0.3 s, the back is down at 0.4
    /// with the land event, the eyes spring open by 1.8, just after the ring, and the body gets up
    /// after 1.9.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new(BossClips.Upright)
    {
        ["crouch"] = Ringing(new Clip(0.12f, loops: true)).Size("body", (0, 0.14f, -0.22f, 0.14f)),
        ["fall"] = Ringing(new Clip(0.12f, loops: true)).Turn("armL", (0, 0, 0, -110)).Turn("armR", (0, 0, 0, 110)),
        ["land"] = new Clip(0.35f).Size("body", (0.06f, 0.2f, -0.26f, 0.2f, Ease.OutQuad)).Event(0.01f, "land"),
        ["bump"] = new Clip(0.2f).Turn("jaw", (0.06f, 20, 0, 0)).Event(0.04f, "bump"),
        ["stare"] = Ringing(new Clip(0.12f, loops: true)).Size("eyes", (0, 0.3f, 0.3f, 0.2f)),
        ["rev"] = Ringing(new Clip(0.2f, loops: true)).Turn("body", (0, 14, 0, 0))
            .Step("legL", 50, 0.3f).Step("legR", 50, 0.3f, phase: 0.5f).Event(0.1f, "rev"),
        ["alarm"] = new Clip(0.5f).Size("bellL", (0.1f, 0.3f, 0.3f, 0.3f))
            .Size("bellR", (0.2f, 0.3f, 0.3f, 0.3f)).Event(0.02f, "ring").Event(0.45f, "alarm"),
        ["sip"] = new Clip(1, loops: true).Turn("armR", (0, -75, -35, 0), (0.5f, -90, -40, 0)).Size("eyes", (0, 0, -0.55f, 0)),

        // It falls asleep on its back, as if it were beaten, and then wakes up.
        ["snooze"] = new Clip(2.2f)
            .Turn("body", (0.4f, -48, 0, 0, Ease.OutBack), (1.9f, -50, 0, 0))
            .Size("eyes", (0.3f, 0, -0.85f, 0), (1.7f, 0, -0.85f, 0), (1.8f, 0.35f, 0.35f, 0.2f))
            .Event(0.4f, "land").Event(1.75f, "ring").Event(2.1f, "snooze"),
    };

    /// <summary>
    /// Half a phase apart, the bells rock against each other; the length of the clip sets the pace.
    /// </summary>
    static Clip Ringing(Clip clip) => clip.Swing("hammer", 0, 0, 28).Swing("bellL", 0, 0, 7).Swing("bellR", 0, 0, 7, phase: 0.5f);
}
