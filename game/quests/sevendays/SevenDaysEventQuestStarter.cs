namespace UI.Quests;

/// <summary>
/// The way into a run. Its window comes up by itself once, and that starts it; a player who is quicker starts it by the button.
/// </summary>
public sealed class SevenDaysEventQuestStarter(
    SevenDaysEventQuestModule module, DailyRewardsModule calendar, ThreeDaysOfferModule offer, UiWindowsManager windows, Scope hub)
    : IStartWindow
{
    public WindowType Type => WindowType.SevenDaysEventWindow;
    public PopUpRank Rank => PopUpRank.News;
    public bool CanShow => module.CanStart;
    public bool ShouldShowPoiForAllEvents =>
        module.CanStart || module.ShouldShowPoi || !module.IsStartEvent && (calendar.ShouldShowPoi || offer.ShouldShowPoi);

    bool IsAnyPageOpen => windows.IsActive<SevenDaysEventQuestWindowForOldies>() || windows.IsActive<DailyRewardsWindowForOldies>()
        || windows.IsActive<ThreeDaysOfferWindowForOldies>();

    /// <summary>Done when no page is open any more: a tab closes its window, too, but only to open another page.</summary>
    public async Task Show()
    {
        await ShowSevenDaysWindow().DisplayTask;
        await hub.Until(() => !IsAnyPageOpen);
    }

    public Window ShowSevenDaysWindow()
    {
        module.TryInitEvent();
        if (module.IsStartEvent) return windows.Show<SevenDaysEventQuestWindow>();
        if (module.ShouldShowPoi) return windows.Show<SevenDaysEventQuestWindowForOldies>();
        return calendar.ShouldShowPoi ? windows.Show<DailyRewardsWindowForOldies>() : windows.Show<ThreeDaysOfferWindowForOldies>();
    }
}

public sealed class SevenDaysEventButton() : HubButton(Tone.Green, "hub_week", "hub_week", "Week_Door")
{
    [Inject] readonly SevenDaysEventQuestModule module = null!;
    [Inject] readonly SevenDaysEventQuestStarter starter = null!;

    public override bool Available => module.GetSevenDaysEventQuestConfig() != null;
    protected override string? Mark => starter.ShouldShowPoiForAllEvents ? "!" : null;
    protected override void Open() => starter.ShowSevenDaysWindow();
}
