using System.Numerics;
using Cheats;
using IronwakeServer;
using Meta.GameResources;
using UI.Hub;

namespace Moments;

/// <summary>
/// Somebody who has the whole town open and presses everything: buttons, the bare screen, keys, Escape. The clock jumps both ways, and the
/// game is restarted between sittings. One seed is one life on one save.
/// </summary>
public sealed class RestlessPlayer(string content, int seed) : IDisposable
{
    const float Frame = 1 / 30f;

    /// <summary>Lives begin on any day of this year, so that some meet the festivals.</summary>
    static readonly DateTime firstDay = new(2027, 1, 1, 9, 0, 0, DateTimeKind.Utc);

    static readonly string[] keys = ["1", "2", " ", "e", "<b>"];

    readonly Random random = new(seed);
    readonly GameFolders folders = new(content, Directory.CreateTempSubdirectory("ironwake").FullName);
    readonly List<string> complaints = [];
    DateTime? clock;
    GameHost game = null!;
    Tester tester = null!;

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

    /// <summary>What went wrong: logged errors, a count below zero, a picture that is missing, a window that cannot be left.</summary>
    public List<string> Sit(float seconds)
    {
        complaints.Clear();
        var painter = new HeadlessPainter(IronwakeGame.Art);
        using (game = Start(painter))
        {
            for (double end = game.Loop.RealTime + seconds; game.Loop.RealTime < end;) Fidget();
            if (game.Scenes.Scene is HubScene && !FindsTheWayOut()) complaints.Add($"Escape does not leave {tester.Get<UiWindowsManager>().Top}");
            complaints.AddRange(tester.Get<GameResourcesState>().ResourcesData.Where(held => held.Value < 0).Select(held => $"there is less than no {held.Key}"));
            clock = tester.Get<ITimeProvider>().GetTime();
        }
        return [.. complaints.Concat(painter.Missing.Select(name => $"there is no {name}")).Distinct()];
    }

    public void Dispose() => Directory.Delete(folders.Player, true);

    GameHost Start(IPainter painter)
    {
        bool isNew = clock == null;
        var now = clock + Jump() ?? firstDay.AddDays(random.Next(365));
        double ahead = (now - System.TimeProvider.System.GetUtcNow().UtcDateTime).TotalHours;
        var options = new StartOptions("--seed", $"{seed}", "--dev", "--clock", FormattableString.Invariant($"{ahead}"));
        var server = new EmbeddedServer(folders.Player, folders.Content) { AlwaysAtOnce = true };
        game = IronwakeGame.Start(painter, folders, new HubScene(), options, content: Moment.ContentOf(folders), server: server);
        game.Loop.Log.Written += line => { if (line.Kind == LogKind.Error) complaints.Add($"{line.Text} {line.Error}"); };
        tester = new(game);
        tester.Wait();
        string[] cheats = isNew ? ["Give Riches", "Unlock Everything"] : ["Open All Doors"];
        foreach (string cheat in cheats) tester.Do(() => CheatSheet.Of(game.Scenes.Scope).Run(cheat));
        return game;
    }

    TimeSpan Jump() => TimeSpan.FromHours(random.Next(6) switch
    {
        0 => -random.NextDouble() * 72,
        1 => random.NextDouble() * 24 * 20,
        _ => random.NextDouble() * 30,
    });

    void Fidget()
    {
        var input = game.Input;
        switch (random.Next(100))
        {
            case < 60 when game.Canvas.FindAll<Button>().Where(IsInReach).ToArray() is { Length: > 0 } buttons:
                Press(random.Pick(buttons).CanvasPosition, default, 0.07f);
                break;
            case < 68: Press(Anywhere(), default, 0.07f); break;
            case < 76: Press(Anywhere(), Any() * 40, 0.6f); break;
            case < 84: Walk(); break;
            case < 94: input.Back = true; break;
            case < 97: input.Enter = true; break;
            case < 99: input.Typed = random.Pick(keys); break;
            default: tester.Later(Jump()); break;
        }
        Play(Frame + random.NextSingle() * 0.6f);
        game.Canvas.Draw();
        if (game.Scenes.Scope.TryGet<UiWindowsManager>()?.Top is { } top) WindowsMet.Add(top.GetType());
    }

    /// <summary>The main screen's are left alone while a window lies over them.</summary>
    bool IsInReach(Button button) => button.ActiveInTree && button.FindUp<Window>() is var window
        && (game.Scenes.Scope.TryGet<UiWindowsManager>() is not { IsHudOnTop: false } windows || window == windows.Top);

    void Press(Vector2 place, Vector2 way, float seconds)
    {
        (game.Input.Pointer, game.Input.Down) = (place, true);
        for (float time = 0; time < seconds; time += Frame)
        {
            game.Input.Pointer += way;
            game.Frame(Frame);
        }
        game.Input.Down = false;
    }

    void Walk()
    {
        game.Input.Move = Any() * 2;
        Play(1.5f);
        game.Input.Move = default;
    }

    bool FindsTheWayOut()
    {
        for (int press = 0; press < 60; press++)
        {
            if (game.Scenes.Scene is not HubScene || tester.Get<UiWindowsManager>().IsHudOnTop) return true;
            game.Input.Back = true;
            Play(1.5f);
            if (press > 20) Thread.Sleep(100);      // a save goes to the server on another thread, which the stepped clock outruns
        }
        return false;
    }

    void Play(float seconds)
    {
        for (float time = 0; time < seconds; time += Frame) game.Frame(Frame);
    }

    Vector2 Any() => new(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f);

    /// <summary>Also beside the canvas, as in a wide window.</summary>
    Vector2 Anywhere() => (Any() * new Vector2(1.4f, 1) + new Vector2(0.5f)) * Canvas.Whole;
}
