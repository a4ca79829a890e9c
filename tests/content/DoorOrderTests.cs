using Tests.Game;

namespace Tests.Content;

/// <summary>Whoever moves a door hears here of the tasks that lead through it, and of the doors within it.</summary>
public sealed class DoorOrderTests
{
    [Fact]
    public void What_a_week_asks_for_is_open_when_it_begins()
    {
        using var game = new TestGame();
        var all = game.Get<DefinitionsProvider>();
        var tooEarly =
            from week in all.GetAllOf<SevenDaysEventQuestConfig>()
            where LevelOf(week.OpenLock) > 0
            from task in week.AllDaysTasks.SelectMany(day => day.Tasks)
            let door = DoorTo(task) is { } id ? all.Get<VisualTutorialItem>(id) : null
            where door != null && LevelOf(door.@lock) > LevelOf(week.OpenLock)
            select $"{week} begins at level {LevelOf(week.OpenLock)} with {task}, whose {door} opens at {LevelOf(door.@lock)}";
        string faults = string.Join('\n', tooEarly);
        Assert.True(faults.Length == 0, faults);
    }

    [Fact]
    public void No_inner_door_opens_before_the_one_that_it_lies_in()
    {
        using var game = new TestGame();
        var all = game.Get<DefinitionsProvider>();
        int Opens(string door) => LevelOf(all.Get<VisualTutorialItem>(door).@lock);
        string faults = string.Join('\n', game.Get<IReadOnlyList<InnerDoor>>()
            .Where(door => Opens(door.TutorialId) > 0 && Opens(door.TutorialId) < Opens(door.Within))
            .Select(door => $"{door.TutorialId} opens at level {Opens(door.TutorialId)}, {door.Within} at {Opens(door.Within)}"));
        Assert.True(faults.Length == 0, faults);
    }

    /// <summary>An episode's prize can be reached at once: the door around it opens in an episode, too.</summary>
    [Fact]
    public void No_episode_promises_a_door_within_one_that_may_still_be_shut()
    {
        using var game = new TestGame();
        var all = game.Get<DefinitionsProvider>();
        string faults = string.Join('\n', game.Get<IReadOnlyList<InnerDoor>>()
            .Where(door => all.Get<VisualTutorialItem>(door.TutorialId).PromisedAs != null)
            .Where(door => all.Get<VisualTutorialItem>(door.Within).@lock is not ByLvlLockCondition)
            .Select(door => $"{door.TutorialId} is promised, but the {door.Within} around it may open later: "
                + "it needs a level for its lock, and no PromisedAs"));
        Assert.True(faults.Length == 0, faults);
    }

    static string? DoorTo(TaskBase task) => task switch
    {
        UpgradeItemTask => "Gear_Door",
        AnyMergeItemTask => "GlueBench_Door",
        UpgradeSkinTask => "Heroes_Door",
        PatrolClaimTask => "Tram_Door",
        UpgradeAccountTreeTask => "Talents_Door",
        EndMissionTask => "Parcels_Door",
        GigaGrindDifficultyPassedTask => "SpringCleaning_Door",
        StartAnyLevelTask { type: EpisodeType.ArenaRush } => "SportsDay_Door",
        StartAnyLevelTask { type: EpisodeType.TrainEnter } => "Train_Door",
        StartAnyLevelTask { type: EpisodeType.GemMine } => "GlitterCellar_Door",
        StartAnyLevelTask { type: EpisodeType.EpisodeChallenge } => "Overtime_Door",
        StartAnyLevelTask { type: EpisodeType.BossRush or EpisodeType.SupplyRun } => "Events_Door",
        _ => null,
    };

    /// <summary>The level that opens a lock, whatever else it asks for or would do as well; 0 if none does.</summary>
    static int LevelOf(ILock? condition) => condition switch
    {
        ByAccountLvlLockCondition level => level.lvl,
        ByDoorLock opened => LevelOf(opened.door.@lock),
        CompositeLock { type: CompositeLock.Type.AND } every => every.locks.Max(LevelOf),
        CompositeLock { type: CompositeLock.Type.OR } any => any.locks.Select(LevelOf).Where(level => level > 0).DefaultIfEmpty().Min(),
        _ => 0,
    };
}
