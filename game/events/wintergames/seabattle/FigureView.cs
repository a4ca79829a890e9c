/*
 * Draws what the foam hides, at its place in the grid: a boat over the bounding box of its cells,
 * or a duck in a single cell. Both constructors fix the art and the position once, and the
 * window's Refresh then calls Setup with the claim state as often as it likes. Places are cell
 * coordinates times CellSize from the top left corner, so the parent has to begin where the grid
 * of cells begins.
 */
using static UI.Festivals.SeaBattleElement;

namespace UI.Festivals;

/// <summary>A toy boat from above, as long as the cells that it lies in. It carries its cargo until that is claimed.</summary>
public sealed class FigureView : Element
{
    const float Inset = 9;

    /// <summary>By FigureColor.</summary>
    static readonly (uint Top, uint Bottom, uint Lip)[] hulls =
    [
        (0xAEB9D6, 0x8290B8, 0x56618C), (0xFFE45C, 0xFFB21C, 0xD4700C), (0xFF8E7A, 0xF03C46, 0xA8173C),
        (0xB4F24A, 0x58C92E, 0x2C8A30), (0xD37BFF, 0x9A48E6, 0x5A2A9E),
    ];

    static readonly BoxStyle planks = new(0xE59B57, 0xF2BC7E, 0x8C4820, 4, 32) { Stripes = 30 };

    readonly ScaleAnimation pulse = new(1.07f, 1, 0.7f) { enableOnEnable = false };
    readonly Element cargo, claimed;
    readonly Badge claimState = new();
    readonly Box hull;
    bool isWaiting;

    public FigureView(IReadOnlyCollection<FieldCell> cells, FigureColor color)
    {
        // The set must not be empty, as Min would throw. Cells with X 2 to 4 and Y 5 give left 2,
        // width 3 and height 1: a view of 330 by 110, placed at 220, 550.
        int left = cells.Min(cell => cell.X);
        int top = cells.Min(cell => cell.Y);
        int width = cells.Max(cell => cell.X) - left + 1;
        int height = cells.Max(cell => cell.Y) - top + 1;
        var paint = hulls.ElementAtOrDefault((int)color);
        this.Size(width * CellSize, height * CellSize).At(TopLeft, left * CellSize, top * CellSize).With(
            hull = new Box(new(paint.Top, paint.Bottom, Skin.Ink, 5, CellSize / 2 - Inset) { Lip = paint.Lip, LipHeight = 8, Rim = 0.5f })
                .Fill(Inset).With(new Box(planks).Fill(new(16, 14, 16, 21))),
            cargo = Stack().Fill().With([.. cells.Select(Present)]),
            claimed = Icon("check", 64),
            Stack().Fill(18).With(claimState));
        Add(pulse);

        Element Present(FieldCell cell) =>
            Stack().Size(CellSize).At(TopLeft, (cell.X - left) * CellSize, (cell.Y - top) * CellSize - 4).With(Icon("gift", 62));
    }

    public void Setup(bool wasClaimed, bool canClaim)
    {
        // Setup is repeated on each refresh, so the pulse is set up only when the boat begins to
        // wait. Without isWaiting, a refresh in between would set it up again.
        if (!canClaim) pulse.StopAnimate();
        else if (!isWaiting) pulse.Setup();
        isWaiting = canClaim;
        cargo.Active = !wasClaimed;
        claimed.Active = wasClaimed;
        hull.Alpha = wasClaimed ? 0.6f : 1;
        claimState.Mark = canClaim ? "!" : null;
    }
}

/// <summary>A duck. Once it was found, only its shadow is left in the water.</summary>
public sealed class ResourceView : Element
{
    public const string Art = "bath_duck";

    public ResourceView(FieldCell cell) =>
        this.Size(CellSize).At(TopLeft, cell.X * CellSize, cell.Y * CellSize).With(Icon(Art, CellSize - 24));

    public void Setup(bool wasClaimed) => Alpha = wasClaimed ? 0.35f : 1;
}
