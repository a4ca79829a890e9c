/*
 * Closes a practice with the number of kills, a sound and one button that shuts the window.
 * PracticeMode passes the number through SetParameters, which writes it straight into the text and
 * keeps no copy; OnShow only plays the sound and brings in the panel.
 */
namespace UI.Battles;

/// <summary>The end of a practice: how it went. The way home follows.</summary>
public sealed class PracticeOverWindow : InGameAutoPauseWindow
{
    [Inject] readonly AudioPlayer sounds = null!;

    readonly RibbonPanel panel;
    readonly Text result;

    public PracticeOverWindow() => this.With(
        Backdrop(),
        panel = new RibbonPanel("trophy", "practice_over").Holding(
            result = Heading().Wide(Full).Colored(Skin.Highlight),
            Body("practice_thanks").Wide(Full),
            Button(Tone.Gold, "lose_home", letters: Skin.Title).Size(600, 136).Do(home => home.Clicked = Close)));

    public void SetParameters(int killedCount) => result.Say("practice_result", killedCount);

    protected override void OnShow()
    {
        sounds.Play("Victory_Snd");
        panel.Arrive();
    }
}
