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

/// <summary>Where to write to, if there is such an address.</summary>
public sealed class SupportLine : Element
{
    [Inject] readonly ContactConfig contact = null!;

    readonly Text line;

    public SupportLine() => this.Wide(Full).With(line = Body().Wide(Full));

    protected override void Awake()
    {
        if (contact.mail != null) line.Say("server_write_to", contact.mail);
        else Active = false;
    }
}
