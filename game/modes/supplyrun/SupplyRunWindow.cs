/*
 * Runs the supply run window. Awake wires the buttons and events, and Refresh then keeps reading
 * the tries, the mode and the board to set what is visible, clickable and badged. StartRun begins
 * a battle or, without a try, opens the offer of one more. OnShow closes the window when the
 * schedule has no supply run.
 */
namespace UI.SupplyRun;

/// <summary>
/// The wheel that costs soup. A feature that adds one to the hub's services gets a button for it in the Soup Run's window.
/// </summary>
public interface ISupplyRunRoulette
{
    bool ShouldShowPoi { get; }
    void Open(UiWindowsManager windows);
}

/// <summary>The Soup Run: its board, the day's tries, and the ways to its shop and its wheel.</summary>
public sealed partial class SupplyRunWindow : PanelWindow
{
    [Inject] readonly SupplyRunsModule supplyRuns = null!;
    [Inject] readonly SupplyRunLeaderboardModule board = null!;
    [Inject] readonly SupplyRunMode mode = null!;
    [Inject] readonly VipCardModule club = null!;
    [Inject] readonly SupplyRunsGlobalConfig config = null!;
    [Inject] readonly IReadOnlyList<ISupplyRunRoulette> wheels = null!;
    [Inject] readonly ResettableModule resets = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    /// <summary>
    /// No count of tries is -1, so the first Refresh is sure to draw the counters.
    /// </summary>
    int lastTriesCount = -1;

    protected override void Awake()
    {
        RefreshEvery = 0.25f;
        leaderboard.SetLeaderboardModule(board);
        untilReset.TimeLeft = resets.GetTimeUntilDayReset;
        start.Clicked = oneMore.Clicked = StartRun;
        shop.Clicked = OpenShop;
        // Refresh hides this button while there are no wheels, which is what makes the index
        // valid.
        roulette.Clicked = () => wheels[0].Open(windows);
        // The new schedule may have no supply run, so the closing check in OnShow has to run
        // again.
        Listen<OnSupplyRunUpdated>(_ => OnShow());
        Listen<OnSupplyRunLeaderboardCleared>(_ => leaderboard.RefreshSoon());
    }

    protected override void OnShow()
    {
        if (supplyRuns.SupplyRunTemporaryEventConfig != null) return;
        leaderboard.Active = false;
        Close();
    }

    protected override void HandleEnterKey() => StartRun();

    protected override void Refresh()
    {
        int left = supplyRuns.AvailableTriesCount;
        start.Interactable = triesRow.Active = mode.IsOn;
        // oneMore takes the place of start only while the mode is on and no try is left. When the
        // mode is off, start stays visible but can't be pressed.
        oneMore.Active = untilReset.Active = mode.IsOn && left < 1;
        start.Active = !oneMore.Active;
        triesBadge.Mark = mode.IsOn && left > 0 ? "!" : null;
        soup.Active = shop.Active = board.IsSoupUsable();
        shopBadge.Mark = shop.Active && (club.CanClaimSupplyRunDailyReward || !board.WasShopOpened()) ? "!" : null;
        roulette.Active = wheels.Count > 0 && shop.Active;
        rouletteBadge.Mark = roulette.Active && wheels[0].ShouldShowPoi ? "!" : null;
        // Advertisements can lift the tries above the maximum, so the row grows with them: 3 left
        // of 5 gives three true and two false, 6 left gives six true. The rows are rebuilt only on
        // a change, since Refresh runs often.
        if (left != lastTriesCount) counters.Show([.. Enumerable.Range(0, Math.Max(left, config.maxTriesCount)).Select(i => i < left)]);
        lastTriesCount = left;
    }

    void StartRun()
    {
        // IsOn is tested here as well as in TryStart, so that a run that is merely off doesn't
        // lead to an offer of tries.
        if (mode.IsOn && !mode.TryStart()) windows.Show<ConfirmSupplyRunWindow>();
    }

    void OpenShop()
    {
        board.MarkShopWasOpened();
        windows.Show<SupplyRunShopWindow>();
    }
}
