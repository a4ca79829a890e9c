/*
 * Takes a rating from one to five stars, stores it and then either starts the store review or
 * closes. Choose sets rateValue and unlocks the send button; ProcessRate saves the answer and
 * picks the way on. Whichever way the window closes, OnClose calls the callback given to
 * SetParameters. The game is paused while the window is enabled.
 */
namespace UI.RateUs;

/// <summary>Asks for one to five stars. Enough of them lead on to the store's review; any number ends the asking.</summary>
public partial class RateUsWindow : PanelWindow, IPausable, INamedWindow
{
    [Inject] readonly RateUsModule module = null!;
    [Inject] readonly RateUsConfig config = null!;
    [Inject] readonly IAppRating appRating = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly PauseManager pauses = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    Action? closeCallback;
    int rateValue;

    public string WindowName => nameof(RateUsWindow);

    public void SetParameters(Action? closeCallback) => this.closeCallback = closeCallback;

    protected override void Awake()
    {
        foreach (var (index, star) in stars.Index()) star.Clicked = () => Choose(index);
        rateBtn.Clicked = ProcessRate;
        // Locked until a star is chosen, so ProcessRate never sees the initial rateValue of 0.
        rateBtn.Interactable = false;
        laterBtn.Clicked = RemindLater;
    }

    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);
    /// <summary>
    /// The interval to the next asking runs from the showing, so putting it off with the later
    /// button counts too.
    /// </summary>
    protected override void OnShow() => module.RegisterShow();
    protected override void OnClose() => closeCallback?.Invoke();

    /// <summary>Called in the step that saves the rating.</summary>
    protected virtual void OnRated() { }

    void Choose(int index)
    {
        // Index 2 gives a rating of 3, lights the places 0 to 2 and shows rate_verdict_3.
        rateValue = index + 1;
        foreach (var (place, star) in stars.Index())
        {
            star.StopAnimation();
            star.ChangeSprite(lit: place <= index);
        }
        stars[index].Punch();
        rateBtn.Interactable = true;
        verdict.Say($"rate_verdict_{rateValue}");
    }

    void ProcessRate()
    {
        // Without this a second tap during the review could save the rating, and apply a
        // subclass's gift, twice.
        Touchable = false;
        using (saves.InOneStep())
        {
            module.Rate(rateValue);
            analytics.TrackEvent("rateUsMarkResult", ("mark", rateValue));
            module.SetRated();
            OnRated();
        }
        sounds.Play("Letter_Snd");
        // The limit itself counts as good: with the default of 3, three stars go to the review and
        // two just close.
        bool isGood = rateValue >= config.minStarsToStore;
        Loop.Log.Info(isGood ? "Try show in app review" : $"Not show in app review, cause {rateValue} < {config.minStarsToStore}");
        if (isGood) Review();
        else Close();
    }

    async void Review() => await appRating.RunReview(Close);

    void RemindLater()
    {
        analytics.TrackEvent("rateUsLater");
        Close();
    }
}
