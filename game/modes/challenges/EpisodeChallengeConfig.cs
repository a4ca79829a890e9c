using System.Collections.Concurrent;

namespace Data.Episodes;

/// <summary>The rule by which every campaign episode gets its three harder difficulties, except those that it lists itself.</summary>
public sealed class EpisodeChallengeConfig : Definition, IDefinitionSingle
{
    public const int DifficultySetSize = 3;

    public Lock? OpenLock { get; init; }
    [Names(Asset.Text)] public string? OpensKey => OpenLock?.DescLocalizationKey;

    /// <summary>For one, two and three stars.</summary>
    public required IReadOnlyList<Star> Stars { get; init; }

    /// <summary>An episode that asks for less counts as asking for this.</summary>
    public required int LeastMight { get; init; }

    /// <summary>If the might is multiplied by x, the foes' health and damage are multiplied by x to the power of these.</summary>
    public required double HealthExponent { get; init; }
    public required double DamageExponent { get; init; }

    readonly ConcurrentDictionary<(EpisodeConfig, int), Leveling> derivedLevelings = [];

    /// <summary>The might for which the foes are made.</summary>
    public int MightFor(EpisodeConfig episode, int stars)
    {
        int baseMight = Math.Max(LeastMight, episode.powerRequirement?.requiredPower ?? 0);
        if (FindOwnLeveling(episode, stars) is { } own) return Math.Max(baseMight, own.leastMight);
        return baseMight + (stars > 0 ? Stars[stars - 1].ExtraMight : 0);
    }

    public Leveling LevelingOf(EpisodeConfig episode, int stars) =>
        FindOwnLeveling(episode, stars)
        ?? derivedLevelings.GetOrAdd((episode, stars), static (key, config) => config.Derive(key.Item1, key.Item2), this);

    /// <summary>An episode's own list has the hardest first: three stars, two, one.</summary>
    static Leveling? FindOwnLeveling(EpisodeConfig episode, int stars) =>
        stars > 0 ? episode.leveling.ElementAtOrDefault(DifficultySetSize - stars) : null;

    /// <summary>A difficulty that the episode does not list itself. It opens with the win at one star less.</summary>
    Leveling Derive(EpisodeConfig episode, int stars)
    {
        double ratio = MightFor(episode, stars) / (double)MightFor(episode, 0);
        return new()
        {
            condition = new ByLvlLockCondition { lvlName = episode.levels[^1].GetSaveName(), starsCount = stars - 1 },
            reward = Stars[stars - 1].Reward,
            enemyBoosters = [new()
            {
                Tag = EnemyTag.All, Boosters = [Raise(ParamType.MaxHealth, HealthExponent), Raise(ParamType.Damage, DamageExponent)],
            }],
        };

        ParamModificatorBoosterData Raise(ParamType type, double exponent) =>
            new() { parameterType = type, modificationType = ModificatorType.Pct, value = Math.Pow(ratio, exponent) - 1 };
    }

    protected override void Check(Action<string> fault)
    {
        if (Stars.Count != DifficultySetSize) fault($"there are {DifficultySetSize} stars");
    }

    public sealed record Star(int ExtraMight, LevelingReward Reward);
}

/// <summary>What an episode's difficulty pays. Its rolls are kept under its own name, as episodes share the settings.</summary>
public sealed record ChallengeChest(EpisodeConfig Episode, int Stars, EpisodeChallengeConfig Config) : IWithRewards
{
    public string SOId => $"{Episode.Id}_Challenge{Stars}";
    public IReadOnlyList<IRewardSetting> Rewards => Config.LevelingOf(Episode, Stars).reward?.rewards ?? [];
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [Rewards];
}
