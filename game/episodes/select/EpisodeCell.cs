namespace UI.Episodes;

/// <summary>One episode on the map, with its number and its stages' chests.</summary>
public sealed class EpisodeCell : BaseEpisodeCell
{
    [Inject] readonly EpisodeEntry entry = null!;
    [Inject] readonly EpisodePassStatisticModule passes = null!;
    [Inject] readonly IReadOnlyList<IFurtherWork> furtherWork = null!;

    readonly Text number;
    readonly Rows<(EpisodeConfig, int), EpisodeProgressRewardView> chests;

    public EpisodeCell()
    {
        this.With(number = Label().Colored(Skin.Highlight).At(Top, 0, 14));
        Sheet.With(chests = new Rows<(EpisodeConfig, int), EpisodeProgressRewardView>().Row().At(Bottom, 0, 34));
    }

    public override void Show(EpisodeConfig episode)
    {
        base.Show(episode);
        number.Say("episode_number", episode.episodeNumber);
        if (episode == entry.MainSet.levelsOrderConfigs[^1] && passes.Passed(episode.id))
            Desc.Say(furtherWork.Select(work => work.SuggestionKey).FirstOrDefault(key => key != null) ?? "episode_all_delivered");
        chests.Show([.. episode.Stages.Select((_, index) => (episode, index))]);
    }

    /// <summary>
    /// `distance`: from the middle, in cells. The cell shrinks to a half on its way out, and has faded when the next one is in the middle.
    /// </summary>
    public void Place(float distance)
    {
        float away = MathF.Min(1, MathF.Abs(distance));
        Scale = new(1 - 0.5f * away);
        Alpha = MathF.Min(1, 3 * (1 - away));
    }
}
