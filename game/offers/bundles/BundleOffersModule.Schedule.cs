namespace Meta.BundleOffersSystem;

// Which offers there is room for.
partial class BundleOffersModule
{
    readonly BundleOfferGroup[] groups = [.. definitions.GetAllOf<BundleOfferGroup>()];
    readonly int[] placesTaken = new int[definitions.GetAllOf<BundleOfferGroup>().Count];
    readonly List<BundleOfferBase> activeBundles = [];

    /// <summary>How many offers run. One that the game no longer schedules is not counted, because it would never end.</summary>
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

    /// <summary>By priority. The list is used again by the next call.</summary>
    public IReadOnlyList<BundleOfferBase> GetActiveBundleOffers(bool includeAlreadyShownBundles, bool hudOnTop)
    {
        activeBundles.Clear();
        CountRunningByGroup();
        int room = config.maxOffersCount - GetActiveBundleOffersCount();
        foreach (var offer in bundleOffers)
        {
            if (IsShown(offer)) continue;
            if (!IsInProgress(offer) && !(room > 0 && HasRoomInGroup(offer))) continue;
            if (!CanShow(offer, includeAlreadyShownBundles, hudOnTop)) continue;
            activeBundles.Add(offer);
            if (HasStarted(offer)) continue;
            room--;
            if (GroupOf(offer, withRoom: true) is >= 0 and var group) placesTaken[group]++;
        }
        return activeBundles;
    }

    /// <summary>A trigger is lost when it fires while there is no room for its offer, or when another offer takes that room.</summary>
    void DropTriggersWithoutRoom()
    {
        if (adaptiveReadyToShow.Count == 0) return;
        CountRunningByGroup();
        bool hasRoom = GetActiveBundleOffersCount() < config.maxOffersCount;
        foreach (var offer in bundleOffers)
            if (!IsInProgress(offer) && !(hasRoom && HasRoomInGroup(offer))) adaptiveReadyToShow.Remove(offer.Id);
    }

    bool HasStarted(BundleOfferBase offer) => State.currentBundleOffers.ContainsKey(offer.Id);

    void CountRunningByGroup()
    {
        Array.Clear(placesTaken);
        foreach (var offer in bundleOffers)
            if (HasStarted(offer) && GroupOf(offer, withRoom: false) is >= 0 and var group) placesTaken[group]++;
    }

    /// <summary>Also true for an offer that is in no group.</summary>
    bool HasRoomInGroup(BundleOfferBase offer) => GroupOf(offer, withRoom: true) >= 0 || GroupOf(offer, withRoom: false) < 0;

    /// <summary>The index of the first group that lists the offer and, if asked, has room; -1 for none.</summary>
    int GroupOf(BundleOfferBase offer, bool withRoom)
    {
        for (int i = 0; i < groups.Length; i++)
            if ((!withRoom || placesTaken[i] < groups[i].MaxOffersCountAtOnce) && groups[i].BundleOffers.Contains(offer)) return i;
        return -1;
    }
}
