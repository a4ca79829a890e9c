namespace Moments;

/// <summary>How long the way into each place takes the first time, when its shapes are still to be made.</summary>
public sealed class StageFigure : Figure
{
    public override void Measure(string content) => InWindow(content, 540, new BattleScene(), window =>
    {
        var scenes = window.Game.Scenes;
        foreach (var scene in scenes.Scope.Get<DefinitionsProvider>().GetAllOf<SceneData>())
        {
            var loader = scenes.Scope.Get<SceneLoader>();
            double seconds = Time(() =>
            {
                window.Game.Loop.Do(() => loader.LoadSceneAfterBattle(new BattleScene(scene.Id)));
                for (double last = 1 / 60.0; loader.IsLoading;)
                    last = Time(() =>
                    {
                        window.Game.Frame((float)last);
                        window.Draw();
                    });
            });
            Print($"stage change to {scene}", $"{seconds:0.00} s");
        }
    });
}
