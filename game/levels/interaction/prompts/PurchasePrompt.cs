/*
 * Sells something at a point of the world, for resources, for an advertisement or for nothing.
 * Show leads to SetParameters, which activates either the buy button or the advertisement
 * container; the button goes through Buy, the container calls back directly, and both end in
 * OnSold. Changes in resource counts ask for a Refresh, which decides whether the button can be
 * pressed.
 */
namespace UI.Prompts;

public interface IPurchasePromptData
{
    IPriceData Price { get; }
    PriceType Type { get; }
    string AdId => "PurchasePromptId";
}

public sealed record PurchasePromptData(IPriceData Price, PriceType Type, string AdId = "PurchasePromptId") : IPurchasePromptData;

/// <summary>`buyCondition`: pays in the prompt's stead, and says whether that worked. `isAdsInGame`: it stands in a battle.</summary>
public sealed record PurchasePromptParameters(
    Vector3 worldPosition, IPurchasePromptData promptData, Func<bool>? buyCondition, Action? successCallback, bool isAdsInGame = false)
    : PromptParametersBase(worldPosition);

/// <summary>Sells what it floats over.</summary>
public sealed class PurchasePrompt : PromptBase<PurchasePromptParameters>
{
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly SavesManager saves = null!;

    readonly Button buy;
    readonly PriceDataView price;
    readonly Text label;
    readonly AdvertisementContainer adContainer;

    public PurchasePrompt() => this.With(
        buy = Button(Tone.Green).With(price = new(Skin.Heading.On(Tone.Green)), label = new(Skin.Label.On(Tone.Green), "price_free")),
        adContainer = new AdvertisementContainer().Size(420, 112));

    IPurchasePromptData Offer => Parameters.promptData;

    protected override void Awake()
    {
        buy.Clicked = Buy;
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void SetParameters(PurchasePromptParameters parameters)
    {
        if (!Enum.IsDefined(Offer.Type)) throw new ArgumentOutOfRangeException(nameof(parameters), Offer.Type, null);
        price.Active = Offer.Type == PriceType.Resources;
        label.Active = !price.Active;
        price.Setup(Offer.Price);
        buy.Active = Offer.Type != PriceType.Ad;
        adContainer.Active = !buy.Active;
        // The callback holds on to this sale, because the prompt may carry another offer by the
        // time it is called.
        adContainer.Setup(Offer.AdId, _ => OnSold(parameters), parameters.isAdsInGame);
        RefreshSoon();
    }

    protected override void Refresh() =>
        buy.Interactable = Offer.Type == PriceType.Free || Offer.Type == PriceType.Resources && resources.Has(Offer.Price);

    void Buy()
    {
        using var step = saves.InOneStep();
        // A buyCondition that returns false ends the sale: only a missing one gives null and lets
        // TrySpend take the price.
        if (Offer.Type == PriceType.Resources && !(Parameters.buyCondition?.Invoke() ?? resources.TrySpend(Offer.Price, "PurchasePrompt")))
            return;
        OnSold(Parameters);
    }

    void OnSold(PurchasePromptParameters sale)
    {
        // Compared by reference, since records with equal values would pass for the same sale. An
        // outdated sale leaves the prompt alone but still runs its own callback.
        if (Alive && ReferenceEquals(sale, Parameters)) Active = false;
        sale.successCallback?.Invoke();
    }
}
