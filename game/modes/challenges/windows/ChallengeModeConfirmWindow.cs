/*
 * Lets the player start or sweep one difficulty of an episode after seeing its might and rewards.
 * DifficultyCell passes the episode and star count through SetParameters as it opens the window,
 * and OnShow and both buttons then work from those two fields. Might and rewards are read anew at
 * each OnShow; battles and sweeps are handed to EpisodeChallengeMode.
 */
namespace UI.Modes;

/// <summary>One difficulty of an episode, before it is played or swept: how hard it is, and what its chest holds.</summary>
public sealed class ChallengeModeConfirmWindow : PanelWindow
{
    [Inject] readonly EpisodeChallengeMode mode = null!;
    [Inject] readonly EpisodeChallengeConfig config = null!;
    [Inject] readonly ChallengeStatisticModule statistics = null!;
    [Inject] readonly EndlessChallengeModule endlessChallenge = null!;
    [Inject] readonly MightModule might = null!;

    readonly Picture image;
    readonly Picture[] starIcons = [.. Enumerable.Range(0, EpisodeChallengeConfig.DifficultySetSize).Select(_ => Icon("star", 100))];
    readonly Text description;
    readonly AmountChip power;
    readonly RewardsGridView rewards;
    readonly ClubButton sweep;
    readonly Button start;
    EpisodeConfig episode = null!;
    int starsCount;

    public ChallengeModeConfirmWindow()
    {
        Frame("challenge_title", width: 940).With(
            Row(gap: 24).Wide(Full).With(
                image = Icon("chest", 340),
                Column(gap: 16).Wide(Full).With(Row().With(starIcons), description = Body().Wide(Full), power = new AmountChip("might"))),
            Label("challenge_chest"),
            rewards = new RewardsGridView(columns: 4, mostRows: 1, width: 868),
            Row(gap: 24).With(
                sweep = new ClubButton("mode_sweep").Size(380, 140),
                start = Button(Tone.Gold, "episode_start", letters: Skin.Title).Size(440, 140)));
        CloseOnTapBeside();
    }

    /// <summary>
    /// Has to run before OnShow, which reads the episode at once and would fail on the null it
    /// holds until then.
    /// </summary>
    public void SetParameters(EpisodeConfig chosen, int stars)
    {
        episode = chosen;
        starsCount = stars;
    }

    protected override void Awake()
    {
        start.Clicked = () => mode.TryStart(episode, starsCount);
        sweep.ForMembers = () =>
        {
            // TrySweep checks the club card and CanPlay again; if either fails it pays nothing,
            // returns false, and the window stays open.
            if (mode.TrySweep(episode, starsCount)) Close();
        };
    }

    protected override void HandleEnterKey() => start.Click();

    protected override void OnShow()
    {
        int own = might.GetCurrentMight().defaultMight, needed = config.MightFor(episode, starsCount);
        Caption.Say(episode.TitleLocalizationKey);
        image.Art = episode.episodeImage;
        // The index counts from 0 and starsCount from 1: at two stars, 0 and 1 stay lit and 2
        // turns grey.
        foreach (var (index, star) in starIcons.Index()) star.Grey = index >= starsCount;
        description.Say($"challenge_stars{starsCount}");
        // Equal might is enough: 500/500 takes the Gain colour, 499/500 the Lack colour. The
        // colour only informs, as nothing here disables the start button.
        power.Text.Colored(own >= needed ? Skin.Gain : Skin.Lack).Value = $"{own}/{needed}";
        // The multiplier is 2 with the pass and 1 without, so a reward of 50 is listed as 100 or
        // as 50.
        rewards.UpdateContents(statistics.GetRewards(episode, starsCount)
            .Select(reward => reward.Scaled(endlessChallenge.GetChallengePassMultiplier())));
    }
}
