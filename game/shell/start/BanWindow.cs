namespace Core;

/// <summary>All that a banned player gets to see. Its one button ends the game.</summary>
public sealed class BanWindow : PanelWindow
{
    [Inject] readonly Machine machine = null!;

    public BanWindow() => Frame("start_banned_title", width: 900, closes: false).With(
        Icon("lock", 200),
        Well().Wide(Full).Pad(28).With(Body("start_banned").Wide(Full)),
        Button(Tone.Gold, "error_ok").Wide(380).Do(button => button.Clicked = () => machine.End()));

    protected override void HandleBackButton() { }
}
