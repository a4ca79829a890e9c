using Levels;
using Meta.EpisodePassStatisctic;
using Meta.GameResources;

namespace UI.Battles;

/// <summary>The end of a won episode. It pays as it opens, shows all that the run brought, and leads home.</summary>
public sealed partial class WinScreen : InGameAutoPauseWindow
{
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly RewardsApplier applier = null!;
    [Inject] readonly EpisodePassStatisticModule passes = null!;
    [Inject] readonly BattleDataCollector collector = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly SceneLoader scenes = null!;
    [Inject] readonly Sounds sounds = null!;
    [Inject] readonly ITexts texts = null!;

    /// <summary>What the window itself gave, by resource id.</summary>
    readonly Dictionary<string, int> granted = [];
    bool claimed;

    // Once for the window, however often it is shown.
    protected override void Awake()
    {
        var episode = run.levelsOrderConfig!;
        bool first = run.starsCount == 0 && passes.TryTakeFirstCompletion(episode);
        var given = applier.ApplyRewards(episode.winRewards);
        if (first) given.AddRange(applier.ApplyRewards(episode.firstCompleteRewards));
        foreach (var (resource, count, _) in given) granted[resource.Id] = granted.GetValueOrDefault(resource.Id) + count;
        _ = saves.Save(sendToServer: false);

        claimButton.Clicked = OnClaim;
        sounds.Play("Victory_Snd");
        rewardsContainer.SetupCollected();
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

    void OnClaim()
    {
        if (claimed) return;
        claimed = true;
        analytics.TrackEvent("levelRewardReceived",
        [
            .. granted.Select(reward => ("numberOf" + reward.Key, (object?)reward.Value)),
            ("level", level.GetCurrentLevel()), ("battleNumber", level.BattleNumber), ("result", "win"), ("adBonus", false),
        ]);
        collector.TrackRewardsAnalytics("LevelCompleted");
        sounds.Play("Reward_Snd");
        scenes.LoadMetaOrTutor();
    }
}
