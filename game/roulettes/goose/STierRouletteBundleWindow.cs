using Data.BundleOffers;
using Data.Shop;
using Meta.GameResources;
using Roulettes;
using UI.BundleOffers;
using UI.GameResources;
using UI.Shop;

namespace UI.Roulettes;

/// <summary>The Golden Goose: single rolls for tickets, with a light that runs until the player stops it. An empty board ends the offer.</summary>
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
    bool isBusy, isRolling;

    public STierRouletteBundleWindow()
    {
        Frame("wheel_spin", width: 1020).Column(gap: 20).With(
            Row(gap: 16).Wide(Full).With(infoButton = HelpButton(), Space(), Timer, Space(), new GameResourceView("GoldTicket_Res", 220)),
            roulettePanel,
            Stack().Size(Full, 152).With(rollButton.Wide(520), stopButton = Button(Tone.Red, "goose_stop", letters: Skin.Title).Size(520, 152)));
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
        if (isRolling) return;
        isBusy = true;
        roulettePanel.Setup(module, roulette);
        roulettePanel.AnimateShow().Then(Rest);
    }

    protected override void OnClose()
    {
        if (Remaining == 0) bundles.RemoveBundle(Offer);
    }

    protected override void HandleBackButton()
    {
        if (ticketBuyPanel.Active) ticketBuyPanel.Active = false;
        else Close();
    }

    protected override void Refresh()
    {
        (rollButton.Active, rollButton.Price) = (!isBusy && Remaining > 0, roulette.EffectivePrice(resources));
        (stopButton.Active, stopButton.Interactable) = (isRolling, !roulettePanel.WasStopped);
        infoButton.Interactable = !isRolling;
    }

    bool TryBuyRolls(int count)
    {
        if (resources.TrySpend(roulette.EffectivePrice(resources) * count, CurrentRouletteView)) return true;
        ticketBuyPanel.Show(roulette.GetByRealShopData(roulette.RewardCount - Remaining));
        return false;
    }

    async void StartRolling()
    {
        if (isBusy || module.TryRoll(roulette, 1, TryBuyRolls) is not [var won]) return;
        isBusy = isRolling = true;
        RefreshSoon();
        await roulettePanel.Roll(won.Index);
        analytics.TrackRewardsReceived(resources, prizes.Give(won.Prize), CurrentRouletteView);
        analytics.TrackSpin(roulette.Id);
        Rest();
    }

    void Stop()
    {
        roulettePanel.WasStopped = true;
        RefreshSoon();
    }

    void Rest()
    {
        isBusy = isRolling = false;
        roulettePanel.ResetView();
        RefreshSoon();
    }
}

/// <summary>Once it is told to stop, the light goes on as far as the cell that was drawn.</summary>
public sealed class STierRoulettePanel : RoulettePanelBase
{
    const float RollDelay = 0.05f, RollDelayAfterStop = 0.14f;

    public bool WasStopped { get; set; }

    public override void ResetView()
    {
        base.ResetView();
        WasStopped = false;
    }

    public async Task Roll(int index)
    {
        var target = Cells[index];
        var at = target;
        for (bool isThere = After(target) == target; !isThere;)
        {
            Light(at);
            at = After(at);
            isThere = WasStopped && at == target;
            await Wait(WasStopped ? RollDelayAfterStop : RollDelay);
        }
        await Select(target);
    }
}

/// <summary>Sells the next ticket. It lies over the window until that is bought, or turned down.</summary>
public sealed class STierRouletteTicketBuyPanel : Element
{
    readonly ShopCell cell = new(340);

    public STierRouletteTicketBuyPanel()
    {
        cell.Bought = Hide;
        this.Fill().Hidden().With(
            Backdrop(),
            new Button(default) { Clicked = Hide }.FillScreen(),
            Stack().With(
                new Box(Skin.Panel) { Solid = true }.Wide(720).Pad(new(36, 36, 36, 60)).Column(gap: 36).With(Heading("goose_tickets"), cell),
                IconButton(Tone.Red, "close").At(TopRight, -16, -16).Do(button => button.Clicked = Hide)));
    }

    public void Show(ByRealShopData tickets)
    {
        cell.Show(tickets);
        Active = true;
    }

    void Hide() => Active = false;
}
