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
        root.Add(new CameraRig(Looks.Day));
        root.Scope.Get<Sounds>().Music = "BattleMusic_Loop";
    }
}
