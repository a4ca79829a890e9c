namespace Data.Modes;

/// <summary>The settings of the arena rush. Its difficulties from the second on are its episode's leveling.</summary>
public sealed class ArenaRushConfig : Definition, IDefinitionSingle
{
    public Lock? OpenLock { get; init; }
    [Names(Asset.Text)] public string? OpensKey => OpenLock?.DescLocalizationKey;
    public required GameResource GoldResource { get; init; }

    /// <summary>About what lies on the floor at the first difficulty.</summary>
    public int BaseGoldReward { get; init; } = 10_000;
    public required EpisodeConfig EpisodeConfig { get; init; }
    public TriesCountData[] MaxTriesCountDataList { get; init; } = [];

    /// <summary>Opens the sweeps of all difficulties, the last one included.</summary>
    public Lock? LastDiffculityLock { get; init; }
    public MightType MightType { get; init; }

    /// <summary>The largest count whose lock is open; 0 when none is.</summary>
    public int GetMaxTriesCount(LocksResolver locks)
    {
        int most = 0;
        foreach (var tries in MaxTriesCountDataList)
            if (locks.IsUnlocked(tries.OpenLock)) most = Math.Max(most, tries.MaxTriesCount);
        return most;
    }
}

/// <summary>So many tries a day, once the lock is open.</summary>
public sealed record TriesCountData(Lock? OpenLock, int MaxTriesCount);
