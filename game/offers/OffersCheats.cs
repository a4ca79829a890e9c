/*
 * Adds developer actions for offers to the cheat sheet: a new draw of the daily board, an end to
 * all running bundles, and one button per configured bundle that shows its window.
 */
namespace Meta.Offers;

sealed class OffersCheats(
    BundleOffersModule bundles, BundleOffersDisplayManager display, GlobalBundleOffersConfig config, DailyOffersModule board) : ICheats
{
    public void Register(CheatSheet sheet)
    {
        sheet.Section("Offers").Action("Draw the daily board anew", board.Reset).Action("End all bundles", EndAll);
        foreach (var offer in config.bundleOffers) sheet.Action($"Show {offer.Id}", () => display.ShowWindow(offer));
    }

    void EndAll()
    {
        foreach (var offer in config.bundleOffers.Where(bundles.IsInProgress)) bundles.RemoveBundle(offer);
    }
}
