using Data.Episodes;
using Data.GameResources;
using Data.Locks;
using Meta.Locks;
using Meta.Might;

namespace Data.Modes;

/// <summary>So many tries a day, once the lock is open.</summary>
public sealed record TriesCountData(Lock? OpenLock, int MaxTriesCount);

/// <summary>The settings of the arena rush.</summary>
public sealed class ArenaRushConfig : Definition, IDefinitionSingle
{
    public GameResource? GoldResource { get; init; }
    public int BaseGoldReward { get; init; } = 10_000;
    public EpisodeConfig? EpisodeConfig { get; init; }
    public TriesCountData[] MaxTriesCountDataList { get; init; } = [];
    /// <summary>Opens the sweeps of the last difficulty.</summary>
    public Lock? LastDiffculityLock { get; init; }
    public MightType MightType { get; init; }

    /// <summary>The most of those that are open; 0 when none is.</summary>
    public int GetMaxTriesCount(LocksResolver locks) => MaxTriesCountDataList.Where(t => locks.IsUnlocked(t.OpenLock)).Max(t => (int?)t.MaxTriesCount) ?? 0;
}
