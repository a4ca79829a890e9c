namespace Data.Patrol;

/// <summary>Tram 9 keeps going round without the player: what it brings, and for how long.</summary>
public sealed class PatrolConfig : Definition, IDefinitionSingle, IWithRewards
{
    public SerializedTime PatrolTimeLimit { get; init; } = 86_400;
    /// <summary>The time that a quick patrol pays at once.</summary>
    public SerializedTime QuickPatrolTime { get; init; } = 10_800;
    public PriceData? QuickPatrolPrice { get; init; }
    public int QuickPatrolsForFuel { get; init; } = 3;
    public int QuickPatrolsForAds { get; init; } = 1;
    /// <summary>No notification is sent from SilenceStartHour to EndSilenceHour.</summary>
    public int SilenceStartHour { get; init; } = 19;
    public int EndSilenceHour { get; init; } = 16;
    /// <summary>From then on it counts as worth claiming.</summary>
    public SerializedTime MinimalTimeToShowPoi { get; init; } = 18_000;
    public IReadOnlyList<PatrolReward> Rewards { get; init; } = [];

    public int SilenceIntervalHours => EndSilenceHour - SilenceStartHour + (EndSilenceHour < SilenceStartHour ? 24 : 0);
    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [Rewards];
    public bool HidesRewards => Rewards.All(entry => entry.placeholderIcon != null || !RewardsAudit.MayDiffer(entry));

    /// <summary>The same moment, or the end of the silence that it falls into.</summary>
    public DateTime AfterSilence(DateTime time)
    {
        int silentFor = (time.Hour - SilenceStartHour + 24) % 24;
        return silentFor < SilenceIntervalHours ? time.Date.AddHours(time.Hour + SilenceIntervalHours - silentFor) : time;
    }
}

/// <summary>A reward that grows by whole steps of time.</summary>
public sealed class PatrolReward : RewardSetting
{
    public SerializedTime timeForOneIteration { get; init; }
    public int countPerIteration { get; init; } = 1;
    /// <summary>For a reward that stays a surprise until it is claimed: the picture and the text that stand for it.</summary>
    [Names(Asset.Picture)] public string? placeholderIcon { get; init; }
    public TooltipTextData? tooltipData { get; init; }
    /// <summary>Behind that picture.</summary>
    [Names(Asset.Picture)] public string? backgroundSprite { get; init; }
    public uint? backgroundColor { get; init; }

    public bool IsValid => timeForOneIteration >= 1 && countPerIteration >= 1 && sets.Any(set => set.IsValid);

    /// <summary>`bonusPercent` 0.2: a fifth more.</summary>
    public int GetRewardCount(int patrolTimeSec, float bonusPercent) =>
        IsValid ? (int)((1 + bonusPercent) * (patrolTimeSec / timeForOneIteration.Seconds * countPerIteration)) : 0;
}
