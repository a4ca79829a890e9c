namespace Meta.Tutorial;

/// <summary>This tutorial shows another step now, or begins one anew.</summary>
public readonly record struct TutorialStepShownEvent(int TutorNumber);

/// <summary>Moves a scripted tutorial from step to step. The step that is shown is the one after the last that was completed.</summary>
public sealed class TutorialController(TutorialModule module, EventBroker events, IAnalyticsProvider analytics) : IStart
{
    public int GetStep(int tutorNumber) => module.GetStep(tutorNumber) + 1;

    /// <summary>True after the two steps that matter. The last one only shows how to close a window.</summary>
    public static bool IsCompleted(int tutorNumber, int step) => step >= GetLastStep(tutorNumber) - 1;

    public static int GetLastStep(int tutorNumber) =>
        tutorNumber is >= 1 and <= TutorialModule.TutorialCount
            ? TutorialModule.LastStep : throw new ArgumentOutOfRangeException(nameof(tutorNumber));

    public void SetCompleted(int tutorNumber, int step, bool silent = false)
    {
        module.SetStep(tutorNumber, step);
        if (silent) return;
        events.Publish(new TutorialStepShownEvent(tutorNumber));
        if (tutorNumber == 1 && step == TutorialModule.LastStep) analytics.TrackEvent("metaTutorCompleted");
    }

    /// <summary>The first tutorial that is not completed begins anew; the later ones are left alone.</summary>
    public void Start()
    {
        for (int number = 1; number <= TutorialModule.TutorialCount; number++)
        {
            int step = module.GetStep(number);
            if (!IsCompleted(number, step))
            {
                SetCompleted(number, 0);
                return;
            }
            if (step < GetLastStep(number)) SetCompleted(number, GetLastStep(number));
        }
    }
}
