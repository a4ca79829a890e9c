namespace Core;

public interface IAppRating
{
    /// <summary>Lets the player rate the game, then calls back, however that went.</summary>
    Task RunReview(Action close) => LaunchReview(close);
    Task LaunchReview(Action onShowCallback);
}

/// <summary>Shows the store's review sheet, and then the game's page, if it has one.</summary>
sealed class AppRating(IInAppReview reviewManager, ServicesManager services, Machine machine, ContactConfig contact, Log log)
    : IAppRating, IStart
{
    object? playReviewInfo;

    public async void Start()
    {
        await services.WhenInitialized;
        var (error, ticket) = await reviewManager.RequestReviewFlow();
        if (error == 0) playReviewInfo = ticket;
        else log.Error($"in app review init error {error}");
    }

    public async Task LaunchReview(Action onShowCallback)
    {
        try
        {
            int error = playReviewInfo == null ? 0 : await reviewManager.LaunchReviewFlow(playReviewInfo);
            log.Info(playReviewInfo == null ? "_playReview is Null" : $"result of launch review {error}");
            if (error == 0) DirectlyOpen();
        }
        finally { onShowCallback(); }
    }

    void DirectlyOpen()
    {
        log.Info($"Try open url of app {contact.storeUrl}");
        if (contact.storeUrl is { } page) machine.Open(page);
    }
}
