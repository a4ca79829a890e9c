namespace UI.Inventory;

/// <summary>One item: its picture on the face of its grade, its stars, and the sign of its slot.</summary>
public class GameResourceInventoryElement(float size) : Cell(size), IShows<ResourceData>
{
    /// <summary>Five of them fill a row.</summary>
    public const float GridSize = 184;

    [Inject] readonly GlobalEquipTypeSettings types = null!;

    public ResourceData Item { get; private set; }

    public void Show(ResourceData item)
    {
        Item = item;
        string picture = item.resource is ExtraItemObject extra
            && extra.GetIcon(item.Grade, out var icons) ? icons.InventoryIcon : item.Icon;
        Show(picture, item.Grade, Caption(item));
        ShowMarks((IWithEquipTypeDef)item.resource, types);
        OnShown(item);
    }

    /// <summary>A row for an item that nobody owns: a preview, or a partner that is still missing.</summary>
    public static ResourceData Sample(GameResourceBase resource, Grade grade) =>
        new(resource, 1, inventoryData: new(Guid.Empty, ((IUnStackableItem)resource).ToUnStackableInventoryData(grade)));

    protected virtual string Caption(ResourceData item) => "";
    protected virtual void OnShown(ResourceData item) { }
}

/// <summary>An item with its level.</summary>
public class GameResourceInventoryElementWithLvl(float size) : GameResourceInventoryElement(size)
{
    [Inject] readonly SlotsUpgradeModule slots = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    // Kept for each level, because scrolling shows hundreds of cells a second.
    readonly Dictionary<int, string> captions = [];

    protected override string Caption(ResourceData item)
    {
        if (item.inventoryData!.ItemData is not IWithLevelData) return "x1";
        if (item.resource is ExtraItemObject) return "";
        int level = item.inventoryData.ItemData.Lvl(slots);
        return captions.TryGetValue(level, out var text) ? text : captions[level] = texts.Fill("item_level", level);
    }
}
