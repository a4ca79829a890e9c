/*
 * Measures the full dock three ways: the cost of a frame, the time from the end of a run back to
 * the hub, and the processor time of drawing. The first two share one game, the drawings open a
 * window each and reuse the scripts of the dock and quay moments to reach the view.
 */
using Desktop;

namespace Moments;

/// <summary>What the dock costs with everything open, and how long the way back to it takes.</summary>
sealed class DockFigure : Figure
{
    const int Pictures = 12, Rounds = 9;

    public override void Measure(string content)
    {
        var dock = new FullDockMoment();
        dock.Start(content, game =>
        {
            var tester = new Tester(game);
            FullDockMoment.Arrive(tester);
            var (seconds, bytes) = FrameCost(game, () => game.Frame(1 / 60f));
            Print("standing at the full dock", $"{seconds * 1e6:0} µs and {bytes:0.0} bytes a frame");

            var loader = tester.Get<SceneLoader>();
            tester.Do(() => loader.LoadInFreshRun(game.Scenes.Scope.Episode(1), 0, EpisodeType.EpisodeDefault));
            tester.Wait(3);
            tester.Do(loader.LoadMeta);
            // The start is read before the wait begins. The printed sum is the game time that
            // passed plus the time the work took: 2 s and 0.5 s would give 2.50 s.
            double start = game.Loop.RealTime, work = Time(() => tester.WaitUntil(() => !loader.IsLoading));
            Print("end of a run to a hero who can walk", $"{game.Loop.RealTime - start + work:0.00} s");
        });

        var fight = new QuayCratesMoment();
        InWindow(content, 540, dock.FirstScene, window => Draw("the full dock", window, FullDockMoment.Arrive), dock.Prepare);
        InWindow(content, 540, fight.FirstScene, window => Draw("a fight on the quay", window, fight.Play));
    }

    static void Draw(string what, GameWindow window, Action<Tester> play)
    {
        window.Game.Application.Get<IGameSettingsProvider>().Quality = GraphicQuality.Low;
        play(new(window.Game));
        // Drawing a few pictures and waiting for the preparation keeps first-time work out of the
        // rounds below.
        for (int i = 0; i < 5; i++) window.Draw();
        window.Preparing.Wait();
        // Processor time adds up over all cores, so it can exceed the time on the clock. A round
        // returns the mean of its 12 pictures.
        double Round()
        {
            var before = Environment.CpuUsage.TotalTime;
            for (int i = 0; i < Pictures; i++) window.Draw();
            return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / Pictures;
        }
        // The cheapest round counts, because the others have shared their cores with other programs.
        Print($"drawing {what} in quality Low", $"{Enumerable.Range(0, Rounds).Min(_ => Round()):0.0} ms of all cores");
    }
}
