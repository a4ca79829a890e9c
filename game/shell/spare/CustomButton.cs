namespace UI;

/// <summary>A button that lights up under the pointer, and stays down once it was tapped: one of a set of tabs or filters.</summary>
public sealed class CustomButton : Button
{
    static readonly BoxStyle plain = Skin.Card, mouseOver = Skin.Card with { Gloss = 0.25f },
        pressed = Skin.Button(Tone.Gold) with { LipHeight = 4 };

    readonly Text label;

    public CustomButton(string key) : base(plain)
    {
        Clicked = () => IsPressed = true;
        this.High(96).Pad(new(32, 8, 32, 17)).With(label = Label(key));
    }

    public bool IsPressed { get; private set; }

    public void SetUnpressed() => IsPressed = false;

    protected override void LateUpdate(float dt)
    {
        if (IsPressed)
        {
            Style = pressed;
            label.Style = Skin.Label.On(Tone.Gold);
        }
        else if (Covers(Canvas!.Input.Pointer))
        {
            Style = mouseOver;
            label.Style = Skin.Label.Colored(Skin.Highlight);
        }
        else
        {
            Style = plain;
            label.Style = Skin.Label;
        }
    }
}
