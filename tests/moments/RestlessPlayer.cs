namespace Moments;

/// <summary>
/// Somebody who has the whole town open and presses everything. The clock jumps both ways, and the game is restarted between sittings.
/// One seed is one life on one save.
/// </summary>
public sealed class RestlessPlayer(string content, int seed) : IDisposable
{
    /// <summary>Lives begin on any day of this year, so that some meet the festivals.</summary>
    static readonly DateTime firstDay = new(2027, 1, 1, 9, 0, 0, DateTimeKind.Utc);

    readonly Random random = new(seed);
    readonly Life life = new(content);
    DateTime? clock;

    public HashSet<Type> WindowsMet { get; } = [];

    /// <summary>Lives of ten sittings each. Says what went wrong, and whether all was well.</summary>
    public static bool Run(string content, int sittings, int firstSeed)
    {
        int troubled = 0;
        HashSet<Type> met = [];
        for (int life = 0; life * 10 < sittings; life++)
        {
            using var player = new RestlessPlayer(content, firstSeed + life);
            for (int sitting = 0; sitting < Math.Min(10, sittings - life * 10); sitting++)
            {
                if (player.Sit(seconds: 180) is not { Count: > 0 } found) continue;
                troubled++;
                foreach (string complaint in found) Console.WriteLine($"seed {firstSeed + life}, sitting {sitting}: {complaint}");
            }
            met.UnionWith(player.WindowsMet);
        }
        Console.WriteLine($"{troubled} of {sittings} sittings went wrong; they met {met.Count} kinds of window");
        return troubled == 0;
    }

    /// <summary>What went wrong.</summary>
    public List<string> Sit(float seconds) =>
        life.Sit(clock + Jump() ?? firstDay.AddDays(random.Next(365)), seed, tester => Play(tester, seconds), "--dev");

    public void Dispose() => life.End();

    void Play(Tester tester, float seconds)
    {
        string[] cheats = clock == null ? ["Give Riches", "Unlock Everything"] : ["Open All Doors"];
        foreach (string cheat in cheats) tester.Do(() => CheatSheet.Of(tester.Game.Scenes.Scope).Run(cheat));

        var fidgeter = new Fidgeter(tester.Game, random, () => tester.Later(Jump())) { WindowsMet = WindowsMet };
        fidgeter.FidgetFor(seconds);
        clock = tester.Get<ITimeProvider>().GetTime();
        fidgeter.FindTheWayOut();
    }

    TimeSpan Jump() => TimeSpan.FromHours(random.Next(6) switch
    {
        0 => -random.NextDouble() * 72,
        1 => random.NextDouble() * 24 * 20,
        _ => random.NextDouble() * 30,
    });
}
