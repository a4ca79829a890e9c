/*
 * Builds the window's fixed parts in the constructor: reward row, field, hint and buttons. They
 * stay without data or handlers until Awake and ShowField in the other part of the class supply
 * them.
 */
using static Meta.NewYearEvents.MatchTwoModule;

namespace UI.Festivals;

partial class MatchTwoWindow
{
    static readonly BoxStyle ice = new(0x2C56B0, 0x4A8FDC, Skin.Ink, 6, 36),
        hollow = new(0x1C2F80, 0x1C2F80, 0, 0, 28) { FaceAlpha = 0.28f };

    /// <summary>
    /// Scan order makes a view's place in the array equal its cell's Index, which ViewOf relies on.
    /// </summary>
    readonly SnowView[] snowViews = [.. FieldCell.InScanOrder(FIELD_SIDE).Select(cell => new SnowView(cell))];
    readonly PriceElementView generateBtnView = new(Skin.Label);
    readonly Element rewardRow, noPairsHint;
    readonly Button generateButton, skipButton;
    readonly Text noPairsText;

    /// <summary>
    /// Hollows of 136 with a gap of 12 repeat every 148, the CellSize of the pieces above them, so
    /// both grids line up. The clipping layer hides pieces that wait above the field.
    /// </summary>
    public MatchTwoWindow() => Page("pairs_title",
        rewardRow = Row(gap: 12).Wide(Full),
        new Box(ice).Size(Full, FIELD_SIDE * SnowView.CellSize + 48).With(
            Grid(FIELD_SIDE, gap: 12).With([.. snowViews.Select(_ => new Box(hollow).Size(SnowView.CellSize - 12))]),
            new Element { Clips = true }.Fill(6).With(Grid(FIELD_SIDE).With(snowViews)),
            noPairsHint = new Box(Skin.Bubble) { Touchable = false }.Wide(760).Pad(28).Row(gap: 24).At(Top, 0, 60).Hidden().With(
                Icon("snowball", 120),
                noPairsText = Body().Aligned(Align.Left).Wide(Full))),
        Stack().Size(Full, 128).With(
            generateButton = new Button(Skin.Button(Tone.Gold)).Size(460, 128).Pad(new(20, 0, 20, 13)).Row(gap: 20, align: Center)
                .With(Label("pairs_new_field"), generateBtnView),
            skipButton = IconButton(Tone.Blue, "page_next").At(Right).Hidden()));
}
