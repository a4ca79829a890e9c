namespace Meta.LevelPassStatistic;

/// <summary>`LevelName` is the level's save name, `CountPassed` its wins at these stars, this one included.</summary>
public readonly record struct LevelPassedEvent(string LevelName, int CountPassed, int StarsCount, EpisodeType EpisodeType);

/// <summary>Wins by save name; those with stars under "name#stars".</summary>
public sealed class LevelPassStatisticState : IState, IWithVersionState
{
    public int Version => 1;
    public Dictionary<string, int> Data { get; set; } = [];
}

/// <summary>How often each level was won, for each difficulty apart.</summary>
public sealed class LevelPassStatisticModule(LevelPassStatisticState state, EventBroker events)
    : MetaModuleBase<LevelPassStatisticState>(state)
{
    /// <summary>The kind of battle that was started last since the game was opened.</summary>
    public EpisodeType PrevEpisodeType { get; set; } = EpisodeType.None;

    public void OnLevelWin(EpisodeConfig.LevelData levelData, int starsCount, bool silence, EpisodeType episodeType) =>
        OnLevelWin(levelData.GetSaveName(), starsCount, silence, episodeType);

    public void OnLevelWin(string saveName, int starsCount, bool silence, EpisodeType episodeType)
    {
        int wins = State.Data[Key(saveName, starsCount)] = WinCount(saveName, starsCount) + 1;
        if (!silence) events.Publish(new LevelPassedEvent(saveName, wins, starsCount, episodeType));
    }

    public int WinCount(EpisodeConfig.LevelData levelData, int starsCount) => WinCount(levelData.GetSaveName(), starsCount);
    public int WinCount(string saveName, int starsCount) => State.Data.GetValueOrDefault(Key(saveName, starsCount));

    static string Key(string saveName, int starsCount) => starsCount > 0 ? $"{saveName}#{starsCount}" : saveName;
}
