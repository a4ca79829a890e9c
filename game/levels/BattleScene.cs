using Battle;
using Engine.Navigation;
using Engine.World;

namespace Levels;

/// <summary>One stage of a run.</summary>
public class BattleScene(string sceneName = "Yard_Scene") : GameScene
{
    public string SceneName => sceneName;

    protected override void InstallFrom(Installer installer, ServiceList services) => installer.Battle(services);

    protected override void Build(Node root)
    {
        Court.Build(root);
        var player = root.Add(root.Scope.Get<Player>());
        player.Position = new(0, 0, 5);
        root.Scope.Get<Ground>().Goal = player;
        root.Add(new CameraRig(Looks.Day) { Ahead = new(0, 0, -5.4f), Limits = (new(-1, 0, -7), new(1, 0, 5)) }).Add(new CameraMover());
        root.Scope.Get<Sounds>().Music = "BattleMusic_Loop";
    }
}
