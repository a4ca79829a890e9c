/*
 * Sells rolls of the shop's tombola and decides which roll buttons carry a mark. The window and
 * its shelf share one module, which remembers what was affordable at the last look, so updating
 * the buttons here also quiets the shelf.
 */
namespace UI.Roulettes;

public sealed class MetaShopRouletteWindow : RouletteWindowBase
{
    [Inject] readonly MetaShopRouletteModule module = null!;
    [Inject] readonly MetaShopPaidRoulette roulette = null!;
    [Inject] readonly MetaShopHelper shop = null!;

    public MetaShopRouletteWindow() => Head.With(new GameResourceView("Token_Res", 230), new GameResourceView("Crystals_Res", 270));

    protected override IRouletteModule Module => module;

    protected override void OnShow()
    {
        // Showing the window again during a roll must not open the roulette anew.
        if (!IsRolling) OpenRoulette(roulette);
    }

    protected override bool TryBuyRolls(int count)
    {
        if (!TrySpendPrice(count))
        {
            Close();
            shop.TryShowCrystals();
            return false;
        }
        for (int roll = 0; roll < count; roll++) Publish(new ChestOpenedEvent(roulette.Id));
        // Noted after paying: if only one roll is still affordable, the state falls to
        // ShownWhenRes1, and the mark for N can return later.
        module.MarkRouletteWasShown(roulette);
        return true;
    }

    protected override void UpdateRollButtons()
    {
        base.UpdateRollButtons();
        bool hasToken = roulette.CanUseAlternativePrice(resources);
        Roll1Button.Marked = hasToken || module.ShouldShowPoiFor1(roulette);
        RollNButton.Marked = RollNButton.Button.Interactable && (hasToken || module.ShouldShowPoiForN(roulette));
        // Must stay last: it raises the state that both checks above compare with, and called
        // earlier it would turn their marks off.
        module.MarkRouletteWasShown(roulette);
    }
}

sealed class TombolaShelf(
    MetaShopRouletteModule module, MetaShopPaidRoulette roulette, GameResourcesModule resources, UiWindowsManager windows)
    : IShopShelf
{
    public int Place => 35;
    public string TitleKey => roulette.TitleLocalizationKey;
    public bool WantsAttention => roulette.CanUseAlternativePrice(resources) || module.ShouldShowPoi(roulette);

    public Element Make() => new PremiumPackView(this, roulette.rouletteBg, roulette.color, "tombola_teaser", "wheel_spin")
    {
        Price = () => roulette.EffectivePrice(resources),
        Opened = () => windows.Show<MetaShopRouletteWindow>(),
    };
}
