namespace UI.Modes;

/// <summary>
/// Starts a mode with a single episode. It shows its poster and its price, and offers more of that if the player is short.
/// </summary>
public abstract class SingleEpisodeWindow<TMode> : CustomRenderWindow where TMode : SingleEpisodeMode
{
    [Inject] readonly TMode mode = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly BaseEpisodeCell poster;
    readonly EnterCostView cost;
    readonly Button startButton;

    /// <param name="resourceIds">The resources of which the balance is shown: what the entry costs, and what a win pays.</param>
    protected SingleEpisodeWindow(BaseEpisodeCell poster, uint upper, uint lower, params string[] resourceIds) => this.With(
        new Box(new(upper, lower, 0, 0, 0)) { Solid = true }.FillScreen(),
        Row(gap: 46).At(TopLeft, 44, 24).With([.. resourceIds.Select(id => new GameResourceView(id, 270))]),
        IconButton(Tone.Red, "close").At(TopRight, 24, 24).Do(b => b.Clicked = Close),
        this.poster = poster.At(Center, 0, 90),
        startButton = Button(Tone.Gold, "episode_start", letters: Skin.Hero)
            .Size(600, 176).At(Bottom, 0, 150).With(cost = new(Skin.Title)));

    protected override void Awake()
    {
        startButton.Clicked = StartBattle;
        cost.PayButton = startButton;
    }

    protected override void HandleEnterKey() => startButton.Click();

    protected override void Refresh()
    {
        poster.Show(mode.Episode);
        startButton.Interactable = locks.IsUnlocked(mode.Episode.episodeLock);
        cost.Show(mode.Episode.enterCost);
    }

    protected override void Appear()
    {
        Alpha = 0;
        this.FadeTo(1, 0.15f);
        poster.ComeFrom(0, -80, 0.3f);
    }

    protected override Tween Vanish() => this.FadeTo(0, 0.15f);

    void StartBattle()
    {
        if (!mode.TryStart() && mode.Episode.enterCost?.Res is RestorableGameResource restorable)
            windows.Show<BuyRestorableResourceWindow>(w => w.SetParameters(restorable));
    }
}
