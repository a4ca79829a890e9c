/*
 * Fits the shared festival windows to the winter festival. The start window leads to the pass
 * window, and from there the tabs lead on to the offers and the quests. These three pages carry
 * the same kind of head and row of tabs, and save themselves as the last open tab when they are
 * shown. The modules are injected, and the base classes reach them through the overridden
 * properties.
 */
namespace UI.Festivals;

public sealed class ChristmasStartWindow() : FestivalStartWindow(FestivalLook.Christmas, "snowed_in_text", RewardSource.ChristmasBattlePass)
{
    [Inject] readonly ChristmasModule christmas = null!;

    /// <summary>
    /// An instance field can't be used in the arguments to a base constructor, so the base class
    /// gets the festival through this property.
    /// </summary>
    protected override FestivalModule Festival => christmas;
    protected override void Enter(UiWindowsManager windows) => windows.Show<ChristmasBattlePassWindow>();
}

public sealed class ChristmasBattlePassTopView() : FestivalTopView(FestivalLook.Christmas)
{
    [Inject] readonly ChristmasModule christmas = null!;
    [Inject] readonly ChristmasBattlePassModule pass = null!;

    protected override FestivalModule Festival => christmas;
    protected override IBattlePassModule Pass => pass;
}

public sealed class ChristmasBattlePassWindow : BattlePassWindowBase<ChristmasBattlePassLevelTemplate>
{
    [Inject] readonly ChristmasBattlePassModule pass = null!;
    [Inject] readonly ChristmasTabsHelper tabs = null!;

    /// <summary>
    /// The pass window does not derive from FestivalPage, so it adds for itself the head and the
    /// closing tap that Page gives to the other two.
    /// </summary>
    public ChristmasBattlePassWindow() : base(FestivalLook.Christmas.TitleKey, ChristmasTabs.Row())
    {
        Head.With(new ChristmasBattlePassTopView());
        CloseOnTapBeside();
    }

    protected override IBattlePassModule Pass => pass;
    protected override bool BuysAtOnce => true;

    protected override void OnShow() => tabs.SaveLastOpenedTab(ChristmasTabType.BattlePass);
}

public sealed class ChristmasOffersWindow()
    : FestivalOffersWindow(FestivalLook.Christmas, new ChristmasBattlePassTopView(), ChristmasTabs.Row())
{
    [Inject] readonly ChristmasModule christmas = null!;
    [Inject] readonly ChristmasTabsHelper tabs = null!;

    protected override FestivalModule Festival => christmas;

    protected override void OnShow()
    {
        tabs.SaveLastOpenedTab(ChristmasTabType.Offers);
        // The base marks the offers as seen and fills the cards. Without this call the page would
        // open without its goods.
        base.OnShow();
    }
}

public sealed class ChristmasQuestsWindow()
    : FestivalQuestsWindow<ChristmasElementTaskView>(FestivalLook.Christmas, new ChristmasBattlePassTopView(), ChristmasTabs.Row())
{
    [Inject] readonly ChristmasQuestsModule quests = null!;
    [Inject] readonly ChristmasTabsHelper tabs = null!;

    protected override IReadOnlyList<IProgressableData> GetRows() => quests.GetAllAchievements();
    /// <summary>
    /// The rows are not filled here but in the base class's Refresh, which calls GetRows.
    /// </summary>
    protected override void OnShow() => tabs.SaveLastOpenedTab(ChristmasTabType.Quests);
}

/// <summary>A daily task says when it begins anew.</summary>
public sealed class ChristmasElementTaskView : EventTaskElementView
{
    [Inject] readonly ChristmasQuestsModule quests = null!;
    [Inject] readonly ResettableModule resets = null!;

    readonly CountdownView timer = new(null, Skin.Small) { Pad = new(10, 2, 16, 2) };

    public ChristmasElementTaskView() => ButtonPlace.With(timer.At(Top, 0, -38));

    protected override void ShowProgress(IProgressableData data, Text text)
    {
        base.ShowProgress(data, text);
        // Set both ways for each task, so that a row which goes from a daily task to a lasting one
        // hides its timer again.
        timer.Active = quests.IsResettable(data.Id);
        timer.TimeLeft = resets.GetTimeUntilDayReset;
        // A completed task has a green chip. `with` colours a copy and leaves the shared Skin.Chip
        // as it is, and the other branch puts the plain chip back.
        timer.Style = data.IsCompleted ? Skin.Chip with { Top = 0x2C8A30, Bottom = 0x3AA43A } : Skin.Chip;
    }
}
