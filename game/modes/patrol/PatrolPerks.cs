namespace Meta.PatrolSystem;

/// <summary>The sum of all that makes the tram more generous.</summary>
public sealed class PatrolPerks(
    IPatrolBonusModifier[] bonuses, IFreeQuickPatrolProvider[] freeRides, IPatrolTimeLimitIncrease[] longerRides, NoAdsPerk noAds)
{
    public float PatrolBonusPercent => bonuses.Sum(static bonus => bonus.PatrolRewardsBonusPercent);
    public int QuickPatrolIncreaseTime => longerRides.Sum(static perk => perk.QuickPatrolIncreaseTime.Seconds);
    public bool NoAdsActive => noAds.IsActive;

    /// <summary>The tram's tab asks all the time, so this allocates nothing.</summary>
    public int PatrolIncreaseTime
    {
        get
        {
            int seconds = 0;
            foreach (var perk in longerRides) seconds += perk.PatrolIncreaseTime.Seconds;
            return seconds;
        }
    }

    /// <summary>Also those that the player does not have now.</summary>
    public IEnumerable<(int Count, bool IsActive, string? Icon)> FreeQuickPatrolsData =>
        freeRides.SelectMany(provider => provider.FreeQuickPatrolsCount);
    public int MaxFreeQuickPatrolCount => FreeQuickPatrolsData.Sum(entry => entry.Count);
    public int MaxEnabledFreeQuickPatrolCount => FreeQuickPatrolsData.Sum(entry => entry.IsActive ? entry.Count : 0);
    public bool HasDisabledFreeQuickPatrolCount => FreeQuickPatrolsData.Any(entry => !entry.IsActive);
}
