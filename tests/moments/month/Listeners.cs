namespace Moments;

/// <summary>Several subscriptions that end together.</summary>
sealed class Listeners(params IDisposable[] all) : IDisposable
{
    public void Dispose()
    {
        foreach (var listener in all) listener.Dispose();
    }
}
