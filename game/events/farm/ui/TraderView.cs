/*
 * Shows one trader place by its index and passes purchases to the farm. Awake ties buttons,
 * countdowns and events once; their handlers read placeIndex when they run, so Show can move the
 * view to another place without tying them again. Refresh picks the face from the farm's answers,
 * and ShowVisit fills in the trader. Clicks change nothing here directly: the view follows on the
 * next refresh.
 */
namespace UI.Farm;

/// <summary>A place for a trader: for sale, resting, or with somebody and his three trades.</summary>
public sealed partial class TraderView : Box, IShows<int>
{
    [Inject] readonly FarmModule farm = null!;

    int placeIndex;

    public void Show(int index)
    {
        placeIndex = index;
        RefreshSoon();
    }

    protected override void Awake()
    {
        buyBtn.Clicked = () => farm.TryClaimTraderPlace();
        // Free, paid and ad buttons all end in the same call, so the terms of the trade are left
        // to the farm.
        freeFirstTradeBtn.Clicked = buyFirstTradeBtn.Clicked = () => farm.TryClaimFirstTrade(placeIndex);
        adsFirstTradeBtn.Setup(FarmModule.Source.ToString(), _ => farm.TryClaimFirstTrade(placeIndex));
        // A place without a cooldown gives zero, as the countdown needs some time even while its
        // face is hidden.
        placeCooldownText.TimeLeft = () => farm.TryGetTraderCooldownTimeLeft(placeIndex, out var left) ? left : TimeSpan.Zero;
        tradeTimeText.TimeLeft = () => farm.TryGetTraderTimeLeft(placeIndex, out var left) ? left : TimeSpan.Zero;
        tradeTimeText.RanOut = RefreshSoon;         // no event tells that a visit is over
        Listen<OnTradersUpdated>(_ => RefreshSoon());
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        // Without a config the faces stay as they were, hidden if none was shown yet.
        if (farm.FarmConfig is not { } config) return;
        inactiveState.Active = !farm.HasPlace(placeIndex);
        cooldownState.Active = farm.TryGetTraderCooldownTimeLeft(placeIndex, out _);
        activeState.Active = farm.TryGetTraderTimeLeft(placeIndex, out _);
        // Set before the text below, which reads it to choose between the offer and the "too late"
        // message.
        buyBtn.Active = !farm.IsTooLateForPlace;
        placeText.Say(buyBtn.Active ? "farm_place" : "farm_place_late");
        buyBtn.Setup(config.PlacePrice);
        buyBtn.Interactable = farm.CanClaimTraderPlace;
        // TraderAt is asked only during a visit, which is what the `!` relies on.
        if (activeState.Active) ShowVisit(farm.TraderAt(placeIndex)!);
    }

    void ShowVisit(Trader trader)
    {
        bool claimed = farm.WasFirstTradeBought(placeIndex), can = farm.CanClaimFirstTrade(placeIndex);
        traderIcon.Art = trader.Icon;
        traderName.Say(trader.TitleLocalizationKey);
        firstTradeRewardView.UpdateContent(trader, trader.FirstTrade, FarmModule.Source);
        firstTradeRewardView.IsClaimed = taken.Active = claimed;
        adsFirstTradeBtn.SetActive(!claimed && trader.ShouldFirstTradeBeAds);
        adsFirstTradeBtn.SetInteractable(can);
        // A present is a first trade with neither ad nor price. The label stays after claiming,
        // while the free button gives way to `taken`. With a ChargedPrice the label is off and the
        // buy button stands there until claimed.
        present.Active = trader is { ShouldFirstTradeBeAds: false, ChargedPrice: null };
        freeFirstTradeBtn.Active = !claimed && present.Active;
        buyFirstTradeBtn.Active = !claimed && trader.ChargedPrice != null;
        freeFirstTradeBtn.Interactable = buyFirstTradeBtn.Interactable = can;
        if (trader.ChargedPrice is { } price) buyFirstTradeBtn.Setup(price);
        tradeViews.Show([.. farm.GetTrades(placeIndex).Select(trade => (placeIndex, trade))]);
    }
}
