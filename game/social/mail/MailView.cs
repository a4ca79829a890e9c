/*
 * Shows one letter with its rewards and lets the player claim or delete it. ShowMail must come
 * first, because the other methods read the letter it stores. Claiming and deleting go through
 * MailManager, and Refresh then sets the buttons by the letter's own IsClaimed. Close hides the
 * view and tells MailPanel through Closed to bring back the list.
 */
using IronwakeServerShared.Services;

namespace UI.Mail;

/// <summary>One letter, on paper, with what came in it. Opening one that holds nothing marks it as read.</summary>
public sealed class MailView : Element
{
    const int MostCells = 60, CellsInSight = 4;
    const uint TextColor = 0x4A3A2C;

    static readonly BoxStyle paper = Skin.Card with { Top = 0xFFF8E4, Bottom = 0xF6E4BC, Lip = 0xC9A878 };

    [Inject] readonly MailManager manager = null!;
    [Inject] readonly ServerManager server = null!;
    [Inject] readonly ILocalizationManager texts = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly Text title, mailText;
    readonly Element contentParent;
    readonly Scroll page, scroll;
    readonly Rows<IRewardCellData, RewardResourceItemViewWithClaimedIcon> rewards;
    readonly Button claimBtn, deleteBtn, closeBtn;
    MailItem mail = null!;

    public MailView() => this.Fill().Column(gap: 24).With(
        new Box(paper).Fill().Pad(new(44, 28, 44, 36)).Column(gap: 12).With(
            Row(gap: 20).Wide(Full).With(
                title = new Text(Skin.Heading with { LineWidth = 0, Drop = 0 }).Colored(TextColor).Plain().Aligned(Align.Left).Wide(Full),
                Icon("iron_bell", 104).Turned(-8)),
            new Box(new(0xC9A878, 0xC9A878, 0, 0, 2)).Size(Full, 4),
            page = new Scroll().Fill().Pad((0, 20)).With(
                mailText = new Text(Skin.Body with { Size = 40 }).Colored(TextColor).Plain().Aligned(Align.Left).Wide(Full))),
        contentParent = Well().Size(Full, 228).Pad(0).With(
            scroll = new Scroll().Fill().Pad(24).Row()
                .With(rewards = new Rows<IRewardCellData, RewardResourceItemViewWithClaimedIcon>().Row(gap: 20))),
        Row(gap: 24).With(
            closeBtn = Button(Tone.Blue, "mail_back").Size(320, 128),
            claimBtn = Button(Tone.Green, "claim").Size(440, 128),
            deleteBtn = Button(Tone.Red, "mail_delete").Size(440, 128)));

    public Action? Closed { get; set; }

    /// <summary>
    /// Goes by the items in the letter and not by the cells shown, so a letter whose items yield no
    /// reward still has to be claimed.
    /// </summary>
    bool IsEmpty => mail.Items is not { Count: > 0 };
    bool CanBeHandled => server.IsOnline || manager.IsLocalMail(mail);

    public void ShowMail(MailItem letter)
    {
        // Set before all else, since IsEmpty, CanBeHandled and Refresh read it.
        mail = letter;
        Active = true;
        page.Offset = 0;
        sounds.Play("Letter_Snd");
        // Must run before the lines below, which count its cells. Beyond 60 the rewards are not
        // drawn, but they are still given.
        rewards.Show([.. manager.GetRewards(letter.Items).Take(MostCells)]);
        contentParent.Active = rewards.Cells.Count > 0;
        // If there are more rewards than fit, they scroll past once, so that the player knows of them.
        scroll.Part = rewards.Cells.Count > CellsInSight ? 1 : 0;
        // With 5 cells this runs from the far end back to the start; with 4 or fewer it is there
        // already.
        scroll.ScrollTo(0, 0.5f);
        RefreshSoon();
        // Reading is all that an empty letter asks for. If it was claimed before, ClaimMailCall
        // returns at once without a call.
        if (IsEmpty && CanBeHandled) Claim();
    }

    public void Close()
    {
        // Hidden before the callback, because the refresh in MailPanel that follows goes by
        // Active.
        Active = false;
        Closed?.Invoke();
    }

    protected override void Awake()
    {
        closeBtn.Clicked = Close;
        claimBtn.Clicked = Claim;
        deleteBtn.Clicked = Delete;
        // A refused letter with gifts closes, while a refused empty one stays open to be read.
        // Before the first ShowMail, mail is null and equals the null Refused of other changes;
        // Active stops the test there, before IsEmpty would read the missing letter.
        Listen<MailChangedEvent>(e => { if (e.Refused == mail && Active && !IsEmpty) Close(); });
    }

    protected override void Refresh()
    {
        title.Value = mail.TitleIn(texts.CurrentLanguage);
        mailText.Value = mail.TextIn(texts.CurrentLanguage);
        foreach (var cell in rewards.Cells) cell.IsClaimed = mail.IsClaimed;
        // One of the two buttons is shown at a time: an unclaimed letter with gifts offers
        // claiming, and once claimed, deleting. An empty one offers deleting from the start.
        deleteBtn.Active = mail.IsClaimed || IsEmpty;
        claimBtn.Active = !deleteBtn.Active;
        claimBtn.Interactable = deleteBtn.Interactable = CanBeHandled;
    }

    async void Claim()
    {
        await manager.ClaimMailCall(mail, MailPanel.DelayForShowLoading, EndToken);
        if (Alive) RefreshSoon();
    }

    async void Delete()
    {
        // Without success the letter stays open, so the player can try again.
        if (await manager.DeleteMailCall(mail, MailPanel.DelayForShowLoading, EndToken) && Alive) Close();
    }
}
