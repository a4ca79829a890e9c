/*
 * Draws one cell of the merge grid on top of the common inventory element. `Show` passes the item
 * to the base class, then derives each overlay from the item and its `ElementState`, which it
 * keeps readable in `State`.
 */
namespace UI.Inventory;

/// <summary>An item in the merge grid, with what can be done with it.</summary>
public sealed class GameResourceMergeElement : GameResourceInventoryElementWithLvl, IShows<(ResourceData Item, ElementState State)>
{
    readonly Box shade;
    readonly Picture selectedImg, lockImg;
    readonly Element equippedGo;
    readonly Badge canMergePoi;

    public GameResourceMergeElement() : base(GridSize) => this.With(
        equippedGo = new Box(Skin.Badge with { Top = 0x74D4FF, Bottom = 0x2C8EF6, Radius = 14, LineWidth = 4 })
            .Size(54).At(BottomLeft, -6, 4).With(
            Icon("toolbox", 42)),
        shade = new Box(Skin.Dim with { Radius = 32, FaceAlpha = 0.55f }).Fill(),
        selectedImg = Icon("check", 84),
        lockImg = Icon("lock", 56).At(TopRight, -8, -8),
        canMergePoi = new Badge());

    public ElementState State { get; private set; }

    public void Show((ResourceData Item, ElementState State) cell)
    {
        Show(cell.Item);
        State = cell.State;
        // From here each overlay is set both ways, on and off, so a cell that is shown again keeps
        // nothing of its previous item.
        equippedGo.Active = cell.Item.equipped;
        canMergePoi.Mark = State == ElementState.ActiveForMerge ? "!" : null;
        // A blocked item is only shaded; a selected one also gets the check, a locked one the
        // lock.
        shade.Active = State is ElementState.Selected or ElementState.Locked or ElementState.Blocked;
        selectedImg.Active = State == ElementState.Selected;
        lockImg.Active = State == ElementState.Locked;
    }
}
