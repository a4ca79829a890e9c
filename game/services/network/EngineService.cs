namespace Services;

/// <summary>Starts the online services' core. One that somebody else has started counts as a failure.</summary>
public sealed class EngineService : AbstractService
{
    [Inject] readonly IOnlineServices core = null!;

    public override bool IsNecessary => false;

    public override async Task<bool> Initialize()
    {
        if (core.State != OnlineServicesState.Uninitialized) return EndInitialization(false);
        try { await core.InitializeAsync(); }
        catch (Exception e)
        {
            Log.Warn($"[EngineService] InitializeAsync failed: {e.Message}");
            return EndInitialization(false);
        }
        return EndInitialization(core.State == OnlineServicesState.Initialized);
    }
}
