namespace Meta.Tutorial;

public readonly record struct TutorialStepUpdated;

public sealed class TutorialState : StateBase
{
    /// <summary>By the number of a tutorial, its last completed step.</summary>
    public Dictionary<int, int> tutorSteps { get; set; } = [];
}

/// <summary>
/// How far the three scripted tutorials have come: talents, shop and gear. A newcomer is led by the lessons' hand alone, so all three count
/// as done from every start on.
/// </summary>
public sealed class TutorialModule : MetaModuleBase<TutorialState>
{
    public const int TutorialCount = 3, LastStep = 3;

    readonly EventBroker events;

    public TutorialModule(TutorialState state, EventBroker events) : base(state)
    {
        this.events = events;
        SetMainMetaTutorsCompleted();
    }

    public int GetStep(int tutorNumber) => State.tutorSteps.GetValueOrDefault(tutorNumber);

    public void SetStep(int tutorNumber, int tutorStep)
    {
        State.tutorSteps[tutorNumber] = tutorStep;
        State.SetChanged();
        events.Publish(new TutorialStepUpdated());
    }

    public void SetMainMetaTutorsCompleted()
    {
        for (int number = 1; number <= TutorialCount; number++)
            if (GetStep(number) != LastStep) SetStep(number, LastStep);
    }
}

public sealed class ByTutorCompletedLock : Lock
{
    public int tutorNumber { get; init; }
    public int tutorStep { get; init; }
}

sealed class ByTutorCompletedLockEvaluator(TutorialModule tutorials) : LockEvaluator<ByTutorCompletedLock>
{
    protected override bool IsOpen(ByTutorCompletedLock condition) => tutorials.GetStep(condition.tutorNumber) >= condition.tutorStep;
}
