namespace Meta.MetaOffers;

/// <summary>For a hub without a bottle: the offer comes up by itself. The dock has a bottle, and does not register this.</summary>
public sealed class MetaOffersController(MetaOffersModule module, UiWindowsManager windows) : IStart
{
    public void Start()
    {
        if (module.GetAvailableOfferToDisplay() is { } offer)
            windows.Show<MetaOffersWindow>(window => window.SetParameters(offer, module.OnOfferDisplayed));
    }
}
