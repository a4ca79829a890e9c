/*
 * Hands the player's own code to machine.Copy, and passes whatever machine.Paste returns to
 * code.Take. Awake wires the three buttons, and the outcome of Take decides which of them stay on
 * screen.
 */
namespace UI.Connection;

/// <summary>The way to one's save on a host from another folder or machine: a code that is copied from game to game.</summary>
public sealed class RecoveryWindow : PanelWindow
{
    [Inject] readonly RecoveryCode code = null!;
    [Inject] readonly Machine machine = null!;

    readonly Text text;
    readonly Button copyButton, takeButton, endButton;

    public RecoveryWindow() => Frame("recovery_title", width: 900).With(
        Well().Wide(Full).Pad(28).With(text = Body("recovery_text").Wide(Full)),
        copyButton = Button(Tone.Green, "recovery_copy").Wide(700),
        takeButton = Button(Tone.Blue, "recovery_take").Wide(700),
        endButton = Button(Tone.Gold, "recovery_end").Wide(700).Hidden());

    protected override void Awake()
    {
        copyButton.Clicked = () =>
        {
            machine.Copy(code.Text);
            text.Say("recovery_copied");
        };
        takeButton.Clicked = Take;
        endButton.Clicked = machine.End;
    }

    void Take()
    {
        // A refused code leaves the copy and take buttons up, so the player can try again; an
        // accepted one leaves only the button that calls machine.End.
        bool taken = code.Take(machine.Paste());
        text.Say(taken ? "recovery_taken" : "recovery_none");
        copyButton.Active = !taken;
        takeButton.Active = !taken;
        endButton.Active = taken;
    }
}
