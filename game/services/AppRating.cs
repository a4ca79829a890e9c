using Data.Settings;

namespace Core;

public interface IAppRating
{
    /// <summary>Lets the player rate the game, then calls back.</summary>
    Task RunReview(Action close);
}

/// <summary>A desktop has no review inside the game: the player is sent to the game's page, if it has one.</summary>
sealed class AppRating(Machine machine, ContactConfig contact, Log log) : IAppRating
{
    public Task RunReview(Action close)
    {
        log.Info($"Try open url of app {contact.storeUrl}");
        if (contact.storeUrl is { } page) machine.Open(page);
        close();
        return Task.CompletedTask;
    }
}
