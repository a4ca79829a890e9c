using Meta.DailyWeeklyQuests;
using UI.Hub;

namespace UI.Quests;

/// <summary>The way into a run. Its window comes up by itself once, and that starts it; a player who is quicker starts it by the button.</summary>
public sealed class SevenDaysEventQuestStarter(SevenDaysEventQuestModule module, UiWindowsManager windows) : IStartWindow
{
    public WindowType Type => WindowType.SevenDaysEventWindow;
    public bool CanShow => module.CanStart;
    public bool ShouldShowPoiForAllEvents => module.CanStart || module.ShouldShowPoi;

    public Task Show() => ShowSevenDaysWindow().DisplayTask;

    public Window ShowSevenDaysWindow()
    {
        module.TryInitEvent();
        return module.IsStartEvent ? windows.Show<SevenDaysEventQuestWindow>() : windows.Show<SevenDaysEventQuestWindowForOldies>();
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
