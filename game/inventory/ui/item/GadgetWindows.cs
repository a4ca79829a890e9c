namespace UI.Inventory;

/// <summary>A gadget of the player's, to wear, upgrade or recycle.</summary>
public sealed class GadgetUpgradeWindow : InventoryItemWithLvlWindowBase
{
    [Inject] readonly IAnalyticsProvider analytics = null!;

    public void SetParameters(ResourceData item, bool canEquip) => SetOwnedItem(item, canEquip);

    protected override void OnUpgraded() => Track("gadgetUpgraded");
    protected override void OnEquipped() => Track("gadgetEquipped");

    void Track(string name) => analytics.TrackEvent(name, ("ID", Item.DefId), ("rarity", Item.Grade.ToString()), ("upgradeLevel", Level));
}

/// <summary>A gadget to look at: a reward, an offer, or somebody else's.</summary>
public sealed class GadgetTooltipWindow : InventoryItemWithLvlWindowBase
{
    public void SetParameters(IInventoryData data, SlotsUpgradeState? slotsUpgradeState = null) => SetItem(data, slotsUpgradeState);
}
