/*
 * Finds the first thing that stands in the way of an offer and turns it into words only when they
 * are needed. ObstacleOf makes a small comparable value; IsOfferAvailableToShow compares it with
 * the default and with the last one logged, and GetUnavailableReason describes it. The offers,
 * switches and locks are those of the class's main part.
 */
namespace Meta.SpecialOffers.Core;

// Says why an offer is not shown. The log gets a line only when that changes, so that frequent checks make no texts.
partial class SpecialOffersModule
{
    /// <summary>
    /// Composite locks are opened up at depths 0, 1 and 2; one at depth 3 is written by its
    /// ToString alone, which bounds the text.
    /// </summary>
    const int MaxLockDepth = 3;

    /// <summary>
    /// The default value means no obstacle. This relies on On being the first member of
    /// RemoteOfferStatus, so that a status of On equals default.
    /// </summary>
    readonly record struct Obstacle(
        bool IsReceived = false, string? Flaw = null, Lock? Lock = null, RemoteOfferStatus Remote = RemoteOfferStatus.On);

    readonly Dictionary<string, Obstacle> lastAvailabilityStatus = [];

    /// <summary>Null: it is available.</summary>
    public string? GetUnavailableReason(DefaultSpecialOffer offer, bool includeReceived = false) =>
        Describe(offer, ObstacleOf(offer, includeReceived));

    public bool IsOfferAvailableToShow(DefaultSpecialOffer offer, bool includeReceived = false)
    {
        var obstacle = ObstacleOf(offer, includeReceived);
        // Checks that include received offers are not logged, or a received offer would flip
        // between two obstacles and write a line each time.
        if (!includeReceived) LogAvailabilityChange(offer, obstacle);
        return obstacle == default;
    }

    /// <summary>
    /// The order sets which reason is reported: a received offer with a closed lock is "already
    /// received". The remote status comes last, so On there means that nothing else was in the way.
    /// </summary>
    Obstacle ObstacleOf(DefaultSpecialOffer offer, bool includeReceived)
    {
        if (!includeReceived && IsOfferReceived(offer)) return new(IsReceived: true);
        if (offer.Flaw is { } flaw) return new(Flaw: flaw);
        for (int i = 0; i < offer.ShowConditions.Count; i++)
            if (!locks.IsUnlocked(offer.ShowConditions[i])) return new(Lock: offer.ShowConditions[i]);
        return new(Remote: switches.StatusOf(offer.ConfigOfferId, time.GetTime()));
    }

    void LogAvailabilityChange(DefaultSpecialOffer offer, Obstacle obstacle)
    {
        // No text is built before this test; the first check of an offer has no entry and so is
        // logged.
        if (lastAvailabilityStatus.TryGetValue(offer.Id, out var last) && last == obstacle) return;
        lastAvailabilityStatus[offer.Id] = obstacle;
        string status = Describe(offer, obstacle) ?? "available";
        log.Info($"[SpecialOffersModule] Offer {offer.Id} (config id {offer.ConfigOfferId}): {status}, now {time.GetTime():u}");
    }

    /// <summary>
    /// The obstacle must be fresh: for bad or passed dates the switches look the entry up again by
    /// id, and a new Read may have removed it.
    /// </summary>
    string? Describe(DefaultSpecialOffer offer, Obstacle obstacle) => obstacle switch
    {
        { IsReceived: true } => "already received",
        { Flaw: { } flaw } => flaw,
        { Lock: { } closed } => "lock " + DescribeLock(closed, depth: 0),
        _ => switches.Describe(offer.ConfigOfferId, obstacle.Remote),
    };

    /// <summary>
    /// Each part is followed by its own state, as in "part=False", so the log shows which one holds
    /// a composite lock closed.
    /// </summary>
    string DescribeLock(Lock? condition, int depth) => condition switch
    {
        null => "null",
        CompositeLock all when depth < MaxLockDepth => $"{all}[{all.type}: "
            + string.Join(", ", all.locks.Select(part => $"{DescribeLock(part, depth + 1)}={locks.IsUnlocked(part)}")) + "]",
        ByLvlLockCondition level => $"{level}({level.lvlName} wins>={level.lvlPassCount}, stars {level.starsCount})",
        _ => condition.ToString(),
    };
}
