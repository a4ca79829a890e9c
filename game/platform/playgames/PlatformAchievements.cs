/*
 * Defines the platform's achievements and a local version that counts steps per id. Unlock,
 * Reveal, Increment and SetStepsAtLeast all go through RaiseSteps, which checks the account and
 * the id, caps the count at the goal and never lowers it. Reaching the goal saves at once and
 * shows a toast; smaller progress is only marked as changed and saved when a scene ends or the
 * game is put aside.
 */
namespace Platform;

public sealed record AchievementProgress(string Id, bool Completed, double PercentCompleted);
public sealed record AchievementDescription(string Id, string UnachievedDescription, string AchievedDescription, int Points);

/// <summary>The platform's achievements, by its own ids. Each call says whether it was accepted.</summary>
public interface IPlatformAchievements
{
    Task<bool> Unlock(string id);
    Task<bool> Reveal(string id);
    Task<bool> Increment(string id, int steps);
    Task<bool> SetStepsAtLeast(string id, int steps);
    Task<IReadOnlyList<AchievementProgress>> LoadAchievements();
    Task<IReadOnlyList<AchievementDescription>> LoadDescriptions();
    void ShowUI();
}

/// <summary>What would be entered in the platform's console. Its texts are ID_title and ID_desc.</summary>
public sealed class LocalAchievement : Definition, IDefinitionRoot
{
    [Names(Asset.Picture)] public required string icon { get; init; }
    public int steps { get; init; } = 1;
    public int points { get; init; } = 10;

    [Names(Asset.Text)] public string TitleKey => Id + "_title";
    [Names(Asset.Text)] public string DescKey => Id + "_desc";
}

/// <summary>Keeps the steps of each achievement in the player's folder, and shows a toast when one is complete. None is hidden.</summary>
public sealed class LocalAchievements(
    Scope application, IPlayGames account, DefinitionsProvider definitions, PlatformFiles files, ITexts texts, AchievementToasts toasts,
    Current<UiWindowsManager> windows) : IPlatformAchievements, IStart
{
    const string FileName = "platform/achievements.json";

    /// <summary>
    /// Null until first needed; Steps then reads the file once, and from there on this copy is the
    /// one that counts.
    /// </summary>
    Dictionary<string, int>? steps;
    bool changed;

    public IReadOnlyList<LocalAchievement> All => definitions.GetAllOf<LocalAchievement>();

    Dictionary<string, int> Steps => steps ??= files.Read<Dictionary<string, int>>(FileName) ?? [];

    void IStart.Start()
    {
        application.Listen<SceneEnding>(_ => SaveSteps());
        application.Listen<GameAside>(_ => SaveSteps());
    }

    public int StepsOf(string id) => Math.Max(0, Steps.GetValueOrDefault(id));
    /// <summary>
    /// The id must have a definition here. At least, not exactly, so a stored count above the goal
    /// also passes.
    /// </summary>
    public bool IsUnlocked(string id) => StepsOf(id) >= definitions.Get<LocalAchievement>(id).steps;

    public Task<bool> Unlock(string id) => RaiseSteps(id, int.MaxValue);
    /// <summary>
    /// Zero never exceeds the present count, so this changes nothing and only tells whether the
    /// call is accepted.
    /// </summary>
    public Task<bool> Reveal(string id) => RaiseSteps(id, 0);
    /// <summary>
    /// Added as long, because 5 steps plus int.MaxValue would overflow an int; RaiseSteps then cuts
    /// the sum to the goal.
    /// </summary>
    public Task<bool> Increment(string id, int steps) => RaiseSteps(id, (long)StepsOf(id) + steps);
    public Task<bool> SetStepsAtLeast(string id, int steps) => RaiseSteps(id, steps);

    /// <summary>
    /// 3 of 8 steps give 37.5; the 100.0 keeps the division from dropping the fraction.
    /// </summary>
    public Task<IReadOnlyList<AchievementProgress>> LoadAchievements() => Task.FromResult<IReadOnlyList<AchievementProgress>>(
        [.. All.Select(one => new AchievementProgress(one.Id, IsUnlocked(one.Id), 100.0 * StepsOf(one.Id) / one.steps))]);

    public Task<IReadOnlyList<AchievementDescription>> LoadDescriptions() => Task.FromResult<IReadOnlyList<AchievementDescription>>(
        [.. All.Select(one => new AchievementDescription(one.Id, texts[one.DescKey], texts[one.TitleKey], one.points))]);

    public void ShowUI() => windows.Value.Show<PlatformAchievementsWindow>();

    Task<bool> RaiseSteps(string id, long wanted)
    {
        // False means signed out or an unknown id.
        if (!account.IsAuthenticated || definitions.TryGet<LocalAchievement>(id) is not { } achievement) return Task.FromResult(false);
        int reached = (int)Math.Min(wanted, achievement.steps);
        // Accepted, though nothing changes. With a goal of 10, going from 8 by 5 is cut to 10 and
        // shows the toast; the next increment stops here, so it is not shown again.
        if (reached <= StepsOf(id)) return Task.FromResult(true);
        Steps[id] = reached;
        changed = true;
        if (reached == achievement.steps)
        {
            SaveSteps();
            toasts.Show(achievement);
        }
        return Task.FromResult(true);
    }

    void SaveSteps()
    {
        // Both events call this often, so the file is written only after a change.
        if (changed) files.Write(FileName, Steps);
        changed = false;
    }
}
