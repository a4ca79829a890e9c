namespace Levels;

/// <summary>Fires its triggers each time it is switched on.</summary>
public sealed class TriggerInvokerOnEnable : SceneBehaviour
{
    [Inject] readonly TriggersResolver resolver = null!;

    public TriggerBase[] triggers = [];
    public bool disableAfterActivation = true;

    protected override void OnEnable()
    {
        resolver.PushAll(triggers);
        if (disableAfterActivation) Node.Active = false;
    }
}

/// <summary>Shakes the camera for every trigger of that kind.</summary>
sealed class CameraShakeSubscriber(TriggersResolver resolver, DefinitionsProvider definitions, Node scene) : IStart
{
    public void Start()
    {
        foreach (var trigger in definitions.GetAllOf<CameraShakeTrigger>())
            resolver.Subscribe(trigger, () => scene.Find<CameraShake>()?.StartShaking());
    }
}
