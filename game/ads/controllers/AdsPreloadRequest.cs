namespace Services.Advertisements.Common.Controller;

/// <summary>An order to load ahead, with the most seconds for one attempt and for all of them. 0 or less is no limit.</summary>
public sealed record AdsPreloadRequest<TRequest>(TRequest request, float maxRequestTime, float maxTime);

/// <summary>How each attempt of a preload went.</summary>
public readonly record struct AdLoadUntilResult<TRequest>(TRequest request, IReadOnlyList<Callback<bool>> AdLoadResponses)
{
    public bool IsSuccess => AdLoadResponses is [.., { IsSuccess: true }];
}

/// <summary>The wait before the next attempt, in seconds.</summary>
public interface IDelayIncrease
{
    float CurrentDelay { get; }
    void IncreaseDelay();
}

public struct DelayIncrease(float startDelay, float increaseDelayMultiplayer) : IDelayIncrease
{
    public float CurrentDelay { get; private set; } = startDelay;

    public void IncreaseDelay() => CurrentDelay *= increaseDelayMultiplayer;
}
