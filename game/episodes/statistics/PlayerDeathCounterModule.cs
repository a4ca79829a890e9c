/*
 * Counts defeats under each level's save name and adds them up on request, for one episode or for
 * all. Nothing is stored by episode, so its sum follows the levels its definition lists now.
 */
namespace Meta.PlayerDeathModule;

/// <summary>Defeats by the save name of the level.</summary>
public sealed class PlayerDeathCounterState : IState
{
    public Dictionary<string, int> DeathsByLevel { get; set; } = [];
}

/// <summary>How often a run ended in defeat on each level.</summary>
public sealed class PlayerDeathCounterModule(PlayerDeathCounterState state, DefinitionsProvider definitions)
    : MetaModuleBase<PlayerDeathCounterState>(state)
{
    public void IncrementDeathCountOnLevel(EpisodeConfig.LevelData levelData) =>
        State.DeathsByLevel[levelData.GetSaveName()] = GetDeathCountOnLevel(levelData.GetSaveName()) + 1;

    public int GetDeathCountOnLevel(string saveName) => State.DeathsByLevel.GetValueOrDefault(saveName);

    public int GetAllDeathsCount() => State.DeathsByLevel.Values.Sum();

    /// <summary>
    /// Levels with 2 and 1 defeats give 3. Once any defeat is stored, `Single` throws unless
    /// exactly one episode has the id.
    /// </summary>
    public int GetDeathCountOnEpisode(string episodeId) => State.DeathsByLevel.Count == 0
        ? 0
        : definitions.GetAllOf<EpisodeConfig>()
            .Single(e => e.id == episodeId).levels.Sum(level => GetDeathCountOnLevel(level.GetSaveName()));
}
