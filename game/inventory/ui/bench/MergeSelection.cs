namespace UI.Inventory;

/// <summary>The state of an item in a grid from which items are picked. The merge grid is ordered by it.</summary>
public enum ElementState { Selected = 0, ActiveForMerge = 1, ActiveNoMerge = 2, Locked = 3, Blocked = 4 }

/// <summary>What lies on the Glue Bench: the item that is to rise, and a place for each partner that it needs.</summary>
public sealed class MergeSelection(GlobalGradeSettings grades)
{
    ResourceData?[] partners = [];

    public ResourceData? Main { get; private set; }
    public MergeRule? Rule { get; private set; }
    public IReadOnlyList<ResourceData?> Partners => partners;
    public bool IsComplete => Main != null && partners.All(partner => partner != null);
    public List<Guid> PartnerGuids => [.. partners.OfType<ResourceData>().Select(partner => partner.Guid)];

    public ElementState GetElementState(ResourceData item, MergeStock stock)
    {
        if (Main?.Guid == item.Guid || Array.Exists(partners, partner => partner?.Guid == item.Guid)) return ElementState.Selected;
        if (Main is { } main)
            return !stock.Accepts(main.inventoryData!, item.inventoryData!) ? ElementState.Blocked
                : partners.Length == 1 ? ElementState.ActiveForMerge : ElementState.ActiveNoMerge;
        if (item.resource is not InventoryItemConfigBase definition || !definition.CanRiseFrom(item.Grade)) return ElementState.Locked;
        return stock.CanMerge(item.inventoryData!) ? ElementState.ActiveForMerge : ElementState.ActiveNoMerge;
    }

    /// <summary>Puts it on the first free place. Returns which that is, 0 for the main item; null when it does not fit.</summary>
    public int? SetForMerge(ResourceData item, MergeStock stock)
    {
        if (GetElementState(item, stock) is not (ElementState.ActiveForMerge or ElementState.ActiveNoMerge)) return null;
        if (Main == null)
        {
            Main = item;
            Rule = grades.GetSettingsForGrade(item.Grade).GetMergeRule(((IWithEquipTypeDef)item.resource).EquipType);
            partners = new ResourceData?[Rule.ItemsCount];
            return 0;
        }
        int free = Array.FindIndex(partners, partner => partner == null);
        if (free < 0) return null;
        partners[free] = item;
        return free + 1;
    }

    /// <summary>Frees one place, or all of them if it is 0, the place of the main item.</summary>
    public void ClearMerge(int place = 0)
    {
        if (place > 0) partners[place - 1] = null;
        else
        {
            Main = null;
            Rule = null;
            partners = [];
        }
    }
}
