namespace Roulettes;

public sealed class MetaShopPaidRoulette : PaidRoulette, IDefinitionSingle;

/// <summary>How many rolls the player could afford when he last saw the window.</summary>
public enum MetaShopRoulettePoiState { NotShown = 0, ShownWhenNoRes = 1, ShownWhenRes1 = 2, ShownWhenResN = 3 }

/// <summary>The shop's tombola. Its mark comes back only when the player can afford more than when he last looked.</summary>
public sealed class MetaShopRouletteModule(MetaShopRouletteState state, SpinServices services)
    : RouletteModuleBase<MetaShopRouletteState>(state, services)
{
    MetaShopRoulettePoiState poiState;

    public bool ShouldShowPoiFor1(PaidRoulette roulette) => CanAfford(roulette, 1) && poiState < MetaShopRoulettePoiState.ShownWhenRes1;

    public bool ShouldShowPoiForN(PaidRoulette roulette) =>
        CanAfford(roulette, IRouletteModule.MAX_ROLL_COUNT) && poiState < MetaShopRoulettePoiState.ShownWhenResN;

    public bool ShouldShowPoi(PaidRoulette roulette) => ShouldShowPoiFor1(roulette) || ShouldShowPoiForN(roulette);

    public void MarkRouletteWasShown(PaidRoulette roulette) => poiState =
        CanAfford(roulette, IRouletteModule.MAX_ROLL_COUNT) ? MetaShopRoulettePoiState.ShownWhenResN
        : CanAfford(roulette, 1) ? MetaShopRoulettePoiState.ShownWhenRes1
        : MetaShopRoulettePoiState.ShownWhenNoRes;

    bool CanAfford(PaidRoulette roulette, int rolls) =>
        roulette.openPrice is { } price && Services.Resources.Count(price.res) >= price.count * rolls;
}
