/*
 * Runs a loop of load attempts for each ordered unit until one succeeds, a retry is not allowed or
 * the time is up. Start decides whether an order is taken, LoadUntil repeats Attempt with growing
 * waits, and Handle logs the list of errors if the last attempt failed. Orders given as a batch
 * are also entered in preloadTacks, where a request can find and await them; a single order is
 * not. Both collections are cleared of the unit when its loop ends, however it ends.
 */
using System.Diagnostics.CodeAnalysis;

namespace Services.Advertisements.Common.Controller;

/// <summary>Loads ahead of need, and tries again after ever longer waits. A unit that is loaded, or on its way, is left alone.</summary>
public sealed class AdsPreloader<TRequest, TResponse>(AdsController<TRequest, TResponse> controller, AdsEnvironment environment)
    where TRequest : notnull
{
    const float FirstDelay = 1, DelayFactor = 1.5f;

    readonly AdsLogHelper log = environment.LogAs("Ads[Preloader]");
    /// <summary>
    /// Units whose loop is still going. The controller's marks are not enough, since a unit may
    /// have no requester during the wait between two attempts.
    /// </summary>
    readonly HashSet<TRequest> running = [];

    /// <summary>Those that were started in a batch: a request may wait for them.</summary>
    readonly Dictionary<TRequest, Task<AdLoadUntilResult<TRequest>>> preloadTacks = [];

    public bool ContainsPreloadTask(TRequest request) => preloadTacks.ContainsKey(request);

    public bool TryGetPreloadTask(TRequest request, [NotNullWhen(true)] out Task<AdLoadUntilResult<TRequest>>? preloadTask) =>
        preloadTacks.TryGetValue(request, out preloadTask);

    public Task Preload(IEnumerable<AdsPreloadRequest<TRequest>> requests)
    {
        List<Task> all = [];
        // If a unit comes twice in a batch, the second order is refused by Start and the limits of
        // the first one hold.
        foreach (var order in requests)
            if (Start(order) is { } preload) all.Add(Handle(preloadTacks[order.request] = preload));
        return Task.WhenAll(all);
    }

    public Task Preload(AdsPreloadRequest<TRequest> request) => Start(request) is { } preload ? Handle(preload) : Task.CompletedTask;

    /// <summary>
    /// The order of the tests matters: `running.Add` comes last, so a unit refused by the
    /// controller's marks is not left in the set with no loop to remove it.
    /// </summary>
    Task<AdLoadUntilResult<TRequest>>? Start(AdsPreloadRequest<TRequest> order) =>
        controller.IsProceed(order.request) || controller.IsLoaded(order.request) || !running.Add(order.request)
            ? null
            : LoadUntil(order, new DelayIncrease(FirstDelay, DelayFactor));

    /// <summary>`maxTime` is checked only between two attempts.</summary>
    async Task<AdLoadUntilResult<TRequest>> LoadUntil(AdsPreloadRequest<TRequest> order, IDelayIncrease delay)
    {
        var request = order.request;
        // Started at 100 with a maxTime of 10, the end is 110. After a failure at 108.2 with a
        // wait of 2.25 the next attempt would begin at 110.45, so the loop gives up at once
        // instead of waiting in vain.
        double endTime = order.maxTime > 0 ? environment.Time + order.maxTime : double.MaxValue;
        List<Callback<bool>> attempts = [];
        try
        {
            while (true)
            {
                var result = await Attempt(order, attempts.Count + 1);
                attempts.Add(result);
                // The outcomes are tested in this order: success, a failure whose data forbids a
                // retry, no time for the next wait, and otherwise a retry.
                string failure = $"Preload < {log.EResponse} {request}: {result.Error}";
                if (result.IsSuccess) log.Info($"Preload < {log.SResponse} {request} (attempt {attempts.Count})");
                else if (!result.Data) log.Error($"{failure}, retry not allowed");
                else if (endTime < environment.Time + delay.CurrentDelay) log.Error($"{failure}, gave up after {order.maxTime} s");
                else
                {
                    log.Warn($"{failure}, retry in {delay.CurrentDelay:0.#} s");
                    await environment.Delay(delay.CurrentDelay);
                    // The waits run 1, 1.5, 2.25 seconds. The struct is held through its
                    // interface, so the change is made to the one boxed value and lasts into the
                    // next round.
                    delay.IncreaseDelay();
                    continue;
                }
                return new(request, attempts);
            }
        }
        finally
        {
            running.Remove(request);
            preloadTacks.Remove(request);
        }
    }

    async Task<Callback<bool>> Attempt(AdsPreloadRequest<TRequest> order, int number)
    {
        var timeOut = environment.TimeOut(order.maxRequestTime);
        log.Info($"Preload > {order.request} (attempt {number})");
        // Gives the batch time to store the task in preloadTacks. If the loop could end before
        // that, its cleanup would find nothing to remove and the finished task would stay there.
        await environment.NextTurn();

        // Between two attempts a request may have begun a load of its own.
        if (controller.IsLoaded(order.request)) return Callback.Success.With(true);
        // Someone else's load counts as a failed attempt with retry allowed, so the loop looks
        // again after the wait.
        if (controller.IsProceed(order.request)) return Callback.Failed.With("Already loading", true);
        // Running out of time also allows a retry. Any other exception ends the loop and reaches
        // whoever awaits the preload.
        try { return await controller.Load(order.request, timeOut); }
        catch (OperationCanceledException) { return Callback.Failed.With($"no answer in {order.maxRequestTime} s", true); }
    }

    async Task Handle(Task<AdLoadUntilResult<TRequest>> preloadTask)
    {
        var result = await preloadTask;
        if (result.IsSuccess) return;
        var lines = result.AdLoadResponses.Select((attempt, i) => $"{i + 1:00}: {attempt.Error}");
        log.Error($"Preload {log.EResponse} {result.request} after {result.AdLoadResponses.Count} attempt(s):\n{string.Join('\n', lines)}");
    }
}
