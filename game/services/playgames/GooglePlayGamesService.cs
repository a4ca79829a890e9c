/*
 * Decides whether the Play Games client can be used, and keeps the verdict in isActiveted. Connect
 * checks for platform support, then for internet, and activates the client only if both are there.
 * Initialize here and the authentication and cloud behaviours all call it.
 */
namespace Services;

/// <summary>Activates the player's platform account, once a run, if its servers can be reached.</summary>
public sealed class GooglePlayGamesService : AbstractService
{
    const string Prefix = "[GooglePlayGamesService]";
    const double ProbeSeconds = 5;

    [Inject] readonly IPlayGames client = null!;
    [Inject] readonly INetworkProbe network = null!;

    /// <summary>
    /// Null until Connect has decided. False is as final as true: later calls return at once and do
    /// not probe again.
    /// </summary>
    bool? isActiveted;

    public IReadOnlyList<string> pingAddresses { get; init; } = ["127.0.0.1"];
    public IReadOnlyList<string> probeUrls { get; init; } = ["https://localhost/generate_204"];

    public override bool IsNecessary => false;
    public bool HasInstance => client.HasInstance;

    /// <summary>Always true; the state tells how it went.</summary>
    public override async Task<bool> Initialize()
    {
        State = ServiceState.Initialization;
        await Connect();
        // Goes by the field, since another service may have called Connect earlier, and this call
        // then did nothing.
        EndInitialization(isActiveted == true);
        return true;
    }

    public async Task Connect()
    {
        if (isActiveted != null) return;
        if (client.Availability != 0) Fail("GooglePlayServices is unsupported");
        else if (!await HasInternet()) Fail("No internet, skip activation");
        else
        {
            client.DebugLogEnabled = true;
            Log.Info($"{Prefix} InitializeInstance");
            client.Activate();
            Log.Info($"{Prefix} Activate");
            isActiveted = true;
        }
    }

    /// <summary>All probes run side by side, and the first success counts.</summary>
    public async Task<bool> HasInternet()
    {
        if (!network.IsReachable) return false;
        using var end = new System.Threading.CancellationTokenSource();
        try
        {
            // A ping counts when its result is 0 or more. With both lists empty, the loop below
            // stops on its first pass and the answer is false.
            Task<bool>[] probes =
            [
                .. pingAddresses.Select(async address => await network.Ping(address, end.Token) >= 0),
                .. probeUrls.Select(url => network.Request(url, end.Token)),
            ];
            // Looks once a frame until the time is up: a start at 12.0 gives up at 17.0, or sooner
            // if all probes have ended.
            for (double due = Scope.Loop.RealTime + ProbeSeconds; Scope.Loop.RealTime < due; await Scope.NextFrame())
            {
                // A faulted or cancelled probe counts as no answer, where reading its Result would
                // throw.
                if (probes.Any(probe => probe is { IsCompletedSuccessfully: true, Result: true })) return true;
                if (probes.All(probe => probe.IsCompleted)) break;
            }
            return false;
        }
        finally { end.Cancel(); }
    }

    void Fail(string why)
    {
        Log.Error($"{Prefix} {why}");
        State = ServiceState.Failed;
        isActiveted = false;
    }
}
