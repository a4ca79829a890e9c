namespace UI.Farm;

/// <summary>All plots of a farm, three in a row, under its sky.</summary>
public sealed class LandPlots : Box
{
    const float SoundBlockPlayTime = 0.075f;

    [Inject] readonly AudioPlayer sounds = null!;

    readonly Rows<(IFarmModule, int), LandPlotView> landPlotViews;
    double silentUntil;

    public LandPlots(OfferColor sky) : base(OfferStage.StyleOf(sky))
    {
        landPlotViews = new(plot => plot.SoundRequested = Play);
        this.Size(Full, Full).With(new Overflow(landPlotViews.Grid(3, gap: 16)).Fill());
    }

    public void Show(IFarmModule farm) =>
        landPlotViews.Show([.. Enumerable.Range(0, farm.FarmConfig?.MaxPumpkinCount ?? 0).Select(place => (farm, place))]);

    /// <summary>Sows the empty plots in their order, as far as the money goes.</summary>
    public void SowPumpkins()
    {
        foreach (var plot in landPlotViews.Cells) plot.SowBtn.Click();
    }

    public void ClaimPumpkins()
    {
        foreach (var plot in landPlotViews.Cells) plot.ClaimBtn.Click();
    }

    /// <summary>Many plots at once make one sound.</summary>
    void Play(string sound)
    {
        if (Loop.RealTime < silentUntil) return;
        silentUntil = Loop.RealTime + SoundBlockPlayTime;
        sounds.Play(sound);
    }
}
