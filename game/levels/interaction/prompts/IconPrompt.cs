/*
 * Floats a tappable picture over a world point; a tap runs the callback of the latest Show.
 */
namespace UI.Prompts;

public sealed record IconPromptParameters(Vector3 worldPosition, string sprite, Action? showCallback, Action? clickCallback)
    : PromptParametersBase(worldPosition, showCallback);

/// <summary>A button with a picture.</summary>
public sealed class IconPrompt : PromptBase<IconPromptParameters>
{
    readonly Picture icon;

    public IconPrompt() => this.With(Button(Tone.Blue).Size(150).Do(b => b.Clicked = Click).With(icon = Icon("coin", 104)));

    protected override void SetParameters(IconPromptParameters parameters) => icon.Art = parameters.sprite;

    void Click()
    {
        // Off at once, without the shrinking of Hide, and before the callback runs.
        Active = false;
        Parameters.clickCallback?.Invoke();
    }
}
