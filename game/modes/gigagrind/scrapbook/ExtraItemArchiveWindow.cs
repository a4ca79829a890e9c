/*
 * Lays out the archive of extra items as one sheet per main grade, each with a grid of tiles and a
 * count of the things had. The constructor makes the sheets once; Refresh then fetches the entries
 * again, splits them by grade and fills the grids, and ExtraItemArchiveChanged asks for another
 * Refresh. A tap on a tile opens ExtraItemForArchiveWindow, which walks through this window's list
 * by way of GetContent. ScrapbookPage puts the window among the broom's tabs.
 */
using static Meta.ExtraInventory.ExtraItemArchiveModule;

namespace UI.Modes;

/// <summary>The scrapbook: a page for each grade, with a place for every lucky thing.</summary>
public sealed class ExtraItemArchiveWindow : BroomWindow
{
    sealed record GradeGrid(Grade Grade, Rows<ArchiveItemData, ExtraItemArchiveElement> Tiles, Text Count);

    static readonly BoxStyle paper = Skin.Card with { Top = 0xFFF4DC, Bottom = 0xF3DDB0, Lip = 0xC9A56A };

    [Inject] readonly ExtraItemArchiveModule archive = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly GradeGrid[] grids;
    /// <summary>
    /// Replaced as a whole at each Refresh and not changed in place, so a list that GetContent gave
    /// out earlier stays as it was.
    /// </summary>
    List<ArchiveItemData> content = [];

    public ExtraItemArchiveWindow()
    {
        // The handler reads tile.Entry at the tap, not when the tile is made, so it opens whatever
        // the tile was last given.
        grids = [.. GradeUtils.MainGrades.Select(
            grade => new GradeGrid(grade, new(tile => tile.Clicked = () => ShowEntry(tile.Entry)), Number()))];
        Page("scrapbook_title").With(new Scroll().Fill().Pad((0, 6)).Column(12, Top).With([.. grids.Select(Sheet)]));
    }

    public IReadOnlyList<ArchiveItemData> GetContent() => content;

    protected override void Awake()
    {
        // The base adds the tabs below the page that the constructor made; without this call the
        // window would have none.
        base.Awake();
        Listen<ExtraItemArchiveChanged>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        content = [.. archive.GetExtraItemObjectsForArchive()];
        foreach (var grid in grids)
        {
            var entries = content.FindAll(entry => entry.grade == grid.Grade);
            grid.Tiles.Show(entries);
            // A thing counts as had when its reward waits or was taken: with 2 waiting and 3 taken
            // among 12 entries this writes "5/12".
            grid.Count.Value = $"{entries.Count(entry => archive.CanGetReward(entry) || archive.WasClaimed(entry))}/{entries.Count}";
        }
    }

    static Element Sheet(GradeGrid grid) => new Box(paper).Wide(936).Pad(new(24, 12, 24, 18)).Column(0).With(
        Row().Size(Full, 46).With(Number(grid.Grade.GetLocalizationKey()).Colored(Skin.GradeColor((int)grid.Grade)), Space(), grid.Count),
        grid.Tiles.Grid(6, 14));

    /// <summary>
    /// Hands over the method and not the list, so that the entry's window sees the content of the
    /// latest Refresh.
    /// </summary>
    void ShowEntry(ArchiveItemData entry) => windows.Show<ExtraItemForArchiveWindow>(w => w.SetParameters(entry, GetContent));
}

/// <summary>One place in the scrapbook: pale until the player has had the thing, marked until its reward is taken.</summary>
public sealed class ExtraItemArchiveElement : Cell, IShows<ArchiveItemData>
{
    [Inject] readonly ExtraItemArchiveModule archive = null!;

    readonly Badge newPoi;

    public ExtraItemArchiveElement() : base(136) => this.With(newPoi = new Badge());

    public ArchiveItemData Entry { get; private set; }

    public void Show(ArchiveItemData entry)
    {
        Entry = entry;
        Show(entry.extraItemObject.IconAt(entry.grade), entry.grade, "");
        newPoi.Mark = archive.CanGetReward(entry) ? "!" : null;
        // Reward waiting: marked and in full colour. Reward taken: no mark, full colour. Neither:
        // grey and pale. Alpha reads Grey, so it has to be set after it.
        Grey = !archive.CanGetReward(entry) && !archive.WasClaimed(entry);
        Alpha = Grey ? 0.45f : 1;
    }
}

/// <summary>
/// HasOnlyAds keeps the interface's false, so a mark from this page stops the broom from counting
/// as one with only advertisements behind it.
/// </summary>
sealed class ScrapbookPage(ExtraItemArchiveModule archive) : IBroomPage
{
    public int Place => 60;
    public bool ShouldShowPoi => archive.ShouldShowPoi();
    public Tab MakeTab() => new ExtraItemArchiveTab(this);

    sealed class ExtraItemArchiveTab(IBroomPage page) : WindowTab<ExtraItemArchiveWindow>("scrapbook", "scrapbook_tab")
    {
        protected override bool ShouldShowPoi => page.ShouldShowPoi;
    }
}
