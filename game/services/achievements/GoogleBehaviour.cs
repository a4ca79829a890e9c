/*
 * Ties the game's own achievement ids to platform ids and passes calls on to the platform's
 * client. Initialize fills ById with one Achieve for each config entry that has both ids. Each
 * Achieve asks IsAvailable before it calls the client, so a call made while signed out returns
 * false. The first IsAvailable that finds a signed-in account also starts CheckConfig, which only
 * writes to the log.
 */
namespace Services.Achievements;

/// <summary>`Steps` 0 or 1: it is unlocked in one go.</summary>
public readonly record struct AchieveConfig(string Id, string PlatformId, int Steps)
{
    /// <summary>
    /// 0 and 1 give false, 2 gives true. SetProgress uses this to choose between sending steps and
    /// a single unlock.
    /// </summary>
    public bool IsIncremental => Steps > 1;
}

/// <summary>The game's achievements as those of the player's platform account. While he is not signed in, every call is refused.</summary>
public sealed class GoogleBehaviour : AchievementContainer, IAchievementBehaviour, IAchievementAvailability
{
    const string Prefix = "[GoogleAchievements]";

    [Inject] readonly IPlayGames account = null!;
    [Inject] readonly IPlatformAchievements client = null!;
    [Inject] readonly BuildMode build = null!;
    [Inject] readonly Log log = null!;

    /// <summary>
    /// CheckConfig sets it before its first await, so further reads of IsAvailable start no second
    /// check. Initialize clears it, as the entries are then taken up anew.
    /// </summary>
    bool configChecked;

    public IReadOnlyList<AchieveConfig> googlePlayAchieveConfig { get; init; } = [];

    public bool IsAvailable
    {
        get
        {
            // The pattern also turns down a null account. CheckConfig is started only below this
            // line, so achievements are loaded only for a signed-in player.
            if (account is not { HasInstance: true, IsAuthenticated: true }) return false;
            if (!configChecked) CheckConfig();
            return true;
        }
    }

    public Task Initialize(GeneralAchievementSettings generalAchievmentSettings)
    {
        ById.Clear();
        configChecked = false;
        // ById takes the later of two entries with one id. The new Achieve objects start with
        // nothing marked as sent, so progress goes out again after a repeated Initialize.
        foreach (var config in googlePlayAchieveConfig)
            if (string.IsNullOrEmpty(config.Id) || string.IsNullOrEmpty(config.PlatformId))
                log.Warn($"{Prefix} Skipping an achievement with an empty id: '{config.Id}' -> '{config.PlatformId}'.");
            else ById[config.Id] = new Achieve(config, this, client);
        return Task.CompletedTask;
    }

    public bool CanShowUI() => true;

    public void ShowUI()
    {
        if (IsAvailable) client.ShowUI();
    }

    /// <summary>What is wrong with an entry, as far as the player's progress on the platform shows it; else null.</summary>
    public static string? Mismatch(AchieveConfig config, AchievementProgress? progress)
    {
        var (id, platformId, steps) = config;
        if (progress == null)
            return $"{Prefix} '{id}': achievement {platformId} does not exist in this Play Games project. "
                + "Wrong ID, or it belongs to another game.";
        // Completed or untouched achievements say nothing about the number of steps, so they pass
        // unchecked.
        if (progress.Completed || progress.PercentCompleted <= 0) return null;
        if (!config.IsIncremental)
            return $"{Prefix} '{id}': {platformId} is incremental in Play Console, but Steps is not set in the config. "
                + "It will never get progress.";
        // The progress must land on a whole step. With 30 percent, Steps = 10 gives 3 and passes,
        // while Steps = 4 gives 1.2 and is reported. The 0.01 leaves room for rounding.
        double taken = progress.PercentCompleted * steps / 100;
        return Math.Abs(taken - Math.Round(taken)) <= 0.01 ? null
            : $"{Prefix} '{id}': Steps = {steps} does not match Play Console for {platformId} "
                + $"(progress there is {progress.PercentCompleted:0.##}%).";
    }

    /// <summary>
    /// The getter that calls this cannot wait, so IsAvailable answers without the result of the
    /// check.
    /// </summary>
    async void CheckConfig()
    {
        configChecked = true;
        if (!build.IsDevelopment || googlePlayAchieveConfig.Count == 0) return;
        // The pattern fails for null and for an empty list alike.
        if (await client.LoadAchievements() is not { Count: > 0 } loaded)
        {
            log.Warn($"{Prefix} Could not load achievements from Play Games, the config was not checked " +
                "(no network, or the game has no achievements in Play Console).");
            return;
        }
        foreach (var config in googlePlayAchieveConfig.Where(config => !string.IsNullOrEmpty(config.PlatformId)))
            if (Mismatch(config, loaded.LastOrDefault(one => one.Id == config.PlatformId)) is { } fault) log.Error(fault);
    }
}

/// <summary>Progress that the platform has accepted in this run is not sent again.</summary>
sealed class Achieve(AchieveConfig config, GoogleBehaviour behaviour, IPlatformAchievements client) : IAchievement, IProgressAchievement
{
    int stepsSent;
    bool unlockSent;

    public string Id => config.Id;

    public async Task<bool> Unlock() => behaviour.IsAvailable && await client.Unlock(config.PlatformId);
    public async Task<bool> Reveal() => behaviour.IsAvailable && await client.Reveal(config.PlatformId);
    public async Task<bool> Increment(int value) => behaviour.IsAvailable && await client.Increment(config.PlatformId, value);

    public async Task<bool> SetProgress(int current, int target)
    {
        if (target < 1 || !behaviour.IsAvailable) return false;
        // Read from left to right: below the target there is nothing to send and the answer is
        // true, and an accepted unlock is not repeated. A refusal leaves unlockSent false, so the
        // next call tries again.
        if (!config.IsIncremental) return current < target || unlockSent || (unlockSent = await client.Unlock(config.PlatformId));
        int steps = AchievementSteps.FromProgress(current, target, config.Steps);
        // With Steps = 5, progress 3 of 10 gives step 1 and is sent. A following 2 of 10 also
        // gives 1, so it returns true without a call.
        if (stepsSent < steps && !await client.SetStepsAtLeast(config.PlatformId, steps)) return false;
        // Max keeps the mark from falling when lower progress comes in, or when an overlapping
        // call has already raised it.
        stepsSent = Math.Max(stepsSent, steps);
        return true;
    }
}
