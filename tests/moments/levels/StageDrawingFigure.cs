using Meta.Settings;

namespace Moments;

/// <summary>What a picture of a stage in the middle of a fight costs in quality Low: processor time of all cores, as a software driver uses them all.</summary>
sealed class StageDrawingFigure : Figure
{
    const int Pictures = 40;

    public override void Measure(string content)
    {
        IronwakeGame.Art.Prepare();         // or the meshes would be made in the background, and counted
        foreach (var stage in new ArenaMoment[] { new WardMoment(), new WardGardenMoment(), new QuayCratesMoment(), new DesksDarkMoment() })
            InWindow(content, 540, stage.First, window =>
            {
                window.Game.Application.Get<IGameSettingsProvider>().Quality = GraphicQuality.Low;
                stage.Play(new(window.Game));
                for (int i = 0; i < 5; i++) window.Draw();
                var before = Environment.CpuUsage.TotalTime;
                for (int i = 0; i < Pictures; i++) window.Draw();
                Print($"drawing {stage} in quality Low", $"{(Environment.CpuUsage.TotalTime - before).TotalMilliseconds / Pictures:0.0} ms of all cores");
            });
    }
}
