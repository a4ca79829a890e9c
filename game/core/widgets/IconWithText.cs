namespace UI;

/// <summary>A picture with a few letters beside it.</summary>
public class IconWithText : Element
{
    public IconWithText(TextStyle letters) => this.Row(gap: 8).With(Icon = Kit.Icon("coin", letters.Size * 1.45f), Text = new(letters));

    public Picture Icon { get; }
    public Text Text { get; }
}
