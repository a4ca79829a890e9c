/*
 * Shows a button in the level; a click opens the jar's window and hands on both the data and the
 * callback.
 */
namespace UI.Prompts;

/// <summary>`successCallback` is called when the CoreRouletteWindow has closed.</summary>
public sealed record CoreRoulettePromptParameters(Vector3 worldPosition, CoreRouletteData coreRouletteData, Action successCallback)
    : PromptParametersBase(worldPosition);

public sealed class CoreRoulettePrompt : PromptBase<CoreRoulettePromptParameters>
{
    [Inject] readonly UiWindowsManager windows = null!;

    public CoreRoulettePrompt() => this.With(
        Button(Tone.Green, "chest_open", "hub_jar").High(110).Pad(new(20, 8, 26, 21)).Do(button => button.Clicked = Open));

    /// <summary>
    /// Parameters are read at the click, so the window gets what the prompt holds by then.
    /// </summary>
    void Open() => windows.Show<CoreRouletteWindow>(w => w.SetParameters(new(Parameters.coreRouletteData, Parameters.successCallback)));
}
