/*
 * Builds the revive offer and puts it on show. The constructor lays out the panel hidden, and
 * ShowOffer, called by OfferRevive once a fresh answer is in place, picks the words for the kind
 * of defeat, sets up both ways to revive from the counters, and then reveals the panel. Price,
 * free label and the count of paid revives are left to Refresh, which reads the same properties.
 */
namespace UI.Battles;

partial class LoseScreen
{
    const float TouchDelay = 0.4f;

    readonly RibbonPanel offer;
    readonly Text offerText, reviveLabel, free, revivesLeft;
    readonly PriceElementView price;
    readonly Button reviveButton, declineButton;
    readonly AdvertisementContainer adsContainerToRevive;

    public LoseScreen() => this.With(
        Backdrop(),
        offer = new RibbonPanel("mended_heart", "revive_title", light: 0xFF6A7A).Hidden().Holding(
            offerText = Heading().Wide(Full),
            Space(8),
            adsContainerToRevive = new AdvertisementContainer("ad_revive", Tone.Gold).Size(600, 150),
            reviveButton = Button(Tone.Green).Size(600, 184).Column(align: Center).With(
                reviveLabel = new Text(Skin.Title.On(Tone.Green)),
                price = new(Skin.Heading.On(Tone.Green)),
                free = new Text(Skin.Heading.On(Tone.Green), "price_free")),
            revivesLeft = Number().Colored(Skin.Pale),
            declineButton = Button(Tone.Blue, "revive_decline").Wide(420)));

    void ShowOffer(LoseState loseState)
    {
        if (loseState == LoseState.TimeOut) SetWords("stopwatch", "revive_timeout_title", "revive_timeout_text", "revive_timeout_button");
        else SetWords("mended_heart", "revive_title", "revive_text", "revive_button");
        adsContainerToRevive.Caption.Say(noAds.IsActive ? "price_free" : "ad_revive");
        // While revives are free there is no need of an advertisement, so its button goes away
        // until the lock in the config opens.
        adsContainerToRevive.SetActive(ReviveHasPrice);
        adsContainerToRevive.SetInteractable(AdRevivesLeft > 0);
        adsContainerToRevive.SetCounter($"{AdRevivesLeft}/{config.maxRevivesPerSessionAds}");
        // The counter of paid revives matters only once there is a price. With none left but an
        // advertisement still to be had, the offer is shown with this button disabled.
        reviveButton.Interactable = !ReviveHasPrice || PaidRevivesLeft > 0;
        sounds.Play("Heartbeat_Snd");
        Publish(new ScreenShownEvent(OfferName, IsOpen: true));
        offer.Active = true;
        offer.Arrive();
        offer.Touchable = false;            // a touch that was still meant for the stick must not end the run
        this.Sequence().Wait(TouchDelay).Call(() => offer.Touchable = true);

        void SetWords(string emblem, string title, string text, string button)
        {
            offer.SetHeading(emblem, title);
            // The key is remembered because Pay may put the too-poor message in its place, and
            // Refresh then needs it to bring this text back.
            offerText.Say(offerTextKey = text);
            reviveLabel.Say(button);
        }
    }

    protected override void Appear()
    {
        Alpha = 0;
        this.FadeTo(1, 0.2f);
    }
}
