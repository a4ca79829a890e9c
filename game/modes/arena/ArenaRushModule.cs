namespace Meta.ArenaRush;

public sealed class ArenaRushState : StateBase
{
    /// <summary>Tries spent before there were tickets; -1 once the rest has become tickets.</summary>
    public int spendTriesCount { get; set; }
    public int difficulty { get; set; } = 1;
    [Within(0)] public int availableAdRecoveryPoints { get; set; }
    [Within(0)] public int availablePurchases { get; set; }
}

sealed class ArenaRushStateBuilder(StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider files)
    : StateProvider<ArenaRushState>(migrator, serializer, files)
{
    protected override ArenaRushState MakeDefaultState() => new() { availableAdRecoveryPoints = 1, availablePurchases = 1 };
}

/// <summary>The arena's tickets, which are topped up each day, and the difficulty that the player has chosen.</summary>
public sealed class ArenaRushModule(
    ArenaRushState state, ArenaRushConfig config, ArenaTicketRes ticket,
    GameResourcesModule resources, LocksResolver locks, ITimeProvider time,
    SavesManager saves) : MetaModuleBase<ArenaRushState>(state), IStart, IDailyResettable
{
    public bool CanSpendTries => GetAvailableTriesCount() > 0;

    /// <summary>What the chosen difficulty changes; null for the first, which is the episode as it stands.</summary>
    public Leveling? Leveling => Levelings.ElementAtOrDefault(GetDifficulty() - 2);

    /// <summary>The next difficulty is there and open.</summary>
    public bool CanRaiseDifficulty => Levelings.ElementAtOrDefault(GetDifficulty() - 1) is { } next && locks.IsUnlocked(next.condition);

    /// <summary>A difficulty can be swept once the next one is open, and any of them once LastDiffculityLock is open.</summary>
    public bool CanSweepDifficulty => CanRaiseDifficulty || locks.IsUnlocked(config.LastDiffculityLock);

    IReadOnlyList<Leveling> Levelings => config.EpisodeConfig.leveling;

    public int GetMaxTriesCount() => config.GetMaxTriesCount(locks);
    public int GetAvailableTriesCount() => resources.Count(ticket);
    public int GetDifficulty() => Math.Clamp(State.difficulty, 1, Levelings.Count + 1);
    public int GetAdRecoveryPoints() => State.availableAdRecoveryPoints;
    public int GetBuyRecoveryPoints() => State.availablePurchases;

    /// <summary>The time until the next top-up; zero while no ticket is missing.</summary>
    public TimeSpan GetLeftTime() => GetAvailableTriesCount() >= GetMaxTriesCount() ? default : time.GetDay().AddDays(1) - time.GetTime();

    /// <summary>Turns the tries of older saves into tickets, and gives a new player his first ones.</summary>
    public void Start()
    {
        if (State.spendTriesCount == -1) return;
        TopUp(GetMaxTriesCount() - State.spendTriesCount);
        State.spendTriesCount = -1;
        State.SetChanged();
    }

    public bool TrySpendTry() => CanSpendTries && resources.TrySpend(ticket.Id, 1);
    public void RefundTry() => resources.Add(ticket, 1);

    public void IncrementDifficulty() => SetDifficulty(GetDifficulty() + 1);
    public void DecrementDifficulty() => SetDifficulty(GetDifficulty() - 1);

    public bool AddByPrice()
    {
        if (State.availablePurchases < 1 || ticket.PriceSettings.price is not { } price) return false;
        using var step = saves.InOneStep();
        if (!resources.TrySpend(price.Res.Id, (int)price.Count)) return false;
        State.availablePurchases--;
        State.SetChanged();
        resources.Add(ticket, ticket.PriceSettings.countPerBuy);
        return true;
    }

    /// <summary>Called when the advertisement has been shown.</summary>
    public void AddByAd()
    {
        if (State.availableAdRecoveryPoints < 1) return;
        using var step = saves.InOneStep();
        State.availableAdRecoveryPoints--;
        State.SetChanged();
        resources.Add(ticket, ticket.AdSettings.countPerAd);
    }

    public void Reset()
    {
        TopUp(GetMaxTriesCount());
        State.availableAdRecoveryPoints = ticket.AdSettings.maxAdCount;
        State.availablePurchases = ticket.PriceSettings.maxBuyCount;
        State.SetChanged();
    }

    void TopUp(int count)
    {
        if (count - GetAvailableTriesCount() is > 0 and var missing) resources.Add(ticket, missing, isLoot: false);
    }

    void SetDifficulty(int difficulty)
    {
        State.difficulty = Math.Clamp(difficulty, 1, Levelings.Count + 1);
        State.SetChanged();
    }
}
