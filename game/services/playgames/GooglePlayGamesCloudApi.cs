/*
 * Puts two implementations behind one interface: GooglePlayCloudRuntime passes requests on to the
 * platform's saved games, and GooglePlayGamesCloudEditor lists metadata from JSON files. In the
 * runtime class, fetching, opening, reading and committing go through Ask, which enters the gate
 * of that kind, logs, sends the request and logs the answer. Delete logs and calls the client
 * directly, outside the gates.
 */
using Newtonsoft.Json;

namespace Services;

/// <summary>The platform's saved games as the cloud behaviour reaches them.</summary>
public interface IGooglePlayGamesCloudApi : ISavedGames;

/// <summary>Logs each request and answer, and has at most one request of a kind under way.</summary>
public sealed class GooglePlayCloudRuntime(IPlayGames account, ISavedGames? savedGames, Log log) : IGooglePlayGamesCloudApi
{
    const string Prefix = "[GooglePlayCloudRuntime]";

    /// <summary>
    /// One gate for each kind, so that a long fetch does not hold up a read or a commit.
    /// </summary>
    readonly Gate fetching = new(), opening = new(), reading = new(), committing = new();

    /// <summary>
    /// Checked at each request and not in the constructor, so the object can be made before the
    /// account is active. Ask reaches this after its first log line, so a request that throws here
    /// still leaves a trace.
    /// </summary>
    ISavedGames Client => !account.HasInstance
        ? throw new InvalidOperationException("Not Activate")
        : savedGames ?? throw new InvalidOperationException("Not Authenticate");

    public Task<(SavedGameRequestStatus, IReadOnlyList<SavedGameMetadata>?)> FetchAllSavedGames(DataSource source) =>
        Ask(fetching, nameof(FetchAllSavedGames), "", () => Client.FetchAllSavedGames(DataSource.ReadCacheOrNetwork),
            games => string.Join('\n', (games ?? []).Select(GetMetadataString)));

    public Task<(SavedGameRequestStatus, SavedGameMetadata?)> OpenWithAutomaticConflictResolution(
        string filename, DataSource source, ConflictResolutionStrategy strategy) =>
        Ask(opening, nameof(OpenWithAutomaticConflictResolution), $" {filename} {source} {strategy}",
            () => Client.OpenWithAutomaticConflictResolution(filename, source, strategy), GetMetadataString);

    /// <summary>
    /// Logs the number of bytes and not the data; null counts as 0.
    /// </summary>
    public Task<(SavedGameRequestStatus, byte[]?)> ReadBinaryData(SavedGameMetadata game) =>
        Ask(reading, nameof(ReadBinaryData), $" {game.Filename}", () => Client.ReadBinaryData(game), data => $"{data?.Length ?? 0}");

    public Task<(SavedGameRequestStatus, SavedGameMetadata?)> CommitUpdate(
        SavedGameMetadata game, SavedGameMetadataUpdate update, byte[] data) =>
        Ask(committing, nameof(CommitUpdate), $" {game.Filename} {update}", () => Client.CommitUpdate(game, update, data),
            written => written?.Filename ?? "");

    public async Task Delete(SavedGameMetadata game)
    {
        log.Info($"{Prefix} Delete {game.Filename}");
        await Client.Delete(game);
    }

    /// <summary>
    /// Ask describes the value whatever the status, and a failed request may come without a game,
    /// so null must give an empty text.
    /// </summary>
    static string GetMetadataString(SavedGameMetadata? game) =>
        game == null ? "" : $@"{game.LastModifiedTimestamp:MM/dd/yy hh\:mm\:ss} {game.TotalTimePlayed} {game.Filename}";

    /// <summary>
    /// Takes the request as a function, so that the client is not called before the gate lets it
    /// in. A read of 2048 bytes ends with the line ReadBinaryData Success 2048; if the request
    /// throws, no second line is written.
    /// </summary>
    Task<(SavedGameRequestStatus, T)> Ask<T>(
        Gate gate, string step, string details, Func<Task<(SavedGameRequestStatus, T)>> request, Func<T, string> describe) =>
            gate.Pass(async () =>
    {
        log.Info($"{Prefix} {step}{details}");
        var (status, value) = await request();
        log.Info($"{Prefix} {step} {status} {describe(value)}");
        return (status, value);
    });
}

/// <summary>`Path`: the file that it was read from.</summary>
public sealed record EditorSavedGameMetadata(string Path) : SavedGameMetadata(false, "", "", "", default, default);

/// <summary>Lists records that were written by hand, and can do nothing else.</summary>
[DummyAPI]
public sealed class GooglePlayGamesCloudEditor(string directory = "UserSettings") : IGooglePlayGamesCloudApi
{
    public async Task<(SavedGameRequestStatus, IReadOnlyList<SavedGameMetadata>?)> FetchAllSavedGames(DataSource source)
    {
        // A missing directory counts as no saves, and the request still succeeds.
        var paths = Directory.Exists(directory) ? Directory.GetFiles(directory, "*-metadata.json") : [];
        var texts = await Task.WhenAll(paths.Select(path => File.ReadAllTextAsync(path)));
        // WhenAll keeps the order of its tasks, so Zip pairs each text with its own path. The path
        // is set after parsing and replaces any that the JSON holds.
        return (SavedGameRequestStatus.Success,
            [.. paths.Zip(texts, (path, text) => JsonConvert.DeserializeObject<EditorSavedGameMetadata>(text)! with { Path = path })]);
    }

    public Task<(SavedGameRequestStatus, SavedGameMetadata?)> OpenWithAutomaticConflictResolution(
        string filename, DataSource source, ConflictResolutionStrategy strategy) => throw new NotImplementedException();

    public Task<(SavedGameRequestStatus, byte[]?)> ReadBinaryData(SavedGameMetadata game) => throw new NotImplementedException();

    public Task<(SavedGameRequestStatus, SavedGameMetadata?)> CommitUpdate(
        SavedGameMetadata game, SavedGameMetadataUpdate update, byte[] data) =>
        throw new NotImplementedException();

    public Task Delete(SavedGameMetadata game) => throw new NotImplementedException();
}
