namespace Levels;

/// <summary>
/// Which offer's turn it is. It belongs to the run, so claims and delays carry over from stage to stage. Times are game time.
/// </summary>
public sealed class EpisodeOfferData
{
    readonly List<EpisodeOffer> offersQueue = [];
    readonly Dictionary<EpisodeOffer, int> usedOffers = [], adUsingOffers = [];
    readonly Dictionary<EpisodeOffer, double> repeatDelayEnds = [];
    double gapEnds, chooseAt;

    public int GetAdWatchedCount(EpisodeOffer offer) => adUsingOffers.GetValueOrDefault(offer);

    /// <summary>Queues the offer if it may be shown. Called when one of its triggers fires.</summary>
    public void Check(EpisodeOffer offer, double now)
    {
        if (offer.receiveLimit > 0 && usedOffers.GetValueOrDefault(offer) >= offer.receiveLimit) return;
        bool isInGap = now < gapEnds;
        if (isInGap ? !offer.canAddToQueue : now < repeatDelayEnds.GetValueOrDefault(offer)) return;
        if (!offersQueue.Contains(offer)) offersQueue.Add(offer);
        if (!isInGap) chooseAt = now;
    }

    /// <summary>The one to show now, if any. The others that waited are dropped.</summary>
    public EpisodeOffer? Choose(double now, Random random)
    {
        if (offersQueue.Count == 0 || now < chooseAt) return null;
        var choice = offersQueue[0];
        for (int i = 1; i < offersQueue.Count; i++)
        {
            int lead = choice.displayPriority - offersQueue[i].displayPriority;
            if (lead > 0 || (lead == 0 && random.Next(2) == 0)) choice = offersQueue[i];
        }
        offersQueue.Clear();
        return choice;
    }

    public void NoteClosed(EpisodeOffer offer, bool claimed, bool byAd, TimeSpan gap, double now)
    {
        gapEnds = now + gap.TotalSeconds;
        repeatDelayEnds[offer] = now + offer.repeatDisplayTimeDelay;
        chooseAt = Math.Max(gapEnds, repeatDelayEnds[offer]);
        if (claimed) usedOffers[offer] = usedOffers.GetValueOrDefault(offer) + 1;
        if (claimed && byAd) adUsingOffers[offer] = GetAdWatchedCount(offer) + 1;
    }
}
