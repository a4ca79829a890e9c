using Desktop;
using Raylib_cs;

namespace Moments;

/// <summary>
/// What a picture costs in quality Low, as a multiple of the least that any picture costs: a clear, one textured quad over the whole window
/// and the swap. Processor time of all threads, as a software driver uses them all. The game goes on meanwhile, so what moves is paid for.
/// PICTURES in the environment names the moments; "all" takes every one.
/// </summary>
sealed class PictureCostFigure : Figure
{
    const string Usual =
        "Ward WardGarden QuayCrates DesksDark OldCrabby CrowdedRun BusyHub CardChoice Inventory Rewards Talents Heroes CornerShop";

    public override void Measure(string content)
    {
        var names = (Environment.GetEnvironmentVariable("PICTURES") ?? Usual).Split(' ');
        foreach (var moment in Moment.All.Where(moment => names is ["all"] || names.Contains(moment.ToString())))
            if (Measure(content, moment, 540)) Measure(content, moment, 972);
    }

    /// <summary>True when a window is in front.</summary>
    static bool Measure(string content, Moment moment, int width)
    {
        bool isWindow = false;
        InWindow(content, width, (painter, folders) => moment.Start(painter, folders), window =>
        {
            window.Game.Application.Get<IGameSettingsProvider>().Quality = GraphicQuality.Low;
            moment.Play(new(window.Game));
            isWindow = window.Game.Scenes.Scope.TryGet<UiWindowsManager>() is { IsHudOnTop: false };
            for (int i = 0; i < 5; i++) window.Draw();
            window.Preparing.Wait();        // or the meshes that are made in the background would be counted
            var plain = Raylib.LoadTextureFromImage(Raylib.GenImageChecked(540, 960, 8, 8, Color.Red, Color.Blue));
            var rounds = Enumerable.Range(0, 5).Select(_ => CostOf(window, window.Draw) / CostOf(null, () => DrawLeast(plain))).Order();
            Print($"a picture of {moment}, {width} wide", $"{rounds.ElementAt(2):0.0} x the least{(isWindow ? " (window)" : "")}");
        });
        return isWindow;
    }

    static double CostOf(GameWindow? playing, Action draw)
    {
        draw();
        TimeSpan sum = default;
        for (int i = 0; i < 5; i++)
        {
            playing?.Game.Frame(1 / 30f);
            var before = Environment.CpuUsage.TotalTime;
            draw();
            sum += Environment.CpuUsage.TotalTime - before;
        }
        return sum.TotalSeconds;
    }

    static void DrawLeast(Texture2D plain)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        Raylib.DrawTexturePro(
            plain, new(0, 0, 540, 960), new(0, 0, Raylib.GetScreenWidth(), Raylib.GetScreenHeight()), default, 0, Color.White);
        Rlgl.DrawRenderBatchActive();
        Raylib.SwapScreenBuffer();
    }
}
