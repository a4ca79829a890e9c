/*
 * Lists the letters and swaps the list for a MailView while one is read. OnShow loads the letters
 * through MailManager with the waiting window; after a claim or a deletion, MailChangedEvent loads
 * them again without it. Both ways end in SetMailsView, which sorts them and asks for a refresh.
 * Refresh then chooses between the list, the empty notice and the open letter.
 */
using IronwakeServerShared.Services;

namespace UI.Mail;

/// <summary>The mailbox: its list, and in the list's place the letter that is being read.</summary>
public sealed class MailPanel : PanelWindow
{
    /// <summary>Seconds that the server may take before the player is shown that he waits.</summary>
    public const float DelayForShowLoading = 0.4f;

    [Inject] readonly MailManager manager = null!;
    [Inject] readonly ServerManager server = null!;

    readonly ListView<MailItem, MailPreview> mailScrollRect;
    readonly MailView mailView;
    readonly Element mailContainer, emptyContainer;
    readonly Button claimAllBtn;

    /// <summary>Null until the first answer.</summary>
    List<MailItem>? mails;

    public MailPanel() => Frame("mail_title", width: 1000).With(Stack().Size(Full, 1120).With(
        emptyContainer = Well().Fill().Column(gap: 24, Center).With(Icon("mail_open", 280).Faded(0.7f), Body("mail_empty").Wide(700)),
        mailContainer = Column(gap: 28).Fill().With(
            Well().Fill().Pad(0).With(
                mailScrollRect = new ListView<MailItem, MailPreview>(gap: 16, made: row => row.Opened = ShowLetter).Fill().Pad(20)),
            claimAllBtn = Button(Tone.Green, "mail_claim_all").Size(520, 128)),
        mailView = new MailView().Hidden()));

    protected override void Awake()
    {
        // The button lies in mailContainer, which Refresh shows only when mails holds something.
        // The new list comes through the event that ClaimAll publishes at its end.
        claimAllBtn.Clicked = async () => await manager.ClaimAll(mails!, DelayForShowLoading, EndToken);
        mailView.Closed = RefreshSoon;
        Listen<MailChangedEvent>(_ => UpdateAll());
        // A new day changes only the days left in the rows, so they are drawn again without asking
        // the server.
        Listen<DayResetEvent>(_ => RefreshSoon());
    }

    protected override async void OnShow()
    {
        mailView.Active = false;
        SetMailsView(await manager.GetMailItemsCall(DelayForShowLoading, EndToken));
    }

    protected override void HandleBackButton()
    {
        // With a letter open, the first press leads back to the list and the second closes the
        // mailbox.
        if (mailView.Active) mailView.Close();
        else Close();
    }

    protected override void Refresh()
    {
        // While mails is null neither pattern matches, so the mailbox isn't called empty before
        // the first answer.
        emptyContainer.Active = mails is [] && !mailView.Active;
        mailContainer.Active = mails is [_, ..] && !mailView.Active;
        if (!mailContainer.Active) return;
        mailScrollRect.Show(mails!);
        // The same test by which ClaimAll picks letters, so the button is dead when there would be
        // nothing to claim.
        claimAllBtn.Interactable = server.IsOnline && mails!.Exists(mail => mail is { IsClaimed: false, Items.Count: > 0 });
    }

    async void UpdateAll() => SetMailsView(await manager.GetMailItemsSilenceCall(EndToken));

    void SetMailsView(List<MailItem> all)
    {
        // Both callers come here after an await, during which the panel may have ended.
        if (!Alive) return;
        // False sorts before true, so unclaimed letters come first, and within each group the
        // newest is on top.
        mails = [.. all.OrderBy(mail => mail.IsClaimed).ThenByDescending(mail => mail.Date)];
        RefreshSoon();
    }

    void ShowLetter(MailItem mail)
    {
        mailView.ShowMail(mail);
        RefreshSoon();
    }
}

/// <summary>The mailbox, in the menu of the main screen.</summary>
public sealed class MailHubButton() : HubButton(Tone.Gold, "mail", "mail_title")
{
    [Inject] readonly MailManager manager = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    /// <summary>
    /// Looks at the local letters and the cached server list, which the loop in MailManager keeps
    /// up to date.
    /// </summary>
    protected override string? Mark => manager.CanShowMailPoi() ? "!" : null;
    protected override void Open() => windows.Show<MailPanel>();
}
