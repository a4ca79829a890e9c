namespace UI.Offers;

/// <summary>A picture and a sentence at the head of a page of offers.</summary>
public sealed class PageBanner : Element
{
    readonly OfferStage stage;
    readonly Picture picture = Icon("gift", 170);

    public PageBanner(OfferColor color, string textKey) => this.Wide(Full).With(
        stage = new OfferStage(200, color).Holding(Row(gap: 28).Fill().Pad((32, 0)).With(
            picture,
            new Text(Skin.Label with { Wrap = true, Align = Align.Left }, textKey).Wide(Full))));

    public OfferColor Color { set => stage.Color = value; }

    /// <summary>Null keeps the picture that it has.</summary>
    public string? Art { set => picture.Art = value ?? picture.Art; }
}
