namespace Meta.Farm;

/// <summary>The farm of the event that is current. This file: the event's coming and going, vegetables, and the speed-up.</summary>
public sealed partial class FarmModule(FarmState state, FarmServices services, TemporaryEventsModule schedules, DefinitionsProvider definitions)
    : FarmModuleBase<FarmState>(state, services, Source), ITick
{
    public const RewardSource Source = RewardSource.Farm;

    FarmConfig? config;

    /// <summary>It stays through the event's rest.</summary>
    public override FarmConfig? FarmConfig => config;

    /// <summary>Zero while the event is not on.</summary>
    public TimeSpan TimeLeft => schedules.TimeLeftOf<FarmTemporaryEventConfig>();
    public TimeSpan GrowReduceTimeByAds => config?.GrowReduceTimeByAds ?? TimeSpan.Zero;

    public List<(Vegetable Vegetable, int Count)> GetVegetablesInfo() =>
        [.. (config?.Vegetables ?? []).Select(vegetable => (vegetable, GetResourceCount(vegetable.Resource)))];

    public int GetResourceCount(GameResourceBase resource) => Services.Resources.Count(resource);

    public bool TryGetAdsCooldownTimeLeft(out TimeSpan timeLeft)
    {
        timeLeft = config != null ? State.growReduceAdsCooldownDate.Left(config.GrowReduceAdsCooldown, Services.Clock) : TimeSpan.Zero;
        return timeLeft > TimeSpan.Zero;
    }

    public void ReduceGrowingTime()
    {
        foreach (var (place, plot) in State.pumpkinsData)
            if (GetPumpkinInfo(place) is { IsSown: true, IsRipe: false }) plot.startDate = plot.startDate.Time - GrowReduceTimeByAds;
        State.growReduceAdsCooldownDate = Now;
        PlotsChanged();
        Services.Account.Publish(new OnVegetablesUpdated());
    }

    public override void Start()
    {
        base.Start();
        if (State.places.Count == 0) State.places.Add(new());
        config = schedules.Current<FarmTemporaryEventConfig>()?.FarmConfig;
        Services.Account.Listen<WasPastEventCleared>(e => ClearFullProgress(e.ScheduleIndex));
        Services.Account.Listen<WasEventChanged>(e => SetupConfig(e.ScheduleIndex));
    }

    void ITick.Tick(float dt)
    {
        if (config == null) return;
        UpdateTraders();
        if (!State.growReduceAdsCooldownDate.IsSet || TryGetAdsCooldownTimeLeft(out _)) return;
        State.growReduceAdsCooldownDate = default;
        PlotsChanged();
    }

    protected override string GetRandomVegetable() => config!.Vegetables.RandomElementByWeight(Random)!.Id;

    protected override (TimeSpan, string)? Describe(string id) =>
        Find(config?.Vegetables, id) is { } vegetable ? (vegetable.GrowingTime, vegetable.Resource.Icon) : null;

    protected override void GiveHarvest(string id) => Services.Resources.Add(Find(config!.Vegetables, id)!.Resource, 1);

    void SetupConfig(int scheduleIndex)
    {
        if (!schedules.IsFarm(scheduleIndex)) return;
        config = schedules.FarmAt(scheduleIndex)?.FarmConfig;
        Services.Account.Publish(new WasFarmUpdated());
        Services.Account.Publish(new OnVegetablesUpdated());
        VisitsChanged();
    }

    /// <summary>What was harvested stays with the player.</summary>
    void ClearFullProgress(int scheduleIndex)
    {
        if (!schedules.IsFarm(scheduleIndex)) return;
        State.growReduceAdsCooldownDate = default;
        State.pumpkinsData.Clear();
        State.places = [new()];
        State.SetChanged();
        ClearExchangeData();
    }
}

static class FarmSchedules
{
    public static bool IsFarm(this TemporaryEventsModule schedules, int index) =>
        schedules.IsScheduleIndexRefersToEvent(typeof(FarmTemporaryEventConfig), index);

    public static FarmTemporaryEventConfig? FarmAt(this TemporaryEventsModule schedules, int index) =>
        schedules.TryGetCurrentEvent(index, out var current) ? current as FarmTemporaryEventConfig : null;
}

sealed class FarmStarter(TemporaryEventsModule schedules, SavesManager saves) : ScheduleStarter<FarmTemporaryEventConfig>(schedules, saves);
