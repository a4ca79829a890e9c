using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Moments;

/// <summary>The real program, built as it is played, with a player who has come some way.</summary>
sealed partial class RealGame(string folder, string content, params string[] options) : IDisposable
{
    readonly string saves = MakePlayer(content);

    /// <summary>Builds `app` or `host`, and tells where to.</summary>
    public static string Build(string project)
    {
        using var build = Dotnet("msbuild", Project(project), "-restore", "-p:Configuration=Release", "-v:quiet", "-nologo", "-nr:false");
        build.WaitForExit();
        if (build.ExitCode != 0) throw new InvalidOperationException($"The {project} could not be built.");
        return Path.Combine(Project(project), "bin/Release/net10.0");
    }

    public static string Project(string name) => Path.GetFullPath(Path.Combine(Here(), "../../../..", name));

    /// <summary>
    /// Starts it once: the times to the open window and the hub's first picture, from its log, and its memory a little later.
    /// </summary>
    public (double Window, double Seconds, double Megabytes) Start()
    {
        var log = Path.Combine(saves, "LogFile");
        File.Delete(log);
        using var game = Dotnet([Path.Combine(folder, "Ironwake.dll"), "--player", saves, .. options]);
        Match Shown() => HubShown().Match(File.Exists(log) ? Read(log) : "");
        for (int i = 0; i < 60 && !Shown().Success; i++) game.WaitForExit(TimeSpan.FromSeconds(0.5));
        double memory = game.WaitForExit(TimeSpan.FromSeconds(2)) ? 0 : game.WorkingSet64 / 1e6;
        End(game);
        return Shown() is { Success: true } line
            ? (Number(line.Groups[1]), Number(line.Groups[2]), memory)
            : throw new InvalidOperationException($"The game did not show the hub:\n{Read(log)}");

        static double Number(Capture digits) => double.Parse(digits.Value, CultureInfo.InvariantCulture);
    }

    public void Dispose() => Directory.Delete(saves, true);

    /// <summary>Ends it as a player would, because a killed game leaves no record of what to compile ahead at its next start.</summary>
    static void End(Process game)
    {
        game.AskToEnd();
        if (!game.WaitForExit(TimeSpan.FromSeconds(5))) game.Kill();
        game.WaitForExit();
    }

    static string MakePlayer(string content)
    {
        var saves = Directory.CreateTempSubdirectory("ironwake").FullName;
        using var game = IronwakeGame.Start(new HeadlessPainter(IronwakeGame.Art), new GameFolders(content, saves));
        var tester = new Tester(game);
        new LoadingMoment().Play(tester);
        tester.WaitForScene();
        game.Scenes.Scope.Reach(3);
        return saves;
    }

    static string Read(string log)
    {
        using var reader = new StreamReader(File.Open(log, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd();
    }

    static string Here([CallerFilePath] string file = "") => file;

    static Process Dotnet(params string[] arguments) =>
        Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardError = true })!;

    [GeneratedRegex(@"the window was open ([\d.]+) s[\s\S]*?HubScene is on the screen ([\d.]+) s")]
    private static partial Regex HubShown();
}
