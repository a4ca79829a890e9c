/*
 * Builds the real program and times its starts with one saved player, reporting the first start
 * apart from the medians of the nine that follow.
 */
namespace Moments;

sealed class StartFigure : Figure
{
    const int Starts = 9;

    public override void Measure(string content)
    {
        using var game = new RealGame(RealGame.Build("app"), content);
        var first = game.Start();
        Print("the first start on a machine", $"the window after {first.Window:0.00} s, the hub after {first.Seconds:0.00} s");
        var starts = Enumerable.Range(0, Starts).Select(_ => game.Start()).ToList();
        Print("the hub's first picture", $"{Median(starts.Select(start => start.Seconds)):0.00} s after the process's start");
        // Divided start by start before the median is taken.
        Print("against the time to the open window", $"{Median(starts.Select(start => start.Seconds / start.Window)):0.00} x");
    }
}
