/*
 * Starts announced events and presents each in a pop-up. The starter looks for a due schedule,
 * starts its next event, and hands the schedule's index and the started config to the window
 * through SetParameters. The window fills its heading, pictures, countdown and rewards from them.
 * Its button closes it and opens whichever event is on, and closing it in any way points the
 * hero's arrow at the pot.
 */
namespace UI;

/// <summary>Announces the Soup Run or Staff Meeting that has just begun, with samples of what it pays.</summary>
public sealed class TemporaryEventsInfoWindow : Window, IBlockingJoystickWindow
{
    [Inject] readonly BossIconsConfig icons = null!;
    [Inject] readonly TemporaryEventsModule schedules = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly RewardsApplier applier = null!;

    readonly RibbonPanel panel;
    readonly Element portraits;
    readonly Text text;
    readonly CountdownView countdown;
    readonly RewardsGridView rewards;

    public TemporaryEventsInfoWindow() => this.With(
        Backdrop(),
        panel = new RibbonPanel("memo", null).Holding(
            countdown = new CountdownView("ends_in"),
            portraits = Row(gap: -10),
            text = Body().Wide(Full),
            rewards = new RewardsGridView(columns: 4, mostRows: 1),
            Button(Tone.Gold, "event_go", letters: Skin.Title).Size(540, 144).Do(go => go.Clicked = Go)));

    public void SetParameters(int scheduleIndex, TemporaryEventConfigBase started)
    {
        // A config of another type than the boss rush gives null here, and gets the supply run's
        // texts, picture and reward source.
        var meeting = started as BossRushTemporaryEventConfig;
        panel.SetHeading(meeting == null ? "soup" : "memo", meeting == null ? "supply_run_title" : "boss_rush_title");
        text.Say(meeting == null ? "supply_run_begins" : "boss_rush_begins");
        // Emptied first, so that a second call does not add to the portraits of the last one.
        portraits.DestroyAllChild();
        if (meeting == null) portraits.Add(Icon("station_soup_icon", 320));
        else portraits.With([.. meeting.BossConfigsWithDelay.Select(entry => Icon(icons.Of(entry.BossConfig), 280))]);
        // Asked anew whenever the countdown reads it; once the schedule has no active time it
        // gives zero.
        countdown.TimeLeft = () => schedules.TryGetActiveTimeLeft(scheduleIndex, out var left) ? left : default;
        var source = meeting == null ? RewardSource.SupplyRun : RewardSource.BossRush;
        rewards.UpdateContents(applier.PickScaledRewards(started.RewardsToShowAtStart, source));
    }

    protected override void OnClose() => TemporaryEventsEnter.PointAt(Scope);

    protected override void Appear()
    {
        sounds.Play("Unlock_Snd");
        this.Faded(0).FadeTo(1, 0.12f);
        panel.Arrive();
    }

    protected override Tween Vanish() => this.FadeTo(0, 0.15f);

    /// <summary>Opens the event that is on now: the announced one may have ended while this window was open.</summary>
    void Go()
    {
        Close();
        TemporaryEventsEnter.ShowWindow(windows, schedules);
    }
}

/// <summary>Starts the schedules whose events are announced, one at a time, as their turn among the pop-ups comes.</summary>
sealed class TemporaryEventsStarter(
    TemporaryEventsModule schedules, SupplyRunFarewell farewell, UiWindowsManager windows, SavesManager saves) : IStartWindow
{
    public WindowType Type => WindowType.TemporaryEventsInfoWindow;
    public PopUpRank Rank => PopUpRank.Owed;

    public bool CanShow => DueSchedule() != null;

    public async Task Show()
    {
        await farewell.Show();
        // Looked up again after the farewell, because the wait may have changed which schedule is
        // due, if any.
        if (DueSchedule() is not { } index) return;
        TemporaryEventConfigBase? started;
        // The saving step ends with this statement, before the window is awaited, so it does not
        // stay open while the player reads.
        using (saves.InOneStep()) started = schedules.StartNextEvent(index);
        if (started != null) await windows.Show<TemporaryEventsInfoWindow>(w => w.SetParameters(index, started)).DisplayTask;
    }

    /// <summary>
    /// The lowest due index wins: with 0 and 2 due it returns 0, and 2 is left for a later turn.
    /// Null, not 0, means none, as 0 is a real schedule. Events that are not announced are passed
    /// over.
    /// </summary>
    int? DueSchedule()
    {
        for (int i = 0; i < schedules.ScheduleCount; i++)
            if (schedules.ShouldEventStart(i) && schedules.TryGetNextAvailableEvent(i, out var next) && next.Config!.IsAnnounced) return i;
        return null;
    }
}
