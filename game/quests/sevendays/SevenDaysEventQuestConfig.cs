namespace Data.Tasks;

/// <summary>The two runs that each player gets.</summary>
public sealed class GlobalSevenDaysEventQuestConfig : Definition, IDefinitionSingle
{
    public required SevenDaysEventQuestConfig StartSevenDaysEventQuestConfig { get; init; }

    /// <summary>The second run. It can begin when the first is over.</summary>
    public required SevenDaysEventQuestConfig SevenDaysEventQuestConfig { get; init; }
}

public sealed class SevenDaysEventQuestConfig : Definition, IWithRewards
{
    /// <summary>The windows have tabs for no more days than this.</summary>
    public const int MostDays = 7;

    /// <summary>The last one is the main reward.</summary>
    public required IReadOnlyList<ProgressReward> PeriodRewards { get; init; }
    public Lock? OpenLock { get; init; }

    /// <summary>One for each day that the run lasts.</summary>
    public required IReadOnlyList<DayTasks> AllDaysTasks { get; init; }
    public required LocalMailItem LocalMailItemTemplate { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => field ??= ProgressReward.Settings(PeriodRewards);

    protected override void Check(Action<string> fault)
    {
        ProgressReward.Check(PeriodRewards, fault);
        TaskBase.CheckTargets(AllDaysTasks.SelectMany(day => day.Tasks), fault);
        if (AllDaysTasks.Count is 0 or > MostDays) fault($"a run lasts 1 to {MostDays} days, not {AllDaysTasks.Count}");
    }
}
