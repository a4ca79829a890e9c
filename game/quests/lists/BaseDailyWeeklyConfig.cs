namespace Data.Tasks;

/// <summary>A chest on the bar of points.</summary>
public sealed class DailyWeeklyQuestsRewardData
{
    public required int points { get; init; }
    public required IReadOnlyList<RewardSetting> rewards { get; init; }
}

/// <summary>Tasks that pay points, and the chests that those open.</summary>
public abstract class BaseDailyWeeklyConfig : Definition, IDefinitionSingle, IWithRewards
{
    public IReadOnlyList<DailyWeeklyQuestsRewardData> rewards { get; init; } = [];
    public required IReadOnlyList<TaskBase> tasks { get; init; }

    /// <summary>Until it opens the tasks count, but nothing can be claimed.</summary>
    public Lock? OpenLock { get; init; }

    /// <summary>
    /// The letter for unclaimed rewards. It names their source, because some players get it every morning. Null: the general letter.
    /// </summary>
    public LocalMailItem? LocalMailItemTemplate { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => field ??= [.. rewards.Select(chest => chest.rewards)];

    protected virtual bool HasBar => true;

    protected override void Check(Action<string> fault)
    {
        TaskBase.CheckTargets(tasks, fault);
        if (HasBar && rewards.Count == 0) fault("the bar has no chests");
        foreach (var chest in rewards.Where(chest => chest.rewards.Count == 0)) fault($"the chest at {chest.points} points is empty");
        foreach (var task in tasks.OfType<CompleteLevelTask>()) fault($"{task} counts the wins of all time, and would never begin anew");
    }
}

public sealed class DailyQuestsConfig : BaseDailyWeeklyConfig
{
    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        foreach (var task in tasks.Where(task => task is LoginTask { neededCount: > 1 }))
            fault($"{task} asks for more days than a day has");
    }
}

public sealed class WeeklyQuestsConfig : BaseDailyWeeklyConfig;

public sealed class SeasonTasksConfig : BaseDailyWeeklyConfig
{
    protected override bool HasBar => false;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (rewards.Count > 0) fault("the season's list has no bar, so nobody could take its chests");
    }
}
