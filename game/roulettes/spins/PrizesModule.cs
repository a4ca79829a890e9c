namespace Roulettes;

/// <summary>What a spin has won, from when it is paid until the player has seen it stop.</summary>
public sealed class Prize
{
    public RewardSource source { get; set; }
    public List<ResourceRewardDataForSave> rewards { get; set; } = [];
}

public sealed class PrizesState : StateBase
{
    public List<Prize> owed { get; set; } = [];
}

/// <summary>
/// Boards and reels draw when they are paid, and keep the prize here in the same save step. Their windows only say when to hand the
/// prize over. So it is given exactly once, even if the spin is cut short.
/// </summary>
public sealed class PrizesModule(
    PrizesState state, RewardsApplier applier, DefinitionsProvider definitions, SavesManager saves, EventBroker events)
    : MetaModuleBase<PrizesState>(state)
{
    public bool AnyOwed => State.owed.Count > 0;

    public Prize Hold(IEnumerable<ResourceRewardData> rewards, RewardSource source)
    {
        var prize = new Prize { source = source, rewards = [.. rewards.Select(reward => reward.GetRewardForSave())] };
        State.owed.Add(prize);
        State.SetChanged();
        return prize;
    }

    /// <summary>Gives the prize without the rewards window: the caller shows and reports it. Empty when it was given before.</summary>
    public List<ResourceRewardData> GiveQuietly(Prize prize)
    {
        using var step = saves.InOneStep();
        if (!State.owed.Remove(prize)) return [];
        State.SetChanged();
        List<ResourceRewardData> rewards =
            [.. prize.rewards.Select(saved => saved.GetRewardFromSave(definitions)).OfType<ResourceRewardData>()];
        applier.ApplyRewards(rewards);
        return rewards;
    }

    /// <summary>Gives the prize, and shows the rewards window.</summary>
    public List<ResourceRewardData> Give(Prize prize) => Announce(GiveQuietly(prize), prize.source);

    public void GiveAll()
    {
        using var step = saves.InOneStep();
        foreach (var prizes in State.owed.ToLookup(prize => prize.source)) Announce([.. prizes.SelectMany(GiveQuietly)], prizes.Key);
    }

    List<ResourceRewardData> Announce(List<ResourceRewardData> rewards, RewardSource source)
    {
        if (rewards.Count > 0) events.Publish(new RewardsClaimedEvent(rewards, source));
        return rewards;
    }
}

/// <summary>A window that shows spins. Prizes that it has not handed over when it closes are given then.</summary>
public interface ISpinningWindow;

/// <summary>Gives the prizes of spins that were cut short: by their window's closing, or by the end of a scene or of the game.</summary>
sealed class PrizeCollector(Scope hub, PrizesModule prizes, HubAttention attention) : IStart, ITick
{
    public void Start() => hub.Listen<WindowClosed>(closed => { if (closed.Window is ISpinningWindow) prizes.GiveAll(); });

    public void Tick(float dt)
    {
        if (prizes.AnyOwed && attention.IsFree) prizes.GiveAll();
    }
}
