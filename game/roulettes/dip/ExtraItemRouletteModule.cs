/*
 * Keeps the player's level and rolls in the Lucky Dip, and decides when a roll or a raise is
 * allowed. TryGetRandomizedReward takes the price or the day's advertisement, counts the roll and
 * draws from the present level's sets. When enough rolls are counted, TryRaiseLevel grants the
 * guaranteed reward and starts the next level at zero. The daily reset gives back only the
 * advertisement.
 */
using System.Diagnostics.CodeAnalysis;

namespace Meta.ExtraItemSets;

public sealed class ExtraItemRouletteState : ReelsState
{
    /// <summary>On the present level.</summary>
    [Within(0, 1_000_000)] public int rollsCount { get; set; }
    [Within(0, 1_000_000)] public int rouletteLevel { get; set; }

    /// <summary>Today.</summary>
    public bool wasAdUsed { get; set; }
}

/// <summary>The Lucky Dip: reels that give lucky things, and better ones with each level that the rolls have filled.</summary>
public sealed class ExtraItemRouletteModule(ExtraItemRouletteState state, ExtraItemRouletteConfig config, SpinServices services)
    : ReelsModuleBase<ExtraItemRouletteState>(state, config, Source, services), IDailyResettable
{
    public const RewardSource Source = RewardSource.ExtraItemRoulette;

    public ExtraItemRouletteConfig Config { get; } = config;
    public bool CanRollByAd => !State.wasAdUsed;
    public bool CanRaiseLevel => State.rollsCount >= GetCurrentLevel().RollsToOpen;
    public bool ShouldShowPoi => CanRollByAd || CanRoll || CanRaiseLevel;

    protected override IReadOnlyList<SetWithMatch> SetsWithMatch => GetCurrentLevel().SetsWithMatch;

    /// <summary>
    /// The stored level keeps rising past the end of the list: with 3 levels, a stored 5 gives
    /// index 2, the last.
    /// </summary>
    public RouletteLevel GetCurrentLevel() => Config.RouletteLevels[Math.Min(State.rouletteLevel, Config.RouletteLevels.Count - 1)];
    /// <summary>
    /// The level is counted from 1 for display and is not capped, so a stored 5 is shown as 6.
    /// </summary>
    public (int Rolls, int RollsToOpen, int Level) GetLevelProgress() =>
        (State.rollsCount, GetCurrentLevel().RollsToOpen, State.rouletteLevel + 1);
    public override IReadOnlyList<string> GetAllIconsToDisplay() => GetCurrentLevel().AllIconsToDisplay;

    /// <summary>Pays, counts and draws. `byAd`: the player has just seen the day's advertisement.</summary>
    public bool TryGetRandomizedReward(bool byAd, [NotNullWhen(true)] out ReelSpin? spin)
    {
        using var step = Services.Saves.InOneStep();
        spin = null;
        // An advertisement roll never touches the price. A refusal leaves here before anything is
        // counted.
        if (!(byAd ? CanRollByAd : TrySpendRollPrice())) return false;
        // A paid roll must not clear the mark, hence the "or".
        State.wasAdUsed |= byAd;
        State.rollsCount++;
        spin = Spin();
        Services.Events.Publish(new ChestOpenedEvent(Config.Id));
        return true;
    }

    public bool TryRaiseLevel()
    {
        if (!CanRaiseLevel) return false;
        using var step = Services.Saves.InOneStep();
        // Taken before the level rises, because the pools and the reward below belong to the level
        // being left.
        var level = GetCurrentLevel();
        foreach (var outcome in level.SetsWithMatch.SelectMany(set => set.HeroRouletteRewardPool)) Services.Rolls.RemoveAllRewards(outcome);
        var rewards = Services.Rolls.GetReward(Config, level.GuaranteedReward, Source);
        Services.Rolls.RemoveReward(Config, level.GuaranteedReward);
        // Surplus rolls are not carried over: 12 rolls on a level of 10 still leave 0.
        State.rollsCount = 0;
        State.rouletteLevel++;
        Services.Applier.Grant(rewards, Source);
        Changed();
        return true;
    }

    void IDailyResettable.Reset()
    {
        State.wasAdUsed = false;
        Changed();
    }
}
