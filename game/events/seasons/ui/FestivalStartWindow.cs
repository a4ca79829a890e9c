namespace UI.Festivals;

/// <summary>Greets the player at the start of each schedule, leads him into the festival, and then shows the way to its station.</summary>
public abstract class FestivalStartWindow : PanelWindow
{
    [Inject] readonly FestivalArrow arrow = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly RewardsApplier applier = null!;

    readonly RewardsGridView samples = new(columns: 5, mostRows: 1, width: 820);
    readonly CountdownView timer = new("ends_in");
    readonly FestivalLook look;
    readonly RewardSource source;

    /// <summary>`source`: the source of the pass's rewards, by which the samples are scaled.</summary>
    protected FestivalStartWindow(FestivalLook look, string textKey, RewardSource source)
    {
        this.look = look;
        this.source = source;
        Frame(look.TitleKey, width: 920).With(
            timer,
            new OfferStage(460, look.Color).Holding(
                Icon(look.PointsIcon, 130).At(Center, -290, 70).Turned(12),
                Icon(look.PointsIcon, 100).At(Center, 300, -60).Turned(-14),
                Icon(look.Emblem, 400)),
            Body(textKey).Wide(Full),
            samples,
            Button(Tone.Gold, "festival_go", letters: Skin.Title).Size(560, 150).Do(goBtn => goBtn.Clicked = Go));
    }

    protected abstract FestivalModule Festival { get; }

    /// <summary>Opens the window of its station.</summary>
    protected abstract void Enter(UiWindowsManager windows);

    protected override void Awake()
    {
        timer.TimeLeft = Festival.GetTimeUntilReset;
        samples.UpdateContents(applier.PickScaledRewards(Festival.GetSampleRewards(), source));
    }

    protected override void OnShow()
    {
        sounds.Play("Unlock_Snd");
        Festival.MarkStartWindowWasShown();
        arrow.LeadTo(look.SpotId);
    }

    /// <summary>Enters the festival, unless that has ended while this window was open.</summary>
    void Go()
    {
        Close();
        if (Festival.IsOn) Enter(windows);
    }
}

/// <summary>A festival's place in the queue of pop-ups. It is due until its window has been shown.</summary>
public abstract class FestivalStarter<TWindow>(FestivalModule festival, SeasonEventModule season, UiWindowsManager windows) : IStartWindow
    where TWindow : FestivalStartWindow, new()
{
    public abstract WindowType Type { get; }
    public PopUpRank Rank => PopUpRank.Owed;

    /// <summary>While the season has news, the dock is about to be built anew: the window comes after that.</summary>
    public bool CanShow => !festival.WasStartWindowShown && festival.IsOn && !season.HasNews;

    public Task Show() => CanShow ? windows.Show<TWindow>().DisplayTask : Task.CompletedTask;
}
