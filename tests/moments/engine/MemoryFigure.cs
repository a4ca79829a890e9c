using System.Diagnostics;
using Desktop;

namespace Moments;

/// <summary>The peak of memory over 36 changes of scene, in a process of its own each: without sound, and with it.</summary>
sealed class MemoryFigure : Figure
{
    const int Changes = 36;

    public override void Measure(string content)
    {
        var (first, silent) = Run("silent");
        var (_, heard) = Run("sound");
        Print($"peak memory over {Changes} changes of scene",
            $"{silent / first:0.00} x the first picture's {first:0} MB; with sound {heard / first:0.00} x");
    }

    static (double First, double Peak) Run(string how)
    {
        using var tour = Process.Start(
            new ProcessStartInfo("dotnet", [typeof(Figure).Assembly.Location, "tour", how]) { RedirectStandardOutput = true })!;
        var lines = tour.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        return (double.Parse(lines[0].Split(' ')[0]), double.Parse(lines[^1].Split(' ')[0]));
    }

    /// <summary>The dock and three stages by turns, through the episodes. Says the peak so far, in megabytes, after each.</summary>
    public static void Tour(string content, bool withSound) => InWindow(content, 540, new UI.Hub.HubScene(),
        prepare: account => account.Get<VisualTutorialsModule>().OpenAllDoors(), measure: window =>
    {
        var tester = new Tester(window.Game);
        var episodes = tester.Get<DefinitionsProvider>().SetOf(EpisodeType.EpisodeDefault).levelsOrderConfigs;
        Play(window, frames: 3);
        if (withSound) tester.Get<AudioPlayer>().Open().Wait();
        for (int change = 0; change < Changes; change++)
        {
            var loader = tester.Get<SceneLoader>();
            var episode = episodes[change / 4 % episodes.Count];
            int stage = change % 4 == 2 ? episode.levels.Count - 1 : change % 4;
            tester.Do(change % 4 == 3 ? loader.LoadMeta : () => loader.LoadInFreshRun(episode, stage, EpisodeType.EpisodeDefault));
            tester.WaitForScene();
            Play(window, frames: 20);
        }
    });

    static void Play(GameWindow window, int frames)
    {
        var mixer = window.Game.Application.Get<AudioPlayer>().Mixer;
        var heard = new float[Units.Rate / 10 * 2];
        for (int i = 0; i < frames; i++)
        {
            window.Game.Frame(1 / 10f);
            window.Draw();
            mixer.Mix(heard);       // as a speaker would, or the mixer keeps every song that it was given
        }
        Console.WriteLine(
            $"{Process.GetCurrentProcess().PeakWorkingSet64 >> 20} in {window.Game.Scenes.Scene}, now {Environment.WorkingSet >> 20}, "
            + $"managed {GC.GetTotalMemory(false) >> 20} of {GC.GetGCMemoryInfo().TotalCommittedBytes >> 20}");
    }
}
