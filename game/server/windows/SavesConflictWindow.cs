/*
 * Shows two cards side by side, one for the local save and one for the server's, and loads the one
 * whose button is pressed. SetParameters fills the cards from the server's answer, Awake gives
 * each button its side, and Load runs the choice with a time limit. A failed load shows the
 * failure text and lets the player choose again.
 */
using System.Threading;

namespace UI.Connection;

/// <summary>
/// The save here and the server's copy have gone different ways: the player says which counts. It closes only on a choice that worked.
/// </summary>
public sealed class SavesConflictWindow : PanelWindow
{
    const float TimeoutSeconds = 15;

    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly LocalSaveProvider files = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    readonly SaveCard local = new("save_here", "server_copy_here", "server_keep_local"),
        remote = new("save_away", "server_copy_away", "server_take_remote");
    readonly Text failure;

    public SavesConflictWindow() => Frame("server_conflict_title", width: 1000, closes: false).With(
        Body("server_conflict").Wide(Full),
        Row(gap: 24).With(local, remote),
        failure = Body("server_conflict_failed").Colored(Skin.Highlight).Wide(Full).Hidden());

    public void SetParameters(ConnectionAnswer answer)
    {
        // Account must not be null here; the operator only quiets the compiler.
        var account = answer.Account!;
        local.Show(Environment.MachineName, FormatDate(files.LastWriteTime));
        remote.Show(account.LastSaveSource.Cut(60), FormatDate(account.LastSaveDate));
        // Must follow remote.Show, which would otherwise overwrite this text with the save's
        // source.
        if (answer.Saves == SavesVerdict.LocalIsBehind) remote.Source.Say("server_local_behind");
    }

    protected override void Awake()
    {
        local.ChooseButton.Clicked = () => Load(fromServer: false);
        remote.ChooseButton.Clicked = () => Load(fromServer: true);
    }

    /// <summary>
    /// Left empty so that the back button cannot dismiss the window without a choice.
    /// </summary>
    protected override void HandleBackButton() { }

    /// <summary>
    /// The suffix is only appended, without conversion, so the time must already be UTC.
    /// </summary>
    string FormatDate(DateTime? saved) => saved is { } time ? texts.WriteDate(time, withTime: true) + " UTC" : "NA";

    async void Load(bool fromServer)
    {
        local.ChooseButton.Interactable = remote.ChooseButton.Interactable = failure.Active = false;
        var stop = new CancellationTokenSource();
        // Each try has its own source, so a timer left over from an earlier try cannot cancel a
        // later one.
        _ = this.Sequence().Wait(TimeoutSeconds).Call(stop.Cancel);
        if (await saves.Load(fromServer, stop.Token)) Close();
        else local.ChooseButton.Interactable = remote.ChooseButton.Interactable = failure.Active = true;
    }

    sealed class SaveCard : Box
    {
        readonly Text date;

        public SaveCard(string icon, string nameKey, string chooseKey) : base(Skin.Well) => this.Wide(452).Pad(24).Column(gap: 16).With(
            Label(nameKey).Wide(Full),
            Icon(icon, 200),
            Source = Body().Plain().Size(Full, 116),
            date = Number().Colored(Skin.Highlight).Wide(Full),
            ChooseButton = Button(Tone.Green, chooseKey).Wide(Full));

        public Text Source { get; }
        public Button ChooseButton { get; }

        public void Show(string source, string saved)
        {
            Source.Value = source;
            date.Value = saved;
        }
    }
}
