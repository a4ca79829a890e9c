namespace Platform;

/// <summary>The store's review sheet within the game. An error code of 0 is none.</summary>
public interface IInAppReview
{
    Task<(int Error, object? Ticket)> RequestReviewFlow();
    Task<int> LaunchReviewFlow(object ticket);
}

/// <summary>There is no sheet to show. Like a store that has asked the player often enough, it ends at once and without an error.</summary>
sealed class LocalInAppReview : IInAppReview
{
    public Task<(int Error, object? Ticket)> RequestReviewFlow() => Task.FromResult<(int, object?)>((0, this));
    public Task<int> LaunchReviewFlow(object ticket) => Task.FromResult(0);
}
