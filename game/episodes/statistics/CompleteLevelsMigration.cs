/*
 * Reads the saved statistics, fills the gaps before the furthest win in the default episodes, and
 * returns them as text again. A temporary LevelPassStatisticModule works on the loaded state, so
 * what it records is in that same object when it is serialized at the end.
 */
namespace Meta.LevelPassStatistic;

/// <summary>Levels could once be skipped. Every one up to the furthest that was won counts as won.</summary>
sealed class CompleteLevelsMigration(StatesSerializer serializer, DefinitionsProvider definitions, EventBroker events, Log log)
    : FirstMigration<LevelPassStatisticState>
{
    public override string Execute(string text)
    {
        var state = serializer.Deserialize<LevelPassStatisticState>(text);
        var wins = new LevelPassStatisticModule(state, events);
        var levels = definitions.SetOf(EpisodeType.EpisodeDefault).levelsOrderConfigs
            .SelectMany((episode, e) => episode.levels.Select((level, s) => (Data: level, Place: $"e-{e + 1} s-{s + 1}"))).ToList();
        // The list runs through the episodes in order, so an index compares levels across
        // episodes. With wins at 0 and 3, furthest is 3, and the loop below records 1 and 2.
        int furthest = Math.Max(0, levels.FindLastIndex(level => wins.WinCount(level.Data, starsCount: 0) > 0));
        log.Info($"CompleteLevelsMigration - max win {levels[furthest].Place}");
        foreach (var (level, place) in levels.Take(furthest + 1).Where(level => wins.WinCount(level.Data, starsCount: 0) == 0))
        {
            log.Info($"CompleteLevelsMigration - set win {level.sceneName} {place}");
            wins.OnLevelWin(level, starsCount: 0, silence: true, EpisodeType.EpisodeDefault);
        }
        return serializer.Serialize(state);
    }
}
