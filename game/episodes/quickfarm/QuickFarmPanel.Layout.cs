/*
 * Builds the errand panel's fixed elements; Refresh fills in the episode, rewards and price for
 * the current order, and OnShow holds the start button back for a moment.
 */
namespace UI.QuickFarm;

partial class QuickFarmPanel
{
    readonly Picture episodePicture;
    readonly Text episodeTitle;
    readonly RewardsGridView rewards;
    readonly AdvertisementContainer x2AdsBtn;
    /// <summary>
    /// Sits inside the start button, and Refresh hides it when the order costs nothing.
    /// </summary>
    readonly PriceElementView price;
    readonly Button startBtn;

    public QuickFarmPanel()
    {
        Frame("errands_title", width: 964).With(
            Stack().Size(Full, 340).With(
                Icon("glow", 620).Tinted(Skin.Highlight).Faded(0.5f),
                episodePicture = Icon("errand", 380),
                Icon("errand", 170).At(Bottom, 210, -10)),
            episodeTitle = Heading().Wide(Full).Colored(Skin.Highlight),
            Body("errands_text").Wide(Full),
            rewards = new RewardsGridView(columns: 4, mostRows: 1),
            x2AdsBtn = new AdvertisementContainer("errands_double").Size(560, 124),
            startBtn = Button(Tone.Gold, "errands_send", letters: Skin.Title).Size(560, 144).With(price = new(Skin.Title.On(Tone.Gold))));
        CloseOnTapBeside();
    }
}
