/*
 * Shows one letter as a row of the mailbox. Show stores the letter and sets every part for both
 * states, claimed and unclaimed, so a row can be given another letter. A tap hands the stored
 * letter to Opened, and the remove button deletes it through MailManager, whose MailChangedEvent
 * makes MailPanel load the list again.
 */
using IronwakeServerShared.Services;

namespace UI.Mail;

/// <summary>One letter in the list. One that was claimed is faded, and can be thrown away.</summary>
public sealed class MailPreview : Button, IShows<MailItem>
{
    const float FadeValue = 0.55f;

    [Inject] readonly MailManager manager = null!;
    [Inject] readonly ServerManager server = null!;
    [Inject] readonly ILocalizationManager texts = null!;
    [Inject] readonly ITimeProvider time = null!;

    readonly Element fadeGroup;
    readonly Picture icon;
    readonly Text title, dateText, daysPastText;
    readonly Button removeBtn;
    MailItem mail = null!;

    public MailPreview() : base(Skin.Card) => this.Size(Full, 168).Pad(new(20, 10, 24, 19)).Row(gap: 16).With(
        fadeGroup = Row(gap: 20).Wide(Full).With(
            icon = Icon("mail", 116),
            Column(gap: 6, Left).Wide(Full).With(
                title = Label().Plain().Aligned(Align.Left).Wide(Full),
                dateText = Small().Colored(Skin.Pale))),
        daysPastText = Small().Colored(Skin.Highlight),
        removeBtn = IconButton(Tone.Red, "close"));

    public Action<MailItem>? Opened { get; set; }

    public void Show(MailItem item)
    {
        mail = item;
        title.Value = mail.TitleIn(texts.CurrentLanguage);
        dateText.Value = texts.WriteDate(mail.Date);
        // Days drops the remainder: 2 days and 18 hours read as 2, and less than a day as 0.
        daysPastText.Say("mail_days_left", (mail.ExpiresDate - time.GetDay()).Days);
        // Claimed is tested first, so a claimed letter shows as open even if it held gifts.
        icon.Art = mail.IsClaimed ? "mail_open" : mail.Items is { Count: > 0 } ? "gift" : "mail";
        fadeGroup.Alpha = mail.IsClaimed ? FadeValue : 1;
        daysPastText.Active = !mail.IsClaimed;
        removeBtn.Active = mail.IsClaimed;
        // A local letter is removed without the server, so that works offline, too.
        removeBtn.Interactable = server.IsOnline || manager.IsLocalMail(mail);
    }

    protected override void Awake()
    {
        base.Awake();
        Clicked = () => Opened?.Invoke(mail);
        removeBtn.Clicked = async () => await manager.DeleteMailCall(mail, MailPanel.DelayForShowLoading, EndToken);
    }
}
