namespace UI.Battles;

/// <summary>The end of a won episode. It shows what the run brought, and leads home.</summary>
public sealed partial class WinScreen : VictoryWindow
{
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly EpisodePassStatisticModule passes = null!;
    [Inject] readonly ITexts texts = null!;
    [Inject] readonly GlobalCurrencySettings currencies = null!;
    [Inject] readonly RunInterludes interludes = null!;

    protected override bool IsBonusTaken => bonus.IsTaken;

    /// <summary>Not in a single stage that lasts until its time is up: it takes everybody equally long.</summary>
    bool HasBestTime => run.levelsOrderConfig!.levels.Count > 1 || level.Data is not EndlessBattleLevelData;

    protected override void Awake()
    {
        base.Awake();
        claimButton.Clicked = OnClaim;
    }

    // Not in Awake: loot still arrives in the frame that opens it.
    protected override async void Start()
    {
        await interludes.PlayOn(this);
        rewardsContainer.SetupCollected();
        bonus.Offer();
    }

    protected override void Refresh()
    {
        var episode = run.levelsOrderConfig!;
        subtitle.Say("win_delivered", texts[episode.TitleLocalizationKey]);
        times.Active = HasBestTime;
        timeText.Say("win_time", texts.Write(run.totalTime));
        bestTimeText.Say("win_best_time", texts.Write(passes.BestEpisodeTime(episode.id)));
    }

    protected override Dictionary<string, int> Received()
    {
        var received = base.Received();
        var coins = currencies.softCurrency.Id;
        if (bonus.IsTaken) received[coins] = received.GetValueOrDefault(coins, bonus.Collected) + bonus.Extra;
        return received;
    }
}
