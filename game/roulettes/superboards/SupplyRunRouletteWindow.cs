/*
 * Fits the roulette window to the supply run by handing the base window its boards, module and
 * info key. Which board is current decides both which points view shows and how a roll is paid.
 * SoupWheel opens the window and takes its mark from the same module.
 */
namespace UI.Roulettes;

/// <summary>The wheel of the supply run. Rolls on its plain board are paid with soup.</summary>
public sealed class SupplyRunRouletteWindow : EventRouletteWindow
{
    [Inject] readonly PaidRouletteModule module = null!;
    [Inject] readonly SupplyRunBoards boards = null!;

    /// <summary>Below the super board, where it shows at once what a roll has cost.</summary>
    readonly PaidSuperRouletteView superPointsView = new() { Active = false, CanOpen = false };

    public SupplyRunRouletteWindow() : base(new SupplyRunSuperRouletteView())
    {
        Head.With(new GameResourceView("Soup_Res", 270));
        Foot.With(superPointsView);
    }

    protected override IRouletteModule Module => module;
    protected override EventBoards Boards => boards;
    protected override string InfoKey => InfoKeys.SupplyRunRoulette;

    protected override int GetAvailableRollCount() => module.GetAffordableRolls(CurrentRoulette);
    protected override void OfferMore() => windows.Show<SupplyRunShopWindow>();

    protected override void Awake()
    {
        base.Awake();
        superPointsView.Setup(boards);
        Listen<OnSuperRouletteCountChanged>(_ => RefreshSoon());
        Listen<Meta.Leaderboards.SupplyRunRoulettesDropped>(_ => Close());
    }

    protected override void Refresh()
    {
        // Exactly one of the two views is active after this, and both are set before the base
        // refresh runs.
        SuperView.Active = !IsOnSuperRoulette;
        superPointsView.Active = IsOnSuperRoulette;
        base.Refresh();
    }

    protected override bool TryPay(int rolls)
    {
        if (!module.IsPaidWithPoints(CurrentRoulette)) return base.TryPay(rolls);
        long cost = CurrentRoulette.openPrice!.count * rolls;
        // Checked before anything is taken, so a refusal leaves the points alone: 3 rolls at 20
        // cost 60, and a balance of 59 returns false.
        if (SuperView.Points < cost) return false;
        module.AddSuperRoulettePoints(-(int)cost);
        // Sent after the deduction, because currentBalance is read from SuperView.Points at this
        // moment.
        analytics.TrackEvent("resourceSpent",
            ("resource", "SuperRoulettePoints"), ("quantity", cost), ("source", CurrentRouletteView), ("currentBalance", SuperView.Points));
        return true;
    }
}

sealed class SoupWheel(PaidRouletteModule module) : ISupplyRunRoulette
{
    public bool ShouldShowPoi => module.ShouldShowPoi;

    public void Open(UiWindowsManager windows) => windows.Show<SupplyRunRouletteWindow>();
}
