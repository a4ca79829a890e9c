/*
 * Stays hidden until Show, then offers to stay, which closes the panel, or to leave, which runs
 * the holder's action. That action must see to closing the panel: PopUpOfferWindow does so by
 * closing itself, and its OnClose calls Close here.
 */
namespace UI.Offers;

/// <summary>Asks once more before an offer is turned down. It lies over the window that holds it.</summary>
public sealed class RejectPanel : Element
{
    const string ScreenName = "offerCancellation";

    readonly Element sheet;

    public RejectPanel(Action leave) => this.Fill().Hidden().With(
        Backdrop(),
        sheet = Panel().Wide(860).Pad(new(36, 40, 36, 52)).Column(gap: 28).With(
            Title("offers_reject_title").Wide(Full),
            Text.Wide(Full),
            Row(gap: 24).With(
                LeaveButton.Size(370, 124).Do(button => button.Clicked = leave),
                Button(Tone.Green, "offers_stay").Size(370, 124).Do(button => button.Clicked = Close))));

    public Text Text { get; } = Body("offers_reject_text");
    public Button LeaveButton { get; } = Button(Tone.Red, "offers_leave");

    public void Show()
    {
        if (Active) return;
        Active = true;
        sheet.Pop();
        Publish(new ScreenShownEvent(ScreenName, IsOpen: true));
    }

    public void Close()
    {
        // Holders may call this when the panel was never shown; the check keeps open and close
        // events in pairs.
        if (!Active) return;
        Active = false;
        Publish(new ScreenShownEvent(ScreenName, IsOpen: false));
    }
}
