namespace UI;

/// <summary>A question mark that explains its window.</summary>
public sealed class InfoButton : Element
{
    [Inject] readonly UiWindowsManager windows = null!;

    public InfoButton(string key) => this.With(HelpButton().Do(button => button.Clicked = () => windows.ShowInfo(key)));
}
