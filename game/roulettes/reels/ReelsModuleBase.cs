namespace Roulettes;

public abstract class ReelsState : StateBase
{
    public bool wasFreeTicketsGiven { get; set; }
    public bool wasFirstRewardClaimed { get; set; }
}

/// <summary>A roll that is paid and drawn, and has yet to be shown.</summary>
public sealed record ReelSpin(HeroRouletteReward Outcome, Prize Prize);

/// <summary>Something that a window with reels shows has changed.</summary>
public readonly record struct ReelsChangedEvent;

/// <summary>A machine with three reels, as its window sees it.</summary>
public interface IReelsModule
{
    PriceData.PriceElement RollPrice { get; }
    bool WasFreeTicketsGiven { get; }

    bool TryClaimFreeTickets();
    IReadOnlyList<string> GetAllIconsToDisplay();

    /// <summary>The odds of the next roll: a table for each reward that it gives.</summary>
    IEnumerable<OddsTable> GetOdds();
    List<ResourceRewardData> ClaimRewards(ReelSpin spin);
}

/// <summary>Draws a group by weight, and then one of its outcomes. A derived class says which groups there are now.</summary>
public abstract class ReelsModuleBase<TState>(TState state, IReelsConfig config, RewardSource source, SpinServices services)
    : MetaModuleBase<TState>(state), IReelsModule where TState : ReelsState
{
    readonly Random random = services.Streams[source.ToString()];

    public PriceData.PriceElement RollPrice => config.RollPrice;
    public bool WasFreeTicketsGiven => State.wasFreeTicketsGiven;
    public bool CanRoll => Services.Resources.Has(config.RollPrice);

    protected SpinServices Services { get; } = services;
    protected abstract IReadOnlyList<SetWithMatch> SetsWithMatch { get; }

    HeroRouletteReward? FixedOutcome => State.wasFirstRewardClaimed ? null : config.FirstHeroRouletteReward;

    public abstract IReadOnlyList<string> GetAllIconsToDisplay();

    /// <summary>Only draws: takes no price, and gives no reward.</summary>
    public HeroRouletteReward Draw() =>
        FixedOutcome ?? SetsWithMatch.RandomElementByWeight(random)!.HeroRouletteRewardPool.RandomElementByWeight(random)!;

    public IEnumerable<OddsTable> GetOdds()
    {
        var outcomes = FixedOutcome is { } first
            ? [(first, 1)]
            : Odds.Shares(SetsWithMatch).SelectMany(set => Odds.Shares(set.Option.HeroRouletteRewardPool, set.Share));
        return outcomes
            .SelectMany(outcome =>
                outcome.Option.Rewards.Select((setting, place) => (place, lines: Services.Odds.Of(setting, source, outcome.Share))))
            .GroupBy(reward => reward.place, (place, rewards) =>
                OddsTable.Of(place == 0 ? "odds_next_spin" : "odds_on_top", rewards.SelectMany(reward => reward.lines)));
    }

    public bool TryClaimFreeTickets()
    {
        if (State.wasFreeTicketsGiven) return false;
        using var step = Services.Saves.InOneStep();
        Services.Applier.Grant(TakeFreeTickets(), source);
        return true;
    }

    public List<ResourceRewardData> ClaimRewards(ReelSpin spin) => Services.Prizes.Give(spin.Prize);

    /// <summary>Marks the free tickets as given and returns them. Empty if they were given before.</summary>
    protected List<ResourceRewardData> TakeFreeTickets()
    {
        if (State.wasFreeTicketsGiven) return [];
        State.wasFreeTicketsGiven = true;
        Changed();
        return [Services.Applier.PickScaledReward(config.FreeOneTimeGift, source)];
    }

    protected bool TrySpendRollPrice() => Services.Resources.TrySpend(config.RollPrice, source.ToString());

    /// <summary>Draws, and keeps the prize. Call it in the same save step as the payment.</summary>
    protected ReelSpin Spin()
    {
        var outcome = Draw();
        State.wasFirstRewardClaimed = true;
        Changed();
        return new(outcome, Services.Prizes.Hold(Services.Rolls.GetRewards(outcome, outcome.Rewards, source), source));
    }

    protected void Changed()
    {
        State.SetChanged();
        Services.Events.Publish(new ReelsChangedEvent());
    }
}
