/*
 * Shows one place of the farm and passes taps on to it. Show stores the farm and the index, and
 * Refresh then reads the plot anew and picks the layer, so no state of the plot is kept here. Sow
 * and Claim ask the farm first and play sound and motion after its yes. Show must come before the
 * first Refresh or countdown, since both use the farm it stores.
 */
namespace UI.Farm;

/// <summary>One plot of a farm: empty, growing or ripe. A tap sows or harvests it.</summary>
public sealed partial class LandPlotView : Element, IShows<(IFarmModule Farm, int PlaceIndex)>
{
    const string AdPlacement = "PumpkinFarm";

    IFarmModule farm = null!;
    int placeIndex;

    /// <summary>Called with the name of the sound to play.</summary>
    public Action<string>? SoundRequested { get; set; }

    public void Show((IFarmModule Farm, int PlaceIndex) plot)
    {
        (farm, placeIndex) = plot;
        if (farm.FarmConfig is { } config) SowBtn.Setup(config.PriceElement);
        RefreshSoon();
    }

    protected override void Awake()
    {
        // Growth follows the clock, so the view looks again four times a second and doesn't rely
        // on WasFarmUpdated alone.
        RefreshEvery = 0.25f;
        SowBtn.Clicked = Sow;
        ClaimBtn.Clicked = Claim;
        // A tap on a growing plot goes to ClaimBtn too; there TryClaimPumpkin decides whether
        // anything happens.
        bed.Clicked = () => (emptyState.Active ? SowBtn : ClaimBtn).Click();
        timeText.TimeLeft = () => farm.GetPumpkinInfo(placeIndex).TimeLeft;
        skipBtn.Setup(AdPlacement, _ => farm.TryClaimPumpkinByAds(placeIndex));
        Listen<WasFarmUpdated>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        var plot = farm.GetPumpkinInfo(placeIndex);
        // Must be read before sowingState is set below: it compares the layer of the last refresh
        // with the plot of now, so the plant pops on the change and not on each refresh.
        bool ripens = plot.IsRipe && sowingState.Active;
        emptyState.Active = !plot.IsSown;
        claimState.Active = glow.Active = plot.IsRipe;
        sowingState.Active = plot is { IsSown: true, IsRipe: false };
        plant.Active = plot.IsSown;
        tooLate.Active = farm.IsTooLateToSow;
        SowBtn.Active = !tooLate.Active;
        SowBtn.Interactable = farm.CanSowPumpkin(placeIndex);
        // The size is set again because ShowGrowth has made the plant smaller.
        if (plot.IsRipe) plant.Size(PlantSize).Art = plot.Icon!;
        else if (plot.IsSown) ShowGrowth(plot);
        if (ripens) plant.Pop();
    }

    void ShowGrowth(PlotInfo plot)
    {
        // The share of time still to go: with 15 of 60 minutes left it is 0.25, the bar stands at
        // 0.25, the plant has size 170 - 20 = 150, and the sprite is asked for growth 0.75.
        float left = (float)(plot.TimeLeft / plot.GrowingTime);
        progress.Value = left;
        plant.Size(PlantSize - 20 * MathF.Round(4 * left));         // in steps: a picture is painted for each size
        plant.Art = farm.GetPumpkinSprite(1 - left) ?? plot.Icon!;
        skipBtn.SetActive(left <= farm.MinProgressToClaimByAds);
    }

    void Sow()
    {
        if (!farm.TrySowPumpkin(placeIndex)) return;
        SoundRequested?.Invoke("Sow_Snd");
        plant.Pop();
    }

    void Claim()
    {
        if (!farm.TryClaimPumpkin(placeIndex)) return;
        SoundRequested?.Invoke("Harvest_Snd");
        // A copy flies off, since Refresh hides the plant itself once the plot is empty. It moves
        // for 0.5 s and is gone at 0.55 s, when the delayed fade ends and destroys it.
        var picked = Add(Icon(plant.Art, PlantSize).At(Top));
        picked.MoveTo(picked.Position + new Vector2(0, 110), 0.5f);
        picked.FadeTo(0, 0.25f).Delay(0.3f).Then(picked.Destroy);
    }
}
