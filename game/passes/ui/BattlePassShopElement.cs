/*
 * Shows either the price or the owned mark for one lane, as the pass answers at each Setup. The
 * nested button sends a tap to the store, or to the caller's action when one was given.
 */
namespace UI.BattlePass;

/// <summary>The head of a lane: its ticket, with the price until the player owns it.</summary>
public sealed class BattlePassShopElement : Box
{
    readonly BattlePassType battlePassType;
    readonly AskingButton purchaseButton = new();
    readonly Element boughtContainer;

    public BattlePassShopElement(BattlePassType lane) : base(lane.CardStyle())
    {
        battlePassType = lane;
        this.Wide(Full).Pad(new(14, 8, 14, 22)).Column(gap: 2).With(
            Icon(lane.Ticket(), 102),
            Number(lane.NameKey()).Wide(Full),
            Stack().Size(Full, 118).With(
                purchaseButton.Size(Full, 116).At(Bottom),
                boughtContainer = Row(gap: 6).With(Icon("check", 56), Number("pass_owned"))));
    }

    /// <summary>`confirm`: what a tap does in place of asking the store.</summary>
    public void Setup(IBattlePassModule pass, Action<BattlePassType>? confirm)
    {
        boughtContainer.Active = pass.IsPurchased(battlePassType);
        purchaseButton.Active = !boughtContainer.Active;
        // An owned lane needs no goods, so the hidden button is left as it was.
        if (boughtContainer.Active) return;
        // Set anew each time, null included, so that an earlier action does not linger when the
        // element is set up again.
        purchaseButton.Confirm = confirm == null ? null : () => confirm(battlePassType);
        purchaseButton.Setup(pass.GetBPShopData().For(battlePassType));
    }

    sealed class AskingButton : ByRealShopElement
    {
        public Action? Confirm { get; set; }

        protected override Task<bool> TryPurchase()
        {
            if (Confirm == null) return base.TryPurchase();
            Confirm();
            // The tap itself has bought nothing yet; whatever the action opens has to carry out
            // the purchase.
            return Task.FromResult(false);
        }
    }
}
