/*
 * Shows a short localized text that closes itself. SetParameters stores the key and its values,
 * Refresh turns them into plain text and fits the bubble to it, and OnShow runs the fades, whose
 * last step is Close.
 */
using System.Text.RegularExpressions;

namespace UI;

/// <summary>A hint in the middle of the screen. It fades in and out by itself, and takes no touches.</summary>
public partial class TemporaryPopupWindow : Window
{
    const float EnableTime = 0.2f, ShowTime = 1.6f, DisableTime = 0.5f, Widest = 820;

    [Inject] readonly ILocalizationManager texts = null!;

    readonly Element bubble;
    readonly Text text;
    string lockKey = "";
    object[] values = [];
    Tween? fades;

    public TemporaryPopupWindow() => this.With(
        bubble = new Box(Skin.Bubble).Pad(new(44, 30, 44, 36)).At(Center, 0, -60).With(
            text = new Text(Skin.Label with { Size = 42, Wrap = true })));

    protected override Layer Layer => Layer.Tooltip;

    public void SetParameters(string lockKey, params object[] values)
    {
        this.lockKey = lockKey;
        this.values = values;
    }

    public static string RemoveColorInText(string text) => ColorTag().Replace(text, "");

    protected override void OnShow()
    {
        // A sequence still running from an earlier showing would otherwise close this one too
        // soon.
        fades?.Stop();
        Alpha = 0;
        bubble.Scale = new(0.85f);
        fades = this.Sequence()
            .Append(this.FadeTo(1, EnableTime)).Join(bubble.ScaleTo(1, EnableTime, Ease.OutBack))
            .Wait(ShowTime).Append(this.FadeTo(0, DisableTime)).Then(Close);
    }

    protected override void Refresh()
    {
        var words = texts.Localize(lockKey);
        // Without values the words skip string.Format, so braces in them stay as they are.
        text.Value = RemoveColorInText(values.Length == 0 ? words : string.Format(words, values));
        text.Width = Fit;
        // Measured at its natural width first: 300 becomes 308, while 900 is held to 820 and
        // wraps.
        text.Width = MathF.Min(Widest, text.Size.X + 8);        // a little slack, or its last word may wrap
    }

    [GeneratedRegex("<color=\"?#.*?>|</color>")]
    private static partial Regex ColorTag();
}
