namespace UI;

/// <summary>The soup pot at the dock. It opens the window of the event that is on, the Soup Run or the Staff Meeting.</summary>
public sealed class TemporaryEventsEnter : OpenFullScreenInteractionPointBase
{
    [Inject] readonly TemporaryEventsModule schedules = null!;

    /// <summary>Points the hero's arrow at the soup pot.</summary>
    public static void PointAt(Scope hub)
    {
        if (hub.Get<Node>().Find<TemporaryEventsEnter>() is { Node: DockStation station }) hub.Get<Player>().SetActiveArrow(true, station);
    }

    /// <summary>Shows the window of the event that is on, or a hint that there is none.</summary>
    public static void ShowWindow(UiWindowsManager windows, TemporaryEventsModule schedules)
    {
        if (schedules.IsOn<SupplyRunTemporaryEventConfig>()) windows.Show<SupplyRunWindow>();
        else if (schedules.IsOn<BossRushTemporaryEventConfig>()) windows.Show<BossRushChooseWindow>();
        else windows.ShowHint("event_resting");
    }

    protected override void Show()
    {
        ShowWindow(ui, schedules);
        Player.SetActiveArrow(false);
    }
}

/// <summary>The sign over the pot: the name of the event that is on, or the time until the next one.</summary>
public sealed class TemporaryEventsSign : Element
{
    [Inject] readonly TemporaryEventsModule schedules = null!;

    readonly CountdownView restTimer;
    readonly Element plate;
    readonly Text name;

    public TemporaryEventsSign() => this.With(
        restTimer = new CountdownView(letters: Skin.Small),
        plate = new Box(Skin.Chip with { FaceAlpha = 0.85f, Radius = 24, LineWidth = 0 }).Pad(new(18, 6, 18, 10)).With(name = Small()));

    TimeSpan RestLeft =>
        schedules.TryGetCooldownTimeLeft(schedules.CurrentScheduleOf<SupplyRunTemporaryEventConfig>(), out var left) ? left : default;

    protected override void Awake()
    {
        RefreshEvery = 0.5f;
        restTimer.TimeLeft = () => RestLeft;
    }

    protected override void Refresh()
    {
        restTimer.Active = RestLeft > TimeSpan.Zero;
        plate.Active = !restTimer.Active;
        string key = schedules.IsOn<BossRushTemporaryEventConfig>() ? "boss_rush_title" : "supply_run_title";
        if (name.Key != key) name.Say(key);
    }
}
