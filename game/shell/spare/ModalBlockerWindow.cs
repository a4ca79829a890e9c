namespace UI;

/// <summary>
/// Takes every touch while something plays, but for those on one element. To block all of them, UiWindowsManager.Block is enough.
/// </summary>
public sealed class ModalBlockerWindow : Window
{
    readonly Button blocker;
    Element? allowedTargetRect;

    public ModalBlockerWindow() => this.With(blocker = new Button(default) { Clicked = PassOn }.FillScreen());

    protected override Layer Layer => Layer.Popup;

    public void SetParameters(Element? allowedTargetRect) => this.allowedTargetRect = allowedTargetRect;

    protected override void HandleBackButton() { }

    void PassOn()
    {
        var point = Canvas!.Input.Pointer;
        if (allowedTargetRect?.Covers(point) == true)
            Canvas.Under(point).OfType<Button>().FirstOrDefault(button => button != blocker)?.Click();
    }
}
