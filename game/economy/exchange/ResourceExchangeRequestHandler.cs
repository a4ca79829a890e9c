using Data.GameResources;
using Meta.GameResources;

namespace UI.GameResources;

/// <summary>Opens the exchange window in whatever scene is shown.</summary>
sealed class ResourceExchangeRequestHandler(
    Scope scene, GameResourcesModuleWithExchange exchange, UiWindowsManager windows, GlobalMessageBus bus, AudioPlayer sounds) : IStart
{
    public const string HintLockKey = "ResourceExchange_NotEnoughResources";

    public void Start() => scene.Hold(bus.Subscribe((in ResourceExchangeRequest request) => Offer(request.deal, request.isEnough)));

    void Offer(ExchangeDeal deal, bool isEnough) => windows.Show<ResourceExchangeWindow>(w => w.SetParameters(deal, () => Buy(deal), isEnough));

    bool Buy(ExchangeDeal deal)
    {
        if (exchange.TryExchange(deal)) return true;
        sounds.Play("NoMoney_Snd");
        windows.ShowHint(HintLockKey);
        return false;
    }
}
