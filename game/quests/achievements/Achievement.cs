namespace Data.Tasks;

/// <summary>One row of a list of achievements.</summary>
public abstract class AchievementBase : Definition
{
    /// <summary>The achievements of the row. All count from the start, but they are shown one after the other.</summary>
    internal abstract IReadOnlyList<Achievement> Members { get; }
}

/// <summary>One task that pays at several counts.</summary>
public sealed class Achievement : AchievementBase, IWithRewards
{
    public sealed class RewardData
    {
        /// <summary>The count that it asks for. Saves know the step by it.</summary>
        public required int step { get; init; }
        public bool shouldDisplayCount { get; init; } = true;
        public required IReadOnlyList<RewardSetting> rewards { get; init; }
    }

    public required TaskBase task { get; init; }
    public required IReadOnlyList<RewardData> steps { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => field ??= [.. steps.Select(step => step.rewards)];

    internal int Goal => task.neededCount == TaskBase.OpenEnded ? steps[^1].step : task.neededCount;
    internal override IReadOnlyList<Achievement> Members => field ??= [this];

    protected override void Check(Action<string> fault)
    {
        if (steps.Count == 0) fault("it has no steps");
        int before = 0;
        foreach (var step in steps)
        {
            if (step.step <= before) fault($"the step at {step.step} must lie beyond {before}");
            if (step.rewards.Count == 0) fault($"the step at {step.step} gives nothing");
            before = step.step;
        }
    }
}

public abstract class AchievementsConfigBase : Definition, ILocalizableItem
{
    public required IReadOnlyList<AchievementBase> achievements { get; init; }

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    public bool IgnoreDesc => true;

    /// <summary>
    /// Derived classes may add rows. They must keep the list rather than make it each time, because badges ask for it often.
    /// </summary>
    public virtual IReadOnlyList<AchievementBase> Achievements => achievements;
}

public sealed class AchievementsConfig : AchievementsConfigBase, IDefinitionSingle;
