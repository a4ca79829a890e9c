/*
 * Builds the picture of a plot once, in the constructor: a bed that can be tapped, with its glow
 * and plant, and three full-size layers for empty, growing and ripe. The layers share the same
 * space, so Refresh must switch on the one that fits the plot and switch off the others.
 */
namespace UI.Farm;

partial class LandPlotView
{
    /// <summary>
    /// A ripe plant has PlantSize; ShowGrowth takes off up to 80 while the share of time left is at
    /// most 1, so a new seed is 90.
    /// </summary>
    const float PlantSize = 170, ButtonWidth = 250, ButtonHeight = 100;

    readonly Element emptyState, sowingState, claimState;
    readonly Button bed;
    readonly Picture plant, glow;
    readonly Bar progress;
    readonly Text tooLate;
    readonly CountdownView timeText;
    readonly AdvertisementContainer skipBtn;

    public LandPlotView() => this.Size(290, 390).With(
        bed = new Button(default).Size(280, 280).At(Top).With(
            glow = Icon("glow", 320).Tinted(Skin.Highlight).At(Top, 0, -70),
            plant = Icon("plot_seed", PlantSize).At(Bottom, 0, 104),
            Icon("plot_bed", 270).At(Top, 0, 74)),
        emptyState = Stack().Fill().With(
            Icon("plot_packet", 120).Turned(10).At(Top, 0, 30).Faded(0.9f),
            tooLate = Small("farm_too_late").Wide(ButtonWidth).At(Bottom, 0, 16),
            SowBtn = new PriceButton(Tone.Blue).Size(ButtonWidth, ButtonHeight).At(Bottom)),
        sowingState = Stack().Fill().With(
            Stack().Size(ButtonWidth, 52).At(Bottom, 0, 104).With(
                progress = Progress(Tone.Green).Wide(Full),
                timeText = new CountdownView(letters: Skin.Small, bare: true)),
            skipBtn = new AdvertisementContainer("farm_skip") { WithAdsButtonOff = true }.Size(ButtonWidth, ButtonHeight).At(Bottom)),
        claimState = Stack().Fill().With(ClaimBtn = Button(Tone.Green, "farm_pick").Size(ButtonWidth, ButtonHeight).At(Bottom)));

    /// <summary>
    /// Public, as LandPlots clicks both buttons from outside to sow or claim a whole farm.
    /// </summary>
    public PriceButton SowBtn { get; }
    public Button ClaimBtn { get; }
}
