namespace Core;

/// <summary>Something outside the game that must be made ready at the start: a store, an ad or an analytics network.</summary>
public interface IPlatformService
{
    Task Initialize();
}

/// <summary>Makes the platform's services ready, one after the other. The game starts without those that fail.</summary>
sealed class ServicesManager(IReadOnlyList<IPlatformService> services, Log log)
{
    public async Task InitializeServices()
    {
        foreach (var service in services)
            try { await service.Initialize(); }
            catch (Exception e) { log.Error(service, e); }
        log.Info($"[ServicesManager] {services.Count} services");
    }
}
