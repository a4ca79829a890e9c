namespace Platform.Ads;

/// <summary>A strip for one business, above the game, which goes on. It stays until the player closes it.</summary>
public sealed class AdBanner : Element
{
    const float UnitsPerPoint = 3;

    static readonly Vector2[] anchors = [TopLeft, Top, TopRight, Center, Left, Right, BottomLeft, Bottom, BottomRight];

    /// <summary>`width`: in points.</summary>
    public AdBanner(Advertiser advertiser, BannerPosition position, float width) =>
        this.Size(width * UnitsPerPoint, 150).At(anchors[(int)position]).With(
        new Button(Skin.Card with { Top = advertiser.Top, Bottom = advertiser.Bottom }) { Clicked = () => Clicked?.Invoke() }
            .Fill().Pad(new(20, 8, 90, 17)).Row(16).With(
                Icon(advertiser.Picture, 112),
                Column().Wide(Full).With(Heading(advertiser.Name).Wide(Full), Small(advertiser.Promise).Wide(Full))),
        IconButton(Tone.Red, "close", 72).At(TopRight, 10, 10).Do(close => close.Clicked = Destroy));

    public Action? Clicked { get; init; }
}
