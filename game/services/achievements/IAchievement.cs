/*
 * Sets out what the game may ask of achievements, and gives the shared lookup by id.
 * AchievementContainer leaves it to its subclasses to fill ById, usually in Initialize, and
 * answers lookups from it. Progress is an interface of its own, so code that holds an IAchievement
 * has to test for it first.
 */
using System.Diagnostics.CodeAnalysis;

namespace Services.Achievements;

/// <summary>One achievement, by the game's own id. Each call says whether the platform has accepted it.</summary>
public interface IAchievement
{
    string Id { get; }

    Task<bool> Reveal();
    Task<bool> Increment(int value);
    Task<bool> Unlock();
}

public interface IProgressAchievement
{
    Task<bool> SetProgress(int current, int target);
}

public interface IAchievementContainer
{
    IEnumerable<IAchievement> Achievments { get; }
    IAchievement this[string identifier] { get; }

    bool TryGetAchievment(string identifier, [NotNullWhen(true)] out IAchievement? achievment);
}

public interface IAchievementInitializable
{
    Task Initialize(GeneralAchievementSettings generalAchievmentSettings);
}

public interface IAchievementAPI
{
    bool CanShowUI();
    void ShowUI();
}

public interface IAchievementAvailability
{
    bool IsAvailable { get; }
}

public interface IAchievementBehaviour : IAchievementAPI, IAchievementContainer, IAchievementInitializable;

public enum ErrorBehavour { Exception, LogException, Silent }

public readonly record struct GeneralAchievementSettings(ErrorBehavour errorBehavour);

/// <summary>Of two with the same id, the later one counts.</summary>
public abstract class AchievementContainer : IAchievementContainer
{
    protected readonly Dictionary<string, IAchievement> ById = [];

    public IEnumerable<IAchievement> Achievments => ById.Values;
    /// <summary>
    /// Throws KeyNotFoundException for an unknown id; TryGetAchievment returns false instead.
    /// </summary>
    public IAchievement this[string identifier] => ById[identifier];

    public bool TryGetAchievment(string identifier, [NotNullWhen(true)] out IAchievement? achievment) =>
        ById.TryGetValue(identifier, out achievment);
}

public static class AchievementSteps
{
    /// <summary>
    /// Rounds down, so the last step comes only with the target: 2 of 3 with 10 steps gives 20 / 3
    /// = 6. Progress past the target counts as the target. The product is taken as long, so it
    /// cannot overflow.
    /// </summary>
    public static int FromProgress(int current, int target, int totalSteps) =>
        current < 1 || target < 1 || totalSteps < 1 ? 0 : (int)((long)Math.Min(current, target) * totalSteps / target);
}
