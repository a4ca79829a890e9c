namespace UI.Inventory;

/// <summary>A figure of the hero with its icon. A change counts up or down, and floats away above it.</summary>
public sealed class StatChip : Box
{
    readonly Text number, change;
    readonly string? textKey;
    int? shown;

    /// <summary>`textKey`: words around the figure.</summary>
    public StatChip(string icon, float width, string? textKey = null) : base(Skin.Chip)
    {
        this.textKey = textKey;
        this.Size(width, 66).With(
            number = Label().Wide(width - 90).At(Center, 24),
            Icon(icon, 84).At(Left, -16),
            change = Heading().Faded(0).At(Center));
    }

    /// <summary>Where a change starts to float, from the middle.</summary>
    public Vector2 ChangeAt { get; init; } = new(24, 56);

    public void Show(int value)
    {
        int? before = shown;
        shown = value;
        if (before is not { } from) number.Value = Words(value);
        else if (from != value) AnimateChange(from, value);
    }

    /// <summary>To be called before a value that is about something else, so that it is not shown as a change.</summary>
    public void Forget()
    {
        number.StopTweens();
        shown = null;
    }

    protected override void Refresh()
    {
        if (shown is { } value) number.Value = Words(value);        // the language may have changed
    }

    string Words(int value) => textKey == null ? value.Prettify() : Canvas!.Texts.Fill(textKey, value.Prettify());

    void AnimateChange(int from, int to)
    {
        number.StopTweens();
        number.DOCounter(from, to, 0.45f, Words);
        this.Punch();
        change.StopTweens();
        change.Value = $"{to - from:+0;-0}";
        change.Colored(to > from ? Skin.Gain : 0xFF8E7A);
        change.Animate(1.4f, t =>
        {
            change.Position = ChangeAt + new Vector2(0, 36 * t);
            change.Alpha = MathF.Min(1, 3 * (1 - t));
        });
    }
}
