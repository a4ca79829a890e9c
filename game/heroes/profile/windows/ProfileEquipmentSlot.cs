/*
 * Shows the item worn in one equipment slot, or the slot's sign when there is none. Setup looks up
 * the item and its definition, and stores the outcome as the active flag of resourceItemView,
 * which IsFilled reads back. Tint touches only the empty look and does not depend on Setup, so the
 * two can be called in either order.
 */
namespace UI.Profile;

/// <summary>One slot in a player's profile: what he wears there, with its level.</summary>
public sealed class ProfileEquipmentSlot : Element
{
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly SlotsUpgradeModule levels = null!;
    [Inject] readonly GlobalEquipTypeSettings signs = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly EquipType equipType;
    readonly Box placeholder;
    readonly Picture sign;
    readonly ResourceItemView resourceItemView;
    readonly Text lvlText;

    public ProfileEquipmentSlot(EquipType equipType, float size)
    {
        this.equipType = equipType;
        this.Size(size).With(
            placeholder = new Box(Skin.Well).Fill().With(sign = Icon("slot_main", size * 0.55f).Faded(0.6f)),
            resourceItemView = new ResourceItemView(size).Hidden(),
            lvlText = Small().At(Bottom, 0, 12));
    }

    public bool IsFilled => resourceItemView.Active;

    /// <summary>Without states: the player's own. What this game does not know, or what cannot be worn there, counts as nothing.</summary>
    public void Setup(EquipmentModuleState? worn, SlotsUpgradeState? upgrades)
    {
        var item = equipment.GetData(worn).GetValueOrDefault(equipType)?.ItemData;
        // Null in two cases: nothing is worn in the slot, or the item's definition is not known
        // here.
        var kind = item == null ? null : definitions.TryGet<GameResourceBase>(item.DefId);
        // Has to come before the next two lines, which read it through IsFilled. The `kind!` and
        // `item!` below rely on CanEquip refusing null.
        resourceItemView.Active = equipType.CanEquip(kind);
        placeholder.Active = !IsFilled;
        // Extra types show their item without a level.
        lvlText.Active = IsFilled && !equipType.IsExtraType();
        sign.Art = signs.GetSettingsForEquipType(equipType).equipTypeBgIcon;
        if (!IsFilled) return;
        resourceItemView.SlotsUpgradeState = upgrades;
        resourceItemView.Setup(new ResourceRewardData(kind!, 1, item!.Grade));
        lvlText.Say("item_level", levels.GetLevelFromEquipTypeAndGrade(equipType, item.Grade, upgrades));
    }

    public void Tint(uint backgroundColor, uint signColor)
    {
        placeholder.Style = Skin.Well with { Top = backgroundColor, Bottom = backgroundColor };
        sign.Tint = signColor;
    }
}
