namespace UI.AccountProgression;

/// <summary>A small panel above or below something on the ladder. A touch anywhere else closes it.</summary>
public abstract class TreePopup : Element
{
    const float PanelWidth = 620, ScreenMargin = 24;

    protected TreePopup() => this.Fill().Hidden().With(
        new Button(Skin.Dim with { FaceAlpha = 0.35f }) { Pressed = () => Active = ModalBlocker }.FillScreen(),
        Body = new Box(Skin.Panel) { Solid = true }.Wide(PanelWidth).Column(gap: 14).Pad(new(32, 28, 32, 44)));

    /// <summary>True: a touch beside the panel does nothing, and leaves it open.</summary>
    public bool ModalBlocker { get; set; }

    protected Element Body { get; }

    protected void ShowBeside(Element thing)
    {
        var at = thing.CanvasPosition;
        bool above = at.Y < Canvas.Whole.Y / 2;
        float apart = thing.Size.Y / 2 + 16, edge = PanelWidth / 2 + ScreenMargin;
        Active = true;
        Body.Anchor = BottomLeft;
        Body.Origin = Body.Pivot = above ? Bottom : Top;
        Body.Position = new(Math.Clamp(at.X, edge, Canvas.Whole.X - edge), at.Y + (above ? apart : -apart));
        Body.Pop(0.2f);
    }
}
