namespace UI.Leaderboards;

/// <summary>
/// The places of a board. While the player's row is out of view, it is also pinned below the list, and a tap on that scrolls to it. When
/// his place has changed, his row flies there.
/// </summary>
public abstract class PlaceList<TItem, TRow> : Box where TItem : class where TRow : PlaceRow, IShows<TItem>, new()
{
    protected const float ScrollDuration = 0.5f;
    const float Gap = 10, LiftedScale = 1.06f, LiftSeconds = 0.2f, MoveSeconds = 0.4f;

    [Inject] protected readonly AudioPlayer sounds = null!;

    readonly ListView<TItem, TRow> list = new(gap: Gap);
    readonly Element viewport = new() { Clips = true };
    readonly Element modalBlocker = new() { Solid = true };
    TItem? own;
    int? ownIndex;

    /// <summary>`top`: what stands above the list.</summary>
    protected PlaceList(Element? top = null) : base(Skin.Well)
    {
        PinnedRow.Clicked = () => ScrollToPlayer();
        this.Size(Full, Full).With(
            Column(gap: 14).Fill(new(14, top == null ? 14 : 28, 14, 14)).With(
                top,
                Stack().Size(Full, Full).With(viewport.Fill().With(list.Fill()), PinnedRow.At(Bottom).Hidden())),
            FlyingRow.Fill((14, 0)).High(PinnedRow.Height).Hidden(),
            modalBlocker.Fill().Hidden());
    }

    public bool IsAnimating => modalBlocker.Active;

    protected TRow PinnedRow { get; } = new();
    protected TRow FlyingRow { get; } = new();

    float PinnedRoom => PinnedRow.Height + Gap;

    /// <summary>`index`: of the player's own row in the list; below 0 when it stands above the list, null when he has none.</summary>
    protected void Show(IReadOnlyList<TItem> rows, TItem ownRow, int? index)
    {
        own = ownRow;
        ownIndex = index;
        // Leaves room to scroll the last rows out from behind the pinned one, unless that is hidden at the end of the list.
        bool isSeenAtEnd = index < 0 || (rows.Count - index) * PinnedRoom <= list.Size.Y;
        list.Pad = new(0, 0, 0, isSeenAtEnd ? 0 : PinnedRoom);
        list.Show(rows);
        PinnedRow.Show(ownRow);
        PinOwnRow();
    }

    protected void ScrollToPlayer(float seconds = ScrollDuration)
    {
        if (ownIndex is >= 0 and var index) list.ScrollToItem(index, seconds);
    }

    /// <summary>Null while it is out of view.</summary>
    protected TRow? RowAt(int index) => list.CellOf(index);

    /// <summary>Scrolls to a row, and gives its place on the canvas.</summary>
    protected async Task<Vector2> Reveal(int index)
    {
        index = Math.Min(index, list.Items.Count - 1);
        if (index >= 0) list.ScrollToItem(index, ScrollDuration);
        await Wait(ScrollDuration);
        await NextFrame();
        return (RowAt(index) ?? PinnedRow).CanvasPosition;
    }

    /// <summary>Nothing can be touched until the motion ends. The task is cancelled if the list is destroyed before.</summary>
    protected async Task Play(Func<Task> motion)
    {
        modalBlocker.Active = true;
        try { await motion(); }
        finally
        {
            if (Alive) modalBlocker.Active = FlyingRow.Active = false;
        }
    }

    /// <summary>
    /// The player's row lifts off its old place and lands on the new one, where the others make room. The list holds only the others.
    /// </summary>
    protected async Task Fly(TItem before, TItem now, int from, int to)
    {
        FlyingRow.Show(before);
        var start = await Reveal(from);
        FlyingRow.Active = true;
        FlyingRow.CanvasPosition = start;
        await FlyingRow.ScaleTo(LiftedScale, LiftSeconds);
        sounds.Play("Toss_Snd");
        await FlyingRow.FlyTo(await Reveal(to), MoveSeconds, Ease.InOutSine);
        for (int i = to; i < list.Items.Count; i++)
            if (RowAt(i) is { } row) _ = row.MoveTo(row.Position - new Vector2(0, PinnedRoom), MoveSeconds);
        _ = FlyingRow.Fade();
        await Wait(MoveSeconds);
        await FlyingRow.ScaleTo(1, LiftSeconds);
        FlyingRow.Show(now);
        if (to < from) sounds.Play("Upgrade_Snd");
        await FlyingRow.UnFade();
    }

    protected override void Update(float dt) => PinOwnRow();

    /// <summary>The list keeps its size, so that nothing moves when the pinned row comes and goes; only less of it is seen.</summary>
    void PinOwnRow()
    {
        bool isInView = FlyingRow.Active || ownIndex < 0 || ownIndex is { } index && list.IsInView(index);
        PinnedRow.Active = own != null && !isInView;
        float covered = PinnedRow.Active ? PinnedRoom : 0;
        viewport.Margin = new(0, 0, 0, covered);
        list.Margin = new(0, 0, 0, -covered);
    }
}
