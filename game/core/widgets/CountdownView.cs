namespace UI;

/// <summary>
/// A stopwatch and the time that is left: "2d 03:04", "59:05". When there is none it keeps its place and is not seen.
/// </summary>
public sealed class CountdownView : Box
{
    readonly Text text;
    long shownSeconds = -1;
    bool wasRunning, isNewKey;

    /// <summary>`key`: a sentence around the time, as "Ends in {0}". `bare`: the letters alone, for a button or a cell.</summary>
    public CountdownView(string? key = null, TextStyle? letters = null, bool bare = false) : base(bare ? default : Skin.Chip)
    {
        var style = letters ?? Skin.Number;
        Key = key;
        text = new(style);
        this.Row(gap: 8).With(bare ? null : Icon("stopwatch", style.Size * 1.4f), text);
        if (!bare) Pad = new(14, 7, 26, 7);
    }

    /// <summary>Asked in every frame while it is shown.</summary>
    public Func<TimeSpan>? TimeLeft { get; set; }
    /// <summary>Called when the time runs out while the countdown is shown, and again only after there was time left again.</summary>
    public Action? RanOut { get; set; }

    public string? Key
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            shownSeconds = -1;
            isNewKey = true;
        }
    }

    /// <summary>
    /// Writes the time anew, as another language writes it otherwise. A row that is just made has missed its LateUpdate in this frame.
    /// </summary>
    protected override void Refresh()
    {
        shownSeconds = -1;
        LateUpdate(0);
    }

    protected override void LateUpdate(float dt)
    {
        if (TimeLeft == null) return;
        var left = TimeLeft();
        Show(Math.Max(0, (long)Math.Ceiling(left.TotalSeconds)));
        Alpha = left > TimeSpan.Zero ? 1 : 0;
        bool endsNow = wasRunning && left <= TimeSpan.Zero;
        wasRunning = left > TimeSpan.Zero;
        if (endsNow) RanOut?.Invoke();
    }

    void Show(long seconds)
    {
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        string time = Canvas!.Texts.Write(TimeSpan.FromSeconds(seconds));
        if (Key == null) text.Value = time;
        else text.Say(Key, time);
        if (isNewKey && !text.Value.Contains(time, StringComparison.OrdinalIgnoreCase))
            Loop.Log.Error($"\"{Key}\" is said around a time, and needs its {{0}}");
        isNewKey = false;
    }
}
