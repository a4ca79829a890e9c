/*
 * Gives the screens for lucky things their common tabs and their way back. ScreenTabs builds a row
 * of four tabs, each bound to the window it opens, and three of them decide for themselves when to
 * show a mark. The back button leads from the other screens to the pockets, and from the pockets
 * to the inventory.
 */
namespace UI.Inventory;

/// <summary>One of the three screens about lucky things. They carry the same tabs, and leaving leads back a step.</summary>
public abstract class PocketsScreen : GearScreen
{
    [Inject] readonly UiWindowsManager windows = null!;

    /// <summary>
    /// Makes new tabs at each call, so each screen has a row of its own.
    /// </summary>
    protected static TabRow ScreenTabs() =>
        new(new GearTab(), new ExtraItemGadgetsTab(), new ExtraItemCraftTab(), new ExtraItemDisassembleTab());

    protected override void HandleBackButton()
    {
        if (this is ExtraInventoryWindow) windows.Switch<InventoryWindow>(this);
        else windows.Switch<ExtraInventoryWindow>(this);
    }

    sealed class GearTab() : WindowTab<InventoryWindow>("toolbox", "gear_title")
    {
        [Inject] readonly GearMark mark = null!;

        protected override bool ShouldShowPoi => mark.HasWorkInSlots;
    }

    sealed class ExtraItemGadgetsTab() : WindowTab<ExtraInventoryWindow>("pocket", "pockets_title")
    {
        [Inject] readonly PocketsDoor door = null!;

        /// <summary>
        /// The mark is left out while the pockets are the current screen, where the player can see
        /// the work itself.
        /// </summary>
        protected override bool ShouldShowPoi => !IsCurrent && door.HasWorkInPockets;
    }

    sealed class ExtraItemCraftTab() : WindowTab<ExtraItemCraftWindow>("junk_drawer", "craft_tab")
    {
        [Inject] readonly ExtraItemDisassembleMergeManager crafts = null!;

        protected override bool ShouldShowPoi => crafts.CanCraftAnyExtraItems();
    }

    sealed class ExtraItemDisassembleTab() : WindowTab<ExtraItemDisassembleWindow>("scissors", "disassemble_title");
}
