/*
 * Prints how fast a Melee frame runs, counting it as 1/60 s: 1 ms gives 17 x.
 */
namespace Moments;

sealed class SimulationFigure : Figure
{
    public override void Measure(string content)
    {
        var (seconds, bytes) = Cost(new Melee().Frame);
        Print("150 chasers, 300 shots, 5,000 components", $"{1 / 60f / seconds:0} x real time, {bytes} bytes a frame");
    }
}
