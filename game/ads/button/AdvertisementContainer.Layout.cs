/*
 * Builds the element tree once, in the constructor, and gives Refresh a set of Show methods that
 * write a decided state into it. No rule about limits or tickets is worked out here: the Show
 * methods take finished answers, where null means that the part is hidden. The last values shown
 * stay in fields, because Refresh runs several times a second while the timer is up and would
 * otherwise rebuild the same texts.
 */
namespace UI;

partial class AdvertisementContainer
{
    const string WatchKey = "ad_watch", SparedKey = "ad_spared";

    readonly Picture screen;
    readonly Text timerText, counterText;
    readonly Element counter;
    readonly PriceElementView priceView;
    (int Left, int Of, string Text) fraction = (-1, -1, "");
    /// <summary>
    /// Zero matches no real call, since Refresh shows tickets only when the count is above zero;
    /// the first call therefore fills the price view.
    /// </summary>
    int ticketsShown;
    long secondsShown = -1;

    public AdvertisementContainer() : this(WatchKey) { }
    public AdvertisementContainer(Tone tone) : this(WatchKey, tone) { }

    /// <summary>Give it any size from 200 by 96 up. Below a width of 400, set WithAdsButtonOff.</summary>
    public AdvertisementContainer(string key, Tone tone = Tone.Blue) => this.Size(460, 124).With(
        Row(gap: 12).Fill().With(
            AdsButton = new Button(Skin.Button(tone)) { Clicked = () => Press(isResPay: false) }.Fill().Pad(new(18, 8, 22, 21)).Row(8).With(
                screen = Icon("ad_screen", 64).Do(picture => picture.StaysColored = true),
                Caption = new Text(Skin.Label.On(tone), key).Wide(Full),
                timerText = new Text(Skin.Number.On(tone)).Wide(Full).Hidden()),
            ResButton = new Button(Skin.Button(Tone.Green)) { Clicked = () => Press(isResPay: true) }
                .High(Full).Pad(new(16, 8, 20, 21)).Hidden().With(
                priceView = new(Skin.Number.On(Tone.Green)))),
        counter = new Box(Skin.Chip with { Radius = 22 }) { Touchable = false }.High(44).Pad((14, 0)).At(TopRight, -8, -20).Hidden().With(
            counterText = Small()));

    public Button AdsButton { get; }
    public Button ResButton { get; }

    /// <summary>What the button says; the owner may have it say something else.</summary>
    public Text Caption { get; }

    void ShowButtons(bool ticketShown, bool spared)
    {
        ResButton.Active = ticketShown;
        ResButton.Width = WithAdsButtonOff ? Full : Fit;
        // With WithAdsButtonOff the two buttons share one place: this one leaves only while the
        // ticket's button is there, so one of them stays visible.
        AdsButton.Active = !(WithAdsButtonOff && ticketShown);
        screen.Art = spared ? "no_ads" : "ad_screen";
        // A caption that the owner has changed to another key is left as it is; only the two keys
        // of this class are swapped.
        if (Caption.Key is WatchKey or SparedKey) Caption.Say(spared ? SparedKey : WatchKey);
    }

    void ShowTickets(int count)
    {
        if (count != ticketsShown) priceView.Setup(ticket, ticketsShown = count, needed: 1);
    }

    void ShowCounter(string? text)
    {
        counter.Active = text != null;
        if (text != null) counterText.Value = text;
    }

    void ShowTimer(TimeSpan? time)
    {
        timerText.Active = time != null;
        Caption.Active = time == null;
        // Compares whole seconds: 59.75 and 59.5 both cut down to 59, so the text is written once
        // for both.
        if (time is not { } left || (long)left.TotalSeconds == secondsShown) return;
        secondsShown = (long)left.TotalSeconds;
        timerText.Value = Canvas!.Texts.Write(left);
    }

    string Fraction(int left, int of)
    {
        // A new string is made only when a number changes; 2 left of 5 gives "2/5", and that
        // string is reused until then.
        if ((left, of) != (fraction.Left, fraction.Of)) fraction = (left, of, $"{left}/{of}");
        return fraction.Text;
    }
}
