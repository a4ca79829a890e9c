namespace UI.GameResources;

/// <summary>Opens the exchange window in whatever scene is shown.</summary>
sealed class ResourceExchangeRequestHandler(
    Scope scene, GameResourcesModuleWithExchange exchange, UiWindowsManager windows, GlobalMessageBus bus) : IStart
{
    public const string HintLockKey = "ResourceExchange_NotEnoughResources";

    public void Start() => scene.Hold(bus.Subscribe((in ResourceExchangeRequest request) => Offer(request.deal)));

    void Offer(ExchangeDeal deal) => windows.Show<ResourceExchangeWindow>(w => w.SetParameters(deal, () => Buy(deal)));

    bool Buy(ExchangeDeal deal)
    {
        if (exchange.TryExchange(deal)) return true;
        if (!TryShowShop(deal.price.res)) windows.ShowHint(HintLockKey);
        return false;
    }

    /// <summary>Opens the shop. If the talents window is open, it closes for the shop, and opens again afterwards.</summary>
    bool TryShowShop(GameResourceBase missing)
    {
        Action? back = windows.IsActive<AccountProgressionTreeWindow>() ? () => windows.Show<AccountProgressionTreeWindow>() : null;
        if (scene.TryGet<MetaShopHelper>()?.TryShowMoreOf(missing, back) != true) return false;
        windows.Hide<ResourceExchangeWindow>();
        windows.Hide<AccountProgressionTreeWindow>();
        return true;
    }
}
