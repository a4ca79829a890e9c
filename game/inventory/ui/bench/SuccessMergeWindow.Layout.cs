/*
 * Lays out the result screen: the item with its partners, glue and light at the centre, and the
 * texts in `reveal`, which stays hidden until the merge has been played. OnShow and Reveal switch
 * and animate these elements, and Awake gives `blocker` its tap.
 */
namespace UI.Inventory;

partial class SuccessMergeWindow
{
    readonly GameResourceInventoryElementWithLvl main = new(340);
    /// <summary>
    /// Room for two partners; OnShow hides the second when one was used. Unlike the main cell,
    /// these have no level caption.
    /// </summary>
    readonly GameResourceInventoryElement[] partners = [new(240), new(240)];
    readonly Button blocker;
    readonly Element light, reveal, ribbon, well;
    readonly Picture rays, glow, flash, glue;
    readonly Sparkles sparkles;
    readonly Text nameText, gradeText, hint;
    readonly MergeGains gains;

    public SuccessMergeWindow() => this.With(
        new Box(Skin.Dim with { FaceAlpha = 0.98f }).FillScreen(),
        Stack().Size(0).At(Center, 0, 250).With(
            light = Stack().With(rays = Icon("rays", 1160), glow = Icon("glow", 1100))).With(partners).With(
            main,
            glue = Icon("glue_line", 500).Turned(18),
            flash = Icon("glow", 1500).Faded(0),
            sparkles = new Sparkles(26, 620)),
        reveal = Stack().Fill().With(
            ribbon = Stack().At(Top, 0, 230).With(Icon("ribbon", 800), Title("bench_merged").At(Center, 0, 20)),
            Column(gap: 14).At(Top, 0, 960).With(
                nameText = Title(),
                gradeText = Heading(),
                Space(10),
                well = Well().Wide(800).Pad((40, 26)).With(gains = new MergeGains())),
            hint = Number("tap_to_continue").Colored(Skin.Pale).At(Bottom, 0, 208)),
        blocker = new Button(default).FillScreen());
}
