namespace UI.MetaOffers;

/// <summary>Gives a small reward for an advertisement. If that triples it, a player who leaves gets the plain reward.</summary>
public sealed class MetaOffersWindow : PopUpOfferWindow
{
    const int Multiplier = 3;
    const string AdPlacement = "popUpOfferMeta";

    [Inject] readonly RewardsApplier applier = null!;
    [Inject] readonly SavesManager saves = null!;
    readonly AdvertisementContainer adContainer = new(Tone.Gold);
    readonly IconWithText offerIcon = new(Skin.Hero);
    readonly Text descText = Body().Wide(Full), xRewardText = Heading().Wide(Full).Colored(Skin.Highlight);
    MetaOffer offer = null!;
    Action? onOfferDisplayed;

    public MetaOffersWindow()
    {
        offerIcon.Icon.Width = 210;
        Layout(new OfferStage(320, OfferColor.Blue).Holding(offerIcon),
            descText, xRewardText, Stack().Pad((0, 12)).With(adContainer.Size(560, 132)));
    }

    protected override string OfferId => offer.defId;
    protected override string Place => "meta";

    public void SetParameters(MetaOffer offer, Action? onOfferDisplayed = null)
    {
        this.offer = offer;
        this.onOfferDisplayed = onOfferDisplayed;
    }

    protected override void OnShow()
    {
        base.OnShow();
        Caption.Say(offer.TitleLocalizationKey);
        descText.Say(offer.DescLocalizationKey);
        offerIcon.Icon.Art = offer.iconImage;
        offerIcon.Text.Value = Rewards(times: 1)[0].resCount.Prettify();
        xRewardText.Active = offer.shouldShownWithx3;
        xRewardText.Say("bottle_times", Multiplier);
        RejectPanel.Text.Say(offer.shouldShownWithx3 ? "bottle_reject" : "offers_reject_text", Multiplier);
        adContainer.Setup(AdPlacement, TakeWithAd);
    }

    /// <summary>
    /// The cross closes the window without asking again. The back key and a tap beside it do ask: they may be meant for the window before,
    /// because this one can come up by itself.
    /// </summary>
    protected override void Leave() => Close();

    protected override void OnDeclined()
    {
        Report(offer.shouldShownWithx3 ? "collect" : "closed");
        if (offer.shouldShownWithx3) applier.Grant(Rewards(times: 1), RewardSource.PopUpOffer);
    }

    protected override void OnClose()
    {
        using var step = saves.InOneStep();
        base.OnClose();
        onOfferDisplayed?.Invoke();
    }

    void TakeWithAd(AdShowResultData result)
    {
        Report(result);
        applier.Grant(Rewards(offer.shouldShownWithx3 ? Multiplier : 1), RewardSource.PopUpOffer);
        Close();
    }

    List<ResourceRewardData> Rewards(int times) =>
        applier.PickScaledRewards(offer.offerRewards.Select(reward => reward * times), RewardSource.PopUpOffer);
}
