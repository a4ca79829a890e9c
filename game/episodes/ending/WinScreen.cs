using Core.Advertisement;
using Data.GameResources;
using Episodes;
using Levels;
using Meta.EpisodePassStatisctic;

namespace UI.Battles;

/// <summary>The end of a won episode. It shows all that the run brought, and leads home.</summary>
public sealed partial class WinScreen : InGameAutoPauseWindow
{
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly EpisodeRewards rewards = null!;
    [Inject] readonly EpisodePassStatisticModule passes = null!;
    [Inject] readonly BattleDataCollector collector = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly SceneLoader scenes = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly ITexts texts = null!;
    [Inject] readonly GlobalCurrencySettings currencies = null!;
    [Inject] readonly AdvertisementManager ads = null!;

    bool claimed;

    protected override void Awake()
    {
        claimButton.Clicked = OnClaim;
        sounds.Play("Victory_Snd");
    }

    // Not in Awake: loot still arrives in the frame that opens it.
    protected override void Start() => piggyBankIcon.ShowProgress(StartShow);

    void StartShow()
    {
        rewardsContainer.SetupCollected();
        bonus.Offer();
    }

    protected override void Refresh()
    {
        var episode = run.levelsOrderConfig!;
        subtitle.Say("win_delivered", texts[episode.TitleLocalizationKey]);
        timeText.Say("win_time", run.totalTime.Prettify());
        bestTimeText.Say("win_best_time", passes.BestEpisodeTime(episode.id).Prettify());
    }

    protected override void HandleBackButton() => OnClaim();
    protected override void HandleEnterKey() => OnClaim();

    async void OnClaim()
    {
        if (claimed) return;
        claimed = true;
        analytics.TrackEvent("levelRewardReceived",
        [
            .. Received().Select(reward => ("numberOf" + reward.Key, (object?)reward.Value)),
            ("level", level.GetCurrentLevel()), ("battleNumber", level.BattleNumber), ("result", "win"), ("adBonus", bonus.IsTaken),
        ]);
        collector.TrackRewardsAnalytics("LevelCompleted");
        sounds.Play("Reward_Snd");
        if (!bonus.IsTaken) await ads.ShowInterstitialAd();
        scenes.LoadMetaOrTutor();
    }

    Dictionary<string, int> Received()
    {
        var (received, coins) = (rewards.Granted.ToDictionary(), currencies.softCurrency.Id);
        if (bonus.IsTaken) received[coins] = received.GetValueOrDefault(coins, bonus.Collected) + bonus.Extra;
        return received;
    }
}
