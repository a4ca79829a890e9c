/*
 * Lists the first tasks and moves the player on to the pass once all are claimed. OnShow starts
 * the tasks and the pass, then waits for the last claim before it switches windows. Task events
 * from the module refresh the list meanwhile, and the tab disappears by the same condition that
 * ends the wait.
 */
namespace UI.Roulettes;

/// <summary>The first tasks about lucky things. When all are claimed, it gives way to their pass.</summary>
public sealed class ExtraItemQuestsWindow : BroomWindow
{
    [Inject] readonly ExtraItemQuestModule module = null!;
    [Inject] readonly ExtraItemBattlePassModule pass = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly TaskListView<EventTaskElementView> tasks = new();

    public ExtraItemQuestsWindow() => Page("chores_title").With(
        Card().Wide(Full).Row(gap: 20).With(Icon("lucky_duck", 120), Body("chores_teaser").Wide(Full)),
        tasks);

    protected override void Awake()
    {
        base.Awake();
        Listen<WasExtraItemQuestChanged>(_ => RefreshSoon());
    }

    protected override async void OnShow()
    {
        // Harmless at each opening: the module returns at once if the tasks are already counting
        // or the challenge is locked.
        module.CreateTasks();
        pass.TryInitBattlePass();
        // Waits until the player has looked at the last task's rewards.
        await Until(() => module.WasClaimedAndCompletedAllQuests && windows.Top == this);
        windows.Switch<ExtraItemBattlePassWindow>(this);
    }

    protected override void Refresh() => tasks.Show(module.Tasks.GetRows());
}

sealed class ExtraItemQuestsPage(ExtraItemQuestModule module) : IBroomPage
{
    public int Place => 30;
    public bool ShouldShowPoi => module.ShouldShowPoi;

    public Tab MakeTab() => new ExtraItemQuestsTab(module);

    sealed class ExtraItemQuestsTab(ExtraItemQuestModule module) : WindowTab<ExtraItemQuestsWindow>("hub_notes", "chores_tab")
    {
        /// <summary>
        /// Claimed, not merely completed: a finished task with its reward still waiting keeps the
        /// tab.
        /// </summary>
        protected internal override bool Available => !module.WasClaimedAndCompletedAllQuests;
        protected override bool ShouldShowPoi => module.ShouldShowPoi;
    }
}
