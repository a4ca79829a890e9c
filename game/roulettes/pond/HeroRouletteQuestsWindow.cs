/*
 * Lists the event's tasks under a countdown to the end of the bundle offer, and closes itself when
 * that countdown runs out. A claimed or completed quest only schedules a refresh, which reads the
 * rows from the module again.
 */
namespace UI.Roulettes;

public sealed class HeroRouletteQuestsWindow : PanelWindow
{
    [Inject] readonly HeroRouletteModule module = null!;
    [Inject] readonly HeroRouletteOffer offer = null!;
    [Inject] readonly BundleOffersModule bundles = null!;

    readonly CountdownView timer = new("ends_in");
    readonly TaskListView<EventTaskElementView> tasks = new();

    public HeroRouletteQuestsWindow() => Frame("pond_tasks_title", width: 1020).High(1360).With(timer, tasks);

    protected override void Awake()
    {
        timer.TimeLeft = () => bundles.TimeLeft(offer);
        timer.RanOut = Close;
        Listen<QuestOrAchievementClaimedEvent>(_ => RefreshSoon());
        Listen<QuestOrAchievementCompletedEvent>(_ => RefreshSoon());
    }

    protected override void Refresh() => tasks.Show(module.Tasks.GetRows());
}
