/*
 * Shows one resource's count and keeps it current through events, and through a timed Refresh
 * where the resource refills. Awake looks the resource up by its id, and everything else relies on
 * that having happened. Refresh compares the state with what was last written, and rewrites the
 * texts only on a difference. The plus sign tells whether a tap has something to offer, and
 * OfferMore then tries the same ways in the same order.
 */
using System.Globalization;

namespace UI.GameResources;

/// <summary>
/// How much the player has of one resource; of one that refills also its cap and the countdown. A tap leads to more of it.
/// </summary>
public sealed class GameResourceView : Button, ITooltipDataHolder
{
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly GameResourcesModuleWithExchange exchange = null!;
    [Inject] readonly RestorableResourcesModule refills = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly GlobalCurrencySettings currencies = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly string id;
    readonly Picture icon;
    readonly Text count, countdown;
    readonly Element plus, clock;
    GameResourceBase resource = null!;

    /// <summary>What is written now, so that Refresh writes only changes. Another language also writes numbers differently.</summary>
    (int Count, int Cap, CultureInfo? Culture) shown;
    /// <summary>
    /// Whole seconds now written in the countdown; -1 makes Refresh write it again.
    /// </summary>
    int secondsShown;

    public GameResourceView(string id, float width) : base(default)
    {
        this.id = id;
        this.Size(width, 96).With(
            clock = new Box(Skin.Chip with { Radius = 20, LineWidth = 4 })
                .Size(150, 64).Pad(new(0, 20, 0, 0)).At(Bottom, 0, -26).Hidden().With(
                countdown = Small().Colored(Skin.Gain)),
            new Box(Skin.Chip).Size(Full, 62).Row().Pad(new(62, 0, 7, 0)).With(
                count = Number().Wide(Full),
                plus = new Box(Skin.Button(Tone.Green) with { LipHeight = 5, Radius = 18, LineWidth = 4, Shadow = 0 })
                    .Size(50).With(Icon("plus", 34).At(Center, 0, 2))),
            icon = Icon("coin", 78).At(Left, -16));
        Add(new ImageTooltipTouchHandler());
    }

    public ITooltipDataList TooltipDataList => resource;
    /// <summary>
    /// The tooltip is for a resource without a plus; with one, the touch is left to the offer.
    /// </summary>
    public bool ShouldShow => !plus.Active;

    /// <summary>
    /// A price the player is one short of: owning 40 gives 41. It is computed at each use, so it
    /// follows the current count.
    /// </summary>
    PriceData.PriceElement OneMoreThanOwned => new(resource, (uint)resources.Count(resource) + 1);

    /// <summary>
    /// Also false where the scope holds no shop helper, which is why OfferMore can fetch the helper
    /// without a check.
    /// </summary>
    bool LeadsToShop => resource == currencies.hardCurrency && Scope.TryGet<MetaShopHelper>() is { IsOpen: true };

    protected override void Awake()
    {
        base.Awake();
        resource = definitions.Get<GameResourceBase>(id);
        icon.Art = resource.Icon;
        // Time passing raises none of the events below, so a countdown has to be polled, here four
        // times a second.
        if (resource is RestorableGameResource) RefreshEvery = 0.25f;
        Clicked = OfferMore;
        UpdatePlus();
        Listen<GameModeUnlockedEvent>(_ => UpdatePlus());
        Listen<GameResourceTaken>(e =>
        {
            if (e.Resource == resource) RefreshSoon();
        });
        Listen<GameResourceCountChanged>(e =>
        {
            if (e.Resource != resource) return;
            RefreshSoon();
            // Only a gain on a visible view makes the icon jump; spending just changes the number.
            if (e.Diff > 0 && ActiveInTree) icon.Punch();
        });
    }

    void UpdatePlus() =>
        plus.Active = resource is RestorableGameResource { HasOffer: true } || exchange.CanExchangeDeal(OneMoreThanOwned) || LeadsToShop;

    protected override void Refresh()
    {
        var restorable = resource as RestorableGameResource;
        // A cap of 0 stands for a resource that does not refill: no count is below it, so the
        // clock stays hidden and `restorable` is not used further down.
        int cap = restorable == null ? 0 : refills.GetMaxCount(restorable);
        (int Count, int Cap, CultureInfo? Culture) now = (resources.Count(resource), cap, FormatExtensions.Culture);
        if (now != shown)
        {
            count.Value = restorable == null ? now.Count.Prettify() : $"{now.Count.Prettify()}/{cap}";
            // A new language must rewrite the countdown even if its seconds are the same.
            secondsShown = -1;
        }
        shown = now;
        clock.Active = now.Count < cap;
        if (!clock.Active) return;
        // Rounded up, so 1.2 seconds left reads as 2, and 0 appears only when the time is up.
        int seconds = (int)Math.Ceiling(refills.GetTimeToRefresh(restorable!).TotalSeconds);
        if (seconds == secondsShown) return;
        secondsShown = seconds;
        countdown.Value = Canvas!.Texts.Write(TimeSpan.FromSeconds(seconds));
    }

    void OfferMore()
    {
        // A refill offer comes before an exchange, and the shop opens only if no exchange was
        // shown.
        if (resource is RestorableGameResource { HasOffer: true } restorable)
            windows.Show<BuyRestorableResourceWindow>(w => w.SetParameters(restorable));
        else if (!exchange.TryShowExchangeDeal(OneMoreThanOwned) && LeadsToShop) Scope.Get<MetaShopHelper>().TryShowCrystals();
    }
}
