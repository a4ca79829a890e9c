/*
 * Builds the screen for taking lucky things apart, and the cell that its grid shows. The hint and
 * the preview share one box, and Refresh shows one of them at a time. Each main grade gets a
 * button with a tick, whose click is bound in Awake. A cell remembers the state that it was last
 * shown with, and SetForDisassemble reads it on a tap.
 */
namespace UI.Inventory;

partial class ExtraItemDisassembleWindow
{
    /// <summary>Picks all things of a grade that have no star, and has a tick while all of these are picked.</summary>
    sealed record SelectButtons(Grade Grade, Button SelectButton, Picture Selected);

    readonly ListView<(ResourceData, ElementState), ExtraItemDisassembleElement> grid;
    readonly Rows<IRewardCellData, ResourceItemView> views = new();
    /// <summary>
    /// Field initializers run before the constructor body, so the buttons exist when the tabs are
    /// laid out. They cannot call instance methods, hence the static GradeButton.
    /// </summary>
    readonly SelectButtons[] selectButtons = [.. GradeUtils.MainGrades.Select(GradeButton)];
    readonly Button disassembleBtn;
    readonly Text hint, pickedText;
    readonly Element preview;

    public ExtraItemDisassembleWindow()
    {
        // The handler passes the cell and not an item, so a tap acts on whatever the cell shows at
        // that moment.
        grid = new(columns: 5, gap: 14, made: cell => cell.Clicked = () => SetForDisassemble(cell));
        Frame("disassemble_title",
            top: Stack().High(600).With(
                Icon("rays", 1100).Faded(0.2f),
                new GameResourceView("Fluff_Res", 210).At(TopLeft, 44, 24),
                new Box(Skin.Well with { FaceAlpha = 0.8f }).Size(960, 250).At(Top, 0, 150).With(
                    hint = Body("disassemble_hint").Wide(760),
                    preview = Row(gap: 24).With(Icon("scissors", 150), pickedText = Title(), Icon("item_next", 76), views.Row(16))),
                disassembleBtn = Button(Tone.Red, "disassemble_do", "scissors", Skin.Heading).Size(520, 132).At(Bottom, 0, 36)),
            tabs: Stack().Grid(3, 12).With([.. selectButtons.Select(buttons => buttons.SelectButton)]),
            grid,
            buttons: ScreenTabs());
    }

    static SelectButtons GradeButton(Grade grade)
    {
        // The tick goes into the button and also into the record, through which Refresh turns it
        // on and off.
        var tick = Icon("check", 60).At(Right, -4);
        var button = new Button(GradeFilterSelectButton.GradeFace(grade)).Size(334, 96).Pad(new(12, 4, 12, 12));
        return new(grade, button.With(Number(grade.GetLocalizationKey()).Wide(220), tick), tick);
    }
}

/// <summary>A lucky thing that is picked, can be, or is kept safe by its star.</summary>
public sealed class ExtraItemDisassembleElement : GameResourceInventoryElement, IShows<(ResourceData Item, ElementState State)>
{
    readonly Box shade;
    readonly Picture selectedImg, blockedImg;

    public ExtraItemDisassembleElement() : base(GridSize) => this.With(
        shade = new Box(Skin.Dim with { Radius = 32, FaceAlpha = 0.55f }).Fill(),
        selectedImg = Icon("check", 84),
        blockedImg = Icon("star", 62).At(TopLeft, -8, -8));

    public ElementState State { get; private set; }

    public void Show((ResourceData Item, ElementState State) cell)
    {
        Show(cell.Item);
        State = cell.State;
        selectedImg.Active = State == ElementState.Selected;
        blockedImg.Active = State == ElementState.Locked;
        // Picked and starred cells are both dimmed. A cell in any other state has no mark and no
        // shade.
        shade.Active = selectedImg.Active || blockedImg.Active;
    }
}
