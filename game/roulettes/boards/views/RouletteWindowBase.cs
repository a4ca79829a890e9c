/*
 * Runs a roulette window as a cycle of phases: the board appears, waits idle, rolls, shows what
 * was won, and is idle again once the player claims. StartRolling has the module pay for and draw
 * the cells, and Reveal then plays the light and hands out each prize as its cell is reached. The
 * module's saved board is therefore ahead of the screen during a roll, so buttons, prices and the
 * automatic reset are worked out only when idle. Phase changes go through Enter, which also asks
 * for a refresh.
 */
namespace UI.Roulettes;

/// <summary>A board with its buttons. Derived classes choose the board, take the price, and say what follows if it can't be paid.</summary>
public abstract partial class RouletteWindowBase : PanelWindow, ISpinningWindow
{
    /// <summary>With no more cells left than this, the player may ask for a new board.</summary>
    const int CountForRefresh = 10;
    const float SecondsBeforeClaim = 0.85f;

    [Inject] protected readonly GameResourcesModule resources = null!;
    [Inject] protected readonly GameResourcesModuleWithExchange exchange = null!;
    [Inject] protected readonly UiWindowsManager windows = null!;
    [Inject] protected readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly PrizesModule prizes = null!;

    Phase phase;
    /// <summary>
    /// How many rolls RollNButton buys. The click reads it when pressed, so it matches the number
    /// last put on the button.
    /// </summary>
    int rollCount;

    enum Phase { Appearing, Idle, Rolling, Won }

    public PaidRoulette CurrentRoulette { get; private set; } = null!;

    protected abstract IRouletteModule Module { get; }
    protected virtual string InfoKey => InfoKeys.Roulette;

    /// <summary>What prices were spent on, and where rewards came from, for analytics.</summary>
    protected string CurrentRouletteView => GetType().Name;
    protected bool IsIdle => phase == Phase.Idle;
    protected bool IsRolling => phase is Phase.Rolling or Phase.Won;
    /// <summary>
    /// Counted from the saved board, so it drops as soon as TryRoll has drawn, before the light has
    /// moved.
    /// </summary>
    protected int Remaining => Module.GetRemainingCount(CurrentRoulette);

    protected abstract bool TryBuyRolls(int count);
    protected virtual int GetAvailableRollCount() => CurrentRoulette.AffordableRolls(resources);
    /// <summary>
    /// Takes the per-roll price from EffectivePrice, as AffordableRolls and the button labels do,
    /// so that all three agree on which currency is used.
    /// </summary>
    protected bool TrySpendPrice(int rolls) => exchange.TrySpend(CurrentRoulette.EffectivePrice(resources) * rolls, CurrentRouletteView);

    protected override void Awake()
    {
        Roll1Button.Button.Clicked = () => StartRolling(1);
        RollNButton.Button.Clicked = () => StartRolling(rollCount);
        skipButton.Clicked = roulettePanel.Skip;
        claimedButton.Clicked = ResetRouletteView;
        backButton.Clicked = GoBack;
        infoButton.Clicked = () => windows.ShowOdds(InfoKey, Module.GetOdds(CurrentRoulette));
        ResetButton.Clicked = () => resetPanel.Active = true;
        confirmButton.Clicked = () => ResetRoulette("manual");
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    /// <summary>
    /// Undoes the topmost thing first: the reset question, then a running light, and only then the
    /// window.
    /// </summary>
    protected override void HandleBackButton()
    {
        if (resetPanel.Active) resetPanel.Active = false;
        else if (phase == Phase.Rolling) roulettePanel.Skip();
        else GoBack();
    }

    protected virtual void GoBack() => Close();

    protected void OpenRoulette(PaidRoulette roulette)
    {
        CurrentRoulette = roulette;
        Caption.Say(roulette.TitleLocalizationKey);
        resetPanel.Active = false;
        Enter(Phase.Appearing);
        roulettePanel.Setup(Module, roulette);
        roulettePanel.AnimateShow().Then(() =>
        {
            // A roll for an advertisement may have begun meanwhile.
            if (phase == Phase.Appearing) Enter(Phase.Idle);
        });
    }

    protected override void Refresh()
    {
        ShowPhase();
        // A resource change can ask for a refresh in the middle of a roll. Without the idle check,
        // a roll that takes the last cells would find none remaining and replace the board under
        // the running light.
        if (IsIdle && Open) UpdateRollButtons();
    }

    protected virtual void UpdateRollButtons()
    {
        // An emptied board is replaced here, once the last win has been claimed. The reset leaves
        // the idle phase, so the buttons must not be filled in afterwards.
        if (Remaining == 0)
        {
            ResetRoulette("auto");
            return;
        }
        int possible = Math.Min(GetAvailableRollCount(), Remaining);
        RollNButton.Button.Interactable = possible >= 2;
        // With 7 rolls affordable and 4 cells left, the button offers 4; with 25 affordable and 16
        // left, it offers 10. If fewer than 2 are possible it is disabled, but still shows 10 and
        // their price.
        rollCount = possible >= 2 ? Math.Min(possible, IRouletteModule.MAX_ROLL_COUNT) : IRouletteModule.MAX_ROLL_COUNT;
        RollNButton.Caption.Say("wheel_spin_many", rollCount);
        ResetButton.Active = Remaining <= CountForRefresh;
        var price = CurrentRoulette.EffectivePrice(resources);
        Roll1Button.Price = price;
        RollNButton.Price = price * rollCount;
    }

    protected void StartRolling(int count)
    {
        if (IsIdle) Reveal(Module.TryRoll(CurrentRoulette, count, TryBuyRolls));
    }

    /// <summary>
    /// Takes cells that are already paid for, claimed and owed. It doesn't check the phase, so a
    /// derived class can start it while the board is still appearing; an empty list leaves the
    /// phase as it was.
    /// </summary>
    protected async void Reveal(List<WonCell> won)
    {
        if (won.Count == 0) return;
        Enter(Phase.Rolling);
        // The callback runs as the light stops on each cell, so prizes are given one at a time, in
        // the shuffled order of the show.
        await roulettePanel.Roll(
            won, cell => analytics.TrackRewardsReceived(resources, prizes.GiveQuietly(cell.Prize), CurrentRouletteView));
        analytics.TrackSpin(CurrentRoulette.Id, won.Count);
        skipButton.Active = false;
        await Wait(SecondsBeforeClaim);
        Enter(Phase.Won);
    }

    /// <summary>
    /// Back to idle after claiming; the refresh that follows updates the buttons, or replaces the
    /// board if it is empty.
    /// </summary>
    protected virtual void ResetRouletteView()
    {
        roulettePanel.ResetView();
        Enter(Phase.Idle);
    }

    void ResetRoulette(string method)
    {
        // Tracked before the board is cleared, since afterwards Remaining would count a full ring.
        analytics.TrackEvent(
            "rouletteRefreshed", ("rouletteType", CurrentRoulette.Id), ("numberOfRemainingRewards", Remaining), ("refreshMethod", method));
        Module.ClearRoulette(CurrentRoulette);
        OpenRoulette(CurrentRoulette);
    }

    void Enter(Phase next)
    {
        phase = next;
        skipButton.Active = next == Phase.Rolling;
        if (!IsIdle) ShowPhase();           // when idle, Refresh shows the buttons together with their prices
        RefreshSoon();
    }

    void ShowPhase()
    {
        Buttons.Active = IsIdle;
        claimedButton.Active = phase == Phase.Won;
        // The odds are already those of the next roll, and would give this one away.
        backButton.Interactable = infoButton.Interactable = phase != Phase.Rolling;
    }
}

/// <summary>
/// One roll of several cells is one event: ten cells give a single event with a spinCount of 10.
/// </summary>
public static class SpinAnalytics
{
    public static void TrackSpin(this IAnalyticsProvider analytics, string machine, int count = 1) =>
        analytics.TrackEvent("rouletteSpinned", ("rouletteType", machine), ("spinCount", count));
}
