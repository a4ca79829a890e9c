/*
 * Shows any ICalendar as a grid of day slots. CalendarView builds the slots once and then passes
 * the calendar to each, which reads its own gift, claimed marks and whether it is today's.
 */
namespace UI.DailyRewards;

/// <summary>The days of a calendar, three in a row; the last has a row to itself.</summary>
public sealed class CalendarView : Box
{
    DailySlot[] slots = [];

    public CalendarView() : base(Skin.Well) => this.Wide(Full).Pad(20).Column(gap: 20, align: Center);

    public void Show(ICalendar calendar)
    {
        // Slots are made for the first calendar's DayCount and then kept, so later calls must
        // bring one with as many days.
        if (slots.Length == 0)
        {
            slots = [.. Enumerable.Range(1, calendar.DayCount).Select(day => new DailySlot(day))];
            // Seven days give two rows of three and the seventh alone. At least one day is needed,
            // because the last slot is taken by index.
            this.With([.. slots[..^1].Chunk(3).Select(row => Row(gap: 20).Wide(Full).With(row)), slots[^1]]);
        }
        foreach (var slot in slots) slot.Show(calendar);
    }
}

/// <summary>One day of a calendar. Today's gift pulses until it is taken.</summary>
public sealed class DailySlot : Box
{
    readonly int day;
    readonly ScaleAnimation pulse = new(1.04f, 1, 1) { enableOnEnable = false };
    readonly Rows<IRewardCellData, RewardResourceItemViewWithClaimedIcon> gifts = new();
    readonly Text title;
    bool isToday;

    public DailySlot(int day) : base(Skin.Card)
    {
        this.day = day;
        Add(pulse);
        this.Wide(Full).Pad(new(12, 16, 12, 32)).Column(gap: 10).With(
            title = Label(), new Overflow(gifts.Row(gap: 28), sideways: true).Wide(Full));
    }

    public void Show(ICalendar calendar)
    {
        title.Say("daily_day", day);
        gifts.Show(calendar.GiftOf(day));
        // The cells exist only once the gifts are shown, so the marks come after that.
        foreach (var cell in gifts.Cells) cell.IsClaimed = calendar.WasClaimed(day);
        bool today = calendar.DayToClaim == day;
        // Style and pulse change only when the day becomes or stops being today's, so showing the
        // calendar again does not restart a running pulse.
        if (today == isToday) return;
        isToday = today;
        Style = today ? Skin.Button(Tone.Gold) : Skin.Card;
        if (today) pulse.Setup();
        else pulse.StopAnimate();
    }
}
