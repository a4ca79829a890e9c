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
            if (noAds.IsActive) Ask(true);
            else TryShowAd();
        };
        adsButton2.Clicked = TryShowAd;
        closePanel.Clicked = () => Ask(false);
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

    void Ask(bool asking)
    {
        confirmPanel.Active = asking;
        adsButton.Active = !asking;
    }

    async void TryShowAd()
    {
        if (ads.IsBusy) return;
        const string Placement = nameof(RewardSource.AdsFestival);
        bool watched = await ads.ShowRewardedAD(Placement, isResPay: false, ignoreNoAds: true, give: module.ClaimAdsReward);
        if (watched && Alive) Ask(false);
    }
}
