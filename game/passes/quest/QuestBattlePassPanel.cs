/*
 * Offers two entrances to the season ticket's window, a panel for lists and a banner for the main
 * screen. Both read the same pass, show "!" while it has rewards to claim, and leave the bar to a
 * BattlePassProgressView, which follows the pass by its own listener once it is set up. Before the
 * first season the pass is empty, and neither is on offer.
 */
namespace UI.BattlePass;

/// <summary>The season ticket above a list that fills it. It is there only while a season runs.</summary>
public sealed class QuestBattlePassPanel : Button
{
    [Inject] readonly QuestBattlePassModule pass = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly BattlePassProgressView progress = new();
    readonly Badge questBattlePassPoi = new();
    readonly Text seasonName;

    public QuestBattlePassPanel() : base(BattlePassType.SuperBattlePass.CardStyle()) => this.Size(Full, 136).With(
        Row(gap: 16).Fill(new(20, 0, 20, 9)).With(
            Icon("ticket_paid", 116),
            seasonName = Label().Wide(210),
            progress,
            Icon("page_next", 56)),
        questBattlePassPoi);

    protected override void Awake()
    {
        base.Awake();
        Active = !pass.IsEmptyBattlePass;
        Clicked = () => windows.Show<QuestBattlePassWindow>();
        progress.Setup(pass);
        // Updates of other passes come through here too; they only write the same texts again.
        Listen<BattlePassUpdatedEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        // SeasonNumber is the saved number less one: the first season saves 2 and is shown as 1.
        seasonName.Say("QuestBattlePassWindow_header", pass.SeasonNumber);
        questBattlePassPoi.Mark = pass.HasRewardsToClaim ? "!" : null;
    }
}

/// <summary>The season ticket on the main screen.</summary>
public sealed class QuestBattlePassBanner : HubFeature
{
    [Inject] readonly QuestBattlePassModule pass = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly BattlePassProgressView progress = new(64);

    public QuestBattlePassBanner()
        : base(BattlePassType.SuperBattlePass.CardStyle(), "ticket_paid", 88, "pass_quest_title", "SeasonTicket_Door") =>
        this.Size(460, 96).With(Face.Fill().Pad(new(12, 0, 20, 9)).Row(gap: 10).With(Sign, progress), Badge);

    public override bool Available => !pass.IsEmptyBattlePass;
    protected override string? Mark => pass.HasRewardsToClaim ? "!" : null;

    protected override void Start() => progress.Setup(pass);
    protected override void Open() => windows.Show<QuestBattlePassWindow>();

    protected override void ShowOpen(bool open)
    {
        // The banner is hidden by transparency and not by Active, so its touch has to be switched
        // off along with it.
        Alpha = open ? 1 : 0;
        Touchable = open;
    }
}
