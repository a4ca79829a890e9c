namespace UI.Modes;

/// <summary>The way down into the gem mine.</summary>
public sealed class GemFarmWindow() : SingleEpisodeWindow<GemFarmMode>(new GemFarmCell(), 0x0E1136, 0x5A2E9E, "Energy_Res", "Crystals_Res");

/// <summary>The mine's picture, with crystals in the place where an episode has its chests.</summary>
public sealed class GemFarmCell : BaseEpisodeCell
{
    public GemFarmCell() => Sheet.With(Row(gap: 12).At(Bottom, 0, 44).With([.. Enumerable.Range(0, 5).Select(_ => Icon("gem", 110))]));
}

/// <summary>The crystals in a rock at the dock.</summary>
public sealed class GemFarmEnter() : EpisodeSetEnter(EpisodeType.GemMine)
{
    protected override void ShowWindow(EpisodesSet config) => ui.Show<GemFarmWindow>();
}
