/*
 * Looks achievements up by id in a container and passes unlocks and progress on to them.
 * Initialize picks that container: the platform's behaviour itself, or a cache wrapped around it
 * when cacheProgress is set. Before that, lookups find nothing and the indexer throws. Group calls
 * go through SendEach, which does not wait for the results.
 */
using System.Diagnostics.CodeAnalysis;

namespace Services.Achievements;

/// <summary>The game's achievements on the platform. Until it is initialised it knows none.</summary>
public sealed class AchievementService : AbstractService
{
    [Inject] readonly PreferencesProvider preferences = null!;

    IAchievementContainer? container;

    public IAchievementBehaviour? behaviour { get; init; }

    /// <summary>What the platform refuses is kept, and sent again at the next start.</summary>
    public bool cacheProgress { get; init; }
    public GeneralAchievementSettings Settings { get; init; }

    public override bool IsNecessary => false;
    /// <summary>
    /// A behaviour that does not implement IAchievementAvailability counts as available; only one
    /// that says false is ruled out.
    /// </summary>
    public bool IsAvailable => State == ServiceState.Success && behaviour is not IAchievementAvailability { IsAvailable: false };
    public IEnumerable<string> Ids => container?.Achievments.Select(achievement => achievement.Id) ?? [];

    public IAchievement this[string id] => (container ?? throw new InvalidOperationException("achievements are not initialised"))[id];

    public override void Inject(ServicesManager manager) => manager.Prepare(behaviour);

    public override async Task<bool> Initialize()
    {
        if (behaviour == null)
        {
            Log.Warn("[AchievementService] Behaviour is not set or is not available on this platform, achievements are disabled.");
            return EndInitialization(false);
        }
        // The behaviour is made ready first because the cache is built around it.
        await behaviour.Initialize(Settings);
        var cache = cacheProgress ? new Cache.CacheBehaviour(behaviour, preferences, Log) : null;
        if (cache != null) await cache.Initialize(Settings);
        // Without a cache the behaviour must itself be an IAchievementContainer, or this cast
        // throws.
        container = cache ?? (IAchievementContainer)behaviour;
        return EndInitialization(true);
    }

    public bool TryGetAchievment(string id, [NotNullWhen(true)] out IAchievement? achievment)
    {
        achievment = null;
        return container != null && container.TryGetAchievment(id, out achievment);
    }

    public bool Contains(string id) => TryGetAchievment(id, out _);

    /// <summary>
    /// An achievement without steps is unlocked once current reaches target: 10 of 10 unlocks it,
    /// while 3 of 10 sends nothing and still returns true. An unknown id returns false.
    /// </summary>
    public Task<bool> SetProgress(string id, int current, int target)
    {
        if (!TryGetAchievment(id, out var achievement)) return Task.FromResult(false);
        if (achievement is IProgressAchievement gradual) return gradual.SetProgress(current, target);
        return current >= target ? achievement.Unlock() : Task.FromResult(true);
    }

    public void IncrementGroup(IEnumerable<string> achievements, int increment) => SendEach(achievements, one => one.Increment(increment));
    public void UnlockGroup(IEnumerable<string> achievements) => SendEach(achievements, one => one.Unlock());

    void SendEach(IEnumerable<string> ids, Func<IAchievement, Task<bool>> send)
    {
        // An unknown id is logged and skipped, and the rest are still sent.
        foreach (var id in ids)
            if (TryGetAchievment(id, out var achievement)) send(achievement).Then(null);
            else Log.Error($"[AchievementService] Error:  achievement with id {id} not found");
    }
}
