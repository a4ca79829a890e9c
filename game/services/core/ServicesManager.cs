namespace Services;

/// <summary>
/// Makes the services that the settings list, and is where everybody finds them. They exist, ready or not, as soon as anybody asks
/// for one, which nobody should before the first picture. One that is switched off in the settings does not exist.
/// </summary>
public sealed partial class ServicesManager(
    Scope application, TypeExtension types, Log log, ServiceSettingsCollection? writtenSettings = null)
{
    const string Prefix = "[ServicesManager]";

    readonly HashSet<IService> backgroundServices = [];

    /// <summary>Their Inject threw: they are never started.</summary>
    readonly HashSet<IService> broken = [];

    ServiceSettingsCollection? settings;
    IReadOnlyList<IService>? services;

    public IReadOnlyList<IService> Services => services ?? LoadServices();

    public ServiceSettingsCollection SettingsCollection
    {
        get
        {
            _ = Services;       // making them also sets `settings`
            return settings ?? throw new InvalidOperationException("No Service Settings setup");
        }
    }

    public TypeExtension Types => types;

    /// <summary>The application.</summary>
    public Scope Scope => application;

    public T? GetService<T>() where T : class => (T?)GetService(typeof(T));

    public IService? GetService(Type? type)
    {
        for (int i = 0; i < Services.Count; i++)
            if (type != null && type.IsInstanceOfType(Services[i])) return Services[i];
        return null;
    }

    public T Require<T>() where T : class => GetService<T>() ?? throw new MissingDependencyException(typeof(T).Name);

    /// <summary>Fills the [Inject] fields of a behaviour that was written in the settings, if there is one.</summary>
    public T? Prepare<T>(T? behaviour) where T : class
    {
        if (behaviour != null) application.Inject(behaviour);
        return behaviour;
    }

    public void ServiceControllerCreated<T>(IServiceController<T> controller) where T : class
    {
        if (GetService<T>() is { } service) controller.Inject(service);
    }

    /// <summary>Calls `method` for each form of `genericInterface` in `target`, with the service that its type argument names.</summary>
    public void InjectServices(object target, Type genericInterface, string method)
    {
        foreach (var interfaceType in target.GetType().GetInterfaces())
            if (interfaceType.IsGenericType && interfaceType.GetGenericTypeDefinition() == genericInterface)
                interfaceType.GetMethod(method)?.Invoke(target, [GetService(interfaceType.GenericTypeArguments[0])]);
    }

    public IReadOnlyList<IService> LoadServices()
    {
        if (writtenSettings == null)
        {
            log.Error("No Service Settings setup");
            return services = [];
        }
        settings = writtenSettings.ForOneGame(types, log);
        IService[] created = [.. settings.ServiceSettingsList.Where(record => record.IsEnabled).Select(Create).OfType<IService>()];
        services = [.. created.OrderBy(backgroundServices.Contains)];
        if (!Services.SequenceEqual(created))
            log.Info($"{Prefix} Background services moved after startup ones: {string.Join(", ", Services)}");
        Publish(ServiceInitializationData with { TotalCount = Services.Count });
        foreach (var service in Services)
            try
            {
                application.Inject(service);
                service.Inject(this);
            }
            catch (Exception e)
            {
                log.Error(service, e);
                broken.Add(service);
                SetState(service, ServiceState.Failed);
            }
        return Services;
    }

    IService? Create(ServiceSettings record)
    {
        var service = record.Service as AbstractService ?? Instantiate(record);
        if (service == null) return null;
        if (record.InitializeInBackground) backgroundServices.Add(service);
        return service;
    }

    IService? Instantiate(ServiceSettings record)
    {
        if (record.ServiceType is not { } type)
        {
            log.Error(
                $"{Prefix} Could not resolve service type '{record.ServiceTypeName}'. The stored type name no longer matches a live " +
                "type (renamed by obfuscation, moved, or AOT-stripped?). Skipping this service.");
            return null;
        }
        try { return type.IsAssignableTo(typeof(IService)) ? ServiceSettings.CreateReferenceService(type) : null; }
        catch (Exception e)
        {
            var cause = e.GetBaseException();
            log.Error($"{Prefix} Failed to instantiate service '{type.FullName}': {cause.GetType().Name}: {cause.Message}. Skipping.");
            return null;
        }
    }

    void SetState(IService service, ServiceState state)
    {
        try { (service as AbstractService)?.State = state; }
        catch (Exception e) { log.Error(service, e); }
    }
}
