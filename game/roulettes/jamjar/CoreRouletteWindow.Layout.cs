/*
 * Builds the window's tree once and keeps the parts that change in fields, which the other half of
 * the class fills and wires.
 */
namespace UI.Roulettes;

partial class CoreRouletteWindow
{
    readonly ResourceItemView freeReward;
    readonly Rows<IRewardCellData, ResourceItemView> adsRewards = new();
    readonly Button claimFreeBtn;
    readonly PriceButton alternativePriceBtn;
    readonly AdvertisementContainer adsContainer;

    /// <summary>
    /// Only fixed texts and sizes can be set here, because SetParameters runs on the finished
    /// window; rewards and price follow in OnShow and Refresh.
    /// </summary>
    public CoreRouletteWindow() => Frame("jam_jar_title", width: 940).With(
        Row(gap: 24).Wide(Full).With(Icon("jam_jar_icon", 260), Body("jam_jar_desc").Wide(Full)),
        Card().Wide(Full).Row(gap: 28).With(
            freeReward = new(180),
            Label("jam_jar_free").Wide(Full),
            claimFreeBtn = Button(Tone.Green, "claim", letters: Skin.Heading).Size(300, 124)),
        Well().Wide(Full).Pad(28).Column(gap: 24).With(
            Label("jam_jar_rest").Colored(Skin.Highlight),
            adsRewards.Row(gap: 24),
            Row(gap: 20).With(
                adsContainer = new AdvertisementContainer { WithAdsButtonOff = true }.Size(400, 124),
                alternativePriceBtn = new PriceButton(Tone.Gold).Wide(340))));
}
