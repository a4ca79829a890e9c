namespace Meta.IdleDnaGenerator;

/// <summary>
/// Counts what the idle machines make. What is taken out stays in the state until it is picked up, so that nothing is lost when the player
/// leaves or the game is killed.
/// </summary>
public sealed class IdleGeneratorsModule(
    IdleGeneratorsModuleState state, DefinitionsProvider definitions,
    LocksResolver locks, ITimeProvider clock, GameResourcesModule resources,
    SavesManager saves, Scope account) : MetaModuleBase<IdleGeneratorsModuleState>(state), IStart
{
    readonly Dictionary<string, IdleGeneratorConfig> configs = definitions.GetAllOf<IdleGeneratorConfig>()
        .ToDictionary(config => config.Id);

    public bool AnyOpened => State.data.Values.Any(machine => machine.isUnlocked);

    public bool Opened(string id) => State.data[id].isUnlocked;
    public int GetLvl(string id) => State.data[id].level;
    public bool IsMaxLvl(string id) => GetLvl(id) >= configs[id].leveling.Length;
    public IdleGeneratorConfig.Config GetConfig(string id) => configs[id].At(GetLvl(id));
    public IdleGeneratorConfig.Config GetNextConfig(string id) => configs[id].At(GetLvl(id) + 1);
    public PriceData? GetUpgradePrice(string id) => IsMaxLvl(id) ? null : configs[id].leveling[GetLvl(id)].price;
    public long CurrentCount(string id) => State.data[id].currentCount;
    public bool HasItems(string id) => CurrentCount(id) > 0;

    void IStart.Start()
    {
        account.Listen<ItemBoughtEvent>(_ => Check());
        account.Listen<LevelPassedEvent>(_ => Check());
        Check();
        foreach (string id in configs.Keys) PickUpAll(id);
    }

    /// <summary>Opens the machines whose locks have opened. They begin to work from now.</summary>
    public void Check()
    {
        foreach (var (id, config) in configs)
        {
            if (!State.data.TryGetValue(id, out var machine)) State.data[id] = machine = new();
            if (machine.isUnlocked) continue;
            machine.lastCheckedTime = clock.GetTime();
            machine.isUnlocked = locks.IsUnlocked(config.generatorLock);
            if (machine.isUnlocked) State.SetChanged();
        }
    }

    /// <summary>Counts the periods that have passed. The time for which a machine is full does not count.</summary>
    public void Tick(string id)
    {
        if (!State.data.TryGetValue(id, out var machine) || !machine.isUnlocked) return;
        var config = GetConfig(id);
        TimeSpan period = config.intervalInSeconds;
        if (period <= TimeSpan.Zero || config.countPerInterval == 0) return;

        long room = config.generatorCapacity - machine.currentCount;
        if (room <= 0)
        {
            machine.lastCheckedTime = clock.GetTime();      // not worth a save: it is set again before anything is taken
            return;
        }
        long periods = Math.Min(machine.lastCheckedTime.Since(clock).Ticks / period.Ticks, (room - 1) / config.countPerInterval + 1);
        if (periods <= 0) return;
        machine.currentCount += Math.Min(room, periods * config.countPerInterval);
        machine.lastCheckedTime = machine.lastCheckedTime.Time + period * periods;
        State.SetChanged();
    }

    /// <summary>From 0 to 1, with the share of the period that is running.</summary>
    public float NormalizedProgress(string id)
    {
        var machine = State.data[id];
        var config = GetConfig(id);
        TimeSpan period = config.intervalInSeconds;
        double running = period > TimeSpan.Zero ? machine.lastCheckedTime.Since(clock) / period : 0;
        return (float)Math.Min(1, (machine.currentCount + config.countPerInterval * running) / Math.Max(1, config.generatorCapacity));
    }

    public TimeSpan GetTimeToEnd(string id) => GetConfig(id).FillTime * (1 - NormalizedProgress(id));

    public bool TryUpgrade(string id)
    {
        if (GetUpgradePrice(id) is not { } price) return false;
        using var step = saves.InOneStep();
        if (!resources.TrySpend(price, "IdleGeneratorWindow")) return false;
        CatchUp(id);
        State.data[id].level++;
        State.SetChanged();
        return true;
    }

    /// <summary>Empties the machine. The caller pours out what it held.</summary>
    public long TakeItems(string id)
    {
        CatchUp(id);
        var machine = State.data[id];
        long taken = machine.currentCount;
        machine.currentCount = 0;
        machine.pouredCount += taken;
        State.SetChanged();
        return taken;
    }

    /// <summary>Gives the player `count` units of what was poured out.</summary>
    public void PickUp(string id, long count)
    {
        var machine = State.data[id];
        count = Math.Min(count, machine.pouredCount);
        if (count <= 0) return;
        using var step = saves.InOneStep();
        machine.pouredCount -= count;
        State.SetChanged();
        resources.Add(configs[id].Resource, int.CreateSaturating(count));
    }

    public void PickUpAll(string id) => PickUp(id, long.MaxValue);

    /// <summary>
    /// To be called before there is more room: the first tick fills the machine, the second drops the time for which it was full.
    /// </summary>
    void CatchUp(string id)
    {
        Tick(id);
        Tick(id);
    }
}
