namespace Data.Entities;

/// <summary>Hands the entities their remote value when the account opens, and again if a slow server brings another.</summary>
sealed class RemoteEntities(EntitiesConfig entities, IRemoteConfigProvider remote, ServicesManager services) : IStart, IDisposable
{
    readonly FirebaseRemoteConfigService? service = services.GetService<FirebaseRemoteConfigService>();

    public void Start()
    {
        Apply();
        service?.OnActivated += Apply;
    }

    public void Dispose() => service?.OnActivated -= Apply;

    void Apply() => entities.ApplyRemoteValue(remote.GetValue(EntitiesConfig.Variable).GetString());
}
