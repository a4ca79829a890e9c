/*
 * Fills the shop window and keeps its level progress current. Awake builds the cells once; after
 * that each shop update only asks for a Refresh. LevelOffers gets OnResourceNotEnough as a
 * callback, which leads the player back to the top.
 */
namespace UI.BossRush;

/// <summary>The meeting's goods, level by level. A player who is short of memos is shown the two offers at the top.</summary>
public sealed partial class BossShopWindow : PanelWindow
{
    const float DelayBetweenScaleAnimations = 0.25f;

    [Inject] readonly BossShopModule module = null!;
    [Inject] readonly BossShopConfig config = null!;
    [Inject] readonly ResettableModule resets = null!;

    bool isAnimating;

    protected override void Awake()
    {
        countdown.TimeLeft = resets.GetTimeUntilDayReset;
        foreach (var item in config.RealMoneyOffers)
            realMoneyOffers.Add(new ShopCell(CellWidth) { RewardSource = RewardSource.BossShop }).Show(item);
        // Sorted by level so that level 0 comes first; a level with no enabled offer gets no
        // group.
        foreach (var offers in config.Offers.Where(offer => offer.Enabled).GroupBy(offer => offer.Level).OrderBy(group => group.Key))
            scroll.Add(new LevelOffers(offers.Key, [.. offers], OnResourceNotEnough));
        Listen<WasBossShopUpdated>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        int reached = module.GetLastUnlockedLevel();
        var (spent, needed) = module.GetLevelPointBorders(reached + 1);
        level.Say("boss_shop_level", reached);
        // With all levels open the borders are (0, 0), so this check also prevents 0/0.
        progress.Value = module.WasAllLevelsUnlocked() ? 1 : (float)spent / needed;
        if (module.WasAllLevelsUnlocked()) progressText.Say("boss_shop_complete");
        else progressText.Value = $"{spent}/{needed}";
    }

    async void OnResourceNotEnough()
    {
        scroll.ScrollTo(0, 0.2f);
        // Scrolling happens on every call, but a second wave of punches can't start during the
        // first.
        if (isAnimating) return;
        isAnimating = true;
        foreach (var offer in realMoneyOffers.Children.OfType<ShopCell>().ToArray())
        {
            // Not awaited, so the punches overlap, each starting 0.25 after the one before.
            _ = offer.Punch(0.12f, 0.5f);
            await Wait(DelayBetweenScaleAnimations);
        }
        isAnimating = false;
    }
}
