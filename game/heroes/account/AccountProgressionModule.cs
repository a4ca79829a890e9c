namespace Meta.AccountProgression;

/// <summary>Account experience as a reward. The ledger passes it on and never counts it.</summary>
public sealed class AccountProgressionExpRes : GameResourceBase, IDefinitionRoot
{
    [Names(Asset.Picture)] public required string icon { get; init; }

    public override string Icon => icon;
}

public readonly record struct AccountLvlUpEvent(int beforeLvl, int afterLvl);

public sealed class AccountProgressionState : IState
{
    [Within(0)] public double expCount { get; set; }
}

/// <summary>The player's one level over all runs. Only the experience is saved; the level follows from the table.</summary>
public sealed class AccountProgressionModule : MetaModuleBase<AccountProgressionState>, IResourceReceiver
{
    /// <summary>The experience at which each level begins, the first level first.</summary>
    readonly List<double> thresholds = [];
    readonly EventBroker events;
    readonly IAnalyticsProvider analytics;

    public AccountProgressionModule(
        AccountProgressionState state, AccountLevelProgressionTable table, EventBroker events, IAnalyticsProvider analytics)
        : base(state)
    {
        (this.events, this.analytics) = (events, analytics);
        foreach (var row in table.Rows.OrderBy(row => row.Level)) thresholds.Add(thresholds.LastOrDefault() + row.Cost);
        CurrentLevel = GetLvlFromExp();
    }

    public int CurrentLevel { get; private set; }
    public double ExpCount => State.expCount;

    /// <summary>0 at the last level.</summary>
    public int ExpToNextLevelLeft => IsLastLevel ? 0 : (int)(thresholds[CurrentLevel] - ExpCount);

    /// <summary>0 to 1; full at the last level.</summary>
    public float NormalizedProgressToNextLevel
    {
        get
        {
            double begin = CurrentLevel > 0 ? thresholds[CurrentLevel - 1] : 0;
            return IsLastLevel ? 1 : (float)((ExpCount - begin) / (thresholds[CurrentLevel] - begin));
        }
    }

    bool IsLastLevel => CurrentLevel == thresholds.Count;

    public void AddExp(uint count)
    {
        int before = CurrentLevel;
        State.expCount += count;
        CurrentLevel = GetLvlFromExp();
        if (CurrentLevel == before) return;
        events.Publish(new AccountLvlUpEvent(before, CurrentLevel));
        analytics.TrackEvent("accountLevelUp", ("accountLevel", CurrentLevel), ("CumulativeMinutes", analytics.CumulativeMinutes));
    }

    bool IResourceReceiver.TryReceive(GameResourceBase resource, int count)
    {
        if (resource is AccountProgressionExpRes) AddExp((uint)count);
        return resource is AccountProgressionExpRes;
    }

    int GetLvlFromExp() => thresholds.TakeWhile(threshold => threshold <= ExpCount).Count();
}
