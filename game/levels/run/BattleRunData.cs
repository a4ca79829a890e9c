namespace Levels;

/// <summary>What the stages of one run share: the choice of its entry, and what has come since. The way home begins a fresh one.</summary>
public sealed partial class BattleRunData(BattleModes modes)
{
    public int? currentLevelDataIndex;

    /// <summary>The time left on the run's countdown, if it has one.</summary>
    public TimeSpan timeUntilFinish;
    TimeSpan timeAtStageStart;

    /// <summary>The time that the stages won so far have taken.</summary>
    public TimeSpan totalTime;

    /// <summary>The hero has got the boosters with which the run starts.</summary>
    public bool startBoostersSetup;
    /// <summary>The hero's hit points, from stage to stage; null is full health.</summary>
    public double? health;
    public int revivesCountAds, revivesCountRes, freeRevives;
    public int adsReRollsCount, freeReRollsCount;
    public readonly Dictionary<BuyableBoosterData, int> boughtBoosters = [];

    object? extraData;

    public RunEntry Entry { get; private set; } = new(EpisodeType.EpisodeDefault, null);

    public EpisodeConfig? levelsOrderConfig => Entry.levelsOrderConfig;
    public EpisodeType episodeType => Entry.episodeType;
    public int starsCount => Entry.starsCount;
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

    /// <summary>Takes over what the entry has chosen, before the first stage.</summary>
    public void Begin(RunEntry entry)
    {
        Entry = entry;
        enemyBoostersByTag.Clear();
        forAllEnemyBoosters.Clear();
        foreach (var boosters in entry.enemyBoosters) AddEnemyBoosters(boosters);
        foreach (var booster in entry.forAllEnemyBoosters) AddForAllBooster(booster);
    }

    /// <summary>
    /// Begins the stage of another run again, with all that its entry had chosen and nothing that was won or taken since.
    /// </summary>
    public void BeginAgain(BattleRunData other)
    {
        Begin(other.Entry);
        currentLevelDataIndex = other.currentLevelDataIndex;
        timeUntilFinish = other.timeAtStageStart;
    }

    /// <summary>A scene that was opened without an entry window belongs to the first episode of the story that lists it.</summary>
    public void EnterScene(string sceneName, DefinitionsProvider definitions)
    {
        timeAtStageStart = timeUntilFinish;
        if (Entry is { episodeType: EpisodeType.EpisodeDefault, levelsOrderConfig: null })
            Entry = Entry with { levelsOrderConfig = Find(sceneName, definitions) };
        if (levelsOrderConfig == null) return;
        currentLevelDataIndex ??= levelsOrderConfig.levels.ToList().FindIndex(l => l.sceneName == sceneName);
        if (currentLevelDataIndex < 0) throw new InvalidOperationException($"{levelsOrderConfig} has no level in {sceneName}");
    }

    public bool IsBonusLevel(EpisodeConfig.LevelData? levelData) => levelsOrderConfig != null && levelData is { isBonus: true };

    /// <summary>The one object that a mode keeps with its run.</summary>
    public T? GetExtraData<T>() => extraData is T value ? value : default;
    public void SetExtraData<T>(T value) => extraData = value;

    static EpisodeConfig? Find(string sceneName, DefinitionsProvider definitions) =>
        definitions.Campaign().levelsOrderConfigs.Prepend(definitions.Get<TutorData>().tutorLevels)
            .FirstOrDefault(episode => episode.levels.Any(level => level.sceneName == sceneName));
}
