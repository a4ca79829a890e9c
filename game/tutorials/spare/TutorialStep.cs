namespace Meta.Tutorial;

/// <summary>One step of a scripted tutorial, on the window in which it plays. It shows its guidance while it is the current one.</summary>
public abstract class TutorialStep(int tutorialNumber, int stepNumber) : Component
{
    [Inject] protected readonly UiWindowsManager windows = null!;
    [Inject] readonly TutorialController controller = null!;
    [Inject] readonly LocksResolver locks = null!;

    /// <summary>While it is closed the step does nothing.</summary>
    public Lock? @lock;
    public Node[] objects = [];

    public int TutorialNumber => tutorialNumber;
    public int StepNumber => stepNumber;
    public int LastStepNumber => TutorialController.GetLastStep(tutorialNumber);
    public bool IsCurrent { get; private set; }

    /// <summary>Asked in every frame while it is the current step, and when its window goes.</summary>
    protected virtual bool IsDone => false;

    public void SetCompleteAndDisable()
    {
        windows.Hide<SkipTutorialWindow>();
        Disable();
        controller.SetCompleted(tutorialNumber, stepNumber);
    }

    public void SetCompleteSilent() => controller.SetCompleted(tutorialNumber, stepNumber, silent: true);

    protected virtual void Activate() => Guide(true);
    protected virtual void Disable() => Guide(false);

    protected override void Awake()
    {
        Listen<TutorialStepShownEvent>(e => Check(e.TutorNumber));
        Check(tutorialNumber);
    }

    protected override void OnDisable() => CompleteIfDone();
    protected override void Update(float dt) => CompleteIfDone();

    void CompleteIfDone()
    {
        if (IsCurrent && IsDone) SetCompleteAndDisable();
    }

    /// <summary>A first step also heeds the other tutorials: their progress may have opened its lock.</summary>
    async void Check(int tutorNumber)
    {
        if (tutorNumber != tutorialNumber && (stepNumber != 1 || controller.GetStep(tutorialNumber) != 1)) return;
        await NextFrame();
        if (!locks.IsUnlocked(@lock)) return;
        if (controller.GetStep(tutorialNumber) != stepNumber) Disable();
        else if (!IsCurrent)
        {
            Activate();
            if (Node.Scope.Get<BuildMode>().IsDevelopment) windows.Show<SkipTutorialWindow>(w => w.SetParameters(new(tutorialNumber)));
        }
    }

    void Guide(bool shown)
    {
        IsCurrent = shown;
        foreach (var guidance in objects) guidance.Active = shown;
    }
}

/// <summary>For developers: a button that ends a scripted tutorial.</summary>
public sealed class SkipTutorialWindow : Window
{
    [Inject] readonly TutorialController controller = null!;

    int tutorNumber;

    public SkipTutorialWindow() =>
        this.With(Button(Tone.Red, "tutorial_skip").Size(260, 100).At(TopRight, 24, 330).Do(skip => skip.Clicked = Skip));

    public sealed record ShowData(int TutorNumber);

    protected override Layer Layer => Layer.Tooltip;
    protected override bool IgnoreAsSibling => true;

    public void SetParameters(ShowData data) => tutorNumber = data.TutorNumber;

    void Skip()
    {
        controller.SetCompleted(tutorNumber, TutorialController.GetLastStep(tutorNumber));
        Close();
    }
}
