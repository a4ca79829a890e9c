namespace Meta.DailyRewards;

/// <summary>A day was claimed, a new one can be, or a calendar was bought.</summary>
public readonly record struct CalendarChangedEvent;

/// <summary>One gift a day, in order. A day away costs nothing: the next visit goes on where the last one ended.</summary>
public interface ICalendar
{
    int DayCount { get; }

    /// <summary>Counted from 1; null when there is none today.</summary>
    int? DayToClaim { get; }
    int ClaimedCount { get; }
    bool AllClaimed => ClaimedCount >= DayCount;

    bool WasClaimed(int day);

    /// <summary>As it is shown.</summary>
    List<IRewardCellData> GiftOf(int day);

    /// <summary>Takes today's gift, if there is one.</summary>
    void Claim();
}
