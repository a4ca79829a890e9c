using System.Threading;

namespace Services.Advertisements.Common.Controller;

/// <summary>The source behind a controller. A request names one ad unit.</summary>
public interface IAndControllerProvider<in TRequest, TResponse>
{
    /// <summary>One load is good for many showings.</summary>
    bool CanShowMultiple { get; }
    bool CanCancelAfterShow { get; }

    IAdsControllerRequester<TResponse> CreateRequester(TRequest request);
    void ReleaseRequester(IAdsControllerRequester<TResponse> requester);
}

/// <summary>One advertisement, from its load to its close.</summary>
public interface IAdsControllerRequester<TResponse>
{
    /// <summary>The data of a failure says whether another attempt is allowed. Ends cancelled when `ct` fires first.</summary>
    Task<Callback<bool>> Load(CancellationToken ct);

    /// <summary>Done when it is on the screen.</summary>
    Task<Callback<TResponse>> Show();

    /// <summary>Done when it has closed. Called after the requester was released.</summary>
    Task<Callback<TResponse>> Reward();
    Task<Callback<TResponse>> Cancel();
}
