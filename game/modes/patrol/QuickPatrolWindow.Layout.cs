/*
 * Builds the controls of the window for quick rides, which Awake connects and Refresh fills. The
 * left column is for the advertisement and the right one for fuel, free rides and the club, each
 * with a line for the rides left.
 */
namespace UI.Patrol;

partial class QuickPatrolWindow
{
    readonly Text text, adsLeft, fuelLeft;
    readonly RewardsGridView rewards;
    readonly AdvertisementContainer ad;
    readonly PriceButton buy;
    /// <summary>
    /// These two lie in the same Stack as `buy` and have its size, so ShowFuel must keep just one
    /// of the three active.
    /// </summary>
    readonly Button free, joinClub;
    readonly Picture clubIcon;
    /// <summary>
    /// fuelBadge serves whichever button is shown in that Stack.
    /// </summary>
    readonly Badge adBadge = new(), fuelBadge = new();

    public QuickPatrolWindow()
    {
        Frame("patrol_quick", width: 964).With(
            Stack().Size(Full, 250).With(Icon("glow", 560).Tinted(Skin.Highlight).Faded(0.5f), Icon("tram_icon", 360)),
            text = Body().Wide(Full),
            rewards = new RewardsGridView(columns: 5, mostRows: 2),
            Row(gap: 24).With(
                Column(gap: 10).With(
                    Stack().With(ad = new AdvertisementContainer { ShouldUseCounterView = false }.Size(420, 136), adBadge),
                    adsLeft = Small().Wide(420)),
                Column(gap: 10).With(
                    Stack().With(
                        buy = new PriceButton(Tone.Gold).Size(420, 136),
                        free = Button(Tone.Green, "patrol_quick_free", letters: Skin.Heading).Size(420, 136),
                        joinClub = Button(Tone.Blue).Size(420, 136)
                            .With(clubIcon = Icon("hub_club", 80), new Text(Skin.Label.On(Tone.Blue), "patrol_join")),
                        fuelBadge),
                    fuelLeft = Small().Wide(420))));
        CloseOnTapBeside();
    }
}
