namespace UI;

/// <summary>A box that is as large as its text, which wraps when it gets wider than `maxWidth`.</summary>
public sealed class BubbleResizer : Box
{
    /// <summary>Added to the measured width, or else the last word may wrap.</summary>
    const float Slack = 8;

    [Inject] readonly IPainter painter = null!;

    readonly Text text;
    readonly float maxWidth;

    public BubbleResizer(BoxStyle box, TextStyle letters, float maxWidth) : base(box)
    {
        this.maxWidth = maxWidth;
        this.Pad(new(28, 16, 20, 18 + box.LipHeight)).With(text = new(letters with { Wrap = true }));
    }

    public void UpdateText(string words)
    {
        text.Value = words;
        text.Width = MathF.Min(maxWidth, painter.Measure(words, text.Style, 0).X + Slack);
    }
}
