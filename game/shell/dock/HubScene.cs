using Engine.World;
using Heroes;
using Meta.MetaChests;
using UI.Guide;

namespace UI.Hub;

/// <summary>Lantern Dock, the place between battles: the hero behind the main screen.</summary>
public sealed class HubScene : GameScene, IHomeScene
{
    const float PodiumHeight = 0.22f;

    protected override void InstallFrom(Installer installer, ServiceList services) => installer.Hub(services);

    protected override void Build(Node root)
    {
        var (windows, sounds) = (root.Scope.Get<UiWindowsManager>(), root.Scope.Get<AudioPlayer>());
        root.Add(new DockScenery());
        root.Add(new IronBell { Position = new(-1.72f, 0, -4.4f), Heading = 10 });
        root.Add(new OpenMetaChestTrigger { Position = new(1.5f, 0, -1.7f), Heading = -26, Scale = new(1.05f) });
        var hero = root.Add(new PlayerInventory(PodiumHeight) { Position = new(0, PodiumHeight, 0), Heading = -2, Scale = new(1.22f) });
        var rig = root.Add(new CameraRig(Looks.Dock, distance: 13, pitch: 7) { Position = new(0, 1.55f, 0) }).Shine(new(-0.62f, 0.72f, 1));
        (rig.Sun.Range, rig.Camera.Far) = (11, 140);

        windows.Show<ResourcesHud>();
        windows.Show<GuideWindow>();
        windows.MakeTappable(new(0, 1.5f, 0), new(340, 660), hero.Poke);
        sounds.Music = "DockMusic_Loop";
    }
}
