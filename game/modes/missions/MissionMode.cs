/*
 * Starts daily missions as battles, sweeps them for club members, and reports both drawings and
 * starts to analytics. A battle goes from TryStart through BattleEntry to Begin, which marks the
 * mission as started, and a win reaches OnRunWon, which has the module pay and count it. TrySweep
 * runs the same marking and passing at once, without a battle. The module keeps the started
 * mission between the two steps, so marking must come before passing.
 */
namespace Modes;

/// <summary>A daily mission as a battle against the clock, or as the club's sweep.</summary>
public sealed class MissionMode(
    MissionsModule missions, MissionsConfig config, BattleEntry battles,
    GameResourcesModule resources, MightModule might, VipCardModule club,
    LevelPassStatisticModule wins, GlobalMessageBus bus, IAnalyticsProvider analytics, SavesManager saves, EventBroker events)
    : BattleMode(EpisodeType.Mission, RewardSource.DailyMission)
{
    const string Source = nameof(RewardSource.DailyMission);

    public override bool ShowsBulletTimer => true;

    public override bool ShowsTrack(BattleRunData run) => false;
    public override string Label(BattleRunData run, Level level) => run.Entry.idForAnalytics;
    /// <summary>
    /// Pays for the mission that Begin marked. The module forgets the mark as it pays, so a second
    /// call for the same win pays nothing.
    /// </summary>
    public override void OnRunWon(BattleRunData run) => missions.TryMarkPassedMission();
    public override Task Reopen(UiWindowsManager windows) => windows.Show<MissionHUBWindow>().DisplayTask;

    /// <summary>`paidByAd`: it takes no ticket.</summary>
    public bool TryStart(DisplayedMission mission, bool paidByAd = false) => battles.TryStart(new(Entry(mission))
    {
        Fee = paidByAd ? null : battles.Fee(config.StartPrice, Source),
        OnBegun = () => Begin(mission),
    });

    /// <summary>Passes it without a battle, for a ticket.</summary>
    public bool TrySweep(DisplayedMission mission)
    {
        // Stays open until the method returns, so the spending, the marking and the payment all
        // fall within one step.
        using var step = saves.InOneStep();
        // The ticket is spent last, so a player without the card, or a mission that has left the
        // display, costs nothing.
        if (!club.IsCardActive || !missions.GetMissionsForDisplay().Contains(mission) || !resources.TrySpend(config.StartPrice, Source))
            return false;
        // Read before the mission is passed: TryMarkPassedMission adds these rewards to the
        // resources and then drops their rolls, and the event below must still name the same ones.
        var rewards = missions.GetRewards(mission);
        var levels = mission.Mission.EpisodeConfig.levels;
        // Without this mark the next call would find no started mission and return false, with the
        // ticket already spent.
        missions.MarkStartMission(mission);
        missions.TryMarkPassedMission();
        // The statistics get one win, for the last level, while the bus gets a message for each
        // level. The episode must have at least one level.
        wins.OnLevelWin(levels[^1], starsCount: 0, silence: false, Type);
        foreach (var level in levels) bus.PushMessage(new SwipeEpisodeEvent(0, level.GetSaveName(), Type));
        events.Publish(new RewardsClaimedEvent(rewards, "SwipeMissions"));
        return true;
    }

    /// <summary>Draws new missions if none are on display, and reports them to analytics.</summary>
    public void UpdateDisplay()
    {
        // The limit is checked first, because a display emptied by the last stage would otherwise
        // count as drawn anew and be reported with no missions.
        if (missions.WasMissionLimitReached || !missions.TryUpdateMissionsForDisplay()) return;
        // Popping the method also clears it, so the next drawing does not report this one's cause.
        analytics.TrackEvent("missionUpdated", [.. GetDataForAnalytics(), ("updateMethod", missions.PopUpdatedMethod())]);
    }

    /// <summary>
    /// Turns the chosen grade into the terms of the battle. The id joins episode and grade, so
    /// episode "e7" at Epic becomes "M-e7_Epic", which Label returns too.
    /// </summary>
    RunEntry Entry(DisplayedMission mission) => new(Type, mission.Mission.EpisodeConfig)
    {
        mightType = config.MightType,
        idForAnalytics = "M-" + mission.IdForAnalytics,
        finishScenarioData = mission.Settings.FinishByTimerData,
        leastMight = mission.Settings.LeastMight,
        enemyBoosters = mission.Settings.EnemyBoosters,
    };

    void Begin(DisplayedMission mission)
    {
        analytics.TrackEvent("missionSelected",
            [.. GetDataForAnalytics(), ("choice", mission.IdForAnalytics),
                ("price", "free"), ("refreshCount", missions.GetRefreshCountRemains())]);
        might.IterateLaggingMight(LaggingMightIterateState.AtStartOfMission);
        missions.MarkStartMission(mission);
    }

    /// <summary>
    /// Keys count from 1 in the order of the cards. Rewards "a" and "b" of 3 and 10 for the first
    /// mission give reward1 "a;b;" and quantity1 "3;10;", so the places in both strings match.
    /// </summary>
    IEnumerable<(string, object?)> GetDataForAnalytics()
    {
        foreach (var (index, shown) in missions.GetMissionsForDisplay().Index())
        {
            var rewards = missions.GetRewards(shown);
            yield return ($"mission{index + 1}", shown.IdForAnalytics);
            yield return ($"reward{index + 1}", string.Concat(rewards.Select(reward => reward.Id + ";")));
            yield return ($"quantity{index + 1}", string.Concat(rewards.Select(reward => reward.Count + ";")));
        }
        yield return ("progressBarPoints", missions.GetCurrentStage());
    }
}
