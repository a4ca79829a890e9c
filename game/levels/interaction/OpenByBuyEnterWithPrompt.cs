namespace Levels;

/// <summary>A part of a level that opens for a price or an advertisement. The waves that wait for its name start then.</summary>
public sealed class OpenByBuyEnterWithPrompt : SealedPoint<PurchasePrompt>, IStartWaveTriggerInvoker
{
    const string LevelPopupAdId = "OnLevelPopupAd";

    [Inject] readonly TriggersResolver triggersResolver = null!;

    public PriceType priceType = PriceType.Resources;
    public PriceData priceData = new();
    public bool isAdsInGame, deactivateSelfOnBuy = true;

    public string TriggerHandlerName => Name;

    protected override void Present(PurchasePrompt prompt) => prompt.Show(new(
        PromptPosition, new PurchasePromptData(priceData, priceType, LevelPopupAdId + Node.Parent!.Name),
        buyCondition: null, Unlock, isAdsInGame));

    void Unlock()
    {
        Hide();
        triggersResolver.Handle(this);
        Switch(openWhenBuy, hideWhenBuy);
        ReleaseEnemies();
        if (deactivateSelfOnBuy) Enabled = false;
    }
}
