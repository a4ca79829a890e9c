namespace Data.Entities;

/// <summary>Hands the entities their remote value when the account opens, and again if a slow server brings another.</summary>
sealed class RemoteEntities(EntitiesConfig entities, IRemoteConfigProvider remote, Scope account) : IStart
{
    public void Start()
    {
        Apply();
        account.Listen<RemoteConfigActivatedEvent>(_ => Apply());
    }

    void Apply() => entities.ApplyRemoteValue(remote.GetValue(EntitiesConfig.Variable).GetString());
}
