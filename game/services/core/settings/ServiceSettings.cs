namespace Services;

/// <summary>Something that a service reads from its record.</summary>
public interface IServiceSettings;

/// <summary>Settings that say which service they belong to.</summary>
public interface IServiceSettings<TService> : IServiceSettings;

/// <summary>One service's record: which class it is, whether it runs, and what it reads.</summary>
public sealed record ServiceSettings
{
    public bool IsEnabled { get; init; } = true;

    /// <summary>It is started after all the others, and the game does not wait for it.</summary>
    public bool InitializeInBackground { get; init; }

    /// <summary>A class of the closed list (TypeExtension), by its full name, or by its own where no other has it.</summary>
    public string ServiceTypeName { get; init; } = "";

    /// <summary>Without the namespace and the library.</summary>
    internal string OwnName => ServiceTypeName.Split(',')[0].Split('.')[^1];

    public IReadOnlyList<IServiceSettings> ConcreteSettings { get; init; } = [];

    /// <summary>The service itself, written in place with its members, instead of a name. Each game makes its own.</summary>
    public Blueprint<IService>? ReferenceService { get; init; }

    /// <summary>The service that this game has made from ReferenceService.</summary>
    public IService? Service { get; private init; }

    /// <summary>Set by ForOneGame; null when the name is not in the closed list.</summary>
    public Type? ServiceType { get; private init; }

    public bool HasInAssemblies => ServiceType != null;
    public string? CachedServiceTypeName => ServiceType?.AssemblyQualifiedName;

    public static IService? CreateReferenceService(Type type) => (IService?)Activator.CreateInstance(type);

    public T? GetSetting<T>() where T : class => ConcreteSettings.OfType<T>().FirstOrDefault();

    internal ServiceSettings ForOneGame(TypeExtension types)
    {
        var service = ReferenceService?.Make();
        return this with { Service = service, ServiceType = service?.GetType() ?? types.GetServiceType(ServiceTypeName) };
    }
}

public static class SettingsChecks
{
    /// <summary>Notes `fault` unless something holds, and says whether it does.</summary>
    public static bool Require(this List<Exception> faults, bool holds, string fault)
    {
        if (!holds) faults.Add(new InvalidDataException(fault));
        return holds;
    }
}
