namespace UI.Battles;

/// <summary>The last window of a won run, whatever it shows. All is paid by now: its one button reports that and takes leave.</summary>
public abstract class VictoryWindow : InGameAutoPauseWindow
{
    [Inject] readonly Level level = null!;
    [Inject] readonly EpisodeRewards rewards = null!;
    [Inject] readonly BattleDataCollector collector = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly RateUsController rateUs = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly AdvertisementManager ads = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly LevelPassStatisticModule wins = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly TaskCompletionSource claimed = new();

    /// <summary>An advertisement was watched here for more: no other follows.</summary>
    protected virtual bool IsBonusTaken => false;

    /// <summary>The last boss has fallen for the first time: nothing comes between that and the end of the story.</summary>
    bool EndsStory => run.levelsOrderConfig is { } won && won == definitions.Campaign().levelsOrderConfigs[^1]
        && wins.WinCount(won.levels[^1], starsCount: 0) == 1;

    protected override void Awake() => sounds.Play("Victory_Snd");

    protected override void HandleBackButton() => OnClaim();
    protected override void HandleEnterKey() => OnClaim();

    /// <summary>By resource id.</summary>
    protected virtual Dictionary<string, int> Received() => rewards.Granted.ToDictionary();

    protected virtual void OnLeave() { }

    protected void OnClaim() => claimed.TrySetResult();

    /// <summary>
    /// Done when the player has seen enough. The window stays until the next scene, and keeps the battle behind it paused.
    /// </summary>
    public async Task WaitForClaim()
    {
        await claimed.Task;
        analytics.TrackEvent("levelRewardReceived",
        [
            .. Received().Select(reward => ("numberOf" + reward.Key, (object?)reward.Value)),
            ("level", level.GetCurrentLevel()), ("battleNumber", level.BattleNumber), ("result", "win"), ("adBonus", IsBonusTaken),
        ]);
        collector.TrackRewardsAnalytics("LevelCompleted");
        sounds.Play("Reward_Snd");
        OnLeave();
        if (EndsStory) return;          // nothing comes between the last victory and the happy ending
        if (!IsBonusTaken) await ads.ShowInterstitialAd();
        await rateUs.AskIfDue();
    }
}
