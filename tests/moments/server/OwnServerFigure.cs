namespace Moments;

/// <summary>What the server within the game costs: against the same build with the server switched off, taking turns.</summary>
sealed class OwnServerFigure : Figure
{
    const int Starts = 15;

    public override void Measure(string content)
    {
        MeasureUpload(content);
        string app = RealGame.Build("app"), copy = Directory.CreateTempSubdirectory("ironwake").FullName;
        Folders.Copy(app, copy);
        File.WriteAllText(
            Directory.GetFiles(copy, "ServerConfig.json", SearchOption.AllDirectories)
                .Single(), """{ "ServerConfig": { "UseInBuild": false } }""");
        // With `--server` the program does not make its own server; and the copy never calls that host, because its settings switch the
        // server off.
        using RealGame with = new(app, content), without = new(copy, content, "--server", "http://127.0.0.1:1");
        var starts = Enumerable.Range(0, Starts).Select(_ => (With: with.Start(), Without: without.Start())).ToList();
        Print("the server delays the hub", $"{Median(starts.Select(s => s.With.Seconds - s.Without.Seconds)):0.00} s");
        Print("the server's memory", $"{Median(starts.Select(s => s.With.Megabytes - s.Without.Megabytes)):0.0} MB");
        Directory.Delete(copy, true);
    }

    static void MeasureUpload(string content) => new MailMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        var saves = game.Application.Get<SavesManager>();
        tester.Wait();
        game.Scenes.Scope.Reach(3);
        double Save(bool upload)
        {
            var done = Task.FromResult(false);
            double seconds = 0.0;
            game.Loop.Do(() => seconds = Time(() => done = saves.Save(upload)));
            return tester.Await(() => done) ? seconds : throw new InvalidOperationException("The game was not saved.");
        }
        Print("an upload adds to its frame", $"{Median(Enumerable.Range(0, 51).Select(_ => Save(true) - Save(false))) * 1000:0.00} ms");
    });
}
