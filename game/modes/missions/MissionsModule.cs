namespace Meta.Missions;

/// <summary>
/// The day's missions: tickets pay for a start, and each mission that is passed moves on to the next stage, empties the display for new
/// ones and fills the bar of chests. This file has the tickets, the start and the end of a mission, and the new day.
/// </summary>
public sealed partial class MissionsModule(
    MissionsState state, MissionsConfig config, MissionTicketRes ticket, GameResourcesModule resources, RewardsApplier applier,
    RewardSaveModule rolls, LocksResolver locks, IReadOnlyList<IMissionSettingsModifier> modifiers, SavesManager saves, EventBroker events,
    RandomStreams streams, LocalMailModule mailbox, Log log)
    : ProgressRewardsModule<MissionsState>(state, applier, rolls, saves), IStart, IDailyResettable
{
    readonly RewardSaveModule rolls = rolls;

    /// <summary>Not saved: a battle does not outlast the game.</summary>
    DisplayedMission? missionInCore;

    public override RewardSource ProgressRewardSource => RewardSource.ProgressBarDailyMission;
    public override IWithRewards Config => config;
    public override int Points => State.passedMissionsCount;
    protected override IReadOnlyList<ProgressReward> Milestones => config.Milestones;
    protected override List<int> Collected => State.claimedRewardIndices;

    public Lock? OpenLock => config.OpenLock;
    public bool IsUnlocked => locks.IsUnlocked(OpenLock);
    public bool WasMissionLimitReached => State.passedMissionsCount >= GetMaxStageCount();
    public bool CanShowPoi => CanClaimRewards || GetMissionTicketRemainCount() > 0 && !WasMissionLimitReached;

    public int GetMissionTicketRemainCount() => resources.Count(ticket);
    public int GetMaxStageCount() => config.MissionStages.Count;
    public int GetCurrentStage() => State.passedMissionsCount;

    public void Start()
    {
        MissionsValidator.Validate(config);
        if (!State.wasTicketsGivenOnce) RenewTickets();
        DropUnknownMissions();
        TryUpdateMissionsForDisplay();
    }

    /// <summary>False for an id that is not on display.</summary>
    public bool TryMarkStartMission(string episodeId)
    {
        missionInCore = GetMissionsForDisplay().Find(shown => shown.Mission.EpisodeId == episodeId);
        if (missionInCore == null) return false;
        State.missionsForDisplay[episodeId].wasStarted = true;
        State.SetChanged();
        return true;
    }

    /// <summary>
    /// The same, for a mission that may have left the display since it was chosen: the day can end during an advertisement.
    /// </summary>
    public void MarkStartMission(DisplayedMission mission)
    {
        TryMarkStartMission(mission.Mission.EpisodeId);
        missionInCore = mission;
    }

    /// <summary>What its card shows.</summary>
    public List<IRewardCellData> GetPreview(DisplayedMission mission) =>
        rolls.Preview(mission.Settings, mission.Settings.Rewards, RewardSource.DailyMission);

    /// <summary>What it pays when it is passed.</summary>
    public List<ResourceRewardData> GetRewards(DisplayedMission mission) =>
        rolls.GetRewards(mission.Settings, mission.Settings.Rewards, RewardSource.DailyMission);

    public bool TryMarkPassedMission()
    {
        if (missionInCore is not { } passed) return false;
        missionInCore = null;
        resources.AddRange(GetRewards(passed));
        rolls.RemoveAllRewards(passed.Settings);
        if (!WasMissionsEmpty)
        {
            State.passedMissionsCount++;
            EmptyDisplay();
        }
        if (!WasMissionLimitReached) State.updatedMethod = "auto";
        events.Publish(new MissionPassedEvent(passed.Grade));
        return true;
    }

    public void Reset()
    {
        foreach (var settings in config.Missions.SelectMany(mission => mission.MissionSettingsList)) rolls.RemoveAllRewards(settings);
        RenewTickets();
        mailbox.PostUnclaimed(TakeUnclaimed(config, config.Milestones));
        State.refreshCountUsed = 0;
        State.passedMissionsCount = 0;
        State.claimedRewardIndices.Clear();
        State.missionsForDisplay.Clear();
        FillMissionsForDisplay();
    }

    /// <summary>Tickets that were left do not carry over.</summary>
    void RenewTickets()
    {
        State.wasTicketsGivenOnce = true;
        State.SetChanged();
        if (GetMissionTicketRemainCount() is > 0 and var left) resources.TrySpend(ticket.Id, left, silently: true);
        resources.Add(ticket, GetMissionTicketsCountPerDay(), isLoot: false);
    }
}
