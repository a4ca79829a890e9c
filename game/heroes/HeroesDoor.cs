namespace Heroes;

/// <summary>The way to the crew, from the gear window.</summary>
public sealed class HeroesDoor(
    PlayerSkinsModule skins, SkinsProgressionModule progression, VisualTutorialsModule tutorials, UiWindowsManager windows, Scope hub)
        : IStart, IGearSection
{
    bool? hasWork;

    public bool IsOpen => skins.AreSkinsUnlocked && tutorials.IsShown("Heroes");
    public bool HasWork => IsOpen && (hasWork ??= skins.ShouldShowPoi || progression.ShouldShowPoi());

    public void Enter()
    {
        if (skins.AreSkinsUnlocked) windows.Show<SkinSelectWindow>();
        else windows.ShowHint(skins.GetLockDescKey()!);
    }

    void IStart.Start()
    {
        hub.Listen<GameResourceCountChanged>(_ => hasWork = null);
        hub.Listen<WindowClosed>(_ => hasWork = null);      // what was seen in a window loses its mark
    }
}
