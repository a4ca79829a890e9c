/*
 * Holds the goods of the single-offer windows and the base class that displays them. Each concrete
 * window adds only its text keys; the base looks up the goods by the name of the running class,
 * fills a shelf with cells and closes on a purchase. Renaming a window class therefore means
 * renaming its key in the config too.
 */
namespace UI.Shop;

/// <summary>What each of the single-offer windows sells, by the name of its class.</summary>
public sealed class SingleOffersConfig : Definition, IDefinitionSingle
{
    public required IReadOnlyDictionary<string, IReadOnlyList<BaseShopData>> goods { get; init; }

    /// <summary>
    /// Reports each heir of the base window whose entry is missing or empty. The lookup in Awake
    /// would throw on a missing one.
    /// </summary>
    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        foreach (var window in TypeIndex.Of(GetType().Assembly).HeirsOf(typeof(SingleOfferWindowBase)))
            if (goods.GetValueOrDefault(window.Name) is not { Count: > 0 }) fault($"its \"goods\" have nothing for the {window.Name}");
    }
}

/// <summary>Sells what the player has just been short of. Any purchase closes it, wherever it was made.</summary>
public abstract class SingleOfferWindowBase : PanelWindow
{
    [Inject] readonly SingleOffersConfig config = null!;

    readonly Element shelf = Stack();

    protected SingleOfferWindowBase(string titleKey, string textKey)
    {
        Frame(titleKey, width: 820).With(Body(textKey).Wide(Full), Well().Wide(Full).Pad(new(20, 64, 20, 40)).With(shelf));
        CloseOnTapBeside();
    }

    protected override void Awake()
    {
        var goods = config.goods[GetType().Name];
        // One item gets one column; two or more get two, so three items take two lines.
        shelf.Grid(Math.Min(2, goods.Count), gap: 68);
        foreach (var item in goods) shelf.Add(new ShopCell(310)).Show(item);
        Listen<ItemPurchasedEvent>(_ => Close());
    }
}

public sealed class GoldOfferWindow() : SingleOfferWindowBase("offer_coins_title", "offer_coins_text");

public sealed class TokenOfferWindow() : SingleOfferWindowBase("offer_sandwiches_title", "offer_sandwiches_text");

/// <summary>
/// Text keys don't follow the class names: the "tokens" texts belong here, while TokenOfferWindow
/// uses the "sandwiches" ones.
/// </summary>
public sealed class HeroRouletteShopWindow() : SingleOfferWindowBase("offer_tokens_title", "offer_tokens_text");

/// <summary>
/// Its title key is shared with the three windows below, so a change to that text shows in all
/// four.
/// </summary>
public sealed class LockPicksOfferWindow() : SingleOfferWindowBase("offer_crystals_title", "offer_safe_text");

public sealed class HealingChipOfferWindow() : SingleOfferWindowBase("offer_crystals_title", "offer_tea_text");

public sealed class ScissorsOfferWindow() : SingleOfferWindowBase("offer_crystals_title", "offer_jam_text");

public sealed class ReviveOfferWindow() : SingleOfferWindowBase("offer_crystals_title", "offer_revive_text");
