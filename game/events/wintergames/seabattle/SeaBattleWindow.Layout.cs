/*
 * Builds the fixed tree of the window; Awake in the other part adds the handlers, the booster
 * buttons and the views of the board. Inside the tub the order of children is the order of layers:
 * water, boats and ducks, foam cells, spray, and the panel for an empty board.
 */
using static Meta.NewYearEvents.SeaBattleBoard;

namespace UI.Festivals;

partial class SeaBattleWindow
{
    const float WaterSide = FIELD_SIDE * SeaBattleElement.CellSize;

    static readonly BoxStyle
        tub = new(0xFFFFFF, 0xD5E0F2, Skin.Ink, 6, 48) { Lip = 0x93A5C2, LipHeight = 12, Shadow = 0.4f },
        water = new(0x1D8FD8, 0x36C0EE, 0x1D63CF, 5, 10) { Stripes = 110 };

    /// <summary>
    /// Scan order is needed twice: the grid lays the cells out row by row, and Uncover finds a view
    /// by the index of its cell.
    /// </summary>
    readonly SeaBattleElement[] seaBattleElements = [.. FieldCell.InScanOrder(FIELD_SIDE).Select(cell => new SeaBattleElement(cell))];
    readonly SeaBattleRewardView reward = new();
    readonly DragBoosterIconHandler draggedIcon = new();
    /// <summary>
    /// The figure parent is exactly as large as the grid, so that boats and ducks line up with
    /// their cells. The spray lies over the cells but takes no touches, or it would catch their
    /// taps.
    /// </summary>
    readonly Element figureViewParent, spray, fade, boosterRow;
    readonly Button recreateButton;
    readonly Text remainCount;

    public SeaBattleWindow() => Page("Bathtub_Spot_title",
        Row(gap: 14).Wide(Full).With(
            reward,
            Well().Size(190, 164).Pad(8).Column(align: Center).With(remainCount = Title(), Small("bath_left").Wide(Full))),
        new Box(tub).Size(Full, WaterSide + 80).Pad(new(0, 0, 0, 12)).With(
            new Box(water).Size(WaterSide + 10),
            figureViewParent = Stack().Size(WaterSide),
            Grid(FIELD_SIDE).With(seaBattleElements),
            spray = new Element { Touchable = false }.Size(WaterSide),
            fade = new Box(Skin.Dim with { FaceAlpha = 0.72f, Radius = 10 }) { Solid = true }.Size(WaterSide + 10)
                .Column(gap: 24, align: Center).Hidden().With(
                    Icon(ResourceView.Art, 240),
                    Heading("bath_empty"),
                    recreateButton = Button(Tone.Gold, "bath_again", letters: Skin.Heading).Size(560, 140))),
        Small("bath_how").Colored(Skin.Pale).Wide(Full),
        boosterRow = Row(gap: 14).Wide(Full));
}
