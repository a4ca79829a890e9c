namespace Levels;

/// <summary>A text that floats over its object and tells how long something takes.</summary>
public abstract class TextTimer : SceneBehaviour
{
    [Inject] readonly UiWindowsManager ui = null!;

    /// <summary>Where it floats, relative to its object.</summary>
    public Vector3 textPoint = new(0, 1.5f, 0);

    Ref<LocalizedTextPrompt> prompt;

    protected void Write(string text)
    {
        if (prompt.Get == null)
        {
            prompt = ui.Show<PromptsContainer>().Get<LocalizedTextPrompt>();
            prompt.Get!.Show(new(Position + textPoint));
        }
        prompt.Get!.SetText(null, text);
    }

    protected override void OnDisable()
    {
        prompt.Get?.Hide();
        prompt = default;
    }
}

/// <summary>Counts whole seconds of game time down, from the moment it is switched on.</summary>
public sealed class VellumTimer : TextTimer
{
    public int time;

    float remainingTime;
    int? shown;

    protected override void OnEnable()
    {
        remainingTime = time;
        shown = null;
    }

    protected override void Update(float dt)
    {
        int left = Math.Max(0, (int)MathF.Ceiling(remainingTime));
        if (shown != left) Write(IntToStringCache.GetString(left));
        shown = left;
        remainingTime -= dt;
    }
}

/// <summary>Counts down behind its words, and then says that the bunker is open.</summary>
public sealed class TimerForBunker : TextTimer
{
    [Names(Asset.Text)] public string? startText;
    public int TimeToOpen;

    const int SecondsGoneAtStart = 2;

    [Inject] readonly ILocalizationManager texts = null!;

    float passed;
    int? shown;

    protected override void OnEnable() => shown = null;

    protected override void Update(float dt)
    {
        int left = Math.Max(-1, TimeToOpen - SecondsGoneAtStart - (int)passed);
        if (shown != left) Write(left < 0 ? "BUNKER 7 \n OPEN".Colorize(Skin.Gain) : Words + left.Colorize(0xFFE200));
        shown = left;
        passed += dt;
    }

    string Words => startText == null ? "" : texts.Localize(startText);
}
