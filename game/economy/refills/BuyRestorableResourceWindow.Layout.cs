namespace UI.GameResources;

partial class BuyRestorableResourceWindow
{
    readonly Picture icon;
    readonly Bar level;
    readonly Text amount, countdown, stock, adStock;
    readonly Element sale, adOffer;
    readonly ResourceItemView cell, adCell;
    readonly PriceButton buy;
    readonly AdvertisementContainer adContainer;

    public BuyRestorableResourceWindow()
    {
        Frame("refill_title", width: 860).With(
            Stack().Size(700, 110).With(
                level = Progress(Tone.Green).Size(650, 64).At(Right),
                amount = Label().At(Center, 25),
                icon = Icon("energy", 120).At(Left)),
            countdown = Body().Wide(Full),
            adOffer = Well().Wide(Full).Pad(28).Row(gap: 44).With(
                adCell = new(220),
                Column(gap: 20).With(
                    adStock = Number().Colored(Skin.Pale),
                    adContainer = new AdvertisementContainer { ShouldUseCounterView = false }.Wide(440))),
            sale = Well().Wide(Full).Pad(28).Row(gap: 44).With(
                cell = new(220),
                Column(gap: 20).With(
                    stock = Number().Colored(Skin.Pale),
                    buy = new PriceButton(Tone.Green).Wide(440))));
        CloseOnTapBeside();
    }
}
