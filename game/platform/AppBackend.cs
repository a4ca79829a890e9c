namespace Platform;

public enum DependencyStatus { Available, UnavailableDisabled, UnavailableOther }

public enum BackendLogLevel { Verbose, Debug, Info, Warning, Error, Assert }

/// <summary>What event collection, crash reports and remote values stand on.</summary>
public interface IAppBackend
{
    string DefaultName { get; }
    BackendLogLevel LogLevel { get; set; }
    bool IsCrashCollectionEnabled { get; set; }
    bool ReportUncaughtExceptionsAsFatal { get; set; }

    /// <summary>Somebody else is checking; a second check must wait for that.</summary>
    bool IsDependencyCheckRunning { get; }

    Task<DependencyStatus> CheckAndFixDependencies();
}

/// <summary>It needs nothing. Crashes go to the log file, whatever the switches say.</summary>
sealed class LocalAppBackend : IAppBackend
{
    public string DefaultName => "local";
    public BackendLogLevel LogLevel { get; set; }
    public bool IsCrashCollectionEnabled { get; set; }
    public bool ReportUncaughtExceptionsAsFatal { get; set; }
    public bool IsDependencyCheckRunning => false;

    public Task<DependencyStatus> CheckAndFixDependencies() => Task.FromResult(DependencyStatus.Available);
}
