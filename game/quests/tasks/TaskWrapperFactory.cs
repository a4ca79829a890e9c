/*
 * Turns a task's description into a running counter. Create joins the owner's getter, setter and
 * completion callback into a link, picks the wrapper class by the task's type, and starts it. The
 * count stays with the owner: the wrapper reads and writes it through the link, so nothing is
 * stored here. The caller must dispose of the wrapper to stop it before it completes.
 */
namespace Meta.Tasks;

/// <summary>Makes the wrapper for each kind of task. Most owners want a whole TaskList instead.</summary>
public sealed class TaskWrapperFactory(
    EventBroker events, GlobalMessageBus bus, LevelPassStatisticModule statistics, GameResourcesModule resources, EquipmentModule equipment,
    SlotsUpgradeModule slots, Core.ResettableModule resets, Lazy<ExtraItemSetsModule> sets)
{
    /// <summary>It listens from now on, and may have completed before this returns.</summary>
    public ITaskWrapper Create(
        TaskBase data, Func<int> progressGetter, Action<int> progressSetter, Action? complete, bool fireEventOnComplete)
    {
        // Must come before the link is made, because += builds a new delegate and the link keeps
        // the one it was given. The owner's callback runs first, so its own bookkeeping is done
        // when listeners hear the event; with a null callback the event is all that remains.
        if (fireEventOnComplete) complete += () => events.Publish(new QuestOrAchievementCompletedEvent());
        var wrapper = Wrap(data, new(progressGetter, progressSetter, complete, events));
        // A count already at its target completes here, so the callback must not rely on having
        // the returned wrapper. TaskList then still adds a wrapper that has disposed of itself,
        // which is harmless, as a second Dispose finds no subscriptions.
        wrapper.Start();
        return wrapper;
    }

    /// <summary>
    /// A new kind of task needs an arm here, and a derived type must stand above its base, since
    /// the first match wins. Without an arm Create throws, which also breaks off TaskList.Start
    /// before the tasks that follow are counted. The lazy sets module is resolved only when a
    /// synergy task is wrapped.
    /// </summary>
    TaskWrapper Wrap(TaskBase data, TaskLink link) => data switch
    {
        KillMonstersTask task => new KillEnemyTaskWrapper(task, link),
        AnyEndStageTask task => new AnyEndStageTaskWrapper(task, link),
        EndStageTask task => new EndStageTaskWrapper(task, link),
        EndAnyLevelTask task => new EndAnyLevelTaskWrapper(task, link),
        EndAnyEpisodeTask task => new EndAnyEpisodeTaskWrapper(task, link),
        CompleteLevelTask task => new CompleteLevelTaskWrapper(task, link, statistics),
        StartLevelTask task => new StartLevelTaskWrapper(task, link, bus),
        StartAnyLevelTask task => new StartAnyLevelTaskWrapper(task, link, bus),
        EndMissionTask task => new EndMissionTaskWrapper(task, link),
        PatrolClaimTask task => new PatrolClaimTaskWrapper(task, link),
        GetItemsFromPatrolTask task => new GetItemsFromPatrolTaskWrapper(task, link),
        GigaGrindDifficultyPassedTask task => new GigaGrindDifficultyPassedTaskWrapper(task, link),
        LoginTask task => new LoginTaskWrapper(task, link, resets),
        AccountLevelUpTask task => new AccountLevelUpTaskWrapper(task, link),
        UpgradeAccountTreeTask task => new UpgradeAccountTreeTaskWrapper(task, link),
        UpgradeSkinTask task => new UpgradeSkinTaskWrapper(task, link),
        WatchAdTask task => new WatchAdTaskWrapper(task, link),
        BuyForRealTask task => new BuyForRealTaskWrapper(task, link),
        DonateTask task => new DonateTaskWrapper(task, link),
        BuyOrWatchAdForRestorableResourceTask task => new BuyOrWatchAdForRestorableResourceTaskWrapper(task, link),
        OpenAnyChestsTask task => new OpenAnyChestsTaskWrapper(task, link),
        OpenChestsTask task => new OpenChestsTaskWrapper(task, link),
        SpendOrEarnResourceTask task => new SpendOrEarnResourceTaskWrapper(task, link),
        UpgradeItemTask task => new UpgradeItemTaskWrapper(task, link),
        AnyMergeItemTask task => new AnyMergeItemTaskWrapper(task, link),
        MergeItemTask task => new MergeItemTaskWrapper(task, link),
        HasItemsTask task => new HasItemsTaskWrapper(task, link, resources, equipment, slots),
        EquipExtraItemsTask task => new EquipExtraItemsTaskWrapper(task, link, equipment),
        ActivateSynergiesTask task => new ActivateSynergiesTaskWrapper(task, link, sets.Value),
        CraftExtraItemTask task => new CraftExtraItemTaskWrapper(task, link),
        DisassembleExtraItemTask task => new DisassembleExtraItemTaskWrapper(task, link),
        UpgradeExtraItemSlotsTask task => new UpgradeExtraItemSlotsTaskWrapper(task, link),
        _ => throw new NotImplementedException(data?.GetType().FullName),
    };
}
