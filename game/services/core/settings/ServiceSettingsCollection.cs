namespace Services;

/// <summary>All services, in the order in which they are made and started. The lookups match the exact class, enabled or not.</summary>
public sealed class ServiceSettingsCollection : Definition
{
    Log? log;

    public IReadOnlyList<ServiceSettings> ServiceSettingsList { get; init; } = [];

    /// <summary>The start waits no longer than this for any one service.</summary>
    public float AnswerTimeoutSec { get; init; } = 6;

    public ServiceSettings? GetServiceSettings(string typeName) =>
        ServiceSettingsList.FirstOrDefault(record => record.ServiceTypeName == typeName);
    public ServiceSettings? GetServiceSettings(Type type) => ServiceSettingsList.FirstOrDefault(record => record.ServiceType == type);
    public ServiceSettings? GetServiceSettings<TService>() => GetServiceSettings(typeof(TService));

    /// <summary>Settings from the record of the service that they name.</summary>
    public T? GetServiceSettingsBaseOnType<T>() where T : class
    {
        var naming = typeof(T).GetInterfaces()
            .FirstOrDefault(i => i.IsGenericType && i.GetGenericTypeDefinition() == typeof(IServiceSettings<>));
        if (naming != null) return GetServiceSettings(naming.GenericTypeArguments[0])?.GetSetting<T>();
        log?.Error($"[ServiceSettingsCollection] {typeof(T).FullName} does not implement IServiceSettings<T> — cannot resolve settings.");
        return null;
    }

    /// <summary>Finds only misspelt names. Which services a game may make is decided by the closed list (TypeExtension).</summary>
    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        var classes = TypeIndex.Of(typeof(ServiceSettingsCollection).Assembly);
        foreach (var record in ServiceSettingsList)
            if (record.ReferenceService == null
                && !Array.Exists(classes.Named(record.OwnName), type => type.IsAssignableTo(typeof(IService))))
                fault($"there is no service \"{record.ServiceTypeName}\"");
    }

    internal ServiceSettingsCollection ForOneGame(TypeExtension types, Log log) => new()
    {
        log = log,
        ServiceSettingsList = [.. ServiceSettingsList.Select(record => record.ForOneGame(types))],
        AnswerTimeoutSec = AnswerTimeoutSec,
    };
}
