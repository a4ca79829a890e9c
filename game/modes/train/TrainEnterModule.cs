namespace Meta.TrainEnter;

public sealed class TrainEnterState : StateBase
{
    /// <summary>The carriages that were won, by number; true once the reward was taken.</summary>
    public Dictionary<int, bool> passedLevels { get; set; } = [];
    /// <summary>Carriages won again, since the whole train was done.</summary>
    [Within(0, 1_000_000)] public int repeatedLevels { get; set; }
}

public readonly record struct CarriageRewardsClaimedEvent(int CarriageNumber);

/// <summary>
/// The carriages open one after the other, and each pays once. When all have paid, the train goes round again without prizes.
/// </summary>
public sealed class TrainEnterModule(
    TrainEnterState state, TrainEnterConfig config, LocksResolver locks, RewardsApplier applier, RewardSaveModule rolls, SavesManager saves,
    EventBroker events) : MetaModuleBase<TrainEnterState>(state)
{
    public TrainEnterConfig TrainEnterConfig => config;
    public Lock? OpenLock => config.OpenLock;
    public IReadOnlyDictionary<int, bool> PassedLevels => State.passedLevels;
    /// <summary>For developers: every carriage can be played, and none pays.</summary>
    public bool AllCarriageActivated { get; set; }

    /// <summary>Over all rounds.</summary>
    public int PassedCount => State.passedLevels.Count + State.repeatedLevels;

    int Count => config.Carriages.Count;

    public bool IsUnlocked() => locks.IsUnlocked(OpenLock);

    /// <summary>From the engine backwards.</summary>
    public List<int> GetCarriagesNumbers() => [.. Enumerable.Range(1, Count).Reverse()];

    public (Carriage? Carriage, string? Sprite) GetCarriageData(int carriageNumber) =>
        config.Carriages.ElementAtOrDefault(carriageNumber - 1) is { } carriage
            ? (carriage, carriage.OverrideCarriageSprite ?? config.DefaultCarriageSprite)
            : default;

    public bool WasLevelPassed(int carriageNumber) => State.passedLevels.ContainsKey(carriageNumber);

    public bool WasLevelClaimed(int carriageNumber) => AllCarriageActivated || State.passedLevels.GetValueOrDefault(carriageNumber);

    public bool CanStart(int carriageNumber) => AllCarriageActivated || carriageNumber == GetNumberOfLastOpenedLevel()
        || WasLevelClaimed(carriageNumber) && carriageNumber == GetIndexOfFirstUnclaimedRewardOrLastOpenedLevel() + 1;

    public void OnCarriageWon(int carriageNumber)
    {
        if (!WasLevelPassed(carriageNumber)) MarkPassedLevel(carriageNumber);
        else if (!AllCarriageActivated)
        {
            State.repeatedLevels++;
            State.SetChanged();
        }
    }

    public void MarkPassedLevel(int carriageNumber)
    {
        if (State.passedLevels.TryAdd(carriageNumber, false)) State.SetChanged();
    }

    /// <summary>The rewards as the card of the carriage shows them.</summary>
    public List<IRewardCellData> GetRewards(int carriageNumber) =>
        rolls.Preview(config, config.Carriages[carriageNumber - 1].RewardSettings, RewardSource.TrainEnter);

    public bool TryClaimRewards(int carriageNumber)
    {
        if (AllCarriageActivated) return true;
        if (!WasLevelPassed(carriageNumber) || WasLevelClaimed(carriageNumber)) return false;
        using var step = saves.InOneStep();
        State.passedLevels[carriageNumber] = true;
        State.SetChanged();
        var settings = config.Carriages[carriageNumber - 1].RewardSettings;
        applier.Grant(rolls.GetRewards(config, settings, RewardSource.TrainEnter), RewardSource.TrainEnter);
        events.Publish(new CarriageRewardsClaimedEvent(carriageNumber));
        return true;
    }

    /// <summary>Counted from 0; when all is done, the one whose turn it is in this round.</summary>
    public int GetIndexOfFirstUnclaimedRewardOrLastOpenedLevel()
    {
        for (int number = 1; number <= Count; number++)
            if (!WasLevelPassed(number) || !WasLevelClaimed(number)) return number - 1;
        return State.repeatedLevels % Count;
    }

    /// <summary>The first that is not won; 0 when all are.</summary>
    public int GetNumberOfLastOpenedLevel()
    {
        for (int number = 1; number <= Count; number++)
            if (!WasLevelPassed(number)) return number;
        return 0;
    }

    public bool NeedShowPoi() => IsUnlocked() && (State.passedLevels.Count == 0 || HasPrizeWaiting());

    /// <summary>Asks only for carriages up to Count, because a save may have some that the train no longer has.</summary>
    bool HasPrizeWaiting()
    {
        for (int number = 1; number <= Count; number++)
            if (WasLevelPassed(number) && !WasLevelClaimed(number)) return true;
        return false;
    }
}
