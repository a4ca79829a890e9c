namespace Meta.DailyWeeklyQuests;

// The tasks of all days count from the run's start. Only the windows lock the days to come.
partial class SevenDaysEventQuestModule
{
    TaskList[] days = [];

    public int DayCount => days.Length;
    public bool ShouldShowPoi => HasCompletedQuestsOrCanClaimRewards || HasNewDaysWasNotShown;
    public bool HasCompletedQuestsOrCanClaimRewards =>
        CanClaimRewards || AnyOpenDay(static (module, day) => module.HasCompletedQuests(day));
    public bool HasNewDaysWasNotShown => AnyOpenDay(static (module, day) => module.HasNewDayWasNotShown(day));

    public IReadOnlyList<IProgressableData> GetDayQuests(int day) => TasksOf(day)?.GetRows() ?? [];
    public bool HasCompletedQuests(int day) => TasksOf(day)?.HasClaimable == true;
    public bool HasNewDayWasNotShown(int day) => State.dayProgress.GetValueOrDefault(day)?.wasShown != true;

    /// <summary>Returns the task's points; 0 when nothing was claimed.</summary>
    public int Claim(int day, string taskId) => TasksOf(day)?.Claim(taskId) ?? 0;

    public void MarkWasNewDayShown(int day)
    {
        if (State.dayProgress.GetValueOrDefault(day) is not { wasShown: false } progress) return;
        progress.wasShown = true;
        State.SetChanged();
    }

    public void Dispose()
    {
        foreach (var day in days) day.Dispose();
    }

    TaskList? TasksOf(int day) => CurrentDay != null && day >= 0 && day < days.Length ? days[day] : null;

    bool AnyOpenDay(Func<SevenDaysEventQuestModule, int, bool> test)
    {
        int today = CurrentDay ?? -1;
        for (int day = 0; day <= today; day++)
            if (test(this, day)) return true;
        return false;
    }

    /// <summary>A run that is over gets its lists, too, because it is settled from them. But they no longer count.</summary>
    void CreateTasks()
    {
        Dispose();
        days = [.. Run.Config.AllDaysTasks.Select(MakeList)];
        if (IsOver) return;
        foreach (var day in days) day.Start();
    }

    TaskList MakeList(DayTasks tasks, int day)
    {
        State.dayProgress.TryAdd(day, new());
        State.dayClaimedTasks.TryAdd(day, []);
        return new(services, tasks.Tasks, State.dayProgress[day].progresses, State.dayClaimedTasks[day], ProgressRewardSource)
        {
            Changed = State.SetChanged,
            Claimed = task => State.points += task.points,
        };
    }
}
