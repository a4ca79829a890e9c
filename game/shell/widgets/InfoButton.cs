/*
 * Wraps a blue button that shows the info for `key`; `windows` is read only at the click, not
 * during construction.
 */
namespace UI;

/// <summary>A question mark that explains its window.</summary>
public sealed class InfoButton : Element
{
    [Inject] readonly UiWindowsManager windows = null!;

    public InfoButton(string key) => this.With(
        new Button(Skin.Button(Tone.Blue)) { Clicked = () => windows.ShowInfo(key) }.Size(96).Pad(new(0, 0, 0, 13)).With(
            new Text(Skin.Title.On(Tone.Blue)) { Value = "?" }));
}
