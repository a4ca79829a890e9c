/*
 * Puts an episode offer on screen as a button with a countdown and, on a tap, hands it over to a
 * buy window. SetParameters has to run before OnShow, which reads the picture, the amount and the
 * display time from the offer. The panel ends either when the countdown closes it or when
 * ShowBuyPanel does. OnClose tells the two apart by wasTapped, so an ignored offer is reported to
 * the controller as unclaimed.
 */
namespace UI.EpisodeOffers;

/// <summary>
/// A button at the edge of the screen that leads to an offer while the fight goes on. It lies on Layer.Hud, so keys do not close
/// it, and one that offers health stays for a moment after the hero's fall.
/// </summary>
public sealed class EpisodeOfferEnticingPanel : Window
{
    [Inject] readonly EpisodeOfferController controller = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    readonly Picture offerIcon = Icon("heart", 120);
    readonly Text coinText = Number(), progressBarText = Small();
    readonly Bar progressBar = Progress(Tone.Green).Size(170, 40);
    readonly Element card;
    bool wasTapped;

    public EpisodeOfferEnticingPanel() => this.With(
        card = Column(gap: 8).At(Right, 24, 220).With(
            BuyButton.Size(170).With(offerIcon.At(Center, 0, 8), coinText.At(Bottom, 0, 16)),
            Stack().With(progressBar, progressBarText)));

    public EpisodeOffer Offer { get; private set; } = null!;
    public Button BuyButton { get; } = new(Skin.Button(Tone.Gold));

    protected override Layer Layer => Layer.Hud;
    protected override bool IgnoreAsSibling => true;

    public void SetParameters(EpisodeOffer offer) => Offer = offer;

    protected override void Awake()
    {
        BuyButton.Clicked = ShowBuyPanel;
        offerIcon.Add(new ScaleAnimation(1.1f, 1, 1));
    }

    protected override void OnShow()
    {
        analytics.TrackPopUpOffer("show", Offer.defId, "core");
        offerIcon.Art = Offer.iconImage;
        coinText.Value = Offer is ResourceEpisodeOffer paid ? controller.AmountOf(paid).Prettify() : "";
        card.ComeFrom(260, 0, 0.35f);
        // No real count is -1, so the first tick writes the text. Later ticks write it only when
        // the whole second changes.
        int shownSeconds = -1;
        this.Animate(Offer.displayTime, t =>
        {
            progressBar.Value = 1 - t;
            // Rounded up, so 0 appears only at the very end: with a displayTime of 5 and t at 0.5,
            // 2.5 gives 3.
            int seconds = (int)MathF.Ceiling(Offer.displayTime * (1 - t));
            if (seconds != shownSeconds) progressBarText.Value = (shownSeconds = seconds).ToString();
        }).InGameTime().Then(Close);
    }

    protected override void OnClose()
    {
        // After a tap the buy window reports the outcome itself, and a report here would come
        // while the player is still deciding.
        if (!wasTapped) controller.CloseCallback(Offer, claimed: false);
    }

    void ShowBuyPanel()
    {
        // Must be set before Close, because OnClose reads it.
        wasTapped = true;
        if (Offer is HpEpisodeOffer) windows.Show<HpBuyEpisodeOfferWindow>(window => window.SetParameters(Offer));
        else windows.Show<BuyEpisodeOfferWindow>(window => window.SetParameters(Offer));
        Close();
    }
}
