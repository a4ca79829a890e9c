/*
 * Shows the plots with buttons to sow or harvest them all, and an advertisement that shortens the
 * growing time. Refresh sets the buttons, the hint and the cooldown, while UpdateLandViews hands
 * the farm to the plots on show and after OnVegetablesUpdated.
 */
namespace UI.Farm;

/// <summary>The farm's first page: its plots, and the advertisement that makes them all grow faster.</summary>
public sealed class FarmWindow : FarmPage
{
    readonly LandPlots plots = new(OfferColor.Blue);
    readonly Button sowAllButton = Button(Tone.Gold, "farm_sow_all"), claimAllButton = Button(Tone.Gold, "farm_pick_all");
    readonly AdvertisementContainer growReduceAdsContainer = new() { WithAdsButtonOff = true };
    readonly Text growReduceText = Small(), lateHint = Small("farm_late_by_post").At(Top, 0, 24);
    readonly CountdownView growReduceTimer = new("farm_water_again", Skin.Small, bare: true);

    public FarmWindow() => Page("farm_title", "Coins_Res",
        plots.With(lateHint),
        new VegetableCounts(),
        Row(gap: 20).Size(Full, 184).With(
            Well().Fill().Pad((16, 8)).Row(gap: 12).With(
                Icon("watering_can", 130),
                Column(gap: 16).Wide(Full).With(growReduceText.Wide(Full), growReduceTimer, growReduceAdsContainer.Size(340, 100))),
            Stack().Size(380, 140).With(sowAllButton.Fill(), claimAllButton.Fill())));

    protected override void Awake()
    {
        base.Awake();
        // Plots ripen and the cooldown runs out as time passes, so the state is read again at this
        // interval as well as on events.
        RefreshEvery = 0.25f;
        sowAllButton.Clicked = plots.SowPumpkins;
        claimAllButton.Clicked = plots.ClaimPumpkins;
        growReduceAdsContainer.Setup("farmWindow", _ => farm.ReduceGrowingTime());
        growReduceTimer.TimeLeft = () => farm.TryGetAdsCooldownTimeLeft(out var left) ? left : TimeSpan.Zero;
        Listen<WasFarmUpdated>(_ => RefreshSoon());
        Listen<OnVegetablesUpdated>(_ => UpdateLandViews());
    }

    protected override void OnShow() => UpdateLandViews();

    protected override void Refresh()
    {
        claimAllButton.Active = farm.CanClaimPumpkins;
        // The two buttons fill the same place, so just one is active, and harvesting goes before
        // sowing.
        sowAllButton.Active = !claimAllButton.Active;
        sowAllButton.Interactable = farm.CanSowPumpkins;
        lateHint.Active = farm.IsAboutToEnd;
        // During the cooldown the timer stands in for the text, and the advertisement cannot be
        // used.
        growReduceTimer.Active = farm.TryGetAdsCooldownTimeLeft(out _);
        growReduceText.Active = !growReduceTimer.Active;
        growReduceAdsContainer.SetInteractable(!growReduceTimer.Active);
    }

    void UpdateLandViews()
    {
        plots.Show(farm);
        // The cast drops part of a minute: 90 seconds are 1.5 minutes and show as 1.
        growReduceText.Say("farm_water", (int)farm.GrowReduceTimeByAds.TotalMinutes);
    }
}
