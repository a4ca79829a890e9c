namespace Data.BossRush;

public enum BossType { SpiderBoss = 0, ChatBot = 1, Turrett = 2, PharmaGigant = 3, Liberator = 4 }

/// <summary>A boss of the Staff Meeting: the fight, and what a score in it pays.</summary>
public sealed class BossConfig : Definition, IWithRewards
{
    public Grade Grade { get; init; }
    public required EpisodeConfig EpisodeConfig { get; init; }
    public BossType BossType { get; init; }
    public required IReadOnlyList<ProgressReward> ProgressRewards { get; init; }
    public IReadOnlyList<BossRushProperty> BossRushProperties { get; init; } = [];
    /// <summary>Difficulties count from 1.</summary>
    public required IReadOnlyList<Difficulty> DifficultySettings { get; init; }
    public float BossMultiplierForProgress { get; init; } = 1;

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => ProgressReward.Settings(ProgressRewards);

    /// <summary>The score for taking that percentage of the boss's health.</summary>
    public int Score(int percent, int difficulty) =>
        (int)(percent * (double)DifficultySettings[difficulty - 1].MultiplierForProgress * BossMultiplierForProgress);

    protected override void Check(Action<string> fault)
    {
        ProgressReward.Check(ProgressRewards, fault);
        if (DifficultySettings.Count == 0) fault("it needs a difficulty");
    }
}

public sealed class Difficulty : Definition
{
    public float MultiplierForProgress { get; init; } = 1;
    public IReadOnlyList<Leveling.EnemyBooster> EnemyBoosters { get; init; } = [];
    public IReadOnlyList<BoosterEffectData> PlayerBoosters { get; init; } = [];
}

/// <summary>A point on the agenda: something that is different in this fight.</summary>
public sealed class BossRushProperty : Definition
{
    public IReadOnlyList<Leveling.EnemyBooster> EnemyBoosters { get; init; } = [];
    public IReadOnlyList<BoosterEffectData> PlayerBoosters { get; init; } = [];
    [Names(Asset.Picture)] public required string AbilityIcon { get; init; }

    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";
}

/// <summary>The picture that the windows show for each type.</summary>
public sealed class BossIconsConfig : Definition, IDefinitionSingle
{
    public required IReadOnlyList<BossIcon> icons { get; init; }

    public string Of(BossConfig boss) => icons.FirstOrDefault(entry => entry.bossType == boss.BossType)?.icon ?? "skull";
}

public sealed class BossIcon
{
    public BossType bossType { get; init; }
    [Names(Asset.Picture)] public required string icon { get; init; }
}
