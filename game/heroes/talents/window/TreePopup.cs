namespace UI.AccountProgression;

/// <summary>A small panel above or below something on the ladder. A touch anywhere else closes it.</summary>
public abstract class TreePopup : Element
{
    const float PanelWidth = 620, ScreenMargin = 24;

    protected TreePopup() => this.Fill().Hidden().With(
        new Button(Skin.Dim with { FaceAlpha = 0.35f }) { Pressed = () => Active = false }.FillScreen(),
        Body = new Box(Skin.Panel) { Solid = true }.Wide(PanelWidth).Column(gap: 14).Pad(new(32, 28, 32, 44)));

    protected Element Body { get; }

    protected void ShowBeside(Element thing)
    {
        (Active, Body.Scale) = (true, Vector2.One);
        var at = thing.CanvasPosition;
        float apart = (thing.Size.Y + Body.Size.Y) / 2 + 12, edge = PanelWidth / 2 + ScreenMargin;
        Body.CanvasPosition = new(Math.Clamp(at.X, edge, Canvas.Whole.X - edge), at.Y + (at.Y < Canvas.Whole.Y / 2 ? apart : -apart));
        Body.Pop(0.2f);
    }
}
