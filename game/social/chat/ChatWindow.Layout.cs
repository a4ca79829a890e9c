/*
 * Builds the chat window once, in the constructor: a well for the messages and a row below it for
 * typing and sending. The silence panel, the messages and the away notice share the well, and
 * Refresh switches the two panels by the state of the chat. The send and hint buttons share the
 * row, where chat.IsILocked decides which one is shown.
 */
namespace UI.Chat;

partial class ChatWindow
{
    readonly ChatScrollRect chatScrollRect;
    readonly TextInput inputField;
    readonly Button sendMessageBtn, cheaterHintBtn;
    readonly Element silencePanel, awayPanel;
    readonly Text silenceText;

    public ChatWindow() => Frame("chat_title", width: 1020).With(Column(gap: 24).Size(Full, 1380).With(
        Well().Fill().Pad(0).With(
            silencePanel = Column(gap: 24).With(Icon("hub_radio", 260).Faded(0.8f), silenceText = Body().Wide(720)),
            chatScrollRect = new ChatScrollRect().Fill(),
            awayPanel = new Box(Skin.Bubble).Pad(new(24, 12, 32, 14)).Row(gap: 16).At(Top, 0, 20)
                .With(new Spinner(56), Number("chat_away"))),
        Row(gap: 20).Wide(Full).With(
            inputField = new TextInput(Skin.Well, Skin.Body with { Align = Align.Left, Size = 38 }, "chat_hint")
                .Wide(Full).Pad((28, 36)),
            sendMessageBtn = IconButton(Tone.Green, "paper_plane", 120),
            cheaterHintBtn = IconButton(Tone.Grey, "lock", 120))));
}
