/*
 * Lays the marks of a lucky thing over the common inventory cell, setting each of them on or off
 * whenever OnShown gets an item, so that nothing stays from the item before.
 */
namespace UI.Inventory;

/// <summary>A lucky thing on the shelf: new, starred, or dimmed with the step that it waits for.</summary>
public sealed class ExtraItemInventoryElement : GameResourceInventoryElement
{
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly ExtraItemModule pockets = null!;

    readonly Badge newPoi;
    readonly Picture starred;
    readonly Box fade;
    readonly Text neededText;

    public ExtraItemInventoryElement() : base(GridSize) => this.With(
        fade = new Box(Skin.Dim with { Radius = 32, FaceAlpha = 0.55f }).Fill().With(neededText = Number().Wide(160).At(Bottom, 0, 22)),
        starred = Icon("star", 62).At(TopLeft, -8, -8),
        newPoi = new Badge());

    protected override void OnShown(ResourceData item)
    {
        newPoi.Mark = item.isNew ? "!" : null;
        starred.Active = equipment.IsStarred(item.Guid);
        // Dimmed only if no pocket at all can take the grade; a single fit is enough to keep it
        // bright.
        fade.Active = !pockets.CanEquipToAnySlots(item.Grade);
        // The step is looked up by main grade, and only when the text can be seen.
        if (fade.Active) neededText.Say("pockets_step", pockets.GetNeededLvl(item.Grade.MainGrade()));
    }
}
