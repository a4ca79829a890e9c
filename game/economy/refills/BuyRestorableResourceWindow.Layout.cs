namespace UI.GameResources;

partial class BuyRestorableResourceWindow
{
    readonly Picture icon;
    readonly Bar level;
    readonly Text amount, countdown, stock;
    readonly Element sale;
    readonly ResourceItemView cell;
    readonly PriceButton buy;

    public BuyRestorableResourceWindow()
    {
        Frame("refill_title", width: 860).With(
            Stack().Size(700, 110).With(
                level = Progress(Tone.Green).Size(650, 64).At(Right),
                amount = Label().At(Center, 25),
                icon = Icon("energy", 120).At(Left)),
            countdown = Body().Wide(Full),
            sale = Well().Wide(Full).Pad(32).Row(gap: 44).With(
                cell = new(260),
                Column(gap: 20).With(
                    stock = Number().Colored(Skin.Pale),
                    buy = new PriceButton(Tone.Green).Wide(360))));
        CloseOnTapBeside();
    }
}
