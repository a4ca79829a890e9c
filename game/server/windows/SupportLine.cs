namespace UI.Connection;

/// <summary>Tells the player where to write for help, if there is an address.</summary>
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
