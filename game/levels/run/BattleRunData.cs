namespace Levels;

/// <summary>What the stages of one run share. Whoever starts a battle fills it in; the return to the hub begins a fresh one.</summary>
public sealed partial class BattleRunData(BattleModes modes)
{
    public EpisodeConfig? levelsOrderConfig;
    public EpisodeType episodeType;
    /// <summary>The difficulty: 0 for the plain episode.</summary>
    public int starsCount;
    public int? currentLevelDataIndex;
    public MightType mightType;
    public bool shouldDisableEpisodePowerRequirement;
    public string idForAnalytics = "";
    public int? trainIndex;
    /// <summary>In a boss rush: against whom.</summary>
    public string? bossId;

    public FinishScenarioData? finishScenarioData;
    public TimeSpan timeUntilFinish;
    /// <summary>Of the stages won so far.</summary>
    public TimeSpan totalTime;

    /// <summary>The hero has got the boosters with which the run starts.</summary>
    public bool startBoostersSetup;
    /// <summary>The hero's hit points, from stage to stage; null is full health.</summary>
    public double? health;
    public int revivesCountAds, revivesCountRes, freeRevives;
    public int adsReRollsCount, freeReRollsCount;

    object? extraData;

    public BattleMode Mode => modes[episodeType];

    public EpisodeConfig.LevelData? CurrentLevelData => levelsOrderConfig?.levels[currentLevelDataIndex ?? 0];

    /// <summary>Bonus levels do not count: in one, the index is that of the stage to come.</summary>
    public (int Index, int Count) CurrLevelData
    {
        get
        {
            if (levelsOrderConfig is not { } episode || currentLevelDataIndex is not { } index) return (-1, 1);
            int passed = 0;
            for (int i = 0; i < index; i++)
                if (!episode.levels[i].isBonus) passed++;
            return (passed, episode.Stages.Count);
        }
    }

    /// <summary>A scene that was opened without an entry window belongs to the first episode of the story that lists it.</summary>
    public void EnterScene(string sceneName, DefinitionsProvider definitions)
    {
        RememberEntry();
        if (episodeType == EpisodeType.EpisodeDefault)
            levelsOrderConfig ??= definitions.Campaign().levelsOrderConfigs.Prepend(definitions.Get<TutorData>().tutorLevels)
                .FirstOrDefault(episode => episode.levels.Any(l => l.sceneName == sceneName));
        if (levelsOrderConfig == null) return;
        currentLevelDataIndex ??= levelsOrderConfig.levels.ToList().FindIndex(l => l.sceneName == sceneName);
        if (currentLevelDataIndex < 0) throw new InvalidOperationException($"{levelsOrderConfig} has no level in {sceneName}");
    }

    public bool IsBonusLevel(EpisodeConfig.LevelData? levelData) => levelsOrderConfig != null && levelData is { isBonus: true };

    /// <summary>The one object that a mode keeps with its run.</summary>
    public T? GetExtraData<T>() => extraData is T value ? value : default;
    public void SetExtraData<T>(T value) => extraData = value;
}
