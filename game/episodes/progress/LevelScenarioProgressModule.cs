/*
 * Keeps, for each episode id, the best progress and the chests taken. Reads go through Find, which
 * creates no entry, so an unknown or null episode gives 0 or false. Writes go through
 * GetForChange, which flags the state as changed and adds the entry if it is missing.
 */
namespace Meta.StageProgress;

/// <summary>By episode id.</summary>
public sealed class LevelScenarioProgressState : StateBase
{
    public Dictionary<string, LevelScenarioInfo> levelScenarioInfoList { get; set; } = [];
}

public sealed class LevelScenarioInfo
{
    /// <summary>The furthest that any run came, 0 to 1.</summary>
    public float totalMaxProgress { get; set; }

    /// <summary>By stage index.</summary>
    public Dictionary<int, bool> wasClaimed { get; set; } = [];
}

/// <summary>For each episode: how far the player ever came, and which stages' chests were taken. Asking changes nothing.</summary>
public sealed class LevelScenarioProgressModule(LevelScenarioProgressState state, GlobalChestViewSettings chests)
    : MetaModuleBase<LevelScenarioProgressState>(state)
{
    public float GetMaxProgress(EpisodeConfig? episode) => Find(episode)?.totalMaxProgress ?? 0;

    /// <summary>
    /// Only a higher value is written. With a best of 0.5, a run of 0.4 or 0.5 changes nothing, and
    /// neither does the -1 that RunProgress gives outside an episode.
    /// </summary>
    public void TryUpdateMaxProgress(EpisodeConfig episode, float progress)
    {
        if (progress > GetMaxProgress(episode)) GetForChange(episode).totalMaxProgress = progress;
    }

    public bool WasRewardsClaimed(EpisodeConfig? episode, int index) => Find(episode)?.wasClaimed.GetValueOrDefault(index) ?? false;

    public void MarkRewardsWasClaimed(EpisodeConfig episode, int index) => GetForChange(episode).wasClaimed[index] = true;

    public int GetRewardsClaimedCount(EpisodeConfig? episode) => Find(episode)?.wasClaimed.Count(chest => chest.Value) ?? 0;

    /// <summary>
    /// The looks repeat when the stages outnumber them: with 3 looks, stage index 4 gets look 1.
    /// The list must not be empty, nor the index negative.
    /// </summary>
    public ChestViewSettings GetChestViewSettings(bool isSupplyRun, int index)
    {
        var looks = isSupplyRun ? chests.SupplyRunChestViewSettings : chests.DefaultChestViewSettings;
        return looks[index % looks.Count];
    }

    /// <summary>
    /// The index must be one of the episode's stages; a stage without a reward gives an empty list.
    /// </summary>
    public static IReadOnlyList<RewardSetting> GetRewardsForTooltips(int index, EpisodeConfig episode) =>
        episode.Stages[index].levelingReward?.rewards ?? [];

    /// <summary>
    /// Drops the whole entry, so the best progress and the taken chests go together. An unknown id
    /// does not flag a change.
    /// </summary>
    public void ResetProgress(string episodeId)
    {
        if (State.levelScenarioInfoList.Remove(episodeId)) State.SetChanged();
    }

    LevelScenarioInfo? Find(EpisodeConfig? episode) => episode == null ? null : State.levelScenarioInfoList.GetValueOrDefault(episode.id);

    /// <summary>
    /// The flag is raised before the caller writes, so call this only when a write follows.
    /// </summary>
    LevelScenarioInfo GetForChange(EpisodeConfig episode)
    {
        State.SetChanged();
        return Find(episode) ?? (State.levelScenarioInfoList[episode.id] = new());
    }
}
