/*
 * Shows one localized sentence in a bubble and closes itself. SetParameters stores the key and its
 * values; Words makes the text from them anew at each reading, for Refresh to display and for
 * OnShow to time. A single sequence fades in, waits, fades out and then calls Close.
 */
using System.Text.RegularExpressions;

namespace UI;

/// <summary>A hint in the middle of the screen. It stays long enough to be read, fades by itself, and takes no touches.</summary>
public partial class TemporaryPopupWindow : Window
{
    const float EnableTime = 0.2f, ShowTime = 1.6f, DisableTime = 0.5f, Widest = 820;
    const float TimePerLetter = 0.055f;

    [Inject] readonly ILocalizationManager texts = null!;

    readonly Element bubble;
    readonly Text text;
    string lockKey = "";
    object[] values = [];
    Tween? fadeTween;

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

    string Words
    {
        get
        {
            return RemoveColorInText(values.Length == 0 ? texts.Localize(lockKey) : texts.Fill(lockKey, values));
        }
    }

    protected override void OnShow()
    {
        // A hint shown again while the last one still fades must drop the old sequence, or that
        // would close the new one early.
        fadeTween?.Stop();
        Alpha = 0;
        bubble.Scale = new(0.85f);
        // The wait grows with the text: 20 letters would need 1.1 s and get the minimum of 1.6 s,
        // while 60 letters get 3.3 s.
        fadeTween = this.Sequence()
            .Append(this.FadeTo(1, EnableTime)).Join(bubble.ScaleTo(1, EnableTime, Ease.OutBack))
            .Wait(MathF.Max(ShowTime, Words.Length * TimePerLetter)).Append(this.FadeTo(0, DisableTime)).Then(Close);
    }

    protected override void Refresh()
    {
        text.Value = Words;
        // Measured at its natural width first; otherwise the limit set for an earlier text would
        // distort the size read next.
        text.Width = Fit;
        text.Width = MathF.Min(Widest, text.Size.X + 8);        // a little slack, or its last word may wrap
    }

    /// <summary>
    /// The lazy .*? stops at the first "&gt;", so the words between the tags survive:
    /// &lt;color=#FF0000&gt;5&lt;/color&gt; becomes 5.
    /// </summary>
    [GeneratedRegex("<color=\"?#.*?>|</color>")]
    private static partial Regex ColorTag();
}
