/*
 * Draws one chat message and leads to its writer's profile. SetData stores the message and fills
 * the date chip, face, name and bubble from it; OpenProfile later reads the stored message when
 * the face is tapped. Whether the writer's id equals the player's own decides the side, the colour
 * and what the profile window is told.
 */
using IronwakeServerShared.Services.Chat;

namespace UI.Chat;

/// <summary>One message: others' on the left, the player's own on the right. A tap on the face opens the writer's card.</summary>
public sealed class ChatWindowMessage : Element
{
    static readonly BoxStyle ownStyle = Skin.Card with { Top = 0x4FAE4A, Bottom = 0x37913C, Lip = 0x246B26 };

    [Inject] readonly ServerManager server = null!;
    [Inject] readonly ITimeProvider time = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Element dateContainer, speech;
    readonly Text dateText, nickName;
    readonly Button openProfileBtn;
    readonly AvatarView avatar;
    readonly BubbleResizer bubble;
    ChatMessage message;

    public ChatWindowMessage() => this.Wide(Full).At(Top).Pad((20, 10)).Column(gap: 12).With(
        dateContainer = new Box(Skin.Chip).Pad((28, 8)).With(dateText = Small().Colored(Skin.Pale)),
        Row(gap: 16, Top).Wide(Full).With(
            openProfileBtn = new Button(default) { Clicked = OpenProfile }.With(avatar = new AvatarView(116)),
            speech = Column(gap: 6).Wide(Full).With(
                nickName = Small().Plain().Colored(Skin.Highlight),
                bubble = new BubbleResizer(
                    Skin.Card, Skin.Body with { Align = Align.Left, Size = 36, Plain = true }, maxWidth: 620))));

    bool IsYou => message.UserId == server.PublicId;

    public void SetData(ChatMessage said, bool showsDate)
    {
        message = said;
        // The time of the message is dropped first, so one from 23:50 on the 10th counts as one
        // day old as soon as GetDay gives the 11th. A time stamp ahead of the game's day gives a
        // negative number and reads as today.
        int days = (time.GetDay() - said.TimeStamp.Date).Days;
        dateContainer.Active = showsDate;
        dateText.Say(days <= 0 ? "WorldChatWindow_today" : days == 1 ? "chat_yesterday" : "chat_days_ago", days);
        avatar.Show(said.Avatar, said.Frame);
        nickName.Value = said.NickName ?? "";
        // The face stands after the speech for the player's own message and before it for others.
        // Both cases are set here and below, so the element can be given another message.
        openProfileBtn.SiblingIndex = IsYou ? 1 : 0;
        speech.Column(gap: 6, IsYou ? TopRight : TopLeft);
        bubble.Style = IsYou ? ownStyle : Skin.Card;
        bubble.UpdateText(said.Message ?? "");
    }

    void OpenProfile()
    {
        if (string.IsNullOrEmpty(message.UserId)) return;
        windows.Show<ProfileWindow>(
            w => w.SetParameters(new(message.UserId, message.NickName, message.Avatar, message.Frame, IsYou, CanEdit: false)));
    }
}
