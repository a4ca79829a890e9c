/*
 * Sells pass lanes for money in three windows that share one base. The opener hands over the pass
 * through SetParameters, the layout is built once in each constructor, and Refresh then fills it
 * from the pass's shop data and levels. Purchases run through the buy buttons, and the windows
 * learn of the outcome only by events: a purchase in their own pass closes them, an update redraws
 * them.
 */
namespace UI.BattlePass;

/// <summary>Sells lanes of any pass, and closes as soon as one of them was bought.</summary>
public abstract class PassPurchaseWindow : PanelWindow
{
    /// <summary>
    /// Null until SetParameters has run. Refresh and OnShow read it without a check, so the pass
    /// must be set before the window is shown.
    /// </summary>
    protected IBattlePassModule Pass { get; private set; } = null!;

    public void SetParameters(IBattlePassModule pass) => Pass = pass;

    protected override void Awake()
    {
        CloseOnTapBeside();
        // Compared by pass, so a purchase in another pass leaves this window open.
        Listen<BattlePassPurchasedEvent>(e => { if (e.Pass == Pass) Close(); });
        Listen<BattlePassUpdatedEvent>(_ => RefreshSoon());
    }
}

/// <summary>Sells one lane.</summary>
public sealed class BuyBattlePassConfirmWindow : PassPurchaseWindow
{
    readonly QuestBattlePassPurchasePanel paid = new(BattlePassType.BattlePass), super = new(BattlePassType.SuperBattlePass);

    public BuyBattlePassConfirmWindow() => Frame("pass_tickets_title", width: 960).With(paid, super);

    public void SetParameters(IBattlePassModule pass, BattlePassType lane)
    {
        SetParameters(pass);
        // Both panels exist from the start and just the one for the lane is active. The free lane
        // has no panel here, so neither would show for it.
        paid.Active = lane == BattlePassType.BattlePass;
        super.Active = lane == BattlePassType.SuperBattlePass;
    }

    /// <summary>
    /// The active panel is the only record of the chosen lane, which is why the two-argument
    /// SetParameters must come first.
    /// </summary>
    protected override void Refresh() => (paid.Active ? paid : super).Setup(Pass);
}

/// <summary>Sells both lanes, each by itself. Once their joint offer has popped up, it can be bought here, too.</summary>
public class DoubleBattlePassWindow : PassPurchaseWindow
{
    readonly QuestBattlePassPurchasePanel battlePassPanel = new(BattlePassType.BattlePass);
    readonly QuestBattlePassPurchasePanel superBattlePassPanel = new(BattlePassType.SuperBattlePass);
    readonly ByRealShopElement offerButton = new(Tone.Gold);
    readonly Element offerView;

    public DoubleBattlePassWindow() => Frame("pass_tickets_title", width: 960).Column(gap: 20).With(
        battlePassPanel,
        superBattlePassPanel,
        offerView = Card().Wide(Full).Pad(new(24, 14, 24, 24)).Row(gap: 16).With(
            Row(gap: -56).With(Icon("ticket_paid", 112), Icon("ticket_super", 112)),
            Label("pass_both_short").Aligned(Align.Left).Wide(Full),
            offerButton.Wide(300)));

    protected override void Refresh()
    {
        battlePassPanel.Setup(Pass);
        superBattlePassPanel.Setup(Pass);
        // Both can be null, so the button is set up only while CanShowDoubleOffer holds.
        offerView.Active = Pass.CanShowDoubleOffer;
        if (offerView.Active) offerButton.Setup(Pass.GetBPShopData().Both!);
    }
}

/// <summary>Both lanes for one price, beside what they cost apart. It pops up once a season.</summary>
public class DoubleBattlePassOfferWindow : PassPurchaseWindow
{
    [Inject] readonly IStoreManager store = null!;

    readonly ByRealShopElement buyButton = new(Tone.Gold);
    readonly Text priceFirst = Label(), priceSecond = Label();

    public DoubleBattlePassOfferWindow() => Frame("pass_both_title", width: 920).With(
        Row(gap: 12).Wide(Full).With(
            Lane(BattlePassType.BattlePass, priceFirst),
            Icon("plus", 84),
            Lane(BattlePassType.SuperBattlePass, priceSecond)),
        Body("pass_both_text").Wide(Full),
        buyButton.Size(520, 140));

    /// <summary>
    /// Marked on showing, not on buying: closing the window unbought uses up the offer as well.
    /// </summary>
    protected override void OnShow() => Pass.MarkDoubleOfferShown();

    protected override void Refresh()
    {
        var goods = Pass.GetBPShopData();
        priceFirst.Value = store.GetLocalizedPrice(goods.Paid.InAppId);
        priceSecond.Value = store.GetLocalizedPrice(goods.Super.InAppId);
        buyButton.Setup(goods.Both!);
    }

    /// <summary>
    /// The caller keeps the price text, so that Refresh can fill it in later. A thin, slightly
    /// tilted bar across it strikes the separate price out.
    /// </summary>
    static Box Lane(BattlePassType lane, Text price) => new Box(lane.CardStyle()).Wide(Full).Pad(new(16, 24, 16, 36)).Column(gap: 12).With(
        Stack().Size(240).With(Icon("rays", 340).Faded(0.4f), Icon(lane.Ticket(), 230)),
        Label(lane.NameKey()).Wide(Full),
        new Box(Skin.Chip).Pad((24, 8)).With(price, new Box(new(Skin.Lack, Skin.Lack, 0, 0, 2)).Size(Full, 5).Turned(6)));
}
