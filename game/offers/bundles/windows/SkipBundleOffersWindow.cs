namespace UI.BundleOffers;

/// <summary>For developers: lets the rest of a pass count as seen.</summary>
public sealed class SkipBundleOffersWindow : Window
{
    Action? onSkipped;

    public SkipBundleOffersWindow() => this.With(Button(Tone.Red, "offers_skip").At(TopLeft, 24, 24).Do(button => button.Clicked = Skip));

    protected override Layer Layer => Layer.Tooltip;

    public void SetParameters(Action? onSkipped) => this.onSkipped = onSkipped;

    void Skip()
    {
        onSkipped?.Invoke();
        Close();
    }
}
