/*
 * Builds the element tree that Refresh switches between the waiting, success and error views. The
 * Solid full-screen element is a sibling of visiblePart, not its child, so it stays in place while
 * visiblePart is hidden, as in state None. The buttons get their handlers in Awake.
 */
namespace UI.Connection;

partial class ServerRequestBlockerWindow
{
    readonly Element visiblePart, inProgressState, successState, errorState;
    readonly Button tryAgainBtn, closeBtn;

    public ServerRequestBlockerWindow() => this.With(
        new Element { Solid = true }.FillScreen(),
        visiblePart = Stack().Fill().Hidden().With(
            Backdrop(),
            inProgressState = Column(gap: 28).With(new Spinner(200), Heading("server_asking")),
            successState = Column(gap: 28).With(Icon("server_on", 200), Heading("server_done")),
            errorState = Panel().Wide(880).Pad(new(36, 36, 36, 52)).Column(gap: 28).With(
                Title("server_failed_title"),
                Icon("server_off", 220),
                Well().Wide(Full).Pad(28).Column(gap: 12).With(Body("server_failed").Wide(Full), new SupportLine()),
                Row(gap: 24).With(
                    closeBtn = Button(Tone.Blue, "server_leave_it").Wide(380),
                    tryAgainBtn = Button(Tone.Gold, "server_again").Wide(380)))));
}
