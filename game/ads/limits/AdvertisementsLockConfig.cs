namespace Data.Advertisement;

/// <summary>From when on advertisements appear, and how many a day each button shows.</summary>
public sealed class AdvertisementsLockConfig : Definition, IDefinitionSingle
{
    public Lock? progressionReRollsLock { get; init; }
    public Lock? levelEndBonusBtnLock { get; init; }

    /// <summary>Until it opens, no advertisement comes unasked.</summary>
    public Lock? tutorialLock { get; init; }

    /// <summary>Real seconds between two unasked ones, for as long as the remote configuration names none.</summary>
    public float interstitialDelaySeconds { get; init; }

    public IReadOnlyList<PlacementAdsLimit> placementAdsLimits { get; init; } = [];

    public bool HasLimit(string placement, out int count)
    {
        for (int i = 0; i < placementAdsLimits.Count; i++)
        {
            if (placementAdsLimits[i].placement != placement) continue;
            count = placementAdsLimits[i].count;
            return true;
        }
        count = 0;
        return false;
    }
}

public sealed class PlacementAdsLimit
{
    public required string placement { get; init; }
    public int count { get; init; }
}
