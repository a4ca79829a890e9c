namespace Levels;

/// <summary>
/// Something of a scene as loot: a booster or a weapon that is thrown onto the floor, and taken there like one that was placed.
/// </summary>
public sealed class LocationDropData : DropItemData
{
    public required SceneObject item;

    public override bool UsePool => false;

    public override DropItem Make()
    {
        var drop = new Thrown();
        drop.Add(item.Create());
        return drop;
    }

    sealed class Thrown : DropItem;
}
