namespace Platform;

/// <summary>The player has followed a link into the game while it runs.</summary>
public readonly record struct LinkFollowedEvent(string Address);

/// <summary>Addresses that lead into the game. One that is followed while the game runs comes as a LinkFollowedEvent.</summary>
public interface IAppLinks
{
    /// <summary>The one that the game was started by; empty without one.</summary>
    string OpeningAddress { get; }
}

/// <summary>No system hands links to the game: one comes by `--link`, and testers can follow more from the console.</summary>
public sealed class LocalAppLinks(StartOptions options, EventBroker events) : IAppLinks
{
    public string OpeningAddress { get; } = options.Get("link", "");

    public void Follow(string address) => events.Publish(new LinkFollowedEvent(address));
}
