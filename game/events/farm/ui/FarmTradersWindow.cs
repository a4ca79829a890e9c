/*
 * Shows a view for each place a trader can have, up to the config's MaxPlaceCount, above the
 * vegetable counts and the exchange; without a config there are none.
 */
namespace UI.Farm;

/// <summary>The traders' places, and below them the exchange.</summary>
public sealed class FarmTradersWindow : FarmPage
{
    readonly Rows<int, TraderView> traderViews = new();

    public FarmTradersWindow() => Page("farm_traders_title", "Crystals_Res",
        new Scroll { ClipFade = 0 }.Size(Full, Full).Column(align: Top).With(traderViews.Wide(Full).Column(gap: 16)),
        new VegetableCounts(),
        new ExchangeContainer());

    protected override void OnShow() => traderViews.Show([.. Enumerable.Range(0, farm.FarmConfig?.MaxPlaceCount ?? 0)]);
}
