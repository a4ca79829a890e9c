namespace Core;

/// <summary>The date and time that the game goes by, in UTC. Everything that opens, ends or comes back daily asks here.</summary>
public interface ITimeProvider
{
    DateTime GetTime();
    DateTime GetDay() => GetTime().Date;

    /// <summary>Weeks begin on Monday.</summary>
    DateTime GetWeekStart() => GetTime().StartOfWeek();

    /// <summary>When the game was first started: by the player, or on this machine if that was earlier.</summary>
    DateTime GetFirstStartGameTime();

    /// <summary>From now on, the player's saves say when he first started the game.</summary>
    void SignIn(SavesCounterState saves);

    /// <summary>When it was started this time.</summary>
    DateTime GetStartGameTime();

    /// <summary>It goes by the server, and no longer by this machine's clock.</summary>
    bool Synced { get; }

    /// <summary>`sendedTicks`: SystemTimer.GetTicks when the server was asked. Tests turn the clock with it.</summary>
    void SyncTime(long sendedTicks, DateTime recieved);
}

#pragma warning disable RS0030      // the one place that reads the machine's time
/// <summary>
/// Until the server has been asked, `--clock HOURS` lets it run ahead or behind, to see refills and resets without waiting for them.
/// </summary>
public sealed class TimeProvider : ITimeProvider
{
    /// <summary>Among the preferences.</summary>
    public const string FirstStartKey = "FirstStartTime";

    readonly MainLoop loop;
    readonly TimeSpan offset;
    readonly DateTime firstStart;
    SavesCounterState? player;
    DateTime? start;
    long diff;

    public TimeProvider(PreferencesProvider preferences, StartOptions options, MainLoop loop)
    {
        this.loop = loop;
        offset = TimeSpan.FromHours(options.Get("clock", 0.0));
        firstStart = preferences.Read(FirstStartKey, GetTime());
        preferences.Write(FirstStartKey, firstStart);
        loop.Log.Info($"First time start {firstStart:u}");
    }

    public bool Synced { get; private set; }
    public DateTime GetTime() => Synced ? new(diff + SystemTimer.GetTicks(), DateTimeKind.Utc) : DateTime.UtcNow + offset;
    public DateTime GetFirstStartGameTime() => Earlier(player?.FirstStart.Time ?? firstStart, GetTime());

    /// <summary>Worked out once, because the loop's real time leaves out the time that the machine sleeps.</summary>
    public DateTime GetStartGameTime() => start ??= GetTime().AddSeconds(-loop.RealTime);

    public void SignIn(SavesCounterState saves)
    {
        var machine = Earlier(firstStart, GetTime());
        saves.FirstStart = saves.FirstStart.IsSet ? Earlier(machine, saves.FirstStart.Time) : machine;
        player = saves;
    }

    static DateTime Earlier(DateTime one, DateTime other) => one < other ? one : other;

    public void SyncTime(long sendedTicks, DateTime recieved)
    {
        diff = recieved.Ticks - sendedTicks;
        Synced = true;
        loop.Log.Info($"Time after sync {GetTime():u}");
    }
}
#pragma warning restore RS0030

/// <summary>Goes on evenly, whatever is done to the machine's clock, and while the machine sleeps.</summary>
public static class SystemTimer
{
    /// <summary>In units of 100 ns.</summary>
    public static long GetTicks() => Machine.Uptime.Ticks;
}
