using Core.Advertisement.Providers.Abstractions;
using Platform.Ads;

namespace Core.Advertisement.Providers;

sealed class ServicesAdvertismentProvider(IAdMediation mediation) : AdvertisementProvider
{
    public override string LastError => "";
    public override string CurrentPlacement => "";
    public override double Revenue { get; set; }

    public override void Initialize()
    {
        mediation.Rewarded.Load("unit");
        mediation.Interstitial.Load("unit");
    }

    public override Task<bool> ShowRewarded() => Show(mediation.Rewarded);
    public override async Task<bool> ShowInterstitial() => await Show(mediation.Interstitial) || true;
    public override bool IsRewardedPlacementReady() => mediation.Rewarded.IsReady("unit");
    public override bool IsInterstitialPlacementReady() => mediation.Interstitial.IsReady("unit");

    static async Task<bool> Show(IMediationFormat format)
    {
        var closed = new TaskCompletionSource<bool>();
        bool earned = false;
        void Earn(string id, MediationReward reward, MediationAdInfo info) => earned = true;
        void Close(string id, MediationAdInfo info) => closed.TrySetResult(true);
        format.ReceivedReward += Earn;
        format.Hidden += Close;
        format.Show("unit", null, null);
        format.Load("unit");
        await closed.Task;
        format.ReceivedReward -= Earn;
        format.Hidden -= Close;
        return earned;
    }
}
