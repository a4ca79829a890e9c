/*
 * Refuses reviews without waiting: CanReview answers Success carrying false, while Review answers
 * Failed.
 */
namespace Services;

public sealed class IosApplicationReview : IApplicationReview
{
    const string Refusal = "iOS only";

    public Task<Callback<bool, string>> CanReview() => Callback.Success.With(false, Refusal).AsTask();
    public Task<Callback<bool>> Review() => Callback.Failed.With(Refusal, false).AsTask();
}
