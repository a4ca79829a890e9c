namespace Meta.StageProgress;

/// <summary>The progress module as one battle scene sees it: where the run stands in its episode, and which chest is due.</summary>
public sealed class RunProgress(LevelScenarioProgressModule module, BattleRunData run, Level level)
{
    bool? hasChests;

    ILevelScenario Scenario => level.LevelScenario;
    EpisodeConfig? Episode => run.levelsOrderConfig;
    bool IsBonus => run.IsBonusLevel(run.CurrentLevelData);

    /// <summary>The set whose entries are the run's stages. One that is played among other levels is a single stage, like them.</summary>
    public SetScenario? WholeRunSet => Episode is { levels.Count: > 1 } ? null : Scenario as SetScenario;

    /// <summary>The stage is a set of several rounds, and the present one is not the last.</summary>
    public bool HasMoreRounds => WholeRunSet == null && Scenario is SetScenario { IsAtLastEntry: false };

    /// <summary>The HUD shows the track, with its chests.</summary>
    public bool ShowsTrack => Scenario.UpdateProgressBar;

    /// <summary>The track comes back when the last boss has gone. With a countdown it was never there.</summary>
    public bool ShowsTrackAfterBoss =>
        run.Mode.ShowsTrackAfterBoss && (Scenario is not BossLevelScenario || run.Entry.finishScenarioData == null);

    public StageTrack Track
    {
        get
        {
            var (passed, count, stageProgress) = GetLevelData();
            return new(passed, count, stageProgress, GetMaxProgress(), IsSet: WholeRunSet != null, HasChests);
        }
    }

    bool HasChests => hasChests ??= Enumerable.Range(0, GetLevelData().Count).Any(stage => GetRewardsToClaim(stage) != null);

    /// <summary>The stage is cleared, and its chest about to be shown or on the screen: the way out waits for that.</summary>
    public bool IsChestComing { get; set; }

    /// <summary>Calls `listener` with each stage that is cleared, also within a set.</summary>
    public void OnStageCleared(Action listener)
    {
        if (WholeRunSet is { } set) set.OnLocalFinished += listener;
        else Scenario.OnFinished += listener;
    }

    public void TryUpdateMaxProgress()
    {
        if (Episode != null) module.TryUpdateMaxProgress(Episode, GetTotalProgress());
    }

    /// <summary>Over all stages, 0 to 1; -1 outside an episode.</summary>
    public float GetTotalProgress()
    {
        if (WholeRunSet != null) return Scenario.ProgressData.Progress;
        var (index, count) = run.CurrLevelData;
        if (IsBonus) return (float)index / count;
        return index < 0 || index > count ? -1 : (Math.Min(index, count - 1) + Scenario.ProgressData.Progress) / count;
    }

    /// <summary>
    /// How many stages were played in this scene, with fractions. An endless one counts for none: only time has passed there.
    /// </summary>
    public float StagesPlayed => Scenario switch
    {
        SetScenario set when set == WholeRunSet => set.CurrentIndex,
        EndlessBattleLevelScenario => 0,
        var other => other.ProgressData.Progress,
    };

    public float GetMaxProgress() => module.GetMaxProgress(Episode);

    (int Passed, int Count, float Progress) GetLevelData()
    {
        if (WholeRunSet is { } set) return (Math.Max(0, set.CurrentIndex), ((LevelDataSet)level.Data).LevelDataCollection.Length, 0);
        var (index, count) = run.Mode.StageOf(run);
        return (index, count, IsBonus ? 0 : Scenario.ProgressData.Progress);
    }

    /// <summary>Below 0 where no stage is played: outside an episode, and in a bonus level.</summary>
    public int GetCurrentStageIndex() => WholeRunSet?.CurrentIndex ?? (IsBonus ? -1 : run.Mode.StageOf(run).Index);

    public bool CanClaimRewards(int index) => !WasRewardsClaimed(index) && GetRewardsToClaim(index) != null;

    /// <summary>What the chest of that stage holds, if it has one. Its owner is the run's episode.</summary>
    public IReadOnlyList<RewardSetting>? GetRewardsToClaim(int index) => Episode == null ? null : WholeRunSet != null
        ? ((LevelDataSet)level.Data).LevelDataCollection.ElementAtOrDefault(index)?.LevelingReward?.rewards
        : Episode.Stages.ElementAtOrDefault(index)?.levelingReward?.rewards;

    public bool WasRewardsClaimed(int index) => module.WasRewardsClaimed(Episode, index);

    public void MarkRewardsWasClaimed(int index)
    {
        if (Episode != null && index >= 0) module.MarkRewardsWasClaimed(Episode, index);
    }

    public ChestViewSettings GetChestViewSettings(int index) => module.GetChestViewSettings(WholeRunSet != null, index);
}

/// <summary>What a stage track shows: the stages passed, their number, the way through the present one, and the best run so far.</summary>
/// <param name="IsSet">The stages are a set's, shown one half at a time.</param>
/// <param name="HasChests">Without them its marks are the stages' numbers.</param>
public readonly record struct StageTrack(int Passed, int Count, float StageProgress, float Best, bool IsSet, bool HasChests);
