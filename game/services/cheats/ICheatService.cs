namespace Cheats;

/// <summary>Shortcuts for testers. Those that need a fight do nothing at the dock.</summary>
public interface ICheatService
{
    /// <summary>All resources but items and chests.</summary>
    IReadOnlyList<string> GameResIds { get; }
    IReadOnlyList<string> ItemsIds { get; }
    IReadOnlyList<EpisodeConfig.LevelData> Levels { get; }
    IReadOnlyList<string> Weapons { get; }
    bool SaveEnabled { get; set; }

    void LevelUp();
    void KillSelf();

    /// <summary>Below 0 it hurts.</summary>
    void HealOrDamageSelf(int count);
    void KillAllEnemies();

    /// <summary>Starts all, and wins those up to `maxEpisodeNumber`, or all if that is not above 0. Then it loads the dock.</summary>
    void UnlockAllEpisodes(int starsCount, bool includeBosses, int maxEpisodeNumber);
    void UnlockTrainEpisodes(int maxTrainNumber);
    void UnlockArenaLevels(int maxArenaLevel);
    void GiveRes(string name, int count, Grade grade);
    void LoadScene(string name);
    void CompleteLevel();
    void ChangeLeaderboardPoints(int count, string lbType);
}

// Published by the cheats above, so that each mode marks its own progress as passed.
public readonly record struct EpisodeUnlockedByCheat(EpisodeConfig Episode, int StarsCount);
public readonly record struct TrainUnlockedByCheat(int MaxTrainNumber);
public readonly record struct ArenaUnlockedByCheat(int MaxArenaLevel);

/// <summary>Takes the place of CheatService in a player's game, and throws at every call.</summary>
public sealed class CheatServiceMock : ICheatService
{
    public IReadOnlyList<string> GameResIds => throw Refusal;
    public IReadOnlyList<string> ItemsIds => throw Refusal;
    public IReadOnlyList<EpisodeConfig.LevelData> Levels => throw Refusal;
    public IReadOnlyList<string> Weapons => throw Refusal;
    public bool SaveEnabled { get => throw Refusal; set => throw Refusal; }

    static NotImplementedException Refusal => new("cheats need --dev");

    public void LevelUp() => throw Refusal;
    public void KillSelf() => throw Refusal;
    public void HealOrDamageSelf(int count) => throw Refusal;
    public void KillAllEnemies() => throw Refusal;
    public void UnlockAllEpisodes(int starsCount, bool includeBosses, int maxEpisodeNumber) => throw Refusal;
    public void UnlockTrainEpisodes(int maxTrainNumber) => throw Refusal;
    public void UnlockArenaLevels(int maxArenaLevel) => throw Refusal;
    public void GiveRes(string name, int count, Grade grade) => throw Refusal;
    public void LoadScene(string name) => throw Refusal;
    public void CompleteLevel() => throw Refusal;
    public void ChangeLeaderboardPoints(int count, string lbType) => throw Refusal;
}
