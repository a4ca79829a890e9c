namespace Platform;

/// <summary>The store's review sheet within the game. The error code 0 means success.</summary>
public interface IInAppReview
{
    Task<(int Error, object? Ticket)> RequestReviewFlow();
    Task<int> LaunchReviewFlow(object ticket);
}

/// <summary>There is no sheet to show. Like a store that has asked the player often enough, it ends at once and without an error.</summary>
sealed class LocalInAppReview(DummyDelays delays) : IInAppReview
{
    public async Task<(int Error, object? Ticket)> RequestReviewFlow()
    {
        await delays.Network();
        return (0, this);
    }

    public async Task<int> LaunchReviewFlow(object ticket)
    {
        await delays.UserInput();
        return 0;
    }
}
