/*
 * Shows a booster with its sketch and count, and turns a drag into a shot. The window sets
 * Clicked, Dropped and IsOn, while the count is read from the resources on each refresh and never
 * kept here. The dragged icon is shared by the buttons: OnDrag starts and moves it, and OnDrop
 * ends it.
 */
namespace UI.Festivals;

/// <summary>One kind of shot: its toy, a sketch of what it opens, and how many the player has. The toy can be dragged off it.</summary>
public sealed class SeaBattleBoosterButton : Button
{
    const int SketchColumns = 5, SketchRows = 3;

    static readonly BoxStyle activeBg = Skin.Button(Tone.Blue),
        inactiveBg = Skin.Card with { Top = 0x3A50B4, Bottom = 0x2F429A, Lip = 0x26357F };
    static readonly BoxStyle hit = new(Skin.White, Skin.White, Skin.Ink, 3, 6),
        missed = new(Skin.Ink, Skin.Ink, 0, 0, 6) { FaceAlpha = 0.3f };

    [Inject] readonly GameResourcesModule resources = null!;

    readonly Picture icon, buyMore;
    readonly Text countText;
    readonly DragBoosterIconHandler draggedIcon;

    public SeaBattleBoosterButton(SeaBattleBooster booster, DragBoosterIconHandler draggedIcon) : base(inactiveBg)
    {
        (Booster, this.draggedIcon) = (booster, draggedIcon);
        // The sketch acts as if its middle cell, X 2 and Y 1, were tapped, so an offset of 1, 0
        // marks the cell 3, 1. Along an axis without a tap offset the written coordinate is used
        // as it is, and cells beyond 5 by 3 are left out.
        var pattern = booster.GetFigureCoords(new(SketchColumns / 2, SketchRows / 2)).ToHashSet();
        var sketch = FieldCell.InScanOrder(SketchColumns).Take(SketchColumns * SketchRows);
        this.Size(Full, 170).With(
            Row(gap: 12, align: Center).Fill(new(0, 0, 0, 12)).With(
                icon = Icon(booster.resource.Icon, 120),
                Column(gap: 4).With(
                    Grid(SketchColumns, gap: 3).With([.. sketch.Select(cell => new Box(pattern.Contains(cell) ? hit : missed).Size(22))]),
                    countText = Heading())),
            buyMore = Icon("plus", 56).At(TopRight, -8, -12));
    }

    public SeaBattleBooster Booster { get; }
    public bool HasAny => resources.Count(Booster.resource) > 0;

    /// <summary>Called with the place on the canvas at which the toy was let go.</summary>
    public Action<Vector2> Dropped { get; set; } = delegate { };

    public bool IsOn
    {
        get;
        set
        {
            field = value;
            Style = value ? activeBg : inactiveBg;
        }
    }

    protected override void Awake()
    {
        base.Awake();
        Listen<GameResourceCountChanged>(e => { if (e.Resource.Id == Booster.resource.Id) RefreshSoon(); });
    }

    protected override void Refresh()
    {
        countText.Value = $"x{resources.Count(Booster.resource)}";
        icon.Grey = !HasAny;
        buyMore.Active = !HasAny;
    }

    /// <summary>
    /// Without a toy there is nothing to drag, but a tap still works and leads to the offer.
    /// </summary>
    protected override bool TakesDrag(Vector2 move) => HasAny;

    protected override void OnDrag(Vector2 at, Vector2 move)
    {
        // The icon is inactive only before the first move of a drag, so the tap and the start
        // happen once. The tap is needed because the window shoots with the button that is on, not
        // with the one that was dragged.
        if (!draggedIcon.Active)
        {
            OnRelease(tapped: true);
            draggedIcon.StartDrag(Booster.resource.Icon, Dropped);
        }
        draggedIcon.CanvasPosition = at;
    }

    protected override void OnDrop() => draggedIcon.EndDrag();
}
