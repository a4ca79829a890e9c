using Data.LevelData;
using UI.GameResources;

namespace Levels;

/// <summary>The boosters of a pit stop's shop. What is bought works at once, and can be bought again.</summary>
public sealed class PitStopShopWindow : PanelWindow, IPausable
{
    [Inject] readonly PauseManager pauses = null!;

    readonly Element wallet, shelf;

    public PitStopShopWindow() => Frame("pitstop_shop_title", width: 940).With(wallet = Row(gap: 24), shelf = Column(gap: 18).Wide(Full));

    public void SetParameters(IReadOnlyList<BuyableBoosterData> items)
    {
        wallet.With([.. items.SelectMany(item => item.price.Price).Select(part => part.Res.Id).Distinct().Select(id => new GameResourceView(id, 300))]);
        shelf.With([.. items.Select(item => new BoosterShopElement(item))]);
    }

    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);
}
