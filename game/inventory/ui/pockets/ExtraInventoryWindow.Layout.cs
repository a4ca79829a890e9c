/*
 * Builds the element tree of the pockets window once, in the constructor, and keeps the elements
 * that are later filled, hidden or animated. Frame takes the header with the key bar, the sort
 * tabs with the filter button, the item grid and the screen tabs. The dimmer, the pockets and the
 * two panels are then added over it, the dimmer and panels hidden until they are needed.
 */
namespace UI.Inventory;

partial class ExtraInventoryWindow
{
    static readonly BoxStyle denim = new(0x4F8FE0, 0x2F5FB8, Skin.Ink, 7, 56)
    {
        Lip = 0x1F3C86, LipHeight = 18, Rim = 0.5f, Shadow = 0.5f, ShadowBlur = 26,
    };

    /// <summary>
    /// A size of 200 is above the slot's limit for details, so these pockets show the plate with
    /// their best grade.
    /// </summary>
    readonly ExtraItemEquipmentSlot[] equipSlots = ExtraItemEquipmentSlot.All(200);
    readonly ListView<ResourceData, ExtraItemInventoryElement> grid;
    readonly FiltersPanel filtersPanel = new();
    readonly SynergyPanel synergyPanel = new();
    readonly Button upgradeBtn, filtersBtn, synergyBtn, blockForSelect;
    readonly Text synergySetText, lvlText, upgradeProgressText, topUpgradeProgressText, completedText;
    readonly Bar upgradeProgressBar;
    readonly Badge filtersPoi;

    public ExtraInventoryWindow()
    {
        // The handler reads cell.Item at the tap, not when the cell is made, so it opens the item
        // that the cell holds at that moment.
        grid = new(columns: 5, gap: 14, made: cell => cell.Clicked = () => ShowItem(cell.Item));
        // In the lower row the progress bar, the upgrade button and the completed text share the
        // space beside the step label; UpdateUpgradeButton decides which of them are active.
        Frame("pockets_title",
            top: Stack().High(900).With(
                Icon("rays", 1300).Faded(0.2f).At(Center, 0, 60),
                new Box(Skin.Chip).Size(170, 62).At(TopLeft, 44, 42).With(
                    Icon("key", 78).At(Left, -16),
                    topUpgradeProgressText = Number().Wide(100).At(Right, 12)),
                new InfoButton("pockets_info").At(TopRight, 136, 24),
                Row(gap: 20).Size(1016, 124).At(Bottom, 0, 24).With(
                    synergyBtn = Button(Tone.Blue, icon: "sparkle").Size(350, 124)
                        .With(synergySetText = new Text(Skin.Label.On(Tone.Blue)).Wide(Full)),
                    new Box(Skin.Well with { FaceAlpha = 0.8f }).Size(Full, 124).Pad((24, 8)).Row(20).With(
                        lvlText = Label().Wide(170),
                        upgradeProgressBar = Progress(Tone.Green).Size(Full, 56)
                            .With(upgradeProgressText = Number(), Icon("key", 72).At(Left, -24)),
                        upgradeBtn = Button(Tone.Gold, "pockets_unpick", "scissors").Size(Full, 104),
                        completedText = Label("pockets_complete").Colored(Skin.Gain).Wide(Full)))),
            tabs: Row(gap: 12).Wide(Full).With(
                new TabRow(SortTab(ExtraItemSortType.All), SortTab(ExtraItemSortType.New), SortTab(ExtraItemSortType.Starred)),
                Stack().With(filtersBtn = IconButton(Tone.Blue, "funnel", 104), filtersPoi = new Badge())),
            grid,
            buttons: ScreenTabs());
        // The order matters: the dimmer covers the frame, but the pockets come after it and so can
        // still be tapped while one is being picked. The panels come last, to lie over everything.
        // The slots fall into a row of the first three and a row of the rest.
        this.With(
            blockForSelect = new Button(Skin.Dim).FillScreen().Hidden().With(Title("pockets_pick").At(Center, 0, 110)),
            new Box(denim) { Solid = true }.Pad(new(70, 52, 70, 62)).At(Top, 0, 148).With(
                Column(gap: 58).With(Row(gap: 70).With(equipSlots[..3]), Row(gap: 70).With(equipSlots[3..]))),
            filtersPanel.Hidden(),
            synergyPanel.Hidden());
    }

    /// <summary>
    /// The enum name is part of the text key: New gives "pockets_sort_New", so renaming a member
    /// needs a new key too.
    /// </summary>
    PageTab SortTab(ExtraItemSortType type) =>
        new(null, $"pockets_sort_{type}") { Current = () => currentSortType == type, Chosen = () => Sort(type) };
}
