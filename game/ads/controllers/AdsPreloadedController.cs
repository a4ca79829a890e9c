/*
 * Runs an advertisement from load to close in one call, on top of a controller that holds the
 * marks and a preloader that may already be at work on the unit. Request makes sure that the unit
 * is loaded, takes the load's time off the delay, waits for the rest and shows. Expected refusals
 * are tested before the controller is called, because the controller throws where this class
 * answers with a failed result. After a successful showing the next load can be started without
 * making the caller wait for it.
 */
using System.Threading;

namespace Services.Advertisements.Common.Controller;

/// <summary>
/// Turns one request into the whole sequence: load or join a load, wait out the delay, show. In its results, `Data1` is true where its own
/// bookkeeping refused, and false where the source failed or is still showing the advertisement.
/// </summary>
public sealed class AdsPreloadedController<TRequest, TResponse>(
    AdsController<TRequest, TResponse> controller, AdsPreloader<TRequest, TResponse> preloader, AdsEnvironment environment)
        where TRequest : notnull
{
    readonly AdsLogHelper log = environment.LogAs("Ads[PreloadedController]");

    /// <summary>The loads that began right after a showing. Their `Data1` is the seconds that they took.</summary>
    readonly Dictionary<TRequest, Task<Callback<bool, float>>> loading = [];

    public event Action<OnRequestData>? OnRequestStart;
    public event Action<TRequest, bool> OnLoadedChanged
    {
        // Handlers are attached to the controller itself, so they also hear of loads and unloads
        // that did not come from this class.
        add => controller.OnLoadedChanged += value;
        remove => controller.OnLoadedChanged -= value;
    }

    public bool IsLoaded(TRequest request) => controller.IsLoaded(request);
    public Task Preload(IEnumerable<AdsPreloadRequest<TRequest>> requests) => preloader.Preload(requests);
    public Task Preload(AdsPreloadRequest<TRequest> request) => preloader.Preload(request);

    /// <summary>The time of a load counts against `delay`. `ct` cuts short only a load that this request starts itself.</summary>
    public async Task<Callback<TResponse, bool>> Request(
        TRequest request, float delay, bool loadAfterShow = false, CancellationToken ct = default)
    {
        if (!IsLoaded(request))
        {
            if (controller.IsProceed(request) && !preloader.ContainsPreloadTask(request))
            {
                log.Warn($"Request {request}: rejected, a load outside the preloader is still in progress");
                return Failure("Already loaded", refused: true);
            }
            var load = await (loading.GetValueOrDefault(request) ?? Load(request, LoadWithPreloader, ct));
            if (!load.IsSuccess)
            {
                log.Error($"Load < {log.EResponse} {request}: {load.Error} ({load.Data1:0.0} s)");
                return Failure(load.Error, refused: false);
            }
            log.Info($"Load < {log.SResponse} {request} ({load.Data1:0.0} s)");
            // With a delay of 3 and a load of 1.2 seconds, 1.8 remain. A load longer than the
            // delay leaves a negative number, which the event and the wait below both receive. A
            // unit that was loaded beforehand keeps the full delay.
            delay -= load.Data1;
        }
        if (controller.IsShowing(request))
        {
            log.Warn($"Request {request}: rejected, the ad is already showing");
            return Failure("Can't show multiple", refused: false);
        }

        // Raised after the load and before the wait, with the seconds still to go; a request whose
        // load failed never gets here.
        OnRequestStart?.Invoke(new(delay));
        await environment.Delay(delay);
        // A cancel may have left its mark during the load or the wait. Taking it here gives a
        // failed result, where the controller's Show would throw on finding it.
        if (controller.TakeCanceled(request))           // left in place, the mark would refuse every later request too
        {
            log.Info($"Request {request}: canceled before show");
            return Failure("Was canceled", refused: true);
        }
        return (await Show(request, loadAfterShow, ct)).Params(false);
    }

    public async Task<Callback<TResponse, bool>> Cancel(TRequest request)
    {
        // Asked first because the controller may throw when there is no requester to cancel.
        if (!controller.IsProceed(request)) return Failure("Not loading", refused: true);
        log.Info($"Cancel > {request}");
        var result = await controller.Cancel(request);
        log.Info($"Cancel < {request}: {result}");
        return new(result.IsSuccess, result.Data, false);
    }

    async Task<Callback<TResponse>> Show(TRequest request, bool loadAfterShow, CancellationToken ct)
    {
        log.Info($"Show > {request}");
        var result = await controller.Show(request);
        if (result.IsSuccess) log.Info($"Show < {log.SResponse} {request}");
        else log.Error($"Show < {log.EResponse} {request}: {result.Error}");
        // A failed showing starts no further load, even when loadAfterShow is set.
        if (!result.IsSuccess || !loadAfterShow) return result;

        log.Info($"LoadAfterShow > {request}");
        // Not awaited, so the caller gets its result as soon as the advertisement has closed. Load
        // runs up to its first real wait before it returns; if it has already finished, its own
        // cleanup has run too, and storing the task now would leave an entry that nothing removes.
        if (Load(request, LoadFormController, ct) is { IsCompleted: false } next) loading.Add(request, next);
        return result;
    }

    async Task<Callback<bool, float>> Load(
        TRequest request, Func<TRequest, CancellationToken, Task<Callback<bool>>> load, CancellationToken ct)
    {
        double start = environment.Time;
        // The seconds cover everything inside `load`, including the time spent waiting for a
        // preload that was already running.
        try { return (await load(request, ct)).Params((float)(environment.Time - start)); }
        finally { loading.Remove(request); }
    }

    async Task<Callback<bool>> LoadWithPreloader(TRequest request, CancellationToken ct)
    {
        // Joins the whole series of attempts, with the waits between them. `ct` is not passed on,
        // so cancelling it does not end this wait.
        if (preloader.TryGetPreloadTask(request, out var preload))
        {
            log.Info($"Load > {request}: waiting for preload");
            // Only the last attempt counts: two failures and then a success make a success. An
            // empty list is a failure.
            return (await preload).AdLoadResponses is [.., var last] ? last : Callback<bool>.Failed();
        }
        log.Info($"Load > {request}");
        return await LoadFormController(request, ct);
    }

    async Task<Callback<bool>> LoadFormController(TRequest request, CancellationToken ct)
    {
        // A cancelled load becomes an ordinary failure; other exceptions, such as the controller's
        // refusals, go on to the caller.
        try { return await controller.Load(request, ct); }
        catch (OperationCanceledException) { return Callback<bool>.Failed("Timeout"); }
    }

    static Callback<TResponse, bool> Failure(string error, bool refused) => new(false, data1: refused, error: error);
}
