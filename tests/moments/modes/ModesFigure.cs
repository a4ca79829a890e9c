using Desktop;

namespace Moments;

/// <summary>How long a player waits after each mode's start button, in a real window.</summary>
public sealed class ModesFigure : Figure
{
    public override void Measure(string content)
    {
        foreach (var step in ModeTrials.Steps.DistinctBy(step => step.Name.Split(' ')[0]))
            InWindow(content, 540, new UI.Hub.HubScene(), window => Measure(step, window), new ModeTrials.Trial(step, seed: 1).Prepare);
    }

    static void Measure(ModeStep step, GameWindow window)
    {
        var tester = new Tester(window.Game);
        var loader = tester.Get<SceneLoader>();
        double frameSeconds = 1 / 60.0;
        Frame();
        double loading = Time(() =>
        {
            tester.Do(() => step.Start(tester.Game.Scenes.Scope));
            while (loader.IsLoading) Frame();
        });
        double intro = Time(() =>
        {
            // A window that asks something, as for a turret, is already the player's turn.
            while (tester.Get<PauseManager>().IsPause && !tester.Get<UiWindowsManager>().IsActive<ExtraItemTurretChooseWindow>()) Frame();
        });
        Print($"{step.Name}, start to the first controllable frame",
            $"{loading + intro:0.00} s, of which {intro:0.00} s are the battle's own opening");

        // Each frame lasts as long as the one before took, as in the running game.
        void Frame() => frameSeconds = Time(() =>
        {
            window.Game.Frame((float)Math.Min(frameSeconds, 0.1));
            window.Draw();
        });
    }
}
