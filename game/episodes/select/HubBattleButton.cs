namespace UI.Episodes;

/// <summary>
/// The ferry's sign, and the hub's one gold button; Enter presses it from anywhere. It
/// leads to the episodes, and says what the newest one costs.
/// </summary>
public sealed class HubBattleButton : Element
{
    [Inject] readonly EpisodeEntry entry = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly MetaSceneStarter popUps = null!;

    readonly EnterCostView cost;

    public HubBattleButton()
    {
        RefreshEvery = 0.3f;
        this.Size(340, 108).With(
            Button(Tone.Gold, "episode_battle", letters: Skin.Heading).Fill().With(cost = new EnterCostView(Skin.Label))
                .Do(b => b.Clicked = Open));
    }

    protected override void Awake() => Listen<HubEnterPressed>(_ => OpenAfterPopUps());
    protected override void Refresh() => cost.Show(entry.Newest.enterCost);

    /// <summary>
    /// Enter also closes the windows that open by themselves after a battle. Pressed between two of them, it must not skip the second.
    /// </summary>
    async void OpenAfterPopUps()
    {
        await Until(() => popUps.IsDone || !windows.IsHudOnTop);
        if (windows.IsHudOnTop) Open();
    }

    void Open() => windows.Show<EpisodeSelectWindow>(w => w.SetParameters(entry.MainSet));
}
