/*
 * Turns the load events of a whole format into one task for one unit. Load subscribes and asks the
 * loader, FinishResult picks out the answer by unit id, and Unsubscribe runs on every way out, so
 * no handler outlives its load.
 */
using System.Threading;

namespace Services.Advertisements.Mediation;

/// <summary>Makes one load of one unit something that can be awaited and cancelled.</summary>
sealed class AppLovinAdsLoaderWrapper(IAppLovinAdsLoader adLoader, AdsEnvironment environment)
{
    /// <summary>Delays each load with `--dev`, so that developers also see the game while nothing is loaded.</summary>
    const float DevelopmentDelay = 1;

    public bool IsLoaded(AppLovinAdsUnitSettings adUnit) => adLoader.IsLoaded(adUnit.Id);

    public async Task<Callback<MediationAdInfo>> Load(AppLovinAdsUnitSettings adUnit, CancellationToken token)
    {
        var answer = new TaskCompletionSource<Callback<MediationAdInfo>>();
        var loading = environment.WrapCancel(answer, Unsubscribe, Request, token);
        await environment.NextTurn();
        try { return await loading; }
        finally { Unsubscribe(); }

        void Request()
        {
            adLoader.OnAdLoaded += HandleAdLoaded;
            adLoader.OnAdFailedToLoad += HandleAdFailedToLoad;
            // The banner loader's plain LoadAd does nothing, so without this branch no banner
            // would be created and no answer would come.
            if (adLoader is AppLovinAdsBannerLoader banners) banners.LoadAd(adUnit.Id, adUnit.bannerSettings);
            else adLoader.LoadAd(adUnit.Id);
        }

        void Unsubscribe()
        {
            adLoader.OnAdLoaded -= HandleAdLoaded;
            adLoader.OnAdFailedToLoad -= HandleAdFailedToLoad;
        }

        void HandleAdLoaded(string id, MediationAdInfo ad) => FinishResult(id, Callback.Success.With(ad));
        void HandleAdFailedToLoad(string id, MediationError error) => FinishResult(id, Callback.Failed.WithError(error.Message));

        async void FinishResult(string id, Callback<MediationAdInfo> result)
        {
            if (id != adUnit.Id) return;
            // Unsubscribes before the development delay, so that a further event for the same unit
            // is not handled during that second.
            Unsubscribe();
            if (environment.IsDevelopment) await environment.Delay(DevelopmentDelay);
            // Tested after the delay, so a cancel that arrives during it wins over a load that had
            // succeeded. The Try forms tolerate an answer that was already settled.
            if (token.IsCancellationRequested) answer.TrySetCanceled(token);
            else answer.TrySetResult(result);
        }
    }
}
