namespace UI.Modes;

/// <summary>The campaign's episodes, each with its three harder difficulties. It opens on the first that has something left.</summary>
public sealed class EpisodeChallengeWindow : ChallengeWindowBase
{
    /// <summary>The rows up to this one are in sight without scrolling.</summary>
    const int NO_ANIMATION_COUNT = 2;
    const float ScrollDuration = 0.4f;

    [Inject] readonly EpisodeChallengeMode mode = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly ListView<EpisodeConfig, EpisodeDifficultySetView> rows;

    public EpisodeChallengeWindow() => Page("challenge_title").With(
        Body("challenge_text").Wide(Full),
        new Box(Skin.Well).Size(Full, Full).With(rows = new ListView<EpisodeConfig, EpisodeDifficultySetView>(gap: 16).Fill(4).Pad(12)));

    IReadOnlyList<EpisodeConfig> Episodes => definitions.Campaign().levelsOrderConfigs;

    protected override void Awake()
    {
        base.Awake();
        Listen<LevelPassedEvent>(_ => RefreshSoon());
    }

    protected override void OnShow()
    {
        rows.Show(Episodes);
        if (mode.GetFirstRewardOrMission(Episodes) is > NO_ANIMATION_COUNT and var first) rows.ScrollToItem(first, ScrollDuration);
    }

    protected override void Refresh()
    {
        base.Refresh();
        rows.Show(Episodes);
    }
}
