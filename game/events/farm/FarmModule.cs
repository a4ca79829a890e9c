/*
 * Ties the vegetable farm to the event schedule: the config and the times are read from
 * `schedules` when asked for, not stored here. Sowing and reaping run in the base class, which
 * calls back `Describe` and `GiveHarvest` for what grows here. `Start` sets up the first place and
 * the listeners; from then on `Tick` moves the traders and ends the rest of the speed-up, and the
 * end of a played event clears the garden.
 */
namespace Meta.Farm;

/// <summary>The farm of the event that is current. This file: the event's coming and going, vegetables, and the speed-up.</summary>
public sealed partial class FarmModule(
    FarmState state, FarmServices services, TemporaryEventsModule schedules, DefinitionsProvider definitions, LocalMailModule mailbox)
    : FarmModuleBase<FarmState>(state, services, Source), ITick
{
    public const RewardSource Source = RewardSource.Farm;

    /// <summary>It stays through the event's rest.</summary>
    public override FarmConfig? FarmConfig => schedules.Current<FarmTemporaryEventConfig>()?.FarmConfig;

    public override TimeSpan TimeLeft => schedules.TimeLeftOf<FarmTemporaryEventConfig>();
    public TimeSpan GrowReduceTimeByAds => FarmConfig?.GrowReduceTimeByAds ?? TimeSpan.Zero;

    /// <summary>What is sown now may ripen after the end, and then comes as a letter.</summary>
    public bool IsAboutToEnd
    {
        get
        {
            // One slow kind is enough: with 2 hours left, growing times of 1 and 3 hours give
            // true. Without a farm the loop does not run and the answer is false.
            for (int i = 0; i < FarmConfig?.Vegetables.Count; i++)
                if (FarmConfig.Vegetables[i].GrowingTime >= TimeLeft) return true;
            return false;
        }
    }

    /// <summary>Plots go on growing through the event's rest.</summary>
    protected override TimeSpan TimeToRipen => schedules.NextStartAfter<FarmTemporaryEventConfig>() - Now ?? TimeLeft;

    public List<(Vegetable Vegetable, int Count)> GetVegetablesInfo() =>
        [.. (FarmConfig?.Vegetables ?? []).Select(vegetable => (vegetable, GetResourceCount(vegetable.Resource)))];

    public int GetResourceCount(GameResourceBase resource) => Services.Resources.Count(resource);

    public bool TryGetAdsCooldownTimeLeft(out TimeSpan timeLeft)
    {
        timeLeft = FarmConfig is { GrowReduceAdsCooldown: var rest } ? State.growReduceAdsCooldownDate.Left(rest, Services.Clock) : default;
        return timeLeft > TimeSpan.Zero;
    }

    /// <summary>
    /// The cooldown is not checked here, so the caller has to ask `TryGetAdsCooldownTimeLeft`
    /// first.
    /// </summary>
    public void ReduceGrowingTime()
    {
        // Moving the start back shortens the wait: 50 minutes left and a cut of 30 leave 20, and a
        // cut of 60 makes the plot ripe.
        foreach (var (place, plot) in State.pumpkinsData)
            if (GetPumpkinInfo(place) is { IsSown: true, IsRipe: false }) plot.startDate = plot.startDate.Time - GrowReduceTimeByAds;
        State.growReduceAdsCooldownDate = Now;
        PlotsChanged();
        Services.Account.Publish(new OnVegetablesUpdated());
    }

    public override void Start()
    {
        base.Start();
        // A new player owns one place from the start. Its unset start date makes `Arrive` send the
        // first trader there.
        if (State.places.Count == 0) State.places.Add(new());
        Services.Account.Listen<WasPastEventCleared>(e => ClearFullProgress(e.ScheduleIndex));
        Services.Account.Listen<WasEventChanged>(e => AnnounceGarden(e.ScheduleIndex));
    }

    void ITick.Tick(float dt)
    {
        // `UpdateTraders` may call `Arrive`, which takes the config for granted.
        if (FarmConfig == null) return;
        UpdateTraders();
        if (!State.growReduceAdsCooldownDate.IsSet || TryGetAdsCooldownTimeLeft(out _)) return;
        // Unsetting the date makes the check above return on later ticks, so the end of the rest
        // is announced once.
        State.growReduceAdsCooldownDate = default;
        PlotsChanged();
    }

    protected override (TimeSpan, string)? Describe(string id) =>
        Find(FarmConfig?.Vegetables, id) is { } vegetable ? (vegetable.GrowingTime, vegetable.Resource.Icon) : null;

    /// <summary>
    /// `Reap` is reached only for plots that `Describe` knows, so both the config and the vegetable
    /// exist here.
    /// </summary>
    protected override void GiveHarvest(string id) => Services.Resources.Add(Find(FarmConfig!.Vegetables, id)!.Resource, 1);

    void AnnounceGarden(int scheduleIndex)
    {
        if (!schedules.IsFarm(scheduleIndex)) return;
        Services.Account.Publish(new WasFarmUpdated());
        Services.Account.Publish(new OnVegetablesUpdated());
        VisitsChanged();
    }

    /// <summary>
    /// Gives one reward for each kind: three ripe plots of one and two of another make two rewards,
    /// of 3 and 2. The query is lazy and reads the plots only when it is enumerated.
    /// </summary>
    IEnumerable<ResourceRewardData> RipeVegetables() =>
        from plot in State.pumpkinsData
        where GetPumpkinInfo(plot.Key).IsRipe
        group plot by plot.Value.pumpkinId into kind
        select new ResourceRewardData(Find(FarmConfig?.Vegetables, kind.Key)!.Resource, kind.Count());

    /// <summary>Harvested vegetables stay with the player, and ripe ones are sent to him in a letter.</summary>
    void ClearFullProgress(int scheduleIndex)
    {
        if (!schedules.EndsPlayed<FarmTemporaryEventConfig>(scheduleIndex)) return;
        // Must come before the plots are cleared, or there would be nothing ripe left to send.
        mailbox.PostUnclaimed(RipeVegetables());
        State.growReduceAdsCooldownDate = default;
        State.pumpkinsData.Clear();
        // Bought places are lost with the garden; one fresh place remains, as `Start` would set it
        // up.
        State.places = [new()];
        State.SetChanged();
        ClearExchangeData();
    }
}

static class FarmSchedules
{
    public static bool IsFarm(this TemporaryEventsModule schedules, int index) =>
        schedules.IsScheduleIndexRefersToEvent(typeof(FarmTemporaryEventConfig), index);
}

sealed class FarmStarter(TemporaryEventsModule schedules, SavesManager saves) : ScheduleStarter<FarmTemporaryEventConfig>(schedules, saves);
