using Moments;

namespace Tests.Game.Core;

/// <summary>The dock of a game that reads another content folder.</summary>
sealed class InContent(string content) : OnlineHubMoment
{
    public override GameHost Start(IPainter painter, GameFolders folders, StartOptions? options = null) =>
        base.Start(painter, folders with { Content = content }, options);
}
