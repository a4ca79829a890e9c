using IronwakeServer;

namespace Moments;

/// <summary>
/// One save on which the game is started again and again, without a screen and at any date. It notes what goes wrong there.
/// </summary>
public sealed class Life(string content)
{
    readonly List<string> complaints = [];

    public GameFolders Folders { get; } = new(content, Directory.CreateTempSubdirectory("ironwake").FullName);

    /// <summary>
    /// Plays one sitting, from the dock. Returns what went wrong: logged errors, dead ends, counts below zero, missing pictures.
    /// </summary>
    public List<string> PlaySitting(DateTime when, int seed, Action<Tester> play, params string[] switches)
    {
        complaints.Clear();
        var options = new StartOptions(["--seed", $"{seed}", .. switches]).At(when);
        var painter = new HeadlessPainter(IronwakeGame.Art);
        var server = new EmbeddedServer(Folders.Player, content) { AlwaysAtOnce = true };
        using (var game = IronwakeGame.Start(painter, Folders, new HubScene(), options, content: Moment.ContentOf(Folders), server: server))
        {
            game.Loop.Log.Written += Note;
            Play(new(game), play);
        }
        return [.. complaints.Concat(painter.Missing.Select(name => $"there is no {name}")).Distinct()];
    }

    public void CopyTo(string folder) => Copy(Folders.Player, folder);
    public void CopyFrom(string folder) => Copy(folder, Folders.Player);
    public void End() => Directory.Delete(Folders.Player, true);

    static void Copy(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    void Play(Tester tester, Action<Tester> play)
    {
        tester.Wait();
        var purse = tester.Get<GameResourcesState>();
        try
        {
            play(tester);
        }
        catch (Exception deadEnd) when (deadEnd is TimeoutException or InvalidOperationException)
        {
            complaints.Add($"a dead end: {deadEnd}");
        }
        complaints.AddRange(purse.ResourcesData.Where(held => held.Value < 0).Select(held => $"there is less than no {held.Key}"));
    }

    void Note(LogLine line)
    {
        if (line.Kind == LogKind.Error) complaints.Add($"{line.Text} {line.Error}");
    }
}
