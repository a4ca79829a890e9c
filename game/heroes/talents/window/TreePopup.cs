namespace UI.AccountProgression;

/// <summary>A small panel above or below something on the ladder. A touch anywhere else closes it.</summary>
public abstract class TreePopup : Element
{
    const float PanelWidth = 620, ScreenMargin = 24;

    protected TreePopup() => this.Fill().Hidden().With(
        new Button(Skin.Dim with { FaceAlpha = 0.35f }) { Pressed = () => Active = ModalBlocker }.FillScreen(),
        ContentPanel = new Box(Skin.Panel) { Solid = true }.Wide(PanelWidth).Column(gap: 14).Pad(new(32, 28, 32, 44)));

    /// <summary>True: a touch beside the panel does nothing, and leaves it open.</summary>
    public bool ModalBlocker { get; set; }

    protected Element ContentPanel { get; }

    protected void ShowBeside(Element target)
    {
        var position = target.CanvasPosition;
        bool above = position.Y < Canvas.Whole.Y / 2;
        float distance = target.Size.Y / 2 + 16, edge = PanelWidth / 2 + ScreenMargin;
        Active = true;
        ContentPanel.Anchor = BottomLeft;
        ContentPanel.Origin = ContentPanel.Pivot = above ? Bottom : Top;
        ContentPanel.Position = new(Math.Clamp(position.X, edge, Canvas.Whole.X - edge), position.Y + (above ? distance : -distance));
        ContentPanel.Pop(0.2f);
    }
}
