using Engine.World;

namespace UI.Inventory;

/// <summary>A screen of its own, with a show above and a shelf of items below. The world is not drawn while it covers it.</summary>
public abstract class GearScreen : Window
{
    [Inject] readonly View view = null!;

    protected readonly Box Wall = new(new(0x3A2E9C, 0x8A4BD8, 0, 0, 0)) { Solid = true };
    protected readonly SortToggles Tabs = new();
    protected readonly Text EmptyHint = Body().Wide(700).Hidden();
    Element shelf = new();

    /// <summary>`show`: the upper part, 1080 wide. `buttons` lie below the grid.</summary>
    protected void Frame(string titleKey, Element show, Element grid, Element buttons) => this.With(
        Wall.FillScreen(),
        show.Wide(1080).At(Top),
        Title(titleKey).At(Top, 0, 36),
        IconButton(Tone.Red, "close").At(TopRight, 24, 24).Do(close => close.Clicked = Close),
        shelf = new Box(Skin.Panel).Size(1096, 1920 - show.Height + 48).At(Bottom, 0, -48).Pad(new(32, 28, 32, 72)).Column(16).With(
            Tabs,
            Well().Fill().Pad((0, 4)).With(grid.Fill().Pad((0, 20)), EmptyHint),
            buttons));

    protected override void Appear()
    {
        Alpha = 0;
        this.FadeTo(1, 0.12f).Then(() => view.Hide(this, Open));
        shelf.ComeFrom(0, -160, 0.3f, Ease.OutCubic);
    }

    protected override Tween? Vanish()
    {
        view.Hide(this, false);
        return this.FadeTo(0, 0.15f);
    }

    protected override void OnDisable() => view.Hide(this, false);
}
