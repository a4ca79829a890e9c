using Roulettes;
using UI.GameResources;
using UI.Shop;

namespace UI.Roulettes;

/// <summary>The wheel of Lantern Night.</summary>
public sealed class HalloweenRouletteWindow : EventRouletteWindow
{
    [Inject] readonly HalloweenRouletteModule module = null!;
    [Inject] readonly MetaShopHelper shop = null!;

    public HalloweenRouletteWindow() : base("Lantern_Wheel", "Wick_Wheel", "wick", skulls: 5) =>
        Head.With(new GameResourceView("Token_Res", 230), new GameResourceView("Crystals_Res", 270));

    protected override IRouletteModule Module => module;
    protected override int SuperPoints => resources.Count(SuperRoulette.openPrice!.res);

    protected override void OfferMore()
    {
        Close();
        shop.TryShowCrystals();
    }
}
