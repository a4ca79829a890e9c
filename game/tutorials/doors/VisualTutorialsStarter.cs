namespace UI.VisualTutorials;

/// <summary>
/// Introduces what has opened, one door at a time. Where one battle opened two, the second waits until the player has been through the
/// first, or comes back from the next battle. A button that shares its door with a station comes with that.
/// </summary>
public sealed class VisualTutorialsStarter(IReadOnlyList<InnerDoor> innerDoors, UiWindowsManager windows, Node level, Scope hub) : IStart
{
    VisualTutorialElement[]? rooms, inner;
    ResourcesHud? hud;
    string? lastEntered;

    public IReadOnlyList<VisualTutorialElement> Rooms => rooms ??= [.. level.FindAll<VisualTutorialGameObject>()];

    IReadOnlyList<VisualTutorialElement> Buttons => (hud ??= windows.Get<ResourcesHud>()!).LockedButtons;
    IReadOnlyList<VisualTutorialElement> Inner => inner ??= [.. innerDoors.Select(AddInnerDoor)];

    /// <summary>The door that was introduced last, until the player has been through it: the others wait.</summary>
    public string? NotYetEntered { get; private set; }

    VisualTutorialElement? NewButton => IsSequel ? FirstNew(Inner) : FirstNew(Buttons) ?? FirstNew(Inner);

    /// <summary>The next door lies inside the window from which the player has just come. It waits for no other.</summary>
    public bool IsSequel => lastEntered != null && FirstNew(Inner)?.Entrance == lastEntered;

    public bool CanShowUiTutorial() => (NotYetEntered == null || IsSequel) && NewButton != null;
    public bool CanShowMetaTutorial() => NotYetEntered == null && FirstNew(Rooms) != null;

    public Task ShowUiTutorialAsync() => Introduce(NewButton);
    public Task ShowMetaTutorialAsync() => Introduce(FirstNew(Rooms));

    void IStart.Start() => hub.Listen<DoorEntered>(e =>
    {
        lastEntered = e.Id;
        if (e.Id == NotYetEntered) NotYetEntered = null;
    });

    Task Introduce(VisualTutorialElement? element)
    {
        NotYetEntered = element?.Entrance;
        return element?.ShowTutorialWindow() ?? Task.CompletedTask;
    }

    VisualTutorialElement AddInnerDoor(InnerDoor door) => level.Add(new Node { Name = door.TutorialId })
        .Add(new VisualTutorialInnerDoor(door, Buttons.Concat(Rooms).First(outer => outer.ConfigId == door.Within)));

    static VisualTutorialElement? FirstNew(IReadOnlyList<VisualTutorialElement> elements)
    {
        for (int i = 0; i < elements.Count; i++)
            if (elements[i].IsNewUnlock) return elements[i];
        return null;
    }
}

sealed class UiTutorialStartWindow(VisualTutorialsStarter starter) : IStartWindow
{
    public WindowType Type => WindowType.VisualTutorialUI;
    public PopUpRank Rank => PopUpRank.News;
    public bool HasFollowUps => false;
    public bool CanShow => starter.CanShowUiTutorial();
    public bool IsSequel => starter.IsSequel;
    public Task Show() => starter.ShowUiTutorialAsync();
}

sealed class MetaTutorialStartWindow(VisualTutorialsStarter starter) : IStartWindow
{
    public WindowType Type => WindowType.VisualTutorialMeta;
    public PopUpRank Rank => PopUpRank.News;
    public bool HasFollowUps => false;
    public bool CanShow => starter.CanShowMetaTutorial();
    public Task Show() => starter.ShowMetaTutorialAsync();
}
