namespace UI.FirstPurchase;

/// <summary>The FirstPurchaseWindow with a button that explains it.</summary>
public sealed class FirstTopUpWindow : FirstPurchaseWindow
{
    public FirstTopUpWindow() =>
        PanelContent.With(Button(Tone.Blue, "info_title").Do(info => info.Clicked = () => windows.ShowInfo("first_purchase_info")));
}
