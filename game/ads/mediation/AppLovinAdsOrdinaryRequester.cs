/*
 * Takes one advertisement through Load, Show and Reward, in that order, and logs each step. Show
 * starts listening for the close and keeps that task in rewardTask, and Reward later awaits it, so
 * an advertisement that closes in between is not lost. The object holds the state of a single
 * advertisement, and the provider makes a new one for each. Steps that get an answer pause briefly
 * before handing it on.
 */
using System.Threading;

namespace Services.Advertisements.Mediation;

/// <summary>One advertisement of one unit, from its load to its close.</summary>
sealed class AppLovinAdsOrdinaryRequester(
    AppLovinAdsUnitSettings unitSettings, AppLovinAdsLoaderWrapper loader, AppLovinShowWrapper showHandler, AdsEnvironment environment)
    : IAdsControllerRequester<AppLovinAdsShowResponse>
{
    /// <summary>Seconds that the mediation is left alone after each of its answers.</summary>
    const float PauseSeconds = 0.1f;

    readonly AdsLogHelper log = environment.LogAs("APLAds[Ordinary]");
    Task<Callback<AppLovinAdsShowResponse>>? rewardTask;
    string? networkName;

    public async Task<Callback<bool>> Load(CancellationToken ct)
    {
        // On this path networkName stays null, and Show logs an unknown network.
        if (loader.IsLoaded(unitSettings))
        {
            log.Info($"Load {unitSettings}: already loaded in MAX");
            return Callback.Success.With(true);
        }
        log.Info($"Load > {unitSettings}");
        var result = await loader.Load(unitSettings, ct);
        networkName = result.Data?.NetworkName;
        // Latency comes in milliseconds: 2345 is logged as 2.3 s.
        if (result.IsSuccess) log.Info($"Load < {log.SResponse} {unitSettings}: {networkName}, {result.Data?.LatencyMillis / 1000f:0.0} s");
        else log.Warn($"Load < {log.EResponse} {unitSettings}: {result.Error}");
        await environment.Delay(PauseSeconds);
        // The data is true on failure as well, so success has to be read from the Callback itself.
        return new(result.IsSuccess, data: true, result.Error);
    }

    public async Task<Callback<AppLovinAdsShowResponse>> Show()
    {
        log.Info($"Show > {unitSettings}: {networkName ?? "unknown network"}");
        // Reward runs up to its first await before it returns, so its handlers are attached by the
        // next line. A banner depends on this, as it reports its close while Show is still
        // running. If the display fails, this task ends with a failure too.
        rewardTask = showHandler.Reward(unitSettings);          // first, or a quick close would be missed
        return await LogAndPause(nameof(Show), await showHandler.Show(unitSettings), "displayed");
    }

    public async Task<Callback<AppLovinAdsShowResponse>> Reward()
    {
        log.Info($"Reward > {unitSettings}: waiting for the ad to close");
        // The task may have ended long before; awaiting it then gives the stored result at once.
        // Without an earlier Show there is no task, and this throws.
        var result = await (rewardTask ?? throw new InvalidOperationException("nothing was shown"));
        return await LogAndPause(nameof(Reward), result, result.Data);
    }

    /// <summary>What the mediation has begun cannot be withdrawn.</summary>
    public Task<Callback<AppLovinAdsShowResponse>> Cancel() => Callback<AppLovinAdsShowResponse>.Failed("Not supported").AsTask();

    /// <summary>
    /// Returns the result unchanged, whether success or failure; the pause applies to both.
    /// </summary>
    async Task<Callback<AppLovinAdsShowResponse>> LogAndPause(string step, Callback<AppLovinAdsShowResponse> result, object? success)
    {
        log.Info(result.IsSuccess ? $"{step} < {log.SResponse} {unitSettings}: {success}"
            : $"{step} < {log.EResponse} {unitSettings}: {result.Error}");
        await environment.Delay(PauseSeconds);
        return result;
    }
}
