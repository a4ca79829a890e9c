/*
 * Shows the gift's rewards and picks its button by the module's status: to the shop before a
 * purchase, to claim after it. OnShow fills the row and marks the teaser as shown for the day, and
 * OnClose hands over the gift.
 */
using static Meta.FirstPurchase.FirstPurchaseState;

namespace UI.FirstPurchase;

/// <summary>Tells of the gift for a first purchase, and once that is made hands it over, however the window is left.</summary>
public partial class FirstPurchaseWindow : PanelWindow
{
    [Inject] readonly FirstPurchaseModule module = null!;
    [Inject] protected readonly UiWindowsManager windows = null!;

    protected override void Awake()
    {
        // Closing is enough, because OnClose calls Receive, which does nothing unless the gift is
        // waiting.
        claimRewardBtn.Clicked = Close;
        goToShopBtn.Clicked = GoToShop;
        rays.Spin(8);
        // The module arms the gift on this event too, so the claim button can replace the other
        // while the window is open.
        Listen<BuyForRealEvent>(_ => RefreshSoon());
    }

    protected override void OnShow()
    {
        views.Show(module.GetRewards());
        this.PopInTurn(views.Cells);
        module.TryMarkShownWhenCanNotReceive();
    }

    protected override void Refresh()
    {
        goToShopBtn.Active = module.Status == Status.CanNotReceive;
        claimRewardBtn.Active = module.Status == Status.CanReceive;
        text.Say(goToShopBtn.Active ? "first_purchase_teaser" : "first_purchase_thanks");
    }

    protected override void HandleEnterKey() => (goToShopBtn.Active ? goToShopBtn : claimRewardBtn).Click();

    protected override void OnClose() => module.Receive();

    void GoToShop()
    {
        Close();
        windows.Show<MetaShopWindow>().SetScroll(0);
    }
}
