using IronwakeServerShared.Services;

namespace Meta.GigaGrind;

/// <summary>The rewards pass was bought or has run out.</summary>
public readonly record struct GigaGrindUpdatedEvent;

public readonly record struct GigaGrindRewardsPassBoughtEvent;

public sealed class GigaGrindState : StateBase
{
    public int Difficulty { get; set; } = 1;

    /// <summary>The number of wins, by difficulty.</summary>
    public Dictionary<int, int> PassedCount { get; set; } = [];
    public TimeMark PassBoughtAt { get; set; }
    [Since(nameof(PassBoughtAt))] public DateTime PassExpiredDateTime { get; set; }
}

/// <summary>The giga grind's difficulties, each opened by a win at the one before, its energy and its rewards pass.</summary>
public sealed class GigaGrindModule(
    GigaGrindState state, GigaGrindConfig config, GameResourcesModule resources, ITimeProvider time, EventBroker events)
    : MetaModuleBase<GigaGrindState>(state), ITick, IPurchaseHandler<GigaGrindRewardsPassShopData>
{
    bool wasPassActive;

    /// <summary>The highest difficulty that was won; 0 when none.</summary>
    public int PassedCount => State.PassedCount.Keys.DefaultIfEmpty().Max();

    /// <summary>The settings of the chosen difficulty.</summary>
    public GigaGrindLevelingData Leveling => config.Leveling[GetDifficulty() - 1];
    public bool IsDifficultyOpen => GetDifficulty() <= PassedCount + 1;

    public bool HasEnergyToStartGrind => resources.Has(config.StartGrindPrice);
    public bool ShouldShowPoi => HasEnergyToStartGrind;
    public bool IsRewardsPassActive => TryGetRewardsPassTime(out _);

    public int GetDifficulty() => Math.Clamp(State.Difficulty, 1, config.Leveling.Count);
    public void IncrementDifficulty() => SetDifficulty(GetDifficulty() + 1);
    public void DecrementDifficulty() => SetDifficulty(GetDifficulty() - 1);

    public void SetDifficulty(int difficulty)
    {
        State.Difficulty = Math.Clamp(difficulty, 1, config.Leveling.Count);
        State.SetChanged();
    }

    public bool IsPassed(int difficulty) => State.PassedCount.GetValueOrDefault(difficulty) > 0;

    public IEnumerable<(BoosterEffectData Booster, int Stacks)> GetEnergyBoosters() =>
        config.EnergyBoosters.Select(entry => (entry.EnergyBooster, entry.StackCount));

    /// <summary>Counts a win at difficulty `index` + 1, and gives what the first one pays.</summary>
    public IReadOnlyList<IRewardCellData> SetPassedAndGetRewards(int index)
    {
        int difficulty = index + 1;
        var rewards = IsPassed(difficulty) ? [] : config.Leveling[index].FirstTimeReward;
        State.PassedCount[difficulty] = State.PassedCount.GetValueOrDefault(difficulty) + 1;
        State.SetChanged();
        events.Publish(new GigaGrindLevelPassedEvent(difficulty));
        resources.AddRange(rewards);
        return rewards;
    }

    public bool TryGetRewardsPassTime(out TimeSpan left)
    {
        var now = time.GetTime();
        bool active = now <= State.PassExpiredDateTime;
        left = active ? State.PassExpiredDateTime - now : default;
        return active;
    }

    bool IPurchaseHandler.SellsOneAtATime => true;

    /// <summary>The period begins anew; what was left of the last one is not added.</summary>
    public void Handle(GigaGrindRewardsPassShopData item, Purchase purchase)
    {
        State.PassBoughtAt = time.GetTime();
        State.PassExpiredDateTime = time.GetTime() + item.ActivationPeriod;
        State.SetChanged();
        events.Publish(new GigaGrindRewardsPassBoughtEvent());
    }

    void ITick.Tick(float dt)
    {
        if (wasPassActive == IsRewardsPassActive) return;
        wasPassActive = !wasPassActive;
        events.Publish(new GigaGrindUpdatedEvent());
    }
}

/// <summary>Open while the giga grind's rewards pass lasts.</summary>
public sealed class GigaGrindRewardsPassActiveLock : Lock;

sealed class GigaGrindRewardsPassActiveLockEvaluator(GigaGrindModule grind) : LockEvaluator<GigaGrindRewardsPassActiveLock>
{
    protected override bool IsOpen(GigaGrindRewardsPassActiveLock condition) => grind.IsRewardsPassActive;
}
