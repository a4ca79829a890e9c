/*
 * Gives derived points a countdown text and the shared `timeLeft`, which they must reduce
 * themselves. They call `ShowCountdown` each frame and `HideCountdown` when it should go.
 */
namespace Levels;

/// <summary>An activation point with seconds that count down above it.</summary>
public abstract class CountdownActivationPoint : ActivationPoint
{
    /// <summary>A text with a place for the time.</summary>
    [Names(Asset.Text)] public string localizationFormatKey = "stage_countdown";
    public Vector3 timerPromptDisplayPoint = new(0, 1.5f, 0);

    protected float timeLeft;
    LocalizedTextPrompt? textPrompt;
    int shownSeconds;

    protected override void OnDisable()
    {
        base.OnDisable();
        HideCountdown();
    }

    protected void ShowCountdown(float seconds, uint? color)
    {
        // From 8.9 down to 8.0 the text stays 8, so text and colour are set once per whole second.
        if (textPrompt != null && shownSeconds == (int)seconds) return;
        shownSeconds = (int)seconds;
        if (textPrompt == null)
            (textPrompt = ui.Show<PromptsContainer>().Get<LocalizedTextPrompt>()).Show(new(Position + timerPromptDisplayPoint));
        string time = new SerializedTime(shownSeconds).ToString();
        textPrompt.SetText(localizationFormatKey, color is { } rgb ? time.Colorize(rgb) : time);
    }

    protected void HideCountdown()
    {
        if (textPrompt.IsAlive()) textPrompt.Hide();
        // Forgetting the prompt makes the next `ShowCountdown` fetch one, even within the same
        // second.
        textPrompt = null;
    }
}
