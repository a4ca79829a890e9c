/*
 * Floats a buy button over a place in the world and runs a callback once the offer is paid for.
 * SetParameters shows either the price or a text, depending on the offer's type. Refresh decides
 * whether the button can be pressed, and is asked for again after each change of a resource count.
 * Buy takes the payment, hides the prompt and then calls successCallback.
 */
using Data.GameResources;
using Meta.GameResources;

namespace UI.Prompts;

public interface IPurchasePromptData
{
    IPriceData Price { get; }
    PriceType Type { get; }
    string AdId => "PurchasePromptId";
}

public sealed record PurchasePromptData(IPriceData Price, PriceType Type, string AdId = "PurchasePromptId") : IPurchasePromptData;

/// <summary>`buyCondition`: pays in the prompt's stead, and says whether that worked.</summary>
public sealed record PurchasePromptParameters(Vector3 worldPosition, IPurchasePromptData promptData, Func<bool>? buyCondition, Action? successCallback)
    : PromptParametersBase(worldPosition);

/// <summary>Sells what it floats over. What costs an advertisement cannot be had while there is none to show.</summary>
public sealed class PurchasePrompt : PromptBase<PurchasePromptParameters>
{
    [Inject] readonly GameResourcesModule resources = null!;

    readonly Button buy;
    readonly PriceDataView price;
    readonly Text label;

    public PurchasePrompt() => this.With(buy = Button(Tone.Green).With(price = new(Skin.Heading.On(Tone.Green)), label = new(Skin.Label.On(Tone.Green))));

    IPurchasePromptData Offer => Parameters.promptData;

    protected override void Awake()
    {
        buy.Clicked = Buy;
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void SetParameters(PurchasePromptParameters parameters)
    {
        // An undefined type would otherwise pass for an offer without an advertisement: its label
        // and a dead button.
        if (!Enum.IsDefined(Offer.Type)) throw new ArgumentOutOfRangeException(nameof(parameters), Offer.Type, null);
        price.Active = Offer.Type == PriceType.Resources;
        label.Active = !price.Active;
        price.Setup(Offer.Price);
        label.Say(Offer.Type == PriceType.Free ? "price_free" : "price_no_ad");
        RefreshSoon();
    }

    /// <summary>
    /// The balance must cover the price even when a buyCondition will do the paying.
    /// </summary>
    protected override void Refresh() => buy.Interactable = Offer.Type == PriceType.Free || Offer.Type == PriceType.Resources && resources.Has(Offer.Price);

    void Buy()
    {
        // A buyCondition that returns false ends the purchase; only a missing one, being null,
        // falls through to TrySpend. A free offer skips payment.
        if (Offer.Type == PriceType.Resources && !(Parameters.buyCondition?.Invoke() ?? resources.TrySpend(Offer.Price, "PurchasePrompt"))) return;
        Active = false;
        Parameters.successCallback?.Invoke();
    }
}
