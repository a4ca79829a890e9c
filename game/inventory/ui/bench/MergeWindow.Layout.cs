/*
 * Builds the bench screen in its constructor: the row of places with the result at its end, a well
 * below it, the tabs, the grid and the two buttons. No item is read here; the fields made here are
 * filled by ShowBench and Refresh, and the buttons and places get their handlers in Awake.
 */
namespace UI.Inventory;

partial class MergeWindow
{
    static readonly BoxStyle bench = new(0xF0B070, 0xD08544, Skin.Ink, 7, 40)
    {
        Lip = 0x8C4820, LipHeight = 22, Rim = 0.5f, Shadow = 0.5f, ShadowBlur = 26,
    };

    /// <summary>
    /// Index 0 is the main item and index i + 1 is partner i, the same numbering that
    /// MergeSelection returns. Two partner places mean that a rule may ask for at most two
    /// partners.
    /// </summary>
    readonly MergeSlot[] places = [new(204), new(164), new(164)];
    readonly MergeSlot resultSlot = new(228);
    readonly SortToggles tabs = new();
    readonly ListView<(ResourceData, ElementState), GameResourceMergeElement> grid;
    readonly MergeGains gains;
    readonly Text descText, infoDefault;
    readonly Button mergeBtn, mergeAllBtn;
    readonly Badge mergeAllPoi;

    public MergeWindow()
    {
        // Created in the constructor because a field initializer cannot use the instance method
        // SetForMerge.
        grid = new(columns: 5, gap: 14, made: cell => cell.Clicked = () => SetForMerge(cell));
        Frame("bench_title",
            top: Stack().High(880).With(
                Icon("rays", 1300).Faded(0.2f).At(Center, 0, 120),
                new Box(bench).Size(1024, 392).At(Top, 0, 150).With(
                    Row(gap: 10).At(Top, 0, 40).With(places[0], Icon("plus", 52), places[1], places[2], Icon("item_next", 76), resultSlot),
                    descText = Label().Wide(940).At(Bottom, 0, 48)),
                Icon("glue", 150).At(TopLeft, 40, 30),
                Icon("glue_line", 130).Turned(40).At(TopRight, 14, 440),
                new Box(Skin.Well with { FaceAlpha = 0.8f }).Size(960, 292).Pad((40, 12)).At(Top, 0, 566).With(
                    gains = new MergeGains(),
                    infoDefault = Body("bench_hint").Wide(Full))),
            tabs,
            grid,
            buttons: Row(gap: 24).With(
                Stack().With(
                    mergeAllBtn = Button(Tone.Blue, "bench_merge_all", letters: Skin.Heading).Size(420, 124), mergeAllPoi = new Badge()),
                mergeBtn = Button(Tone.Gold, "bench_merge", letters: Skin.Heading).Size(420, 124)));
    }
}
