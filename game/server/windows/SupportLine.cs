namespace UI.Connection;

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
