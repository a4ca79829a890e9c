namespace Services.Achievements.Cache;

/// <summary>Stands before the platform's achievements, and sends again at the start what was refused before.</summary>
public sealed class CacheBehaviour(IAchievementContainer achievmentContainer, PreferencesProvider preferences, Log log)
    : AchievementContainer, IAchievementInitializable
{
    public async Task Initialize(GeneralAchievementSettings generalAchievmentSettings)
    {
        ById.Clear();
        foreach (var achievement in achievmentContainer.Achievments)
        {
            var cached = new Achieve(achievement, preferences);
            ById[cached.Id] = cached;
            try { await cached.Initialize(); }
            catch (Exception e) { log.Error(cached.Id, e); }        // it is still remembered, and the others have their turn
        }
    }
}

/// <summary>
/// Each call is noted before it is sent and struck out when it was accepted, so a refusal, a fault and a crash all leave it noted.
/// </summary>
public sealed class Achieve(IAchievement achievment, PreferencesProvider preferences) : IAchievement, IProgressAchievement
{
    readonly PrefsInt increment = new(preferences, $"Achievment_{achievment.Id}_increment");
    readonly PrefsBool shouldReveal = new(preferences, $"Achievment_{achievment.Id}_shouldReveal");
    readonly PrefsBool shouldUnlock = new(preferences, $"Achievment_{achievment.Id}_shouldUnlock");
    readonly PrefsInt pendingCurrent = new(preferences, $"Achievment_{achievment.Id}_pendingCurrent");
    readonly PrefsInt pendingTarget = new(preferences, $"Achievment_{achievment.Id}_pendingTarget");
    readonly Gate incrementing = new();

    public string Id => achievment.Id;

    public async Task Initialize()
    {
        if (increment.Value >= 1) await Increment(0);
        if (shouldReveal.Value) await Reveal();
        if (shouldUnlock.Value) await Unlock();
        if (pendingTarget.Value > 0) await SetProgress(pendingCurrent.Value, pendingTarget.Value);
    }

    /// <summary>One at a time: two that overlap would both send the steps that were waiting.</summary>
    public Task<bool> Increment(int value)
    {
        increment.Value += value;
        return incrementing.Pass(async () =>
        {
            int steps = increment.Value;
            if (steps != 0 && !await achievment.Increment(steps)) return false;
            increment.Value -= steps;
            return true;
        });
    }

    public Task<bool> Reveal() => Send(shouldReveal, achievment.Reveal);
    public Task<bool> Unlock() => Send(shouldUnlock, achievment.Unlock);

    public async Task<bool> SetProgress(int current, int target)
    {
        if (achievment is not IProgressAchievement gradual) return false;
        pendingCurrent.Value = current;
        pendingTarget.Value = target;
        bool accepted = await gradual.SetProgress(current, target);
        if (accepted && pendingCurrent.Value == current)
        {
            pendingCurrent.Value = 0;
            pendingTarget.Value = 0;
        }
        return accepted;
    }

    static async Task<bool> Send(PrefsBool pending, Func<Task<bool>> call)
    {
        pending.Value = true;
        pending.Value = !await call();
        return !pending.Value;
    }
}

/// <summary>A preference that is read once, and written only when it changes.</summary>
public sealed class PrefsInt(PreferencesProvider preferences, string identifier, int defaultValue = 0)
{
    public int Value
    {
        get;
        set
        {
            if (value != field) preferences.Write(identifier, value);
            field = value;
        }
    } = preferences.Read(identifier, defaultValue);
}

/// <summary>Stored as 1 or 0.</summary>
public sealed class PrefsBool(PreferencesProvider preferences, string identifier, bool defaultValue = false)
{
    readonly PrefsInt stored = new(preferences, identifier, defaultValue ? 1 : 0);

    public bool Value
    {
        get => stored.Value == 1;
        set => stored.Value = value ? 1 : 0;
    }
}
