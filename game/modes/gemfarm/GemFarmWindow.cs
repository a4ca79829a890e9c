namespace UI.Modes;

/// <summary>The way down into the gem mine.</summary>
public sealed class GemFarmWindow : CustomRenderWindow
{
    [Inject] readonly GemFarmMode mode = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly GemFarmCell gemFarmCell;
    readonly EnterCostView cost;
    readonly Button startButton;

    public GemFarmWindow() => this.With(
        new Box(new(0x0E1136, 0x5A2E9E, 0, 0, 0)) { Solid = true }.FillScreen(),
        new GameResourceView("Energy_Res", 270).At(TopLeft, 44, 24),
        new GameResourceView("Crystals_Res", 270).At(TopLeft, 360, 24),
        IconButton(Tone.Red, "close").At(TopRight, 24, 24).Do(b => b.Clicked = Close),
        gemFarmCell = new GemFarmCell().At(Center, 0, 90),
        startButton = Button(Tone.Gold, "episode_start", letters: Skin.Hero)
            .Size(600, 176).At(Bottom, 0, 150).With(cost = new(Skin.Title)));

    protected override void Awake() => startButton.Clicked = StartBattle;
    protected override void HandleEnterKey() => startButton.Click();

    protected override void Refresh()
    {
        gemFarmCell.Show(mode.Episode);
        startButton.Interactable = locks.IsUnlocked(mode.Episode.episodeLock);
        cost.Show(mode.Episode.enterCost);
    }

    protected override void Appear()
    {
        Alpha = 0;
        this.FadeTo(1, 0.15f);
        gemFarmCell.ComeFrom(0, -80, 0.3f);
    }

    protected override Tween Vanish() => this.FadeTo(0, 0.15f);

    void StartBattle()
    {
        if (!mode.TryStart() && mode.Episode.enterCost?.Res is RestorableGameResource restorable)
            windows.Show<BuyRestorableResourceWindow>(w => w.SetParameters(restorable));
    }
}

/// <summary>The mine's picture, with the crystals that wait there where an episode has its chests.</summary>
public sealed class GemFarmCell : BaseEpisodeCell
{
    public GemFarmCell() => Sheet.With(Row(gap: 12).At(Bottom, 0, 44).With([.. Enumerable.Range(0, 5).Select(_ => Icon("gem", 110))]));
}

/// <summary>The crystals in a rock at the dock.</summary>
public sealed class GemFarmEnter() : EpisodeSetEnter(EpisodeType.GemMine)
{
    protected override void ShowWindow(EpisodesSet config) => ui.Show<GemFarmWindow>();
}
