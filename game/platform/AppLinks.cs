namespace Platform;

/// <summary>Addresses that lead into the game.</summary>
public interface IAppLinks
{
    /// <summary>The one that the game was started by; empty without one.</summary>
    string OpeningAddress { get; }

    /// <summary>One is followed while the game runs.</summary>
    event Action<string>? Activated;
}

/// <summary>No system hands links to the game: one comes by `--link`, and testers can follow more from the console.</summary>
public sealed class LocalAppLinks(StartOptions options) : IAppLinks
{
    public event Action<string>? Activated;

    public string OpeningAddress { get; } = options.Get("link", "");

    public void Follow(string address) => Activated?.Invoke(address);
}
