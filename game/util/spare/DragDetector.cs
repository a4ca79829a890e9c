/*
 * Reports each drag step over a solid element as one of four directions, and repeats the last step
 * when the finger lifts.
 */
namespace Util;

public enum DraggedDirection { Up, Down, Right, Left }

/// <summary>An area that says which way a finger moves over it.</summary>
public sealed class DragDetector : Element
{
    Vector2 last;

    public DragDetector() => Solid = true;

    public event Action<DraggedDirection, Vector2> Dragged = delegate { }, OnEndDrag = delegate { };

    /// <summary>A tie counts as vertical.</summary>
    public static DraggedDirection GetDragDirection(Vector2 drag) => MathF.Abs(drag.X) > MathF.Abs(drag.Y)
        ? drag.X > 0 ? DraggedDirection.Right : DraggedDirection.Left
        : drag.Y > 0 ? DraggedDirection.Up : DraggedDirection.Down;

    protected override bool TakesDrag(Vector2 move) => true;
    /// <summary>
    /// The step is stored before the handlers run.
    /// </summary>
    protected override void OnDrag(Vector2 at, Vector2 move) => Dragged(GetDragDirection(last = move), move);

    protected override void OnDrop()
    {
        // A drop with no drag before it, or after a step of exactly zero, raises nothing.
        if (last != default) OnEndDrag(GetDragDirection(last), last);
        last = default;
    }
}
