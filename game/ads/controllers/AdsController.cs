using System.Threading;

namespace Services.Advertisements.Common.Controller;

/// <summary>
/// Keeps four marks for each ad unit: proceeding (it has a requester), loaded, showing and canceled. Calls that would race are refused by
/// them. It knows nothing of time.
/// </summary>
/// <param name="softException">A cancel with nothing to cancel answers a failure instead of throwing.</param>
public sealed class AdsController<TRequest, TResponse>(IAndControllerProvider<TRequest, TResponse> provider, bool softException = false)
    where TRequest : notnull
{
    readonly Dictionary<TRequest, IAdsControllerRequester<TResponse>> requesters = [];
    readonly List<TRequest> loaded = [], showing = [];

    /// <summary>Once for each cancel during a load; each refuses one showing.</summary>
    readonly List<TRequest> canceled = [];

    public event Action<TRequest, bool>? OnLoadedChanged;

    public bool IsProceed(TRequest request) => requesters.ContainsKey(request);
    public bool IsLoaded(TRequest request) => loaded.Contains(request);
    public bool IsShowing(TRequest request) => showing.Contains(request);
    public bool IsCanceled(TRequest request) => canceled.Contains(request);

    /// <summary>Uses up one canceled mark, if there is one.</summary>
    public bool TakeCanceled(TRequest request) => canceled.Remove(request);

    public async Task<Callback<bool>> Load(TRequest request, CancellationToken ct = default)
    {
        if (IsProceed(request)) throw Refusal("Already loading", request);
        if (IsLoaded(request)) throw Refusal("Already loaded", request);
        var requester = requesters[request] = provider.CreateRequester(request);
        Callback<bool> result;
        try { result = await requester.Load(ct); }
        catch (Exception e)
        {
            ReleaseRequester(request, forceRelease: true, forceRemove: e is OperationCanceledException ? null : true);
            throw;
        }
        if (!result.IsSuccess) ReleaseRequester(request);
        else
        {
            loaded.Add(request);
            OnLoadedChanged?.Invoke(request, true);
        }
        return result;
    }

    /// <summary>Done when the advertisement has closed.</summary>
    public async Task<Callback<TResponse>> Show(TRequest request)
    {
        if (!requesters.TryGetValue(request, out var requester)) throw Refusal("Not loading", request);
        if (!IsLoaded(request)) throw Refusal("Not loaded", request);
        if (IsShowing(request)) throw Refusal("Showing now", request);
        if (TakeCanceled(request)) throw Refusal("Was canceled", request);

        showing.Add(request);
        try
        {
            Callback<TResponse> display = default;
            try { display = await requester.Show(); }
            finally
            {
                if (!display.IsSuccess || !provider.CanShowMultiple) GiveUp(request);
            }
            return display.IsSuccess ? await requester.Reward() : display;
        }
        finally { showing.Remove(request); }
    }

    public Task<Callback<TResponse>> Cancel(TRequest request)
    {
        if (!requesters.TryGetValue(request, out var requester))
        {
            if (!softException) throw Refusal("Not loading", request);
            return Callback<TResponse>.Failed($"[{nameof(Cancel)}] {request} - Not loading").AsTask();
        }
        if (!provider.CanShowMultiple && !provider.CanCancelAfterShow && !IsLoaded(request))
        {
            canceled.Add(request);
            return new Callback<TResponse>(true).AsTask();
        }

        var cancelling = requester.Cancel();
        ReleaseRequester(request, forceRemove: true);
        if (!IsProceed(request)) Unload(request);         // loaded without a requester, it could be neither shown nor loaded again
        return cancelling;
    }

    void GiveUp(TRequest request)
    {
        Unload(request);
        ReleaseRequester(request);
    }

    void Unload(TRequest request)
    {
        if (loaded.Remove(request)) OnLoadedChanged?.Invoke(request, false);
    }

    void ReleaseRequester(TRequest request, bool forceRelease = false, bool? forceRemove = null)
    {
        if (!forceRelease && provider.CanShowMultiple || !requesters.TryGetValue(request, out var requester)) return;
        if (forceRemove ?? !provider.CanCancelAfterShow) requesters.Remove(request);
        provider.ReleaseRequester(requester);
    }

    static ArgumentException Refusal(string error, TRequest request) => new(error, request.ToString());
}
