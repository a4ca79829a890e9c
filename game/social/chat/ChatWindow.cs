/*
 * Shows the messages that ChatProvider holds and sends what the player types. Awake subscribes to
 * new messages; each one only asks for a refresh, and Refresh reads the whole list from the
 * provider again. Update works out whether sending is allowed, from the settings, the typed text,
 * a call still running and the cool-down that SendMessage sets.
 */
using IronwakeServerShared.Services.Chat;

namespace UI.Chat;

/// <summary>Harbour Radio: what was said in the room, and a line to say something. It keeps what was typed while it is closed.</summary>
public sealed partial class ChatWindow : PanelWindow
{
    const int MostLetters = 400;

    [Inject] readonly ChatProvider chat = null!;
    [Inject] readonly ServerManager server = null!;
    [Inject] readonly ServerLink link = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly Log log = null!;

    /// <summary>
    /// showsEnd is a request to scroll down: OnShow and AddItem set it, and the next Refresh
    /// carries it out and clears it.
    /// </summary>
    bool sending, showsEnd;
    float coolDown;

    protected override bool StaysWhenClosed => true;

    /// <summary>
    /// Length counts the text as typed, spaces included, but a text of blanks alone is refused
    /// however long it is.
    /// </summary>
    bool CanSend => chat.Available && !chat.IsILocked() && !sending && coolDown < 0 && !string.IsNullOrWhiteSpace(inputField.Value)
        && inputField.Value.Length >= chat.Settings.MinMessageSize && inputField.Value.Length <= chat.Settings.MaxMessageSize;

    protected override void Awake()
    {
        // The lock, the availability and the host raise no event here, so Refresh has to look at
        // them at intervals.
        RefreshEvery = 0.25f;
        sendMessageBtn.Clicked = SendMessage;
        cheaterHintBtn.Clicked = () => windows.ShowHint("CheaterHintWindow_desc");
        chat.OnMessageReceived += AddItem;      // never removed: the provider ends with the same scene
    }

    protected override void OnShow()
    {
        showsEnd = true;
        Canvas!.Focus = inputField;
    }

    protected override void HandleEnterKey()
    {
        sendMessageBtn.Click();
        Canvas!.Focus = inputField;
    }

    protected override void Update(float dt)
    {
        coolDown -= dt;
        sendMessageBtn.Interactable = CanSend;
    }

    protected override void Refresh()
    {
        // A setting of 250 gives 250, one of 1000 gives 400, and a negative one gives 0.
        inputField.MostLetters = Math.Clamp(chat.Settings.MaxMessageSize, 0, MostLetters);
        sendMessageBtn.Active = !chat.IsILocked();
        cheaterHintBtn.Active = chat.IsILocked();
        awayPanel.Active = !chat.Available;
        silencePanel.Active = chat.CurrentMessages.Count == 0;
        silenceText.Say(link.Host == null ? "chat_alone" : "chat_silence");
        chatScrollRect.SetData(chat.CurrentMessages);
        if (showsEnd) chatScrollRect.ScrollToBottom();
        showsEnd = false;
    }

    void AddItem(ChatMessage message)
    {
        // The |= keeps a pending request when somebody else's message arrives before the refresh.
        // Such a message alone does not scroll the list down.
        showsEnd |= message.UserId == server.PublicId;
        if (Open) sounds.Play("Tap_Snd");
        RefreshSoon();
    }

    async void SendMessage()
    {
        string text = inputField.Value;
        log.Info($"Sending message {text}");
        sending = true;
        sendMessageBtn.Interactable = false;
        // Emptied before the call, so that the next message can be typed while this one is on its
        // way.
        inputField.Value = "";
        Canvas!.Focus = inputField;
        try { await chat.SendMessage(text); }
        catch (Exception e)
        {
            if (!Alive) return;
            log.Error(this, e);
            // After a failure the text comes back, unless the player has begun a new one. The
            // cool-down below starts in both cases.
            if (inputField.Value == "") inputField.Value = text;
        }
        sending = false;
        coolDown = chat.Settings.MessageTimeOut;
    }
}
