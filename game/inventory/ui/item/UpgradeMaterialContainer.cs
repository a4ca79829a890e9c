using Data.GameResources;
using Meta.GameResources;

namespace UI.Inventory;

/// <summary>What the player has of all that the next level costs, or why there is no such level.</summary>
public sealed class UpgradeMaterialContainer : Element
{
    [Inject] readonly GameResourcesModule resources = null!;

    readonly List<PriceElementView> views = [];
    readonly Text noPriceText;

    public UpgradeMaterialContainer() => this.High(68).Row(gap: 44).With(noPriceText = Label().Colored(Skin.Highlight));

    public void Setup(PriceData price, string? noPriceKey)
    {
        noPriceText.Active = noPriceKey != null;
        if (noPriceKey != null) noPriceText.Say(noPriceKey);
        while (views.Count < price.price.Count) views.Add(Add(new PriceElementView(Skin.Heading)));
        foreach (var (i, view) in views.Index())
            if (price.price.ElementAtOrDefault(i) is { count: > 0 } part) view.Setup(part.res, resources.Count(part.res), (int)part.count);
            else view.Active = false;
    }
}
