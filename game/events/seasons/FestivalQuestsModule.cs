using IronwakeServerShared.Services;

namespace Meta.DailyWeeklyQuests;

/// <summary>A festival's list may look different now.</summary>
public readonly record struct FestivalQuestsUpdatedEvent;

/// <summary>
/// A list of achievements that comes and goes with its festival. `scheduled`: the list of the current schedule, if it has one.
/// </summary>
public abstract class FestivalQuestsModule<TState, TConfig>(
    TState state, FestivalModule festival, Func<TConfig?> scheduled, TaskServices services, RewardSaveModule rolls, LocalMailModule mailbox)
    : AchievementsModuleBase<TState, TConfig>(state, scheduled(), services, rolls), IStart, IUnclaimedRewardsToMailModule
    where TState : AchievementsStateBase where TConfig : AchievementsConfigBase
{
    readonly EventBroker events = services.Events;
    readonly RewardsApplier applier = services.Applier;
    readonly Func<TConfig?> scheduledConfig = scheduled;

    public bool ShouldShowPoi => HasCompletedAchievements;

    public override bool TryGenerateTasks()
    {
        if (Config == null || !festival.IsOn) return false;
        bool began = base.TryGenerateTasks();
        Updated();
        return began;
    }

    /// <summary>
    /// Also stops counting when the festival is over, and starts again if a clock that was ahead is put right and brings it back.
    /// </summary>
    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems)
    {
        if (festival.IsOn) TryGenerateTasks();
        else ClearProgress();
        return mailbox.TryWriteUnclaimed(festival.IsOn ? [] : TakeLeftBehind(), out mailItems);
    }

    void IStart.Start()
    {
        festival.OnStarted += TakeConfig;
        festival.OnDataCleared += UpdateTasks;
        TryGenerateTasks();
    }

    protected void Updated() => events.Publish(new FestivalQuestsUpdatedEvent());

    /// <summary>
    /// The rewards for the letter. The festival's resource can't be sent by letter, so it is given at once: it raises the pass, which is
    /// settled after this.
    /// </summary>
    List<ResourceRewardData> TakeLeftBehind()
    {
        var left = TakeUnclaimed();
        applier.ApplyRewards(left.Where(reward => reward.Resource == festival.Resource), isLoot: false);
        return left;
    }

    void UpdateTasks(bool withClear)
    {
        if (withClear)
        {
            mailbox.PostUnclaimed(TakeLeftBehind());
            ClearSavedRewards();
            State.progress.Clear();
        }
        TakeConfig();
    }

    void TakeConfig()
    {
        Config = scheduledConfig();
        ClearProgress();
        TryGenerateTasks();
    }
}
