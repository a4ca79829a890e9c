namespace UI.DailyRewards;

/// <summary>The event that has the later calendars as its pages. Its feature adds it to the hub.</summary>
public interface ICalendarHost
{
    /// <summary>Until the event ends.</summary>
    TimeSpan TimeLeft { get; }

    Element MakeTabs();
}

/// <summary>A calendar as a page of the second week's event. All pages have one size.</summary>
public abstract class CalendarWindowForOldies : PanelWindow
{
    public const float FrameWidth = 1020, FrameHeight = 1640;

    [Inject] readonly IReadOnlyList<ICalendarHost> hosts = null!;

    protected readonly Text descText = Label().Wide(Full).Colored(Skin.Highlight);
    readonly CountdownView timer = new("ends_in");
    readonly CalendarView days = new();
    readonly Button claimButton = Button(Tone.Green, "claim", letters: Skin.Title).Size(520, 128);
    readonly Element body;

    protected CalendarWindowForOldies(string titleKey, Element? header) =>
        body = Frame(titleKey, FrameWidth).High(FrameHeight).Column(gap: 20).With(
        timer,
        header,
        days.High(Full),
        Footer = Stack().Size(Full, 128).With(descText, claimButton));

    /// <summary>Below the days: it holds one thing at a time.</summary>
    protected Element Footer { get; }
    protected abstract ICalendar Calendar { get; }

    /// <summary>What is said in place of "More tomorrow!" on the event's last day.</summary>
    protected abstract string LastDayKey { get; }

    /// <summary>The event ends together with a day, so its last 24 hours are its last day.</summary>
    bool IsLastDay => hosts is [var host, ..] && host.TimeLeft <= TimeSpan.FromDays(1);

    protected override void Awake()
    {
        claimButton.Clicked = Calendar.Claim;
        timer.Active = hosts.Count > 0;
        if (hosts is [var host, ..])
        {
            timer.TimeLeft = () => host.TimeLeft;
            body.Add(host.MakeTabs());
        }
        Listen<CalendarChangedEvent>(_ => RefreshSoon());
    }

    protected override void HandleEnterKey() => Calendar.Claim();

    protected override void Refresh()
    {
        days.Show(Calendar);
        claimButton.Active = Calendar.DayToClaim != null;
        descText.Active = !claimButton.Active;
        string textKey = Calendar.AllClaimed ? "daily_all_claimed" : IsLastDay ? LastDayKey : "daily_tomorrow";
        descText.Say(textKey, Calendar.ClaimedCount, Calendar.DayCount);
    }
}

/// <summary>Closing it takes today's gift, too; turning to another page does not.</summary>
public sealed class DailyRewardsWindowForOldies() : CalendarWindowForOldies("daily_oldies_title", header: null)
{
    [Inject] readonly DailyRewardsModule module = null!;

    protected override ICalendar Calendar => module.OldiesCalendar;
    protected override string LastDayKey => "daily_last_day";

    protected override void OnClose()
    {
        if (!IsReplaced) Calendar.Claim();
    }
}

public sealed class ThreeDaysOfferWindowForOldies : CalendarWindowForOldies
{
    [Inject] readonly ThreeDaysOfferModule module = null!;
    [Inject] readonly GlobalThreeDaysOfferConfig config = null!;

    readonly ByRealShopElement purchaseButton = new(Tone.Gold);
    readonly Picture light;

    public ThreeDaysOfferWindowForOldies() : this(Icon("rays", 620).Tinted(Skin.Highlight).Faded(0.5f)) { }

    ThreeDaysOfferWindowForOldies(Picture light)
        : base("three_days_title", Column(gap: 12).Wide(Full)
            .With(Stack().Size(270).With(light, Icon("shop_crate", 270)), Body("three_days_text").Wide(Full)))
    {
        this.light = light;
        Footer.With(purchaseButton.Size(520, 128));
    }

    protected override ICalendar Calendar => module;
    protected override string LastDayKey => "daily_rest_by_post";

    protected override void Awake()
    {
        base.Awake();
        purchaseButton.Setup(config.ShopData);
        light.Spin(8);
    }

    protected override void Refresh()
    {
        base.Refresh();
        purchaseButton.Active = !module.WasPurchased;
        descText.Active &= module.WasPurchased;
        light.Active = !descText.Active;
    }
}
