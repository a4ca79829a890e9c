namespace Server;

public sealed class ServerConfig : Definition, IDefinitionSingle
{
    public bool UseServer { get; init; }
}

/// <summary>Every call to the game's server goes through here. There is no connection yet, so each is answered as when the server cannot be reached.</summary>
public sealed class ServerManager(Log log)
{
    public bool Available => false;

    /// <summary>True when the server has accepted the save.</summary>
    public Task<bool> Save(IReadOnlyList<IStateWrapper> states, long saveNumber)
    {
        log.Info($"[ServerManager] not available: save {saveNumber} with {states.Count} states stays on this machine");
        return Task.FromResult(false);
    }
}
