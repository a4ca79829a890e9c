namespace Meta.NoAds;

public sealed class AdsLimitState : StateBase
{
    public Dictionary<string, int> adWatchedCount { get; set; } = [];
}

/// <summary>Counts today's rewarded advertisements by the name of the button that showed them.</summary>
public sealed class AdsLimitModule(AdsLimitState state, AdvertisementsLockConfig config)
    : MetaModuleBase<AdsLimitState>(state), IDailyResettable
{
    public void MarkAdWatched(string placement)
    {
        State.adWatchedCount[placement] = Watched(placement) + 1;
        State.SetChanged();
    }

    /// <summary>False, with two zeros, for a placement without a limit.</summary>
    public bool GetLimitData(string? placement, out int watchedCount, out int limit)
    {
        watchedCount = limit = 0;
        if (string.IsNullOrEmpty(placement) || !config.HasLimit(placement, out limit)) return false;
        watchedCount = Watched(placement);
        return true;
    }

    /// <summary>What a button can still show: as much as its owner has left, but no more than the day's limit allows.</summary>
    public int Left(string? placement, int ofOwners) =>
        GetLimitData(placement, out int watched, out int limit) ? Math.Min(ofOwners, Math.Max(0, limit - watched)) : ofOwners;

    public bool IsLimitReached(string? placement) => GetLimitData(placement, out int watched, out int limit) && watched >= limit;

    public void Reset()
    {
        State.adWatchedCount.Clear();
        State.SetChanged();
    }

    int Watched(string placement) => Math.Max(0, State.adWatchedCount.GetValueOrDefault(placement));
}
