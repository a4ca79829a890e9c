/*
 * Gives access to leaderboards through interfaces that a platform implements. Callers get an
 * ILeaderboard by id from LeaderboardsService and then load or send scores, either awaiting a task
 * or passing a callback. Initialization succeeds even without a platform implementation, so its
 * absence shows only when Get throws.
 */
using System.Threading;

namespace Services.Leaderboards;

public readonly record struct ScoreData(long Value, int Rank, string UserID, string UserName);

public readonly record struct LeaderboardData(string Title, ScoreData PlayerScore, ScoreData[] Scores);

public interface ILeaderboard
{
    Task<Callback<LeaderboardData>> LoadScoreAsync(int rowCount, CancellationToken cancellation = default);
    /// <summary>
    /// Built on the async form, without a way to cancel; an implementation has to supply only the
    /// two async methods.
    /// </summary>
    void LoadScore(int rowCount, Action<Callback<LeaderboardData>> completion) => LoadScoreAsync(rowCount).Then(completion);
    Task<Callback> SendScoreAsync(long score, CancellationToken cancellation = default);
    void SendScore(long score, Action<Callback> completion) => SendScoreAsync(score).Then(completion);
}

public interface ILeaderboardsService
{
    ILeaderboard Get(string leaderboardId);
}

/// <summary>For a platform that has boards of its own. The game's boards lie on its server.</summary>
public sealed class LeaderboardsService : AbstractService
{
    public ILeaderboardsService? Leaderboards { get; init; }

    public override bool IsNecessary => false;

    public override Task<bool> Initialize() => Task.FromResult(EndInitialization(true));

    public ILeaderboard Get(string leaderboardId) =>
        (Leaderboards ?? throw new MissingDependencyException(nameof(ILeaderboardsService))).Get(leaderboardId);
}
