namespace Meta.Achievements;

public sealed class QBPAchievementsState : DailyWeeklyQuestModuleBaseState
{
    /// <summary>The player has opened the list once. It stays true in later seasons.</summary>
    public bool wasPoiShown { get; set; }
}

/// <summary>The tasks of the quest pass's season, for those who have bought into it.</summary>
public sealed class SeasonTasksModule : DailyWeeklyQuestModuleBase<QBPAchievementsState>
{
    readonly SeasonTasksConfig config;
    readonly LocksResolver locks;
    readonly QuestBattlePassModule pass;
    readonly Scope account;

    public SeasonTasksModule(
        QBPAchievementsState state, SeasonTasksConfig config, TaskServices services, RewardSaveModule rolls, LocksResolver locks,
        LocalMailModule mailbox, Core.ResettableModule resets, QuestBattlePassModule pass, Scope account)
        : base(state, config, "Season", services, rolls, locks, mailbox, resets)
    {
        this.config = config;
        this.locks = locks;
        this.pass = pass;
        this.account = account;
        account.Listen<SeasonEndsEvent>(_ => { if (IsUnlocked) ClaimTasks(); });
        account.Listen<SeasonDataChangedEvent>(e => { if (e.WasSeasonChanged) Reset(); });
    }

    /// <summary>Before the first season there is nothing to show, and nothing to sell.</summary>
    public bool HasSeason => !pass.IsEmptyBattlePass;
    public bool IsUnlocked => locks.IsUnlocked(config.OpenLock);
    public override bool ShouldShowPoi => HasSeason && (IsUnlocked ? Tasks.HasClaimable || HasChestToCollect : !State.wasPoiShown);

    public void MarkPoiWasShown()
    {
        State.wasPoiShown = true;
        account.Publish(new QuestOrAchievementUpdatedEvent());
    }
}
