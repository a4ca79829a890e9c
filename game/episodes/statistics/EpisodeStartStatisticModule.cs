/*
 * Counts starts per episode id and carries older records over when the module is built. The
 * constructor turns a record by number, or a recorded win, into one start by id and then empties
 * the old dictionary. Later starts go only to the new one.
 */
namespace Meta.EpisodeStartStatistic;

/// <summary>Starts by episode id.</summary>
public sealed class EpisodeStartStatisticState : StateBase
{
    /// <summary>The older form, by episode number; only ever emptied.</summary>
    public Dictionary<int, int> startData { get; set; } = [];
    public Dictionary<string, int> newStartData { get; set; } = [];
}

/// <summary>How often each episode was started.</summary>
public sealed class EpisodeStartStatisticModule : MetaModuleBase<EpisodeStartStatisticState>
{
    public EpisodeStartStatisticModule(
        EpisodeStartStatisticState state, LevelPassStatisticModule wins, DefinitionsProvider definitions) : base(state)
    {
        foreach (var episode in definitions.NumberedEpisodes())
        {
            // Zero stars reads the plain save name, so wins stored under "name#2" do not count
            // here.
            bool wasStarted = State.startData.ContainsKey(episode.episodeNumber) || wins.WinCount(episode.levels[0], 0) > 0;
            // The zero check keeps a count of 5 at 5 when the module is built again.
            if (wasStarted && GetEpisodeStartedCount(episode.id) == 0) OnEpisodeStarted(episode.id);
        }
        if (State.startData.Count == 0) return;
        State.startData.Clear();
        State.SetChanged();
    }

    public void OnEpisodeStarted(string episodeId)
    {
        State.newStartData[episodeId] = GetEpisodeStartedCount(episodeId) + 1;
        State.SetChanged();
    }

    public int GetEpisodeStartedCount(string episodeId) => State.newStartData.GetValueOrDefault(episodeId);
}
