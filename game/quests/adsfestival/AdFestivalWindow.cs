namespace UI.Quests;

/// <summary>
/// The fair's bar, and an advertisement that pays on the spot. A player who has paid to see none is asked before it is shown.
/// </summary>
public sealed partial class AdFestivalWindow : PanelWindow
{
    [Inject] readonly AdsFestivalModule module = null!;
    [Inject] readonly AdvertisementManager ads = null!;
    [Inject] readonly NoAdsPerk noAds = null!;

    protected override void Awake()
    {
        adsButton.Clicked = () =>
        {
            if (noAds.IsActive) ShowConfirmation(true);
            else TryShowAd();
        };
        adsButton2.Clicked = TryShowAd;
        closePanel.Clicked = () => ShowConfirmation(false);
        Listen<AdWatchEvent>(_ => RefreshSoon());
        Listen<RewardsClaimedEvent>(_ => RefreshSoon());
        Listen<DayResetEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        track.Show(module);
        offerText.Say(noAds.IsActive ? "fair_offer_no_ads" : "fair_offer");
        resourceItemView.Setup(module.GetAdsReward());
    }

    void ShowConfirmation(bool shown)
    {
        confirmPanel.Active = shown;
        adsButton.Active = !shown;
    }

    async void TryShowAd()
    {
        if (ads.IsBusy) return;
        const string Placement = nameof(RewardSource.AdsFestival);
        bool watched = await ads.ShowRewardedAD(Placement, isResPay: false, ignoreNoAds: true, give: module.ClaimAdsReward);
        if (watched && Alive) ShowConfirmation(false);
    }
}
