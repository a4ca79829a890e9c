/*
 * Defines the platform's saved games and a local version that keeps them all in one dictionary by
 * filename, written whole to one file. A caller opens a name, reads or commits with the metadata
 * it got, and must open again after a commit, since that returns closed metadata. Answer wraps
 * everything but Delete: it checks the sign-in, then the input, and only then does the work.
 */
namespace Platform;

public enum SavedGameRequestStatus { Success = 1, TimeoutError = -1, InternalError = -2, AuthenticationError = -3, BadInputError = -4 }

public enum DataSource { ReadCacheOrNetwork, ReadNetworkOnly }

public enum ConflictResolutionStrategy { UseLongestPlaytime, UseOriginal, UseUnmerged, UseManual }

public record SavedGameMetadata(
    bool IsOpen, string Filename, string Description, string CoverImageURL, TimeSpan TotalTimePlayed, DateTime LastModifiedTimestamp);

/// <summary>What a write changes besides the bytes; null leaves it as it is.</summary>
public readonly record struct SavedGameMetadataUpdate(string? Description = null, TimeSpan? PlayedTime = null);

/// <summary>Files that the platform keeps for the player. One must be opened before it is read or written.</summary>
public interface ISavedGames
{
    Task<(SavedGameRequestStatus Status, IReadOnlyList<SavedGameMetadata>? Games)> FetchAllSavedGames(DataSource source);

    Task<(SavedGameRequestStatus Status, SavedGameMetadata? Game)> OpenWithAutomaticConflictResolution(
        string filename, DataSource source, ConflictResolutionStrategy strategy);

    Task<(SavedGameRequestStatus Status, byte[]? Data)> ReadBinaryData(SavedGameMetadata game);
    Task<(SavedGameRequestStatus Status, SavedGameMetadata? Game)> CommitUpdate(
        SavedGameMetadata game, SavedGameMetadataUpdate update, byte[] data);
    Task Delete(SavedGameMetadata game);
}

/// <summary>
/// All of them lie in one file in the player's folder, so their names are never paths. With one device there are no conflicts.
/// </summary>
sealed class LocalSavedGames(IPlayGames account, PlatformFiles files, ITimeProvider time) : ISavedGames
{
    const string FileName = "platform/saved-games.json";

    sealed record Stored(SavedGameMetadata Game, byte[] Data);

    /// <summary>
    /// Read from the file on first use and kept; later changes are made here and then written out.
    /// </summary>
    Dictionary<string, Stored> Games => field ??= files.Read<Dictionary<string, Stored>>(FileName) ?? [];

    public Task<(SavedGameRequestStatus, IReadOnlyList<SavedGameMetadata>?)> FetchAllSavedGames(DataSource source) =>
        Answer<IReadOnlyList<SavedGameMetadata>>(true, () => [.. Games.Values.Select(stored => stored.Game)]);

    /// <summary>
    /// An unknown name succeeds with fresh metadata, but nothing is stored until the first commit.
    /// An empty name is bad input. Source and strategy have no effect.
    /// </summary>
    public Task<(SavedGameRequestStatus, SavedGameMetadata?)> OpenWithAutomaticConflictResolution(
        string filename, DataSource source, ConflictResolutionStrategy strategy) => Answer(filename.Length > 0, () =>
        (Games.GetValueOrDefault(filename)?.Game ?? new(false, filename, "", "", TimeSpan.Zero, time.GetTime())) with { IsOpen = true });

    /// <summary>
    /// IsOpen is a mark on the caller's metadata, not on the stored game. An opened game that was
    /// never committed gives an empty array and Success.
    /// </summary>
    public Task<(SavedGameRequestStatus, byte[]?)> ReadBinaryData(SavedGameMetadata game) =>
        Answer(game.IsOpen, () => Games.GetValueOrDefault(game.Filename)?.Data ?? []);

    public Task<(SavedGameRequestStatus, SavedGameMetadata?)> CommitUpdate(
        SavedGameMetadata game, SavedGameMetadataUpdate update, byte[] data) =>
        Answer(game.IsOpen, () =>
        {
            // Starts from the metadata passed in, not the stored one, so a null in the update
            // keeps what the caller saw on opening.
            var written = game with
            {
                IsOpen = false,
                Description = update.Description ?? game.Description,
                TotalTimePlayed = update.PlayedTime ?? game.TotalTimePlayed,
                LastModifiedTimestamp = time.GetTime(),
            };
            // The array is kept without copying, so the caller should not change it afterwards.
            Games[game.Filename] = new(written, data);
            files.Write(FileName, Games);
            return written;
        });

    public Task Delete(SavedGameMetadata game)
    {
        // Signed out or unknown, nothing happens and the caller is not told; the file is rewritten
        // only if something was removed.
        if (account.IsAuthenticated && Games.Remove(game.Filename)) files.Write(FileName, Games);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Signed out wins over bad input, so an empty name then gives AuthenticationError. The work
    /// runs only when both checks pass, and the task is already complete when returned.
    /// </summary>
    Task<(SavedGameRequestStatus, T?)> Answer<T>(bool isValid, Func<T> work)
        where T : class => Task.FromResult<(SavedGameRequestStatus, T?)>(
        !account.IsAuthenticated ? (SavedGameRequestStatus.AuthenticationError, null)
        : isValid ? (SavedGameRequestStatus.Success, work())
        : (SavedGameRequestStatus.BadInputError, null));
}
