/*
 * Polls ServerManager twice a second and shows its state, as nothing here is told of changes. The
 * connection decides which button works: online the upload, offline the icon, which then explains
 * why. Upload leaves the saving to SavesManager, and the next Refresh picks up the new
 * LastSaveTime.
 */
namespace UI.Connection;

/// <summary>In the settings: whether the server is there, how old its copy is, and a button that renews that.</summary>
public sealed class CloudSaveLine : Box
{
    [Inject] readonly ServerManager server = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly ITimeProvider time = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Button noConnectionButton, saveBtn;
    readonly Picture connectionImage;
    readonly Text lastSaveTimeText;

    public CloudSaveLine() : base(Skin.Card) => this.Size(Full, 136).Pad(new(20, 14, 32, 23)).Row(gap: 12).With(
        noConnectionButton = new Button(default).Size(96).With(connectionImage = Icon("server_on", 88)),
        lastSaveTimeText = Small().Aligned(Align.Left).Wide(Full),
        saveBtn = Button(Tone.Green, "server_upload").Size(280, 96));

    protected override void Awake()
    {
        RefreshEvery = 0.5f;
        saveBtn.Clicked = Upload;
        noConnectionButton.Clicked = () => windows.ShowInfo(server.Supported ? "NoInternetSettings_hint" : "NoGpSettings_hint");
    }

    protected override void Refresh()
    {
        saveBtn.Interactable = server.IsOnline;
        noConnectionButton.Touchable = !server.IsOnline;
        connectionImage.Art = server.IsOnline ? "server_on" : "server_off";
        // The default value means that no time of a save is known, and an age counted from it
        // would be absurd.
        if (server.LastSaveTime == default)
        {
            lastSaveTimeText.Value = "-";
            return;
        }
        double seconds = (time.GetTime() - server.LastSaveTime).TotalSeconds;
        // At least one second is shown: a save 0.3 seconds old, or one dated slightly ahead of
        // this clock, reads as 1 second, never as zero or less.
        lastSaveTimeText.Say("server_last_save", Canvas!.Texts.Write(TimeSpan.FromSeconds(Math.Max(1, seconds))));
    }

    /// <summary>
    /// A click during a running upload is not lost: it waits for that one to end, then calls Save.
    /// </summary>
    async void Upload() => await windows.AskServer(delayForShow: 0, async () =>
    {
        await Until(() => !server.IsSaveSending);       // another one would be refused
        return await saves.Save(sendToServer: true);
    }, EndToken);
}
