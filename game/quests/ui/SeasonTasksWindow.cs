/*
 * Shows the season's tasks, with a timer and, while they are locked, a card that offers the pass.
 * The window and its rows both read IsUnlocked from the season module, so card and row buttons
 * change together on a refresh. Buying the pass triggers that refresh.
 */
namespace UI.Quests;

public sealed class SeasonTasksWindow : BaseTasksWindow<SeasonTaskElementViewView>
{
    [Inject] readonly SeasonTasksModule season = null!;
    [Inject] readonly QuestBattlePassModule pass = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly CountdownView timer = new("ends_in", Skin.Small);
    readonly Element lockedState;
    readonly Button getButton;

    public SeasonTasksWindow() : base("quests_season_title") => Head.With(
        timer,
        new QuestBattlePassPanel(),
        lockedState = Card().Wide(Full).Row(gap: 20).With(
            Icon("ticket_paid", 120),
            Body("quests_season_locked").Aligned(Align.Left).Wide(Full),
            getButton = Button(Tone.Gold, "pass_get").Wide(220)));

    protected override IReadOnlyList<IProgressableData> GetRows() => season.GetAllQuests();

    protected override void Awake()
    {
        base.Awake();
        // Opening the window is what marks the season's notice as seen.
        season.MarkPoiWasShown();
        timer.TimeLeft = pass.GetTimeUntilReset;
        getButton.Clicked = () => windows.Show<DoubleBattlePassWindow>(w => w.SetParameters(pass));
        Listen<BattlePassPurchasedEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        // Set on each refresh, so the card goes away once the pass is bought.
        lockedState.Active = !season.IsUnlocked;
        base.Refresh();
    }
}

/// <summary>While the list is locked, its button offers the pass.</summary>
public sealed class SeasonTaskElementViewView : TaskElementView
{
    [Inject] readonly SeasonTasksModule season = null!;
    [Inject] readonly QuestBattlePassModule pass = null!;

    /// <summary>
    /// The season's lock comes before the monthly card's, which applies again once the season is
    /// unlocked.
    /// </summary>
    protected override string? LockKey => season.IsUnlocked ? base.LockKey : "task_ticket_only";

    protected override void OfferUnlock()
    {
        // Must test the same condition as LockKey, or the button would open a window that doesn't
        // fit its text.
        if (season.IsUnlocked) base.OfferUnlock();
        else windows.Show<DoubleBattlePassWindow>(w => w.SetParameters(pass));
    }
}
