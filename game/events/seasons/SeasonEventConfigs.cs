namespace Data.SeasonEvent;

/// <summary>What a festival holds. Its class says which festival it is, and so how the dock is dressed.</summary>
public abstract class SeasonEventConfigBase : Definition
{
    /// <summary>Samples for the start window; nobody is given these.</summary>
    public required IReadOnlyList<ResourceRewardData> Rewards { get; init; }

    /// <summary>The pass. It must be a `PassClass`.</summary>
    public required BattlePassConfig BattlePassConfig { get; init; }
    public AchievementsConfigBase? AchievementsConfig { get; init; }
    public required ByAdShopData FreeOffer { get; init; }
    public required IReadOnlyList<ByRealShopData> Offers { get; init; }

    [Names(Asset.Text)]
    public IReadOnlyList<string> OfferTitles => [FreeOffer.Id + "_title", .. Offers.Select(offer => offer.Id + "_title")];

    /// <summary>Its price stands crossed out beside those of the offers.</summary>
    public ByRealShopData? oldRealShopData { get; init; }

    /// <summary>The class of the festival's pass. A pass of another class would never be used.</summary>
    protected abstract Type PassClass { get; }

    protected override void Check(Action<string> fault)
    {
        if (BattlePassConfig.GetType() != PassClass) fault($"its pass must be a {PassClass.Name}");
        if (Offers.Count > FestivalOffersWindow.Places) fault($"only {FestivalOffersWindow.Places} offers are shown");
    }
}

public sealed class HalloweenConfig : SeasonEventConfigBase
{
    protected override Type PassClass => typeof(HalloweenBattlePassConfig);
}

public sealed class ChristmasConfig : SeasonEventConfigBase
{
    protected override Type PassClass => typeof(ChristmasBattlePassConfig);
}

/// <summary>One run of a festival, and the rest after it.</summary>
public sealed class SeasonEventSchedule
{
    public required SeasonEventConfigBase SeasonEventConfig { get; init; }
    public required SerializedTime Duration { get; init; }
    public SerializedTime Cooldown { get; init; }

    public int GetFullTime() => Duration.Seconds + Cooldown.Seconds;
}

/// <summary>
/// One season of the year. Its schedules begin with the player's first visit in the window, and go round until that closes.
/// </summary>
public sealed class GlobalSeasonEventConfig : Definition, IDefinitionRoot
{
    public required SeasonEventSchedule StartSchedule { get; init; }
    public required IReadOnlyList<SeasonEventSchedule> CycleSchedules { get; init; }
    public Lock? StartLock { get; init; }

    /// <summary>Needed to start, and again for each further schedule.</summary>
    public Lock? ContinueLock { get; init; }

    /// <summary>Without one that is enabled, the season never ends.</summary>
    public YearlySeasonWindow? ActiveWindow { get; init; }

    public bool TryGetSeason(DateTime time, out DateTime start, out DateTime end)
    {
        if (ActiveWindow is { Enabled: true } window) return window.TryGetWindow(time, out start, out end);
        start = default;
        end = DateTime.MaxValue;
        return true;
    }

    /// <summary>
    /// Which schedule runs so long after the season's start, and for how long it has. The index goes on counting round after round.
    /// </summary>
    public (int Index, TimeSpan Elapsed, SeasonEventSchedule Schedule) At(TimeSpan sinceStart)
    {
        if (sinceStart < LengthOf(StartSchedule)) return (0, sinceStart, StartSchedule);
        var cycleLength = TimeSpan.Zero;
        for (int i = 0; i < CycleSchedules.Count; i++) cycleLength += LengthOf(CycleSchedules[i]);
        var (cycles, ticks) = Math.DivRem((sinceStart - LengthOf(StartSchedule)).Ticks, cycleLength.Ticks);
        int place = 0;
        var elapsed = new TimeSpan(ticks);
        while (elapsed >= LengthOf(CycleSchedules[place])) elapsed -= LengthOf(CycleSchedules[place++]);
        return ((int)cycles * CycleSchedules.Count + place + 1, elapsed, CycleSchedules[place]);
    }

    /// <summary>How long after the season's start the schedule of that index begins.</summary>
    public TimeSpan StartOf(int index)
    {
        var start = TimeSpan.Zero;
        for (int i = 0; i < index; i++) start += LengthOf(i == 0 ? StartSchedule : CycleSchedules[(i - 1) % CycleSchedules.Count]);
        return start;
    }

    protected override void Check(Action<string> fault)
    {
        if (CycleSchedules.Count == 0) fault("no schedule follows the first");
        if (CycleSchedules.Append(StartSchedule).Any(one => one.Duration.Seconds < 1 || one.Cooldown.Seconds < 0))
            fault("a schedule must last, and cannot rest for less than no time");
    }

    static TimeSpan LengthOf(SeasonEventSchedule schedule) => TimeSpan.FromSeconds(schedule.GetFullTime());
}
