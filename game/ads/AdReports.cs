/*
 * Sends analytics events about rewarded advertisements and keeps running counts in the
 * preferences. AdvertisementManager calls NotFound or Failed when no reward comes. After a real
 * watch it calls CountWatched and then Done; a ticket or the perk leads to Done alone.
 */
namespace Core.Advertisement;

/// <summary>What analytics hears of rewarded advertisements, and the counts that are kept for it.</summary>
public sealed class AdReports(
    IAnalyticsProvider analytics, AdvertisementProvider provider, PreferencesProvider preferences, PlayerDeathCounterModule deaths)
{
    const string CumulativeKey = "CumulativeAdsWatched", ADWatchedCountKey = "adWatchedCount", AfAdBefore2ndDeathKey = "AfAdBefore2ndDeath";

    public void NotFound(string placementType) =>
        analytics.TrackEvent("adNotFound", ("placementType", placementType), ("adUnit", provider.CurrentPlacement));

    public void Failed(string placementType) =>
        analytics.TrackEvent("adFailed", ("placementType", placementType),
            ("failReason", provider.LastError), ("adUnit", provider.CurrentPlacement));

    /// <summary>A reward was earned, in whichever way.</summary>
    public void Done(string placementType, bool noAdsEnabled, bool skipUsed)
    {
        int cumulative = Increase(CumulativeKey);
        // Increase only writes, so this save also covers what CountWatched wrote just before in
        // the same flow.
        preferences.Save();
        analytics.TrackEvent("adDone",
            ("placementType", placementType), ("cumulativeAd", cumulative), ("adRevenue", provider.Revenue), ("noAdsEnabled", noAdsEnabled),
            ("skipUsed", skipUsed ? "true" : "false"), ("cumulativeMinutes", analytics.CumulativeMinutes));
    }

    /// <summary>One was really watched.</summary>
    public void CountWatched()
    {
        // Sent once at most: the total must be exactly one death, and the flag written below stops
        // a repeat at the next advertisement.
        if (deaths.GetAllDeathsCount() == 1 && preferences.Read(AfAdBefore2ndDeathKey, 0) == 0)
        {
            analytics.TrackEvent("af_ad_before_2nd_death");
            preferences.Write(AfAdBefore2ndDeathKey, 1);
        }
        int watched = Increase(ADWatchedCountKey);
        Increase(AnalyticsConstants.ADWatchedCountKeyForSegment);
        // The count rises by one per call, so it meets each of these numbers once: going from 24
        // to 25 sends ad_watched_25, and 26 sends nothing.
        if (watched is 25 or 40 or 50 or 75) analytics.TrackEvent($"ad_watched_{watched}");
    }

    int Increase(string key)
    {
        int count = preferences.Read(key, 0) + 1;
        preferences.Write(key, count);
        return count;
    }
}
