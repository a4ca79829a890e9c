namespace Platform;

public enum OnlineServicesState { Uninitialized, Initializing, Initialized }

/// <summary>What an engine's own cloud features would stand on.</summary>
public interface IOnlineServices
{
    OnlineServicesState State { get; }

    Task InitializeAsync();
}

/// <summary>There is nothing to start.</summary>
sealed class LocalOnlineServices : IOnlineServices
{
    public OnlineServicesState State { get; private set; }

    public Task InitializeAsync()
    {
        State = OnlineServicesState.Initialized;
        return Task.CompletedTask;
    }
}
