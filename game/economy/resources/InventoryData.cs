namespace Data.GameResources;

/// <summary>A resource of which each one is an item with an id and a grade of its own.</summary>
public interface IUnStackableItem
{
    IInventoryData ToUnStackableInventoryData(Grade grade);
}

/// <summary>What is saved of one item. Saves name its class, so those that have this interface are never renamed or moved.</summary>
public interface IInventoryData
{
    string DefId { get; set; }
    Grade Grade { get; set; }
}

/// <summary>Data of an item that has the level of its equipment slot.</summary>
public interface IWithLevelData;

public class BaseInventoryDataWithoutLevel(string defId, Grade grade) : IInventoryData
{
    public string DefId { get; set; } = defId;
    public Grade Grade { get; set; } = grade;
}

public class BaseInventoryData(string defId, Grade grade) : BaseInventoryDataWithoutLevel(defId, grade), IWithLevelData;

/// <summary>One item that the player owns.</summary>
public sealed class UnStackableGameResourceItem(Guid guid, IInventoryData itemData)
{
    public Guid Guid { get; set; } = guid;
    public IInventoryData ItemData { get; set; } = itemData;

    public static UnStackableGameResourceItem New(IUnStackableItem kind, Grade grade) =>
        new(Guid.NewGuid(), kind.ToUnStackableInventoryData(grade));
}
