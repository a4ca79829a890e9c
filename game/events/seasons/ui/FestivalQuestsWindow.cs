namespace UI.Festivals;

public abstract class FestivalQuestsWindow<TRow> : FestivalPage where TRow : EventTaskElementView, new()
{
    readonly TaskListView<TRow> list = new();

    protected FestivalQuestsWindow(FestivalLook look, FestivalTopView top, TabRow tabs) => Page(look.TitleKey, top, list, tabs);

    protected abstract IReadOnlyList<IProgressableData> GetRows();

    protected override void Awake()
    {
        Listen<FestivalQuestsUpdatedEvent>(_ => RefreshSoon());
        Listen<QuestOrAchievementCompletedEvent>(_ => RefreshSoon());
        Listen<QuestOrAchievementClaimedEvent>(_ => RefreshSoon());
        // Some tasks count resources. A refill changes none of them, and would scroll the list back to its top.
        Listen<GameResourceCountChanged>(change => { if (change.Resource is not RestorableGameResource) RefreshSoon(); });
    }

    protected override void Refresh() => list.Show(GetRows());
}
