namespace Services;

/// <summary>Something that a service reads from its record.</summary>
public interface IServiceSettings;

/// <summary>Settings that say which service they belong to.</summary>
public interface IServiceSettings<TService> : IServiceSettings;

/// <summary>One service's record: which class it is, whether it runs, and what it reads.</summary>
public sealed record ServiceSettings
{
    public bool IsEnabled { get; init; } = true;

    /// <summary>It comes after all the others.</summary>
    public bool InitializeInBackground { get; init; }

    /// <summary>A class of the closed list (TypeExtension), by its full name, or by its own where no other has it.</summary>
    public string ServiceTypeName { get; init; } = "";

    public IReadOnlyList<IServiceSettings> ConcreteSettings { get; init; } = [];

    /// <summary>The service itself, written in place with its members, instead of a name.</summary>
    public IService? ReferenceService { get; init; }

    /// <summary>Known in a game's own settings; null when the name is not in the list.</summary>
    public Type? ServiceType { get; private init; }

    public bool HasInAssemblies => ServiceType != null;
    public string? CachedServiceTypeName => ServiceType?.AssemblyQualifiedName;

    public static IService? CreateReferenceService(Type type) => (IService?)Activator.CreateInstance(type);

    public T? GetSetting<T>() where T : class => ConcreteSettings.OfType<T>().FirstOrDefault();

    /// <summary>Content never changes, and a service does: so each game has its own of one that is written here.</summary>
    internal ServiceSettings ForOneGame(TypeExtension types) => this with
    {
        ReferenceService = (IService?)Copy(ReferenceService),
        ServiceType = ReferenceService?.GetType() ?? types.GetServiceType(ServiceTypeName),
    };

    /// <summary>What cannot be made without arguments comes from no file, and is its maker's own.</summary>
    static object? Copy(object? written)
    {
        if (written is null or Definition || written.GetType().GetConstructor([]) is not { } constructor) return written;
        var copy = constructor.Invoke([]);
        foreach (var member in written.GetType().GetProperties().Where(member => member.SetMethod is { IsPublic: true }))
        {
            var value = member.GetValue(written);
            bool isBehaviour = member.PropertyType.IsAbstract && member.PropertyType.Assembly == typeof(IService).Assembly;
            member.SetValue(copy, isBehaviour ? Copy(value) : value);
        }
        return copy;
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
