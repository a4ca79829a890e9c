using IronwakeServerShared.Services.Chat;

namespace UI.Chat;

/// <summary>The last message of the chat, above the tabs. It is there while the chat is connected, and opens its window.</summary>
public sealed class ChatLine : HubFeature
{
    const int MostLetters = 24;

    [Inject] readonly ChatProvider chat = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Text chatMessage;

    public ChatLine() : base(Skin.Chip with { FaceAlpha = 0.85f }, "hub_radio", 80, "chat_title", "Radio_Door") => this.Size(496, 96).With(
        Face.Fill().Pad(new(12, 0, 20, 0)).Row(gap: 12)
            .With(Sign, chatMessage = Small("chat_title").Plain().Aligned(Align.Left).Wide(Full)));

    public override bool Available => chat.Available;

    protected override void Awake()
    {
        base.Awake();
        // Nobody has to unsubscribe, because the provider ends with the same scene.
        chat.OnMessageReceived += Show;
        chat.OnConnected += ShowLast;
        ShowLast(chat.CurrentMessages);
    }

    protected override void Open() => windows.Show<ChatWindow>();

    protected override void ShowOpen(bool open)
    {
        Alpha = open ? 1 : 0;
        Touchable = open;
    }

    void ShowLast(List<ChatMessage> messages)
    {
        if (messages is [.., var last]) Show(last);
    }

    void Show(ChatMessage message)
    {
        string line = $"{message.NickName}: {message.Message}";
        chatMessage.Value = line.Length > MostLetters ? line.Cut(MostLetters - 1) + "…" : line;
    }
}
