namespace Util;

/// <summary>
/// Lies around two scrolling columns and moves them as one: the upper one to its end, then the lower one, within the same drag.
/// </summary>
public sealed class TwoScrollsAsOneManager : Element
{
    readonly Scroll top, bottom;

    public TwoScrollsAsOneManager(Scroll topScrollRect, Scroll bottomScrollRect)
    {
        (top, bottom) = (topScrollRect, bottomScrollRect);
        top.Movable = false;
        bottom.Movable = false;
        Solid = true;
    }

    protected override bool TakesDrag(Vector2 move) => MathF.Abs(move.Y) > MathF.Abs(move.X);
    protected override void OnDrag(Vector2 at, Vector2 move) => Move(move.Y);

    protected override bool OnWheel(float turns)
    {
        Move(-turns * 160);
        return true;
    }

    void Move(float distance)
    {
        var (first, second) = distance > 0 ? (top, bottom) : (bottom, top);
        float before = first.Offset;
        first.Offset += distance;
        second.Offset += distance - (first.Offset - before);
    }
}
