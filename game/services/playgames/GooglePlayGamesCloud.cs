/*
 * Keeps the game's saves in Play Games saved games. Inject and then Initialize must run first, as
 * the api exists only after that. Fetch and Save pass each metadata through Remember, which files
 * it under the key that the returned CloudSave carries; Load and Delete look it up there and fail
 * if it is missing. Load opens the file before reading, Save opens one before committing, and the
 * first of these steps to end without Success ends the call with a failed callback.
 */
using System.Text.RegularExpressions;

namespace Services;

/// <summary>
/// Saves as the platform's saved games. Each write makes a file of its own; removing the old ones is the caller's business.
/// </summary>
public sealed partial class GooglePlayGamesCloud : ICloudBehaviour
{
    const string Prefix = "[GooglePlayGamesCloud]", MissingSave = "Missing save";
    const string OpenStep = nameof(IGooglePlayGamesCloudApi.OpenWithAutomaticConflictResolution);

    [Inject] readonly IPlayGames client = null!;
    [Inject] readonly ISavedGames savedGames = null!;
    [Inject] readonly Log log = null!;

    /// <summary>By key; only what this run has fetched or saved can be loaded or deleted.</summary>
    readonly Dictionary<string, SavedGameMetadata> metadatas = [];

    IGooglePlayGamesCloudApi? api;
    GooglePlayGamesService googlePlayService = null!;
    AuthenticationService auth = null!;
    TimeService timeService = null!;

    /// <summary>For a build without the platform.</summary>
    public bool useSubstitute { get; init; }

    IGooglePlayGamesCloudApi Api => api ?? throw new InvalidOperationException($"{Prefix}: No GooglePlayCloud API found.");

    public void Inject(ServicesManager manager)
    {
        googlePlayService = manager.Require<GooglePlayGamesService>();
        auth = manager.Require<AuthenticationService>();
        timeService = manager.Require<TimeService>();
    }

    public async Task<bool> Initialize()
    {
        log.Info($"{Prefix}: Init.");
        await googlePlayService.Connect();
        api = useSubstitute ? new GooglePlayGamesCloudEditor() : new GooglePlayCloudRuntime(client, savedGames, log);
        return true;
    }

    public async Task<Callback<IEnumerable<CloudSave>>> Fetch()
    {
        var (status, games) = await Api.FetchAllSavedGames(DataSource.ReadCacheOrNetwork);
        // The collection expression runs Remember on every game before this returns; a bare Select
        // would leave metadatas unfilled until the caller enumerated it. A failure still carries
        // an empty list.
        return status == SavedGameRequestStatus.Success
            ? Callback.Success.With<IEnumerable<CloudSave>>([.. games!.Select(Remember)])
            : Failure(status, nameof(api.FetchAllSavedGames)).Params<IEnumerable<CloudSave>>([]);
    }

    public async Task<Callback<CloudResult>> Load(CloudSave save)
    {
        if (!metadatas.TryGetValue(save.Key, out var known)) return Callback.Failed.WithError(MissingSave);
        // The remembered metadata only supplies the filename; the read below uses the one that
        // this opening returns.
        var (opening, game) = await Open(known.Filename);
        if (opening != SavedGameRequestStatus.Success) return Failure(opening, OpenStep);
        var (reading, data) = await Api.ReadBinaryData(game!);
        if (reading != SavedGameRequestStatus.Success) return Failure(reading, nameof(api.ReadBinaryData));
        return Callback.Success.With(new CloudResult(data!));
    }

    public async Task<Callback<CloudSave>> Save(string name, CloudResult result, bool force)
    {
        // Only a forced save may prompt. Without force, a player who is not signed in goes
        // straight on to Open, whose status then decides.
        if (force && !auth.IsAuthorized)
        {
            var signIn = await auth.ConnectAsync(SignInInteractivity.CanPromptAlways);
            if (signIn.IsFailed(out bool agreed)) return Callback.Failed.From(signIn);
            if (!agreed) return Callback.Failed.WithError("User decline");
        }
        // The ticks set this filename apart from earlier saves of the same name, and ParseFilename
        // later gets name and time back out of it.
        var (opening, game) = await Open($"{name}_Sep_{timeService.GetDateTimestamp().Ticks}");
        if (opening != SavedGameRequestStatus.Success) return Failure(opening, OpenStep);
        // Null data is written as zero bytes.
        var (writing, written) = await Api.CommitUpdate(game!, new(), result.DataBytes ?? []);
        if (writing != SavedGameRequestStatus.Success) return Failure(writing, nameof(api.CommitUpdate));
        return Callback.Success.With(Remember(written!));
    }

    public async Task<Callback> Delete(CloudSave save)
    {
        if (!metadatas.TryGetValue(save.Key, out var game)) return Callback.Failed.WithError(MissingSave);
        // Yields no status, so the Success below means just that no exception came.
        await Api.Delete(game);
        return Callback.Success;
    }

    public void Disconnect() => metadatas.Clear();
    public void LockSave(CloudSave save) { }
    public void UnlockSave(CloudSave save) { }

    public static (string? Name, DateTime? Time) ParseFilename(string filename)
    {
        if (SavedKeyRegex().Match(filename) is not { Success: true } match) return default;
        // TryParse rejects a number too long for a long, and the range check keeps the DateTime
        // constructor from throwing. So slot_Sep_42 gives slot and tick 42, while slot_Sep_0 gives
        // slot and a null time.
        bool isTime = long.TryParse(match.Groups["ticks"].Value, out long ticks) && ticks > 0 && ticks <= DateTime.MaxValue.Ticks;
        return (match.Groups["name"].Value, isTime ? new DateTime(ticks, DateTimeKind.Utc) : null);
    }

    public static string GetErrormessageForRequest(SavedGameRequestStatus status, string step) => status switch
    {
        SavedGameRequestStatus.TimeoutError => $"{step} time out error",
        SavedGameRequestStatus.InternalError => $"Cloud service {step} error",
        SavedGameRequestStatus.AuthenticationError => "Authentication was failed",
        SavedGameRequestStatus.BadInputError => $"{step} invalid request error",
        _ => "",
    };

    static Callback Failure(SavedGameRequestStatus status, string step) =>
        Callback.Failed.WithError(GetErrormessageForRequest(status, step));
    /// <summary>
    /// The played time is part of the key: slot_Sep_42 with five minutes played becomes
    /// GPslot_Sep_4200:05:00. If that time changes, the same file gets another key.
    /// </summary>
    static string GetKey(SavedGameMetadata game) => $"GP{game.Filename}{game.TotalTimePlayed:c}";

    static CloudSave CreateSave(SavedGameMetadata game)
    {
        // A filename in another form is shown whole and dated by its last change.
        var (name, time) = ParseFilename(game.Filename);
        return new(false, name ?? game.Filename, GetKey(game), time ?? game.LastModifiedTimestamp, game.Description, "");
    }

    CloudSave Remember(SavedGameMetadata game)
    {
        metadatas[GetKey(game)] = game;
        return CreateSave(game);
    }

    Task<(SavedGameRequestStatus Status, SavedGameMetadata? Game)> Open(string filename) =>
        Api.OpenWithAutomaticConflictResolution(filename, DataSource.ReadCacheOrNetwork, ConflictResolutionStrategy.UseManual);

    /// <summary>
    /// The lazy name still takes in an earlier _Sep_, since digits must run to the end:
    /// a_Sep_b_Sep_7 gives a_Sep_b and 7.
    /// </summary>
    [GeneratedRegex(@"^(?<name>.+?)_Sep_(?<ticks>\d+)$")]
    private static partial Regex SavedKeyRegex();
}
