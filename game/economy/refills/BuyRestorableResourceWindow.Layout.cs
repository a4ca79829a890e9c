/*
 * Builds the window's elements once, in the constructor, and keeps those that Refresh fills later:
 * the icon, the bar with its amount, the countdown and the two offers. A tap beside the panel
 * closes it.
 */
namespace UI.GameResources;

partial class BuyRestorableResourceWindow
{
    readonly Picture icon;
    readonly Bar level;
    readonly Text amount, countdown;
    readonly RefillOffers offers;

    public BuyRestorableResourceWindow()
    {
        ContentPanel = Frame("refill_title", width: 940).With(
            Stack().Size(700, 110).With(
                level = Progress(Tone.Green).Size(650, 64).At(Right),
                amount = Label().At(Center, 25),
                icon = Icon("energy", 120).At(Left)),
            countdown = Body().Wide(Full),
            offers = new RefillOffers());
        CloseOnTapBeside();
    }

    protected Element ContentPanel { get; }
}
