/*
 * Offers the game one place to send analytics events and user properties. Inject creates the
 * behaviours, keeps those that accept the settings and joins them in a composite; Initialize then
 * starts them. Calls go straight to the current Behaviour, so what is sent before Inject reaches
 * only the logging one.
 */
namespace Services.Analytics;

/// <summary>Passes events on to every behaviour that has accepted the settings. It keeps no queue.</summary>
public sealed class AnalyticsService : AbstractService, IService<AnalyticsBehaviour>
{
    ServicesManager manager = null!;

    public event Action? OnInitialize;

    /// <summary>Before Inject, a behaviour that only logs.</summary>
    public IAnalyticsBehaviour Behaviour
    {
        // The logging behaviour is made at the first read and kept until Inject puts the composite
        // in its place.
        get => field ??= LoggingBehaviour();
        set;
    }

    public override bool IsNecessary => false;

    public override void Inject(ServicesManager manager)
    {
        Log.Info("[AnalyticsService] Inject");
        this.manager = manager;
        var settings = manager.SettingsCollection.GetServiceSettings<AnalyticsService>()!;
        Behaviour = new CompositeAnalyticsBehaviour(
            manager.CreateAllInherited<AnalyticsBehaviour>().FindAll(one => one.InjectSettings(settings)), Log);
    }

    public override async Task<bool> Initialize()
    {
        // Inject has to come first, since it sets the manager that is handed on here. A behaviour
        // that fails to start is logged by the composite and does not stop the service from
        // reaching Success.
        State = ServiceState.Initialization;
        await Behaviour.Initialize(manager);
        State = ServiceState.Success;
        OnInitialize?.Invoke();
        return State == ServiceState.Success;
    }

    public void SendAnalyticsEvent(string name, params AnalyticsParam[] analyticsParams) => Behaviour.PushEvent(name, analyticsParams);
    public void ProcessTempAnalyticsEvent(CompleteAnalyticsEvent complete) => Behaviour.PushEvent(complete.EventName, complete.Parameters);

    /// <summary>
    /// GetFields finds public fields and no properties, so Name does not become a parameter. Fields
    /// that are null are left out.
    /// </summary>
    public void ProcessAnalyticsEvent(IAnalyticsEvent analyticsEvent) =>
        Behaviour.PushEvent(analyticsEvent.Name, analyticsEvent.GetType().GetFields()
        .Select(member => new AnalyticsParam(member.Name, member.GetValue(analyticsEvent)))
        .Where(parameter => parameter.Value != null).ToList());

    public void SetUserProperty(string key, string value) => Behaviour.SetUserProperty(key, value);
    public void SetUserProperty(string key, bool value) => Behaviour.SetUserProperty(key, value);

    DummyAnalyticsBehaviour LoggingBehaviour()
    {
        var behaviour = new DummyAnalyticsBehaviour();
        Scope?.Inject(behaviour);
        return behaviour;
    }
}
