using Data.GameResources;

namespace Data.Tasks;

/// <summary>
/// One thing to do, how often, and what claiming it pays. It only describes: a wrapper counts, and the list that owns it keeps the count
/// under the task's id.
/// </summary>
public abstract class TaskBase : Definition, ILocalizableItem
{
    public const int OpenEnded = -1;

    [Names(Asset.Picture)] public string? icon { get; init; }
    public int points { get; init; }

    /// <summary>Open-ended in achievements, whose steps are the targets.</summary>
    public int neededCount { get; init; } = OpenEnded;
    public bool keepTrackingProgressAfterCompletion { get; init; }

    /// <summary>Only members of the club may claim it.</summary>
    public bool shouldBeLockedByMonthlyCard { get; init; }
    public ResourceRewardData? Reward { get; init; }
    public ResourceRewardData? Reward2 { get; init; }

    /// <summary>Tasks that differ only in their target share a text, which gets the target as {0}.</summary>
    [Names(Asset.Text)] public string? title { get; init; }

    public string TitleLocalizationKey => title ?? Id + "_title";
    public string DescLocalizationKey => Id + "_desc";
    public bool IgnoreDesc => true;

    /// <summary>What a stored count is worth in the units of the target.</summary>
    public virtual int CountOf(int stored) => stored;

    public IEnumerable<ResourceRewardData> GetRewards() => new[] { Reward, Reward2 }.OfType<ResourceRewardData>();
}

/// <summary>The tasks of one day or phase of an event.</summary>
public sealed class DayTasks
{
    public required IReadOnlyList<TaskBase> Tasks { get; init; }
}

/// <summary>What is saved of one day or phase.</summary>
public sealed class DayEventQuestProgress
{
    public bool wasShown { get; set; }
    public Dictionary<string, int> progresses { get; set; } = [];
}
