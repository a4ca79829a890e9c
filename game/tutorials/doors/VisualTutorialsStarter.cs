using Meta.VisualTutorials;
using UI.Hub;

namespace UI.VisualTutorials;

/// <summary>
/// Introduces what has opened, one door at a time. Where one battle opened two, the second waits until the player has been through the
/// first, or comes back from the next battle.
/// </summary>
public sealed class VisualTutorialsStarter(VisualTutorialsModule module, UiWindowsManager windows, Node level)
{
    VisualTutorialElement[]? buttons, rooms;
    HubFeature? lastOpened;

    public IReadOnlyList<VisualTutorialElement> Rooms => rooms ??= [.. level.FindAll<VisualTutorialGameObject>()];
    IReadOnlyList<VisualTutorialElement> Buttons => buttons ??= [.. windows.Get<ResourcesHud>()!.LockedButtons];

    public bool CanShowUiTutorial() => lastOpened is not { WasEntered: false } && FirstNew(Buttons) != null;
    public bool CanShowMetaTutorial() => FirstNew(Rooms) != null;

    public Task ShowUiTutorialAsync()
    {
        var button = FirstNew(Buttons);
        lastOpened = button?.Node as HubFeature;
        return button?.ShowTutorialWindow() ?? Task.CompletedTask;
    }

    public Task ShowMetaTutorialAsync() => FirstNew(Rooms)?.ShowTutorialWindow() ?? Task.CompletedTask;

    VisualTutorialElement? FirstNew(IReadOnlyList<VisualTutorialElement> elements)
    {
        for (int i = 0; i < elements.Count; i++) if (module.IsNewUnlock(elements[i])) return elements[i];
        return null;
    }
}

sealed class UiTutorialStartWindow(VisualTutorialsStarter starter) : IStartWindow
{
    public WindowType Type => WindowType.VisualTutorialUI;
    public bool CanShow => starter.CanShowUiTutorial();
    public Task Show() => starter.ShowUiTutorialAsync();
}

sealed class MetaTutorialStartWindow(VisualTutorialsStarter starter) : IStartWindow
{
    public WindowType Type => WindowType.VisualTutorialMeta;
    public bool CanShow => starter.CanShowMetaTutorial();
    public Task Show() => starter.ShowMetaTutorialAsync();
}
