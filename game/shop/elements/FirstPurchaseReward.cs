/*
 * Shows the icon and amount of an item's bonus on a small tag that starts hidden. Setup asks the
 * shop whether the bonus is still owed, then fills the tag or hides it.
 */
namespace UI.Shop;

/// <summary>The bonus for an item's first purchase. It is hidden after that.</summary>
public sealed class FirstPurchaseReward : Box
{
    [Inject] readonly ShopModule shop = null!;
    [Inject] readonly RewardsApplier applier = null!;

    readonly Picture rewardImage;
    readonly Text countText;
    IShopData? shown;

    public FirstPurchaseReward() : base(Skin.Button(Tone.Gold) with { LipHeight = 6, Radius = 24, LineWidth = 5 }) =>
        this.Pad(new(16, 2, 16, 12)).Column(gap: -6).Turned(4).Hidden().With(
            Row(gap: 4).With(countText = new Text(Skin.Label.On(Tone.Gold)), rewardImage = Icon("gem", 44)),
            new Text(Skin.Small.On(Tone.Gold) with { Size = 32 }, "shop_first_time"));

    public void Setup(IShopData item)
    {
        bool isOwed = shop.HasFirstPurchaseBonus(item);
        // Both must match to skip the work: the same item can lose its bonus, and another item can
        // owe a different one.
        if (Active == isOwed && shown == item) return;
        Active = isOwed;
        shown = item;
        if (!isOwed) return;
        var bonus = applier.PickScaledReward(item.FirstPurchaseReward!, RewardSource.firstPayment);
        rewardImage.Art = bonus.Icon;
        countText.Value = $"+{bonus.Count.Prettify()}";
    }
}
