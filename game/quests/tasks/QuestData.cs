namespace Meta.Tasks;

/// <summary>
/// Some quest or achievement has reached its target. It may come with every kill, so listeners should do no more than note it.
/// </summary>
public readonly record struct QuestOrAchievementCompletedEvent;

/// <summary>
/// `diff`: the quest points that the claim earned. Only the daily, weekly and season lists hand theirs on to the quest pass.
/// </summary>
public readonly record struct QuestOrAchievementClaimedEvent(int diff = 0, bool shouldAddedToQBP = false);

/// <summary>A list has changed in another way that badges may show.</summary>
public readonly record struct QuestOrAchievementUpdatedEvent;

/// <summary>A quest or an achievement as a row shows it.</summary>
public interface IProgressableData
{
    const int NoCount = -1;

    string Id { get; }
    string TitleLocalizationKey { get; }
    string? TaskIcon { get; }

    /// <summary>Null: the row shows the icon of its list's points.</summary>
    string? RewardIcon { get; }

    /// <summary>The number beside the icon, or NoCount.</summary>
    int RewardCount { get; }
    (int Current, int Needed) Progress { get; }

    /// <summary>The steps of an achievement; a quest has none.</summary>
    (int Claimed, int All) Steps { get; }
    bool IsClaimed { get; }
    bool IsCompleted { get; }
    Action? OnClaim { get; set; }

    /// <summary>In the amounts that a claim gives.</summary>
    IReadOnlyList<IRewardCellData> Rewards { get; }
    bool ShouldBeLockedByMonthlyCard { get; }

    /// <summary>First come the rows that can be claimed, then those begun, those not begun, and last the claimed ones.</summary>
    static int CompareProgressableByCompletion(IProgressableData x, IProgressableData y) => Rank(x).CompareTo(Rank(y));

    /// <summary>Rows of one rank keep their order, so that a list does not shuffle itself at each claim.</summary>
    static List<IProgressableData> Sorted(IEnumerable<IProgressableData> rows) =>
        [.. rows.Order(Comparer<IProgressableData>.Create(CompareProgressableByCompletion))];

    private static int Rank(IProgressableData row) => row switch
    {
        { IsCompleted: true } => row.IsClaimed ? 1 : -2,
        _ => row.Progress.Current != 0 ? -1 : 0,
    };
}

/// <summary>A snapshot: lists make new ones whenever a window asks.</summary>
public sealed record QuestData(
    string Id, string TitleLocalizationKey, int RewardCount, (int Current, int Needed) Progress, bool IsClaimed,
    IReadOnlyList<IRewardCellData> Rewards, bool ShouldBeLockedByMonthlyCard) : IProgressableData
{
    public string? TaskIcon { get; init; }
    public string? RewardIcon { get; init; }
    public (int Claimed, int All) Steps { get; init; }
    public Action? OnClaim { get; set; }
    public bool IsCompleted => Progress.Current >= Progress.Needed;
}
