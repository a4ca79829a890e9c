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
