using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Moments;

/// <summary>The real program, built as it is played, started five times for a player who has come some way. Its log has the time.</summary>
sealed partial class StartFigure : Figure
{
    public override void Measure(string content)
    {
        var saves = Directory.CreateTempSubdirectory("ironwake").FullName;
        using (var game = IronwakeGame.Start(new HeadlessPainter(IronwakeGame.Art), new GameFolders(content, saves)))
        {
            var tester = new Tester(game);
            new LoadingMoment().Play(tester);
            tester.WaitForScene();
            game.Scenes.Scope.Reach(3);
        }
        using var build = Dotnet("msbuild", App(), "-restore", "-p:Configuration=Release", "-v:quiet", "-nologo", "-nr:false");
        build.WaitForExit();
        if (build.ExitCode != 0) throw new InvalidOperationException("The game could not be built.");
        var times = Enumerable.Range(0, 5).Select(_ => TimeToHub(saves)).Order().ToArray();
        Print("the hub's first picture", $"{times[2]:0.00} s after the process's start, {times[0]:0.00} at best");
        Directory.Delete(saves, true);
    }

    static double TimeToHub(string saves)
    {
        var log = Path.Combine(saves, "LogFile");
        File.Delete(log);
        using var game = Dotnet(Path.Combine(App(), "bin/Release/net10.0/Ironwake.dll"), "--player", saves);
        game.WaitForExit(TimeSpan.FromSeconds(4));
        game.Kill();
        game.WaitForExit();
        var told = File.ReadAllText(log);
        return HubShown().Match(told) is { Success: true } line
            ? double.Parse(line.Groups[1].Value, CultureInfo.InvariantCulture)
            : throw new InvalidOperationException($"The game did not show the hub:\n{told}");
    }

    static Process Dotnet(params string[] arguments) => Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardError = true })!;

    static string App([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../../../app"));

    [GeneratedRegex(@"HubScene is on the screen ([\d.]+) s")]
    private static partial Regex HubShown();
}
