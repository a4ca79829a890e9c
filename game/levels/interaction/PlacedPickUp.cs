namespace Levels;

/// <summary>A pick-up that lies in a scene from the start, or from when its object is switched on.</summary>
public sealed class PlacedPickUp : SceneBehaviour
{
    public required GameResourceObjectData pickUp;

    public int Count => pickUp.count;

    protected override void Start()
    {
        var item = Node.Scope.Get<ObjectPool>().Get(pickUp, static kind => kind.Make());
        item.Position = Position;
        item.Active = true;
        Node.Destroy();
    }
}
