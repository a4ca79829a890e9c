namespace Moments;

sealed class StartFigure : Figure
{
    public override void Measure(string content)
    {
        using var game = new RealGame(RealGame.Build("app"), content);
        var starts = Enumerable.Range(0, 5).Select(_ => game.Start()).ToList();
        var times = starts.Select(start => start.Seconds).Order().ToArray();
        Print("against the time to the open window", $"{starts.Select(start => start.Seconds / start.Window).Order().ElementAt(2):0.0} x");
        Print("the hub's first picture", $"{times[2]:0.00} s after the process's start, {times[0]:0.00} at best");
    }
}
