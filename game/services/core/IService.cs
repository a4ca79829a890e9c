namespace Services;

public enum ServiceState { Null, Initialization, Success, Failed }

/// <summary>
/// A facility of the platform. The manager makes it, fills its [Inject] fields from the application, calls Inject once all services exist,
/// and initialises it after the first picture.
/// </summary>
public interface IService
{
    /// <summary>One that is necessary is tried again when it fails.</summary>
    bool IsNecessary { get; }

    event Action<ServiceState> OnChangeState;
    ServiceState State { get; }

    /// <summary>The place to fetch its settings and the other services. No files, no waiting.</summary>
    void Inject(ServicesManager manager);

    /// <summary>Ends in Success or Failed. The manager goes by the state, not by the result.</summary>
    Task<bool> Initialize();

    /// <summary>Adds one exception for each thing that the settings lack.</summary>
    bool IsEnoughSettings(ServiceSettings settings, List<Exception>? exceptions = null);
}

public interface IService<T> : IService;

/// <summary>One of several ways to do what a service does, chosen in its settings.</summary>
public interface IServiceBehaviour
{
    bool InjectSettings(ServiceSettings settings);
    bool IsEnoughSettings(ServiceSettings settings, List<Exception>? exceptions = null);
}

public enum CompositeBehaviourIndex { None, Behaviour1, Behaviour2 }

/// <summary>A behaviour made of two, of which one is in use.</summary>
public interface ICompositeBehaviour
{
    void SetTarget(CompositeBehaviourIndex index);
}

public interface ICompositeBehaviour<TBehaviour> : ICompositeBehaviour
{
    IReadOnlyCollection<TBehaviour> GetTargetBehaviours();
    IReadOnlyCollection<TBehaviour> GetBehaviours(CompositeBehaviourIndex index);
}

public interface IServiceController;

/// <summary>Wants a service handed to it.</summary>
public interface IServiceController<in T> : IServiceController
{
    void Inject(T service);
}

/// <summary>What a service says about itself in the console.</summary>
public interface IServiceReadme
{
    (string Title, string Description) GetHeader();
}

public interface IServiceReadmeTable : IServiceReadme
{
    IEnumerable<IEnumerable<object?>> GetTable();
}

public interface IServiceReadmeProperties
{
    IEnumerable<(string Name, object? Value)> GetProperties();
}
