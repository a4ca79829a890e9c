/*
 * Draws one episode of the challenge list, with a cell for each star count. Show can be called
 * again on the same view, so it sets everything that depends on the episode and passes the episode
 * on to the cells. Each cell asks EpisodeChallengeMode for its state, once to draw itself and
 * again when tapped, and sets up its own chest.
 */
namespace UI.Modes;

/// <summary>One episode in the list of challenges.</summary>
public sealed class EpisodeDifficultySetView : Box, IShows<EpisodeConfig>
{
    [Inject] readonly EpisodeChallengeMode mode = null!;

    readonly Picture episodeIcon;
    readonly Text title;
    readonly DifficultyCell[] cells =
        [.. Enumerable.Range(1, EpisodeChallengeConfig.DifficultySetSize).Select(stars => new DifficultyCell(stars))];

    public EpisodeDifficultySetView() : base(Skin.Card) => this.Size(916, 344).With(
        episodeIcon = Icon("chest", 230).At(Left, 8, -16),
        title = Label().Wide(860).At(Top, 0, 14),
        Row(gap: 12).At(TopRight, 18, 70).With(cells));

    public void Show(EpisodeConfig episode)
    {
        title.Say(episode.TitleLocalizationKey);
        episodeIcon.Art = episode.episodeImage;
        // The index is -1 when not even one star is open; 0 already means that one star is.
        episodeIcon.Grey = mode.GetUnLockedMaxStarIndex(episode) < 0;
        foreach (var cell in cells) cell.Show(episode);
    }
}

/// <summary>One difficulty of an episode: locked, to be played, or cleared; and its chest.</summary>
public sealed class DifficultyCell : Element
{
    [Inject] readonly EpisodeChallengeMode mode = null!;
    [Inject] readonly EpisodeChallengeConfig config = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Picture state;
    readonly Text power;

    /// <summary>
    /// The star count is fixed for the life of the cell and sets both its number of icons and its
    /// chest; only the episode changes.
    /// </summary>
    public DifficultyCell(int stars)
    {
        Stars = stars;
        this.Size(208, 254).With(
            Face = new Button(Skin.Well) { Clicked = Tap }.Size(208, 168).At(Top).With(
                Row(gap: -4).At(Top, 0, 14).With([.. Enumerable.Range(0, stars).Select(_ => Icon("star", 54))]),
                Row(gap: 6).At(Top, 0, 76).With(state = Icon("might", 52), power = Number())),
            Chest = new ChallengeRewardPoint(stars).At(Bottom));
    }

    public int Stars { get; }
    public EpisodeConfig Episode { get; private set; } = null!;
    public Button Face { get; }
    public ChallengeRewardPoint Chest { get; }

    public void Show(EpisodeConfig episode)
    {
        Episode = episode;
        // CanPlay is false for a cleared difficulty, so the two are never both true, and both
        // false means locked. With an unlocked index of 1, stars 1 and 2 are playable until won,
        // and 3 shows the lock.
        bool playable = mode.CanPlay(episode, Stars), cleared = mode.IsCleared(episode, Stars);
        int needed = config.MightFor(episode, Stars);
        // Red warns of too little might but does not block: the tap still opens the confirm
        // window.
        Face.Style = playable ? Skin.Button(might.GetCurrentMight().defaultMight >= needed ? Tone.Green : Tone.Red) : Skin.Well;
        state.Art = playable ? "might" : cleared ? "check" : "lock";
        power.Active = !cleared;
        power.Value = needed.Prettify();
        Chest.Setup(episode);
    }

    /// <summary>
    /// Asks for the state anew instead of trusting what was last drawn. A cleared cell ignores the
    /// tap, and a locked one gives a hint, with a text of its own for one star.
    /// </summary>
    void Tap()
    {
        if (mode.CanPlay(Episode, Stars)) windows.Show<ChallengeModeConfirmWindow>(w => w.SetParameters(Episode, Stars));
        else if (!mode.IsCleared(Episode, Stars)) windows.ShowHint(Stars == 1 ? "challenge_needs_episode" : "challenge_needs_star");
    }
}
