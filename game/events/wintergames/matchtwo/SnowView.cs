namespace UI.Festivals;

/// <summary>
/// One cell of the field. Its piece may be on its way to another cell; when all have arrived, each cell shows its own again.
/// </summary>
public sealed class SnowView : Button
{
    public const float CellSize = 148, ClaimSeconds = 0.22f;

    /// <summary>By SnowType. Each kind lies on a colour of its own, so that groups are seen at a glance.</summary>
    static readonly (uint Top, uint Bottom, uint Lip)[] tiles =
    [
        default, (0xFFC9D2, 0xFF8FA3, 0xC85272), (0xC9A6FF, 0x9A68F0, 0x6238B0), (0xFFF3B8, 0xFFD95E, 0xC8962A),
        (0xC8F7A8, 0x7EDB66, 0x3E9A44), (0xEAFAFF, 0xA5DEFF, 0x589AD6),
    ];

    readonly ScaleAnimation pulse = new(1.09f, 1, 0.7f) { enableOnEnable = false };
    readonly Sparkles burst = new(6, 130);
    readonly Box piece;
    readonly Picture icon;

    public SnowView(FieldCell cell) : base(default)
    {
        Cell = cell;
        this.Size(CellSize)
            .With(piece = new Box(default).Size(CellSize - 8).Pad(new(0, 0, 0, 9)).With(icon = Icon("snow_candy", 108)), burst);
        piece.Add(pulse);
    }

    public FieldCell Cell { get; }

    /// <summary>It holds a piece that lies still, and so can be tapped.</summary>
    public bool IsSettled { get; private set; }
    public bool IsHighlighted { get; private set; }

    public void Setup(Snow? snow)
    {
        piece.StopTweens();
        StopHighlight();
        piece.Position = default;
        piece.Turn = 0;
        piece.Active = IsSettled = snow != null;
        if (snow == null) return;
        var (top, bottom, lip) = tiles[(int)snow.SnowType];
        piece.Style = Skin.Card with { Top = top, Bottom = bottom, Lip = lip, LineWidth = 5, Shadow = 0 };
        icon.Art = snow.Icon;
    }

    /// <summary>Drops in from above the field.</summary>
    public void InitAnimate(float delay, float seconds)
    {
        IsSettled = false;
        piece.Position = new(0, (Cell.Y + 1.2f) * CellSize);
        piece.MoveTo(default, seconds, Ease.OutBounce).Delay(delay).Then(() => IsSettled = true);
    }

    public void AnimateClaim(Element target, float delay)
    {
        IsSettled = false;
        piece.ScaleTo(0, ClaimSeconds, Ease.InBack);
        burst.Burst(0.5f);
        AnimatedIcon.Send(icon.Art, this, target, delay);
    }

    public void AnimateFalling(int rows, float delay, float seconds)
    {
        IsSettled = false;
        piece.MoveTo(new(0, -rows * CellSize), seconds, Ease.OutBounce).Delay(delay);
    }

    public void AnimateHighlight()
    {
        IsHighlighted = true;
        piece.Style = piece.Style with { Line = Skin.White, LineWidth = 8 };
        pulse.Setup();
    }

    /// <summary>Shakes a piece that has no partner.</summary>
    public void Refuse() => piece.Shake(10);

    void StopHighlight()
    {
        IsHighlighted = false;
        pulse.StopAnimate();
    }
}
