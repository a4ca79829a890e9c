namespace UI.Inventory;

/// <summary>A panel that lies over the pockets and belongs to them. Its cross, and a tap beside it, dismiss it.</summary>
public abstract class PocketsOverlay : Element
{
    readonly Element panel;

    protected PocketsOverlay() => this.Fill().With(
        new Button(Skin.Dim) { Clicked = Dismiss }.FillScreen(),
        panel = Stack().With(
            ContentPanel = new Box(Skin.Panel) { Solid = true }.Column(20).Pad(new(36, 36, 36, 52)).Wide(980),
            IconButton(Tone.Red, "close").At(TopRight, -16, -16).Do(close => close.Clicked = Dismiss)));

    protected Element ContentPanel { get; }

    public void Hide() => Active = false;

    protected virtual void Dismiss() => Hide();
    protected override void OnEnable() => panel.Pop(0.25f);
}
