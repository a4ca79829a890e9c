/*
 * Shows the module's progress and closes once the event no longer runs. Each
 * DonateQuestUpdatedEvent, the one for the end included, asks for a Refresh, which fills the bar
 * first and then the rows.
 */
namespace UI.DonateQuest;

/// <summary>The Tip Jar: how far the next level is, and all levels below each other. It closes when its time is up.</summary>
public sealed partial class DonateQuestWindow : PanelWindow
{
    const float ScrollTime = 0.5f;

    [Inject] readonly DonateQuestModule module = null!;
    [Inject] readonly IStoreManager store = null!;
    /// <summary>
    /// No real value is below 0, so the first refresh always scrolls.
    /// </summary>
    int shownNext = -1;

    /// <summary>
    /// An amount is converted only once the store is initialized; until then even an infinite
    /// threshold gives the currency symbol and "NA".
    /// </summary>
    public static string FormatAmount(float amount, IStoreManager store) =>
        store.IsInitialized ? store.Write((decimal)amount) : store.GetCurrencySymbol() + "NA";

    protected override void Awake()
    {
        timer.TimeLeft = () => module.TryGetTimeLeft(out var left) ? left : default;
        Listen<DonateQuestUpdatedEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        if (!module.IsRunning)
        {
            Close();
            return;
        }
        int next = module.GetIndexOfLastUnlockedReward() + 1;
        ShowProgress(next);
        levels.Show([.. Enumerable.Range(0, module.LevelCount)]);
        // Scrolls only when another level was reached, so a claim leaves the list where it is.
        // With next = 3 and nothing to claim, it goes to index 2, the last one reached.
        if (next != shownNext) levels.ScrollToItem(module.FirstClaimable ?? Math.Max(0, next - 1), ScrollTime);
        shownNext = next;
    }

    void ShowProgress(int next)
    {
        levelText.Value = Math.Min(next + 1, module.LevelCount).Prettify();
        // All levels are reached, so there is no level at this index to ask borders for.
        if (next == module.LevelCount)
        {
            levelProgressText.Say("tip_jar_full");
            levelProgress.Value = 1;
            return;
        }
        var (spent, threshold) = module.GetLevelPointBorders(next);
        levelProgressText.Value = $"{FormatAmount(spent, store)}/{FormatAmount(threshold, store)}";
        levelProgress.Value = store.IsInitialized && threshold > 0 ? spent / threshold : 0;
    }
}
