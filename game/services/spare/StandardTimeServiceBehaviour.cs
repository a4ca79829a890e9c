/*
 * Asks a server for the time during Initialize and keeps only the difference from the machine's
 * clock, which each later reading subtracts. If a step fails, Initialize returns false and the
 * difference stays as it was, at first 0.
 */
using System.Globalization;

namespace Services;

/// <summary>This machine's time, corrected once by the server's, and five seconds behind that.</summary>
public class StandardTimeServiceBehaviour : LocalTimeServiceBehaviour
{
    const int LagMilliseconds = 5000;

    [Inject] readonly Lazy<ServicesManager> services = null!;

    long diff;

    public string syncServer { get; init; } = InternetService.TimeEndpoint;

    public override long GetMillisFromEpoch() => base.GetMillisFromEpoch() - diff;

    public override async Task<bool> Initialize()
    {
        // Read from base, so that an earlier correction does not enter the new one.
        long sendTime = base.GetMillisFromEpoch();
        if (services.Value.GetService<InternetService>() is not { } internet) return false;
        if (await internet.Request(syncServer) is not { IsSuccess: true } answer) return false;
        const DateTimeStyles InUtc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        if (!DateTime.TryParseExact(answer.Text.Trim('"'), "o", CultureInfo.InvariantCulture, InUtc, out var serverTime)) return false;
        // Sent at 100000 with a server time of 103000, diff is 2000; at 110000 on this machine the
        // result is 108000.
        diff = LagMilliseconds + sendTime - Utils.ToEpochTime(serverTime);
        return true;
    }
}

/// <summary>The same, and NeedUpdate says whether the game was put aside since.</summary>
public sealed class SharedTimeServiceBehaviour : StandardTimeServiceBehaviour
{
    [Inject] readonly GameEngineEventListener engine = null!;

    public bool NeedUpdate { get; private set; }

    public override Task<bool> Initialize()
    {
        // Removing first keeps a single subscription when Initialize runs again.
        engine.OnPause -= OnPause;
        engine.OnPause += OnPause;
        return base.Initialize();
    }

    void OnPause(bool paused) => NeedUpdate |= paused;
}
