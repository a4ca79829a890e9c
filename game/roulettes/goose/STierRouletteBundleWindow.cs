/*
 * Runs single rolls on the Golden Goose board. StartRolling has the module pay through TryBuyRolls
 * and pick the cell, lets the panel run its light to that cell, and only then gives the prize. If
 * tickets are short, the panel that sells them opens instead. Two flags steer the buttons, and
 * BecomeIdle clears both after the opening animation and after each roll. Closing the window on an
 * empty board removes the offer.
 */
namespace UI.Roulettes;

/// <summary>
/// The Golden Goose: single rolls for tickets, with a light that runs until the player stops it. An empty board ends the offer.
/// </summary>
public sealed class STierRouletteBundleWindow : BundleOfferWindowBase<STierRouletteBundleOffer>, ISpinningWindow
{
    [Inject] readonly STierPaidRouletteModule module = null!;
    [Inject] readonly STierRoulette roulette = null!;
    [Inject] readonly PrizesModule prizes = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly STierRoulettePanel roulettePanel = new();
    readonly STierRouletteTicketBuyPanel ticketBuyPanel = new();
    readonly RollButton rollButton = new(Tone.Gold);
    readonly Button stopButton, infoButton;
    /// <summary>
    /// Busy covers the opening animation as well as a roll; rolling covers only the roll, and so
    /// decides whether the stop button shows.
    /// </summary>
    bool isBusy, isRolling;

    public STierRouletteBundleWindow()
    {
        Frame("wheel_spin", width: 1020).Column(gap: 20).With(
            Row(gap: 16).Wide(Full).With(infoButton = HelpButton(), Space(), Timer, Space(), new GameResourceView("GoldTicket_Res", 220)),
            roulettePanel,
            Stack().Size(Full, 152)
                .With(rollButton.Wide(520), stopButton = Button(Tone.Red, "goose_stop", letters: Skin.Title).Size(520, 152)));
        this.With(ticketBuyPanel);
    }

    string CurrentRouletteView => roulette.Id + "View";
    int Remaining => module.GetRemainingCount(roulette);

    protected override void Awake()
    {
        base.Awake();
        rollButton.Button.Clicked = StartRolling;
        stopButton.Clicked = Stop;
        infoButton.Clicked = () => windows.ShowOdds("goose_rules", module.GetOdds(roulette));
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void OnShow()
    {
        base.OnShow();
        // Setting the panel up again would disturb the light that is still running.
        if (isRolling) return;
        isBusy = true;
        roulettePanel.Setup(module, roulette);
        roulettePanel.AnimateShow().Then(BecomeIdle);
    }

    protected override void OnClose()
    {
        if (Remaining == 0) bundles.RemoveBundle(Offer);
    }

    protected override void HandleBackButton()
    {
        // The first press only puts the ticket panel away; the next one closes the window.
        if (ticketBuyPanel.Active) ticketBuyPanel.Active = false;
        else Close();
    }

    protected override void Refresh()
    {
        rollButton.Active = !isBusy && Remaining > 0;
        rollButton.Price = roulette.EffectivePrice(resources);
        stopButton.Active = isRolling;
        stopButton.Interactable = !roulettePanel.WasStopped;
        infoButton.Interactable = !isRolling;
    }

    bool TryBuyRolls(int count)
    {
        if (resources.TrySpend(roulette.EffectivePrice(resources) * count, CurrentRouletteView)) return true;
        // The tier depends on claimed cells: with 12 cells and 9 remaining, it is looked up for 3.
        ticketBuyPanel.Show(roulette.GetByRealShopData(roulette.RewardCount - Remaining));
        return false;
    }

    async void StartRolling()
    {
        // The busy check must come first, since TryRoll may spend tickets. Anything but exactly
        // one won cell, such as a refused payment, ends here.
        if (isBusy || module.TryRoll(roulette, 1, TryBuyRolls) is not [var won]) return;
        isBusy = isRolling = true;
        RefreshSoon();
        // The cell is already decided; stopping affects the light, not the prize.
        await roulettePanel.Roll(won.Index);
        analytics.TrackRewardsReceived(resources, prizes.Give(won.Prize), CurrentRouletteView);
        analytics.TrackSpin(roulette.Id);
        BecomeIdle();
    }

    void Stop()
    {
        // The light belongs to the panel, so the request is left there. Refresh reads the same
        // flag to disable the button after one press.
        roulettePanel.WasStopped = true;
        RefreshSoon();
    }

    void BecomeIdle()
    {
        isBusy = isRolling = false;
        roulettePanel.ResetView();
        RefreshSoon();
    }
}
