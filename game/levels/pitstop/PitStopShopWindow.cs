using Data.LevelData;

namespace Levels;

/// <summary>The boosters of a pit stop's shop. What is bought works at once, and can be bought again.</summary>
public sealed class PitStopShopWindow : PanelWindow, IPausable
{
    [Inject] readonly PauseManager pauses = null!;

    readonly Element shelf;

    public PitStopShopWindow() => Frame("pitstop_shop_title", width: 940).With(shelf = Column(gap: 18).Wide(Full));

    public void SetParameters(IEnumerable<BuyableBoosterData> items) => shelf.With([.. items.Select(item => new BoosterShopElement(item))]);

    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);
}
