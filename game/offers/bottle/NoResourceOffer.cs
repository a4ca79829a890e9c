/*
 * Watches for upgrades that fail only for want of coins and answers with a MetaOffersWindow. The
 * controller hears of an upgrade window being shown or an item being upgraded, and passes the
 * price of the next step to TryShow. That checks the limits, waits until the gear screens are
 * closed and attention is free, and then shows the offer. The module keeps the time of the last
 * offer in its state, while the count of offers lives only as long as the controller.
 */
namespace Meta.NoResourceOffer;

public sealed class NoResourceOfferState : StateBase
{
    public TimeMark LastOfferShownDateTime { get; set; }
}

public sealed class NoResourceOfferModule(NoResourceOfferState state, NoResourceOfferConfig config, ITimeProvider time)
    : MetaModuleBase<NoResourceOfferState>(state)
{
    /// <summary>
    /// The comparison is strict: with a delay of one hour, exactly one hour is not yet enough.
    /// </summary>
    public bool WasCooldownPassed => State.LastOfferShownDateTime.Since(time) > config.displayDelay;

    public void UpdateLastOfferShownDateTime()
    {
        State.LastOfferShownDateTime = time.GetTime();
        State.SetChanged();
    }
}

/// <summary>Offers coins to a player who has all else for an upgrade, once he has left his gear.</summary>
sealed class NoResourceOfferController(
    Scope hub, NoResourceOfferConfig config, NoResourceOfferModule module, GameResourcesModule resources, GlobalCurrencySettings currencies,
    GadgetProgressionModule gadgets, SimpleWeaponProgressionModule weapons, DefinitionsProvider definitions, LocksResolver locks,
    UiWindowsManager windows, HubAttention attention) : IStart
{
    int shownCount;
    bool isShowing;

    public void Start()
    {
        hub.Listen<UpgradeWindowShownEvent>(shown => TryShow(shown.price));
        hub.Listen<ItemUpgradedEvent>(Handle);
    }

    void Handle(ItemUpgradedEvent upgrade)
    {
        if (upgrade is not { HasEnoughForNextUpgrade: false, InventoryData: { } item }) return;
        // An item whose id is not a GadgetObject is treated as a weapon.
        ItemProgressionModule progression = definitions.TryGet<GadgetObject>(item.DefId) != null ? gadgets : weapons;
        if (!progression.IsMaxLvl(item)) TryShow(progression.GetNextPrice(item).price);
    }

    async void TryShow(IReadOnlyList<PriceData.PriceElement> price)
    {
        if (isShowing || shownCount >= config.availableDisplayCountPerMeta || !module.WasCooldownPassed) return;
        if (!locks.IsUnlocked(config.startLock) || !LacksOnlyCoins(price)) return;
        // Set before the wait, so further upgrade events during it return early instead of queuing
        // a second window.
        isShowing = true;
        shownCount++;
        await hub.Until(() => !windows.IsGearOpen() && attention.IsFree);
        isShowing = false;
        // The cooldown runs from the moment of showing, not from the upgrade that caused it.
        module.UpdateLastOfferShownDateTime();
        windows.Show<MetaOffersWindow>(window => window.SetParameters(config.offerToShow));
    }

    /// <summary>
    /// For a price of 100 coins and 5 parts, 40 coins and 5 parts give true, but 40 coins and 4
    /// parts give false. A price in coins alone gives false too, as there is no other part to have.
    /// </summary>
    bool LacksOnlyCoins(IReadOnlyList<PriceData.PriceElement> price) =>
        price.LastOrDefault(part => part.res == currencies.softCurrency) is { } coins && !resources.Has(coins)
        && price.LastOrDefault(part => part.res != currencies.softCurrency) is { } other && resources.Has(other);
}
