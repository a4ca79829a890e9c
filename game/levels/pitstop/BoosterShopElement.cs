/*
 * Builds the shelf row of a booster and sells it on the spot. Refresh sets the description and the
 * price button from the lock, while Buy spends the price and hands the effect straight to the
 * player. The row stays as it is after a purchase, so it can sell again.
 */
using Data.LevelData;
using Meta.GameResources;
using Meta.Locks;

namespace Levels;

/// <summary>One booster on a shop's shelf.</summary>
public sealed class BoosterShopElement : Element
{
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly PlayerFinder playerFinder = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly BuyableBoosterData item;
    readonly Picture icon;
    readonly Text description;
    readonly PriceButton buy;

    public BoosterShopElement(BuyableBoosterData item)
    {
        this.item = item;
        this.Wide(Full).With(Card().Wide(Full).Row(gap: 20).With(
            icon = Icon(item.icon, 130),
            Column(gap: 4).Wide(Full).With(Heading(item.TitleLocalizationKey).Wide(Full).Aligned(Align.Left), description = Body().Wide(Full).Aligned(Align.Left)),
            buy = new PriceButton(Tone.Green).Size(240, 116)));
        buy.Clicked = Buy;
    }

    protected override void Refresh()
    {
        // A locked booster keeps its icon and title, but its price button is switched off.
        bool open = locks.IsUnlocked(item.buyLock);
        description.Say(open ? item.DescLocalizationKey : "Locked");
        buy.Active = open;
        buy.Setup(item.price);
    }

    void Buy()
    {
        // Checked again at the tap, since the button shows the lock only as of the last Refresh.
        if (!locks.IsUnlocked(item.buyLock)) return;
        if (resources.TrySpend(item.price, nameof(BoosterShopElement)))
        {
            playerFinder.P.AddEffect(item.booster);
            sounds.Play("CardTake_Snd");
            icon.Punch(0.3f);
        }
        else
        {
            sounds.Play("NoMoney_Snd");
            buy.Shake();
        }
    }
}
