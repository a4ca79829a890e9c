namespace UI.Connection;

/// <summary>The saves cannot be used, and only support can help. Its one button ends the game.</summary>
public sealed class SavesErrorWindow : PanelWindow
{
    [Inject] readonly Machine machine = null!;

    public SavesErrorWindow() => Frame("error_title", width: 900, closes: false).With(
        Icon("cracked_bell", 200),
        Well().Wide(Full).Pad(28).With(Body("server_saves_error").Wide(Full)),
        new SupportLine(),
        Button(Tone.Gold, "error_ok").Wide(380).Do(button => button.Clicked = Close));

    protected override void OnClose() => machine.End();
}
