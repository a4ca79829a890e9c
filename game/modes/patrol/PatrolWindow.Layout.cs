/*
 * Builds the controls of the window once, in the constructor. The other half of the class connects
 * the buttons in Awake and fills the rest at each Refresh, so the fields set here must all exist
 * by then.
 */
namespace UI.Patrol;

partial class PatrolWindow
{
    readonly Bar fillBar;
    /// <summary>
    /// claimText sits inside the claim button, as its words switch between the waiting time and the
    /// call to claim.
    /// </summary>
    readonly Text time, claimText;
    readonly RewardsGridView rewards;
    readonly Button claim, quick;
    readonly Badge claimBadge = new(), quickBadge = new();

    public PatrolWindow()
    {
        Frame("patrol_title", width: 964).With(
            new PatrolAnimationScene().Size(892, 480),
            Body("patrol_text").Wide(Full),
            Stack().Size(Full, 72).With(
                fillBar = Progress(Tone.Gold).Size(840, 64).At(Right),
                time = Number().Wide(700),
                Icon("stopwatch", 92).At(Left, 0, 4)),
            rewards = new RewardsGridView(columns: 5, mostRows: 2, emptyKey: "patrol_empty"),
            Row(gap: 24).With(
                Stack().With(quick = Button(Tone.Blue, "patrol_quick", "energy").Size(420, 136), quickBadge),
                Stack().With(claim = Button(Tone.Green).Size(420, 136).With(claimText = new(Skin.Heading.On(Tone.Green))), claimBadge)));
        CloseOnTapBeside();
    }
}
