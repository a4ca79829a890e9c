namespace Meta.MetaOffers;

public sealed class MetaOffersModuleState : StateBase
{
    public TimeMark lastDisplayedTime { get; set; }
    public string? lastOfferName { get; set; }
    /// <summary>The last offer has been opened, and `displayDelay` has not passed since then.</summary>
    public bool wasLastOfferDisplayed { get; set; }
    /// <summary>How many were opened today.</summary>
    public int displayedOffersCount { get; set; }
}

/// <summary>Decides whether a bottle lies at the dock, and what is in it.</summary>
public sealed class MetaOffersModule(
    MetaOffersModuleState state, MetaOffersConfig config, LocksResolver locks, ITimeProvider time, RandomStreams streams)
    : MetaModuleBase<MetaOffersModuleState>(state), IDailyResettable
{
    readonly Random random = streams["MetaOffers"];

    public string GetIconToDisplay() => config.iconToDisplay;

    /// <summary>Call it only once a visit, because it draws an offer and moves the period on.</summary>
    public MetaOffer? GetAvailableOfferToDisplay()
    {
        if (!locks.IsUnlocked(config.startLock) || State.displayedOffersCount >= config.maxDisplayCountPerDay) return null;
        State.SetChanged();
        if (HasPassed(config.displayDelay)) State.wasLastOfferDisplayed = false;
        if (!State.wasLastOfferDisplayed)
        {
            if (!HasPassed(config.displayTime)) return config.metaOffers.FirstOrDefault(offer => offer.Id == State.lastOfferName);
            State.lastDisplayedTime = State.lastDisplayedTime.Time + config.displayTime;
        }
        if (!HasPassed(config.displayDelay)) return null;

        var drawn = config.metaOffers.Where(offer => locks.IsUnlocked(offer.displayLock)).ToList().RandomElementByWeight(random);
        State.lastOfferName = drawn?.Id ?? State.lastOfferName;
        return drawn;
    }

    public void OnOfferDisplayed()
    {
        State.lastDisplayedTime = time.GetTime();
        State.wasLastOfferDisplayed = true;
        State.displayedOffersCount++;
        State.SetChanged();
    }

    public void Reset()
    {
        State.lastOfferName = "";
        State.displayedOffersCount = 0;
        State.wasLastOfferDisplayed = false;
        State.SetChanged();
    }

    bool HasPassed(TimeSpan span) => State.lastDisplayedTime.Since(time) > span;
}
