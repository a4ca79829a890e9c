namespace UI;

/// <summary>A window with a countdown. Its layout puts the labels that show it into TimerTexts.</summary>
public abstract class WindowWithVisualTimer : PanelWindow
{
    long shownSeconds = -1;
    bool wasTimeEnded;

    protected List<Text> TimerTexts { get; } = [];

    protected abstract TimeSpan GetTimeLeft();

    /// <summary>The time has run out. Called once, and again only after there was time again.</summary>
    protected abstract void UpdateState();

    /// <summary>Called once for each second that is shown.</summary>
    protected virtual void UpdateTimer(TimeSpan left)
    {
        foreach (var text in TimerTexts) text.Value = Canvas!.Texts.Write(left);
    }

    protected override void LateUpdate(float dt)
    {
        var left = GetTimeLeft();
        bool endsNow = left <= TimeSpan.Zero && !wasTimeEnded;
        wasTimeEnded = left <= TimeSpan.Zero;
        if (endsNow) UpdateState();
        if (wasTimeEnded || shownSeconds == (long)left.TotalSeconds) return;
        shownSeconds = (long)left.TotalSeconds;
        UpdateTimer(left);
    }
}
