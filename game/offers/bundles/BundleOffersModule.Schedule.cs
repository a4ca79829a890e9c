namespace Meta.BundleOffersSystem;

// Which offers there is room for.
partial class BundleOffersModule
{
    readonly BundleOfferGroup[] groups = [.. definitions.GetAllOf<BundleOfferGroup>()];
    readonly int[] placesTaken = new int[definitions.GetAllOf<BundleOfferGroup>().Count];
    readonly List<BundleOfferBase> activeBundles = [];

    /// <summary>Those that run. One that the game no longer schedules would never end, and so takes no room.</summary>
    public int GetActiveBundleOffersCount()
    {
        int count = 0;
        foreach (var offer in bundleOffers)
            if (HasStarted(offer)) count++;
        return count;
    }

    /// <summary>One that runs can be shown even after its lock has closed.</summary>
    public bool CanShow(BundleOfferBase offer, bool includeAlreadyShownBundles, bool hudOnTop)
    {
        if (!offer.CanShowWhenHudOnTop(hudOnTop) || (!includeAlreadyShownBundles && WasShownDuringThisSession(offer))) return false;
        return (IsReadyToShow(offer) && locks.IsUnlocked(offer.@lock)) || IsInProgress(offer);
    }

    public bool HasBundleOffersToShow(bool hudOnTop)
    {
        foreach (var offer in bundleOffers)
            if (!IsShown(offer) && CanShow(offer, includeAlreadyShownBundles: false, hudOnTop)) return true;
        return false;
    }

    /// <summary>By priority. The list is used again by the next call. A trigger that has fired while there is no room is dropped here.</summary>
    public IReadOnlyList<BundleOfferBase> GetActiveBundleOffers(bool includeAlreadyShownBundles, bool hudOnTop)
    {
        activeBundles.Clear();
        CountRunningByGroup();
        int room = config.maxOffersCount - GetActiveBundleOffersCount();
        foreach (var offer in bundleOffers)
        {
            if (IsShown(offer)) continue;
            int group = GroupOf(offer, withRoom: true);
            bool fits = room > 0 && (group >= 0 || GroupOf(offer, withRoom: false) < 0);
            if (!fits && !IsInProgress(offer))
            {
                adaptiveReadyToShow.Remove(offer.Id);
                continue;
            }
            if (!CanShow(offer, includeAlreadyShownBundles, hudOnTop)) continue;
            activeBundles.Add(offer);
            if (HasStarted(offer)) continue;
            room--;
            if (group >= 0) placesTaken[group]++;
        }
        return activeBundles;
    }

    bool HasStarted(BundleOfferBase offer) => State.currentBundleOffers.ContainsKey(offer.Id);

    void CountRunningByGroup()
    {
        Array.Clear(placesTaken);
        foreach (var offer in bundleOffers)
            if (HasStarted(offer) && GroupOf(offer, withRoom: false) is >= 0 and var group) placesTaken[group]++;
    }

    /// <summary>The first that lists it; -1 for none.</summary>
    int GroupOf(BundleOfferBase offer, bool withRoom)
    {
        for (int i = 0; i < groups.Length; i++)
            if ((!withRoom || placesTaken[i] < groups[i].MaxOffersCountAtOnce) && groups[i].BundleOffers.Contains(offer)) return i;
        return -1;
    }
}
