/*
 * Builds the roulette window: a header row, the board, an optional foot and a stack of buttons,
 * with the reset question laid over them. The constructor wires only the ways to cancel that
 * question; Awake attaches the other clicks, and UpdateRollButtons fills in counts and prices.
 */
namespace UI.Roulettes;

partial class RouletteWindowBase
{
    readonly RoulettePanel roulettePanel = new();
    readonly Button backButton, infoButton, skipButton, claimedButton, confirmButton;
    readonly Element resetPanel;

    protected RouletteWindowBase()
    {
        // The button row, skipButton and claimedButton share one place in the stack, so the
        // window's phase has to keep no more than one of them active.
        Frame("wheel_spin", width: 1020, closes: false).Column(gap: 20).With(
            Row(gap: 16).Wide(Full).With(infoButton = HelpButton(), Space(), Head),
            roulettePanel,
            Foot.Hidden(),
            Stack().Size(Full, 152).With(
                Buttons.With(Roll1Button, RollNButton, ResetButton),
                skipButton = Button(Tone.Blue, "wheel_skip", letters: Skin.Heading).Size(360, 132),
                claimedButton = Button(Tone.Gold, "claim", letters: Skin.Title).Size(520, 152)));
        // Leaving goes through this button and GoBack, which a derived class can override; it is
        // disabled while the light runs.
        Caption.Parent!.Add(backButton = IconButton(Tone.Red, "close").At(TopRight, -16, -16));
        // Added last, to lie over the rest. The screen-wide button behind the box cancels when the
        // player taps beside it.
        this.With(resetPanel = Stack().Fill().Hidden().With(
            Backdrop(),
            new Button(default) { Clicked = HideResetPanel }.FillScreen(),
            new Box(Skin.Panel) { Solid = true }.Wide(860).Pad(new(36, 36, 36, 52)).Column(gap: 28).With(
                Heading("wheel_reset_title"),
                Body("wheel_reset_text").Wide(Full),
                Row(gap: 24).With(
                    Button(Tone.Blue, "wheel_reset_no").Wide(340).Do(cancel => cancel.Clicked = HideResetPanel),
                    confirmButton = Button(Tone.Green, "wheel_reset_yes").Wide(340)))));
    }

    /// <summary>Above the board, on the right: counters and clocks.</summary>
    protected Element Head { get; } = Row(gap: 36);

    /// <summary>Below the board; hidden unless a derived class uses it.</summary>
    protected Element Foot { get; } = Stack().Size(Full, 150);

    /// <summary>There while a roll can be begun.</summary>
    protected Element Buttons { get; } = Row(gap: 16);
    protected RollButton Roll1Button { get; } = new(Tone.Green);
    protected RollButton RollNButton { get; } = new(Tone.Gold);
    /// <summary>
    /// Hidden until UpdateRollButtons finds few enough cells left.
    /// </summary>
    protected Button ResetButton { get; } = Button(Tone.Blue, "wheel_reset").Size(190, 152).Pad(new(12, 8, 12, 21)).Hidden();

    void HideResetPanel() => resetPanel.Active = false;
}
