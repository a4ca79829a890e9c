namespace Meta.DailyRewards;

/// <summary>A gift was claimed, a new day has begun, or a calendar was bought.</summary>
public readonly record struct CalendarChangedEvent;

/// <summary>One gift a day, in order. A day away costs nothing: the next visit goes on where the last one ended.</summary>
public interface ICalendar
{
    int DayCount { get; }

    /// <summary>The day whose gift can be taken now, counted from 1; null if there is none.</summary>
    int? DayToClaim { get; }
    int ClaimedCount { get; }
    bool AllClaimed => ClaimedCount >= DayCount;

    bool WasClaimed(int day);

    /// <summary>The gift of that day, as cells show it.</summary>
    List<IRewardCellData> GiftOf(int day);

    /// <summary>Takes today's gift, if there is one.</summary>
    void Claim();
}
