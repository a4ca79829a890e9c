namespace Services.ConcreteServices.Advertisements;

/// <summary>Makes its button open the debugger of the advertisements, once their service has started.</summary>
public sealed class MediationDebugerButton : Component
{
    [Inject] readonly ServicesManager services = null!;

    protected override void Awake() => (Node as Button)?.Clicked += Open;

    void Open()
    {
        if (services.GetService<AdvertisementManager>() is { State: ServiceState.Success } ads) ads.ShowAdvertisementDebugger();
    }
}
