namespace Engine.Ui;

/// <summary>
/// Holds what content can make longer than its place, such as a grid of goods: in the middle while it fits, else it scrolls.
/// With a `highest` it is as high as what it holds, up to so much.
/// </summary>
public sealed class Overflow : Scroll
{
    readonly Element held;
    readonly float highest;

    public Overflow(Element held, float highest = 0, bool sideways = false)
    {
        this.held = held;
        this.highest = highest;
        ClipFade = 0;
        Flow = new(sideways ? FlowKind.Row : FlowKind.Column) { Align = sideways ? new(0, 0.5f) : new(0.5f, 1) };
        Add(held);
    }

    protected internal override void LateUpdate(float dt)
    {
        if (highest > 0) Height = MathF.Min(held.Size.Y, highest);
        base.LateUpdate(dt);
    }

    protected override void Follow()
    {
        Clips = Glide.End > 0;          // while all fits, cells may pop and glow beyond it
        if (Clips) base.Follow();
        else Shift = Sideways ? new((Size.X - Length) / 2, 0) : new(0, (Length - Size.Y) / 2);
    }
}
