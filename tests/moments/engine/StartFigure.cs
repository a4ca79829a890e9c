namespace Moments;

sealed class StartFigure : Figure
{
    public override void Measure(string content)
    {
        using var game = new RealGame(RealGame.Build("app"), content);
        var times = Enumerable.Range(0, 5).Select(_ => game.Start().Seconds).Order().ToArray();
        Print("the hub's first picture", $"{times[2]:0.00} s after the process's start, {times[0]:0.00} at best");
    }
}
