/*
 * Shows the last open episode of the main set on a panel that, when tapped, opens the episode
 * select window with that same set. Refresh reads the episode and its progress anew each time and
 * pushes them into the texts, the bar and the chest picture, so no progress is stored here that
 * could go stale.
 */
using Episodes;
using Meta.StageProgress;

namespace UI.Episodes;

/// <summary>Above the hero in the hub: the newest episode, how far the best run came, and the chest that waits next.</summary>
public sealed class HubEpisodeBanner : Element
{
    [Inject] readonly EpisodeEntry entry = null!;
    [Inject] readonly LevelScenarioProgressModule progress = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Text number, title, stages;
    readonly Bar best;
    readonly Picture chest;

    public HubEpisodeBanner() => this.Size(620, 190).With(
        new Button(Skin.Panel with { Radius = 36, LipHeight = 9 }).Size(600, 152).At(Top).With(
            number = Small().Colored(Skin.Highlight).At(Top, 0, 20),
            title = Heading().Wide(540).At(Top, 0, 56))
            .Do(b => b.Clicked = () => windows.Show<EpisodeSelectWindow>(w => w.SetParameters(entry.MainSet))),
        best = Progress(Tone.Gold).Wide(520).At(Bottom, 0, 8).With(stages = Small()),
        chest = Icon("chest", 92).At(BottomRight, 0, -4));

    protected override void Refresh()
    {
        var episode = entry.Newest;
        int count = episode.levels.Count, claimed = progress.GetRewardsClaimedCount(episode);
        number.Say("episode_number", episode.episodeNumber);
        title.Say(episode.TitleLocalizationKey);
        best.Value = progress.GetMaxProgress(episode);
        stages.Say("episode_best_stage", claimed, count);
        // The number of claimed chests doubles as the index of the next one: with 2 of 5 claimed,
        // index 2 is the third chest. At 5 of 5 that index would lie past the end, hence the
        // trophy.
        chest.Art = claimed < count ? progress.GetChestViewSettings(isSupplyRun: false, claimed).ProgressBarIcon : "trophy";
    }
}
