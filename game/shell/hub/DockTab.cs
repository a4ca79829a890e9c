namespace UI.Hub;

/// <summary>The raised tab: where the player is.</summary>
public sealed class DockTab : Element
{
    public DockTab() => this.Size(236, 176).With(
        new Box(Skin.Card with { Top = 0x8FB0FF, Bottom = 0x4F6EE0, LipHeight = 0 }).Size(236, 250).At(Bottom, 0, -44),
        Icon("hub_dock", 156).At(Bottom, 0, 64),
        Heading("hub_dock").At(Bottom, 0, 10));
}
