namespace Data.Tasks;

/// <summary>
/// One thing to do, how often, and what claiming it pays. It only describes: a wrapper counts, and the wrapper's owner keeps the count.
/// </summary>
public abstract class TaskBase : Definition, ILocalizableItem
{
    public const int OpenEnded = -1;

    [Names(Asset.Picture)] public string? icon { get; init; }
    public int points { get; init; }

    /// <summary>It can be open-ended in achievements, whose steps are the targets.</summary>
    public int neededCount { get; init; } = OpenEnded;
    public bool keepTrackingProgressAfterCompletion { get; init; }

    /// <summary>Only members of the club may claim it.</summary>
    public bool shouldBeLockedByMonthlyCard { get; init; }
    public ResourceRewardData? Reward { get; init; }
    public ResourceRewardData? Reward2 { get; init; }

    /// <summary>Tasks that differ only in their target share a text, which gets the target as {0}.</summary>
    public string? title { get; init; }

    [Names(Asset.Text)] public string TitleLocalizationKey => title ?? Id + "_title";
    public string DescLocalizationKey => Id + "_desc";
    public bool IgnoreDesc => true;

    /// <summary>How much of the stored count makes 1 towards the target.</summary>
    public virtual int StoredPerCount => 1;

    /// <summary>For the Check of a list without steps, where a task without a target would be claimable at once.</summary>
    public static void CheckTargets(IEnumerable<TaskBase> tasks, Action<string> fault)
    {
        foreach (var task in tasks.Where(task => task.neededCount < 1)) fault($"{task} has no target");
    }

    public int CountOf(int stored) => stored / StoredPerCount;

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
