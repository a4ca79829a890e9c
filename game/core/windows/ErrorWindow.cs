/*
 * Shows a short text and holds back the long one, which leaves the window through the copy button.
 * A caller fills it with SetParameters, or with SetFatal, which draws both texts from an exception
 * and passes them on to SetParameters. The fatal flag set there is read when the window closes,
 * and decides whether the game ends with it.
 */
namespace UI;

/// <summary>Says in short what went wrong, and copies all that support would ask for.</summary>
public sealed class ErrorWindow : PanelWindow
{
    [Inject] readonly Machine machine = null!;
    [Inject] readonly ServerManager server = null!;

    readonly Text shortText, socialIdText;
    readonly Button copy, ok;
    string fullText = "";
    bool isFatal;

    public ErrorWindow() => Frame("error_title", width: 900, closes: false).With(
        Icon("cracked_bell", 200),
        Well().Wide(Full).Pad(28).With(shortText = Body().Wide(Full)),
        new SupportLine(),
        socialIdText = Small().Colored(Skin.Pale),
        Row(gap: 24).With(
            copy = Button(Tone.Blue, "error_copy").Wide(380),
            ok = Button(Tone.Gold, "error_ok").Wide(380)));

    protected override Layer Layer => Layer.Popup;

    /// <summary>`isFatal`: the game cannot go on, and closes with this window.</summary>
    public void SetParameters(string errorText, string errorTextShort, bool isFatal = false)
    {
        fullText = errorText;
        shortText.Value = errorTextShort;
        this.isFatal = isFatal;
    }

    /// <summary>For what keeps the account from opening.</summary>
    public void SetFatal(Exception error)
    {
        // The innermost exception decides, so a NewerSaveException is recognised inside wrappers
        // too. Otherwise the outer message is cut to 50 letters; Math.Min keeps the range valid
        // when it is shorter.
        var summary = error.GetBaseException() is NewerSaveException
            ? Scope.Get<ILocalizationManager>().Localize("save_newer")
            : error.Message[..Math.Min(50, error.Message.Length)];
        SetParameters($"{error.Message}\n{error.StackTrace}", summary, isFatal: true);
    }

    protected override void Awake()
    {
        socialIdText.Value = "ID: " + server.SupportId;
        ok.Clicked = Close;
        // The texts are read at the tap, not here, so what SetParameters sets later is copied as
        // well.
        copy.Clicked = () => machine.Copy($"{shortText.Value}{Environment.NewLine}{fullText}\n{socialIdText.Value}");
    }

    protected override void OnClose() { if (isFatal) machine.End(); }
}
