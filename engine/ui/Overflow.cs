namespace Engine.Ui;

/// <summary>
/// Holds something that may become longer than its place, such as a grid of goods: in the middle while it fits, else it scrolls. With a
/// `Longest` it is as long as its content, up to that length.
/// </summary>
public sealed class Overflow : Scroll
{
    const float NarrowGap = 8;

    readonly Element held;
    readonly float gap;

    public Overflow(Element held, float longest = 0, bool sideways = false)
    {
        this.held = held;
        Longest = longest;
        gap = held.Flow.Gap.X;
        ClipFade = 0;
        Flow = new(sideways ? FlowKind.Row : FlowKind.Column) { Align = sideways ? new(0, 0.5f) : new(0.5f, 1) };
        Add(held);
    }

    /// <summary>0: as long as the room it is given.</summary>
    public float Longest { get; set; }

    protected internal override void LateUpdate(float dt)
    {
        if (Sideways) SpreadCells();
        if (Longest > 0 && Sideways) Width = MathF.Min(held.Size.X, Longest);
        else if (Longest > 0) Height = MathF.Min(held.Size.Y, Longest);
        base.LateUpdate(dt);
    }

    /// <summary>Its content is filled in after LateUpdate, and would be in a wrong place in the first picture.</summary>
    protected internal override void Refresh() => LateUpdate(0);

    protected override void Follow()
    {
        Clips = Movable = Glide.End > 0;        // while all fits, cells may pop and glow beyond it
        if (Clips) base.Follow();
        else Shift = Sideways ? new((Size.X - Length) / 2, 0) : new(0, (Length - Size.Y) / 2);
    }

    /// <summary>A row that is too long ends with half a cell, so that the player sees that it goes on.</summary>
    void SpreadCells()
    {
        int count = 0;
        float cell = 0;
        for (int i = 0; i < held.Children.Count; i++)
        {
            if (held.Children[i] is not Element { Active: true } one) continue;
            count++;
            cell = MathF.Max(cell, one.Size.X);
        }
        float room = Longest > 0 ? Longest : Size.X, step = cell + gap;
        if (count * step - gap > room)
        {
            float inSight = MathF.Max(1, MathF.Floor(room / step - 0.5f)) + 0.5f;
            step = MathF.Max(room / inSight, cell + NarrowGap);
        }
        held.Flow = held.Flow with { Gap = new(step - cell, 0) };
    }
}
