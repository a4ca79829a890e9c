/*
 * Passes achievement calls to the platform's client and logs the outcome of changes. The service
 * checks the sign-in but does not sign in itself, so that must have happened before Initialize.
 * Unlocking, incrementing and revealing share Send, which yields false when the player is not
 * signed in. The names and ids in Config are kept for its readers, and can be filled from a copied
 * JSON table.
 */
using Newtonsoft.Json.Linq;

namespace Services;

/// <summary>The entries of both lists belong together by their place.</summary>
public sealed class AchievementsConfig
{
    const string Marker = "GenericPropertyJSON:";

    public IReadOnlyList<string> AchievementNames { get; set; } = [];
    public IReadOnlyList<string> AchievementIds { get; set; } = [];

    /// <summary>For whoever edits the lists: fills them from a copied table. Any other text changes nothing.</summary>
    public void ParseClipboard(string clipboard)
    {
        if (!clipboard.StartsWith(Marker, StringComparison.Ordinal)) return;
        var table = JObject.Parse(clipboard[Marker.Length..]);
        // Place 0 is skipped: an arraySize of 2 reads children[1] and children[2]. A size of 0
        // empties both lists.
        var rows = Enumerable.Range(1, (int)table["arraySize"]!)
            .Select(i => table.SelectToken($"children[0].children[{i}].children")!).ToArray();
        // Column 0 of a row is the name and column 2 the id. Both lists come from the same rows,
        // so their places match.
        AchievementNames = [.. rows.Select(row => (string)row[0]!["val"]!)];
        AchievementIds = [.. rows.Select(row => (string)row[2]!["val"]!)];
    }
}

public sealed class AchievementsSettings : IServiceSettings<GoogleAchievementsService>
{
    public AchievementsConfig? Config { get; init; }
}

/// <summary>
/// The platform's achievements as they are, by its own ids and without a memory. The game itself uses AchievementService.
/// </summary>
public sealed class GoogleAchievementsService : AbstractService
{
    [Inject] readonly IPlayGames account = null!;
    [Inject] readonly IPlatformAchievements client = null!;

    public bool necessary { get; init; }

    public override bool IsNecessary => necessary;
    public AchievementsConfig? Config { get; private set; }

    /// <summary>
    /// Missing settings throw here, but settings with a null Config are accepted, so readers must
    /// expect null.
    /// </summary>
    public override void Inject(ServicesManager manager) => Config =
        (manager.SettingsCollection.GetServiceSettingsBaseOnType<AchievementsSettings>()
            ?? throw new MissingDependencyException(nameof(AchievementsSettings))).Config;

    public override async Task<bool> Initialize()
    {
        // Null comes back when the player is not signed in, and fails the service; an empty list
        // still counts as success.
        if (await LoadAchievementDescriptionsAsync() is not { } descriptions) return EndInitialization(false);
        Log.Info($"{descriptions.Count}");
        foreach (var one in descriptions)
            Log.Info(
                $"id: {one.Id}\nDescription 1: {one.UnachievedDescription}\n"
                + $"Description 2: {one.AchievedDescription}\npoints: {one.Points}");
        return EndInitialization(true);
    }

    public bool IsAuthenticated()
    {
        if (!account.IsAuthenticated) Log.Warn("Google Play Games not authenticated. Call Initialize() first.");
        return account.IsAuthenticated;
    }

    public void ShowAchievementsUI()
    {
        if (IsAuthenticated()) client.ShowUI();
    }

    public async Task<IReadOnlyList<AchievementDescription>?> LoadAchievementDescriptionsAsync() =>
        IsAuthenticated() ? await client.LoadDescriptions() : null;

    public void UnlockAchievement(string id, Action<bool>? done = null) =>
        Send(() => client.Unlock(id), $"Achievement unlocked: {id}", $"Failed to unlock achievement: {id}").Then(done);

    public void IncrementAchievement(string id, int steps, Action<bool>? done = null) =>
        Send(() => client.Increment(id, steps), $"Achievement incremented: {id} (+{steps})",
            $"Failed to increment achievement: {id}").Then(done);

    public void RevealAchievement(string id, Action<bool>? done = null) =>
        Send(() => client.Reveal(id), $"Achievement revealed: {id}", $"Failed to reveal achievement: {id}").Then(done);

    /// <summary>
    /// Takes the call as a delegate, so that the client is not touched before the sign-in check. An
    /// exception from the client is passed on, not turned into false.
    /// </summary>
    async Task<bool> Send(Func<Task<bool>> call, string success, string failure)
    {
        if (!IsAuthenticated()) return false;
        bool accepted = await call();
        if (accepted) Log.Info(success);
        else Log.Warn(failure);
        return accepted;
    }
}
