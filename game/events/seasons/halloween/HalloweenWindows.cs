/*
 * Fits the shared festival windows to the autumn festival. The start window leads to the pass
 * window, whose tabs lead on to the other pages. The pass, offers and quests pages report to
 * HalloweenTabsHelper when shown, so that it can open the last of them again. The base classes
 * reach the injected modules through the overridden properties.
 */
namespace UI.Festivals;

public sealed class HalloweenStartWindow()
    : FestivalStartWindow(FestivalLook.Halloween, "lantern_night_text", RewardSource.HalloweenBattlePass)
{
    [Inject] readonly HalloweenModule halloween = null!;

    /// <summary>
    /// Given as a property, because an instance field can't be used in the arguments to the base
    /// constructor.
    /// </summary>
    protected override FestivalModule Festival => halloween;
    protected override void Enter(UiWindowsManager windows) => windows.Show<HalloweenBattlePassWindow>();
}

public sealed class HalloweenBattlePassTopView() : FestivalTopView(FestivalLook.Halloween)
{
    [Inject] readonly HalloweenModule halloween = null!;
    [Inject] readonly HalloweenBattlePassModule pass = null!;

    protected override FestivalModule Festival => halloween;
    protected override IBattlePassModule Pass => pass;
}

public sealed class HalloweenBattlePassWindow : BattlePassWindowBase<FestivalBattlePassLevelTemplate>
{
    [Inject] readonly HalloweenBattlePassModule pass = null!;
    [Inject] readonly HalloweenTabsHelper tabs = null!;

    /// <summary>
    /// This window does not derive from FestivalPage, so it adds the head and the closing tap
    /// itself.
    /// </summary>
    public HalloweenBattlePassWindow() : base(FestivalLook.Halloween.TitleKey, HalloweenTabs.Row())
    {
        Head.With(new HalloweenBattlePassTopView());
        CloseOnTapBeside();
    }

    protected override IBattlePassModule Pass => pass;

    protected override void OnShow() => tabs.SaveLastOpenedTab(HalloweenTabType.BattlePass);
}

public sealed class HalloweenOffersWindow()
    : FestivalOffersWindow(FestivalLook.Halloween, new HalloweenBattlePassTopView(), HalloweenTabs.Row())
{
    [Inject] readonly HalloweenModule halloween = null!;
    [Inject] readonly HalloweenTabsHelper tabs = null!;

    protected override FestivalModule Festival => halloween;

    protected override void OnShow()
    {
        tabs.SaveLastOpenedTab(HalloweenTabType.Offers);
        // The base marks the offers as seen and fills the cards, so it must be called here.
        base.OnShow();
    }
}

public sealed class HalloweenQuestsWindow()
    : FestivalQuestsWindow<EventTaskElementView>(FestivalLook.Halloween, new HalloweenBattlePassTopView(), HalloweenTabs.Row())
{
    [Inject] readonly HalloweenQuestsModule quests = null!;
    [Inject] readonly HalloweenTabsHelper tabs = null!;

    protected override IReadOnlyList<IProgressableData> GetRows() => quests.GetAllAchievements();
    /// <summary>
    /// Saves the tab and no more; the rows come from the base class's Refresh, through GetRows.
    /// </summary>
    protected override void OnShow() => tabs.SaveLastOpenedTab(HalloweenTabType.Quests);
}
