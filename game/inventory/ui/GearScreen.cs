namespace UI.Inventory;

/// <summary>A full screen with a display above and a shelf of items below.</summary>
public abstract class GearScreen : CustomRenderWindow
{
    protected static readonly BoxStyle DefaultBackground = new(0x2A2488, 0xB060E0, 0, 0, 0);

    protected readonly Box Background = new(DefaultBackground) { Solid = true };
    protected readonly Text EmptyHint = Body().Wide(700).Hidden();
    Element shelf = new();

    /// <summary>`top`: the upper part, 1080 wide. `buttons` lie below the grid.</summary>
    protected void Frame(string titleKey, Element top, Element? tabs, Element grid, Element buttons) => this.With(
        Background.Fill((-2000, 0)),
        top.Wide(1080).At(Top),
        Title(titleKey).At(Top, 0, 36),
        IconButton(Tone.Red, "close").At(TopRight, 24, 24).Do(close => close.Clicked = HandleBackButton),
        shelf = new Box(Skin.Panel).Size(1096, 1920 - top.Height + 48).At(Bottom, 0, -48).Pad(new(32, 28, 32, 72)).Column(16).With(
            tabs,
            Well().Fill().Pad((0, 4)).With(grid.Fill().Pad((0, 20)), EmptyHint),
            buttons));

    protected override void Appear() => shelf.ComeFrom(0, -160, 0.3f, Ease.OutCubic);
}
