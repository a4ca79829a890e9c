namespace UI.Hub;

/// <summary>The way from the main screen into a feature. While that is locked, a tap says what opens it.</summary>
public abstract class HubFeature : Element
{
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    readonly VisualTutorialButton? tutorial;
    readonly string nameKey;

    /// <summary>`tutorialId` names a VisualTutorialItem: the feature keeps out of sight until that has introduced it.</summary>
    protected HubFeature(BoxStyle face, string icon, float iconSize, string nameKey, string? tutorialId, MakeTutorial? makeTutorial = null)
    {
        RefreshEvery = 0.3f;
        this.nameKey = nameKey;
        Face = new(face) { Clicked = Tap };
        Sign = Icon(icon, iconSize);
        if (tutorialId != null) tutorial = Add(makeTutorial?.Invoke(tutorialId, Sign, nameKey) ?? new(tutorialId, Sign, nameKey));
    }

    /// <summary>For a feature that is introduced in a way of its own.</summary>
    protected delegate VisualTutorialButton MakeTutorial(string configId, Picture image, string labelKey);

    /// <summary>The VisualTutorialItem that introduces it, and perhaps a station with it.</summary>
    public string? DoorId => tutorial?.ConfigId;

    public bool IsIntroduced => tutorial?.IsShown != false;
    protected Button Face { get; }
    protected Picture Sign { get; }
    protected Picture Padlock { get; } = Icon("lock", 64).Hidden();
    protected Badge Badge { get; } = new();

    /// <summary>False: it is not there at all. Asked a few times a second, like Lock and Mark.</summary>
    public virtual bool Available => true;

    protected virtual Lock? Lock => null;

    /// <summary>What the red mark says; null for none.</summary>
    protected virtual string? Mark => null;

    public bool IsLocked => ClosedLock != null;
    public bool IsOpen => !IsLocked && IsIntroduced;

    /// <summary>A sale, whose mark is "%", doesn't count.</summary>
    public bool WantsAttention => Available && IsOpen && Mark is not (null or "%");

    /// <summary>The lock that keeps it closed: its own, or that of the door that would introduce it.</summary>
    Lock? ClosedLock
    {
        get
        {
            if (!locks.IsUnlocked(Lock)) return Lock;
            return IsIntroduced || locks.IsUnlocked(tutorial!.Lock) ? null : tutorial.Lock;
        }
    }

    protected abstract void Open();

    protected abstract void ShowOpen(bool open);

    protected override void Awake() => Listen<GameModeUnlockedEvent>(e =>
    {
        if (e.Id != tutorial?.Id) return;
        RefreshSoon();
        Sign.Punch(0.4f, 0.5f);
    });

    protected override void Refresh()
    {
        bool open = IsOpen;
        ShowOpen(open);
        Badge.Mark = open ? Mark : null;
    }

    void Tap()
    {
        if (ClosedLock is { } closed)
        {
            Padlock.Shake(14);
            windows.ShowHint("locked_says", texts.Localize(nameKey), texts.Localize(closed.DescLocalizationKey));
        }
        else if (tutorial is { IsShown: false }) _ = tutorial.ShowTutorialWindow();         // its introduction was waiting
        else
        {
            if (tutorial != null) Publish(new DoorEntered(tutorial.Id));
            Open();
        }
    }
}
