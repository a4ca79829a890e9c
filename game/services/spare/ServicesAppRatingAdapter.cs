namespace Core;

/// <summary>Rates the game through the ApplicationReview service. It can be registered in place of AppRating.</summary>
public sealed class ServicesAppRatingAdapter(ServicesManager services, Log log) : IAppRating
{
    const string Prefix = "[ServicesAppRatingAdapter]";

    public async Task LaunchReview(Action onShowCallback)
    {
        if (services.GetService<ApplicationReview>() is not { } review) log.Error($"{Prefix} ApplicationReview service not available");
        else if (await review.CanReview() is { IsSuccess: false } refusal)
            log.Error($"{Prefix} Review not available, error: {refusal.Error}");
        else if (await review.Review() is { IsSuccess: false } failure) log.Error($"{Prefix} Review failed, error: {failure.Error}");
        onShowCallback();
    }
}
