namespace UI.Festivals;

/// <summary>A toy in the player's hand, on its way from its button to the tub.</summary>
public sealed class DragBoosterIconHandler : Element
{
    readonly Picture icon = Icon("snowball", 150);
    Action<Vector2>? onEndDrag;

    public DragBoosterIconHandler() => this.Size(0).Hidden().With(icon).Touchable = false;

    /// <summary>`dropped` gets the place on the canvas at which it was let go.</summary>
    public void StartDrag(string art, Action<Vector2> dropped)
    {
        icon.Art = art;
        onEndDrag = dropped;
        Active = true;
    }

    public void EndDrag()
    {
        onEndDrag?.Invoke(CanvasPosition);
        onEndDrag = null;
        Active = false;
        Position = default;
    }
}
