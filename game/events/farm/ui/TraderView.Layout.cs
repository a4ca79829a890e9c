/*
 * Builds the three faces of a trader's place: for sale, waiting for the next trader, and a visit.
 * All start hidden, so nothing is seen until Refresh finds a farm config and picks a face. In a
 * visit the trader stands first, then the card of his first trade, then a row of TradeViews for
 * the others.
 */
namespace UI.Farm;

partial class TraderView
{
    readonly Element inactiveState, cooldownState, activeState;
    readonly Picture traderIcon;
    readonly Text placeText, traderName, present, taken;
    readonly CountdownView placeCooldownText, tradeTimeText;
    /// <summary>
    /// buyBtn buys the place itself, buyFirstTradeBtn the first trade of the trader who stands
    /// there.
    /// </summary>
    readonly PriceButton buyBtn, buyFirstTradeBtn;
    readonly Button freeFirstTradeBtn;
    readonly AdvertisementContainer adsFirstTradeBtn;
    readonly RewardResourceItemViewWithClaimedIcon firstTradeRewardView;
    /// <summary>
    /// The place goes along with each trade, since the farm needs both to tell whether a trade was
    /// bought or can be claimed.
    /// </summary>
    readonly Rows<(int, Trade), TradeView> tradeViews = new();

    /// <summary>
    /// The height leaves 32 over the 416 of a trade card. In the first card the three buttons and
    /// `taken` fill the same ButtonPlace, so ShowVisit has to switch them by the terms of the
    /// trade.
    /// </summary>
    public TraderView() : base(Skin.Well) => this.Size(Full, 448).With(
        inactiveState = Row(gap: 40).Hidden().With(
            Icon("garden_chair", 260),
            Column(gap: 24).With(placeText = Body("farm_place").Wide(500), buyBtn = new PriceButton(Tone.Green).Wide(320))),
        cooldownState = Row(gap: 40).Hidden().With(
            Icon("garden_chair", 260).Faded(0.6f),
            Column(gap: 24).With(Body("farm_nobody").Wide(500), placeCooldownText = new CountdownView("farm_next_trader"))),
        activeState = Row(gap: 10).Hidden().With(
            Column(gap: 14).Wide(226).With(
                traderIcon = Icon("trader_cat", 210),
                traderName = Number().Wide(216),
                tradeTimeText = new CountdownView(letters: Skin.Small)),
            TradeView.TradeCard().With(
                firstTradeRewardView = new RewardResourceItemViewWithClaimedIcon(TradeView.CellSize).At(Top, 0, 22),
                present = Small("farm_present").Wide(190).At(Center, 0, -28),
                TradeView.ButtonPlace().With(
                    freeFirstTradeBtn = Button(Tone.Green, "offers_free").Fill(),
                    buyFirstTradeBtn = new PriceButton(Tone.Green).Fill(),
                    adsFirstTradeBtn = new AdvertisementContainer { WithAdsButtonOff = true }.Fill(),
                    taken = Label("offers_taken").Wide(Full))),
            tradeViews.Row(gap: 10)));
}
