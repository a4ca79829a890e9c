namespace Levels;

/// <summary>Shakes the camera for every trigger of that kind.</summary>
sealed class CameraShakeSubscriber(TriggersResolver resolver, DefinitionsProvider definitions, Node scene) : IStart
{
    public void Start()
    {
        foreach (var trigger in definitions.GetAllOf<CameraShakeTrigger>())
            resolver.Subscribe(trigger, () => scene.Find<CameraShake>()?.StartShaking());
    }
}
