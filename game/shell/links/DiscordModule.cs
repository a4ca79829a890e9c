/*
 * Notes that the invitation was opened, and pays its reward once, when the game is no longer aside
 * or when InviteHubButton is enabled. Both ways end in TryClaimReward, where the saved flags
 * decide.
 */
namespace Meta.Discord;

public sealed class DiscordState : StateBase
{
    public bool wasDiscordOpened { get; set; }
    public bool wasRewardClaimed { get; set; }
}

/// <summary>Opens the invitation to the players' group, and gives the player a reward once, when he comes back from it.</summary>
public sealed class DiscordModule(
    DiscordState state, GlobalDiscordConfig config, RewardsApplier applier, SavesManager saves, Machine machine, Scope account)
    : MetaModuleBase<DiscordState>(state), IStart
{
    /// <summary>
    /// Not saved, so it is false after a restart; the claim then comes through InviteHubButton,
    /// because TryClaimReward checks only the saved flags.
    /// </summary>
    bool wasOpenedInThisRun;

    public bool WasRewardClaimed => State.wasRewardClaimed;

    void IStart.Start() => account.Listen<GameAside>(e =>
    {
        if (!e.Aside && wasOpenedInThisRun) TryClaimReward();
    });

    public ResourceRewardData GetReward() => config.openReward;

    public void OpenDiscord()
    {
        State.wasDiscordOpened = wasOpenedInThisRun = true;
        State.SetChanged();
        machine.Open(config.discordUrl);
    }

    public bool TryClaimReward()
    {
        if (!State.wasDiscordOpened || State.wasRewardClaimed) return false;
        // Held until the method returns, so the flag and the reward fall into the same step.
        using var step = saves.InOneStep();
        State.wasRewardClaimed = true;
        State.SetChanged();
        applier.Grant([new ResourceRewardData(config.openReward)], RewardSource.MetaShop);
        return true;
    }
}
