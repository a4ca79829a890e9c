/*
 * Stacks a button for the empty or locked slot and a cell for the item, and Setup switches between
 * them. A tap on the cell opens the item's window, while a tap on the button either calls
 * TappedEmpty or shakes the lock and shows a hint. Setup reads the current state from
 * EquipmentModule and must be called again after a change.
 */
namespace UI.Inventory;

/// <summary>One slot of the loadout: locked, empty, or with its item.</summary>
public sealed class EquipmentSlot : Element
{
    const uint SignColor = 0x7C8FDC;

    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly InventoryConfig config = null!;
    [Inject] readonly GlobalEquipTypeSettings types = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly OwnedItemElement cell;
    readonly Button sortButton;
    readonly Picture sign, locked;
    readonly Badge canEquipPoi;
    readonly Sparkles sparkles;

    public EquipmentSlot(EquipType equipType, float size)
    {
        EquipType = equipType;
        this.Size(size).With(
            sortButton = new Button(Skin.Well with { FaceAlpha = 0.7f, Radius = 32, LineWidth = 5, Line = Skin.Ink }).Fill().With(
                sign = Icon("slot_main", size * 0.52f).Tinted(SignColor).Faded(0.6f),
                locked = Icon("lock", size * 0.3f + 16).At(BottomRight, size * 0.04f, size * 0.04f),
                canEquipPoi = new Badge()),
            cell = new OwnedItemElement(size).Hidden(),
            sparkles = new Sparkles(10, size));
    }

    public EquipType EquipType { get; }

    /// <summary>Called when the player taps the slot while it is open and empty, to see what would fit.</summary>
    public Action<EquipType>? TappedEmpty { get; set; }

    protected override void Awake()
    {
        sign.Art = types.GetSettingsForEquipType(EquipType).equipTypeBgIcon;
        sortButton.Clicked = () =>
        {
            // Checked at each tap, so a slot that was unlocked since the last Setup already reacts
            // as open.
            if (equipment.IsEquipmentUnlocked(EquipType)) TappedEmpty?.Invoke(EquipType);
            else Refuse();
        };
    }

    /// <summary>Shows what is in it now, with a flourish if that is another item than before.</summary>
    public void Setup(bool animate)
    {
        var item = equipment[EquipType];
        // An item without a known definition gives null and is shown as an empty slot.
        var definition = item == null ? null : definitions.TryGet<GameResourceBase>(item.ItemData.DefId);
        // Must be worked out before the cell is switched and filled below, which overwrites what
        // it compares. The Active test comes first, because the cell has no Item before its first
        // Show.
        bool arrived = definition != null && (!cell.Active || cell.Item.inventoryData != item);
        cell.Active = definition != null;
        sortButton.Active = definition == null;
        // The lock and the mark lie inside the button, so they do not appear while an item is
        // shown.
        locked.Active = !equipment.IsEquipmentUnlocked(EquipType);
        canEquipPoi.Mark = equipment.CanEquip(EquipType) ? "!" : null;
        // Marked as equipped, which lets the cell show the upgrade arrow and opens its window
        // without the choice to equip.
        if (definition != null) cell.Show(new ResourceData(definition, 1, false, item, equipped: true));
        if (!arrived || !animate) return;
        cell.Pop();
        sparkles.Burst();
        sounds.Play("Equip_Snd");
    }

    /// <summary>Its colours while it is empty; null for the usual ones.</summary>
    public void SetColors((uint Well, uint Sign)? colors)
    {
        // One Well colour goes to both ends of the gradient and makes the face flat. The `with`
        // keeps the transparency, radius and line set in the constructor.
        sortButton.Style = sortButton.Style with { Top = colors?.Well ?? Skin.Well.Top, Bottom = colors?.Well ?? Skin.Well.Bottom };
        sign.Tint = colors?.Sign ?? SignColor;
    }

    void Refuse()
    {
        locked.Shake(16);
        // The lock is expected to exist, since the slot's button comes here only when the slot is
        // not unlocked.
        windows.ShowHint(config.GetLock(EquipType)!.DescLocalizationKey);
    }
}
