using Tests.Game;

namespace Tests.Content;

/// <summary>Fails when a door was moved, and a task that leads through it or a door within it now comes too early.</summary>
public sealed class DoorOrderTests : IDisposable
{
    readonly TestGame game = new();

    DefinitionsProvider All => game.Get<DefinitionsProvider>();

    /// <summary>With their definition, and that of the door around them.</summary>
    IEnumerable<(VisualTutorialItem Door, VisualTutorialItem Outer)> InnerDoors => game.Get<IReadOnlyList<InnerDoor>>()
        .Select(inner => (All.Get<VisualTutorialItem>(inner.TutorialId), All.Get<VisualTutorialItem>(inner.Within)));

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_a_week_asks_for_is_open_when_it_begins()
    {
        var tooEarly =
            from week in All.GetAllOf<SevenDaysEventQuestConfig>()
            let start = LevelOf(week.OpenLock)
            where start > 0
            from task in week.AllDaysTasks.SelectMany(day => day.Tasks)
            let door = DoorTo(task) is { } id ? All.Get<VisualTutorialItem>(id) : null
            where door != null && LevelOf(door.@lock) > start
            select $"{week} begins at level {start} with {task}, whose {door} opens at {LevelOf(door.@lock)}";
        tooEarly.AssertNone();
    }

    [Fact]
    public void No_inner_door_opens_before_the_one_that_it_lies_in()
    {
        var tooEarly =
            from inner in InnerDoors
            let level = LevelOf(inner.Door.@lock)
            where level > 0 && level < LevelOf(inner.Outer.@lock)
            select $"{inner.Door} opens at level {level}, {inner.Outer} at {LevelOf(inner.Outer.@lock)}";
        tooEarly.AssertNone();
    }

    /// <summary>An episode's prize can be reached at once: the door around it opened in that episode, or in one before.</summary>
    [Fact]
    public void No_episode_promises_a_door_within_one_that_may_still_be_shut()
    {
        var stages = All.NumberedEpisodes().SelectMany(episode => episode.levels).Select(stage => stage.GetSaveName()).ToArray();
        InnerDoors
            .Where(inner => inner.Door.PromisedAs is { Length: > 0 } && StagesUntil(inner.Outer.@lock) > StagesUntil(inner.Door.@lock))
            .Select(inner => $"{inner.Door} is promised, but the {inner.Outer} around it may open later: "
                + "it needs a level for its lock, and no PromisedAs")
            .AssertNone();

        // All of them, if no stage opens it.
        int StagesUntil(ILock condition) => condition is CompositeLock { type: CompositeLock.Type.OR } any
            ? any.locks.Min(StagesUntil)
            : stages.TakeWhile(stage => (condition as ByLvlLockCondition)?.lvlName != stage).Count();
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
        StartAnyLevelTask { type: not EpisodeType.EpisodeDefault } other =>
            throw new NotSupportedException($"which door leads to {other.type}?"),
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
