/*
 * Checks how each kind of task counts. `Cases` pairs a task with an action that must count and one
 * that must not, and `Factory` wraps the task around a number held by the test. The actions reach
 * the wrapper by different roads: the event broker, the global message bus, the level statistics,
 * the ledger or the equipment state. Two further tests look at when a count completes and at items
 * that are put on and off.
 */
using Tests.Game.Economy;
using static Data.GameResources.Grade;

namespace Tests.Game.Quests;

using static Data.Episodes.EpisodeType;

public class TaskKindTests : EconomyTest
{
    /// <summary>Each task has the target 2: `Counts` takes it half the way.</summary>
    sealed record Case(TaskBase Task, Action Counts, Action DoesNot);

    /// <summary>
    /// The game's own broker, which `Factory` hands to the wrappers too. Events published on
    /// another one would not reach them.
    /// </summary>
    readonly EventBroker events;
    /// <summary>
    /// Runs on through all the cases, so that each call of `Pocket` takes the next pocket.
    /// </summary>
    int pocketed;

    public TaskKindTests() => events = Game.Get<EventBroker>();

    TaskWrapperFactory Factory => new(
        events, Game.Get<GlobalMessageBus>(), Game.Get<LevelPassStatisticModule>(), Ledger, Game.Get<EquipmentModule>(),
        Game.Get<SlotsUpgradeModule>(), Game.Get<ResettableModule>(), new(Game.Get<ExtraItemSetsModule>));

    /// <summary>
    /// Publishes the same event object at each call. Without an argument it is `default`, which is
    /// enough for tasks that look only at the event's type.
    /// </summary>
    Action On<T>(T happened = default!) => () => events.Publish(happened);
    /// <summary>
    /// Goes over the message bus and not the broker, so the start tasks are tried on both of their
    /// sources.
    /// </summary>
    Action Swipe(int stars, string level, EpisodeType type) =>
        () => Game.Get<GlobalMessageBus>().PushMessage(new SwipeEpisodeEvent(stars, level, type));
    /// <summary>
    /// Tells the statistics module of a win instead of publishing an event, since the level tasks
    /// are given that module to listen to.
    /// </summary>
    Action Win(string level, int stars) =>
        () => Game.Get<LevelPassStatisticModule>().OnLevelWin(level, stars, silence: false, EpisodeDefault);
    Action Stage(EpisodeType type, int index) => On(new StageEndedEvent("", type, 0, index));
    Action Tram(PatrolType type, string resource) => On(new PatrolClaimedEvent(type, [Reward(resource)]));
    Action Craft(Grade grade) => On(new ExtraItemCraftedEvent([Reward(Weapon, grade: grade)]));

    /// <summary>Into the next pocket, in place of what an earlier task has left there.</summary>
    Action Pocket(Grade grade, string item = Weapon) => () =>
    {
        // `%` binds before `+`, so this steps through six pockets from ExtraItem1 on and then
        // begins again. The state is written directly, hence the event on the next line but one,
        // without which no task would notice.
        var pocket = EquipType.ExtraItem1 + pocketed++ % 6;
        Game.Get<EquipmentModuleState>().equippedItems[pocket] = UnStackableGameResourceItem.New((IUnStackableItem)Res(item), grade);
        events.Publish(new EquipmentChanged(pocket));
    };

    /// <summary>
    /// A new kind of task needs a row here, or the test below fails. `+` joins two actions that
    /// must both leave the count alone, such as a right stage of the wrong type and a wrong stage
    /// of the right one.
    /// </summary>
    Case[] Cases()
    {
        const int N = 2;
        // The spending task calls `TrySpend` for one coin three times. With an empty purse the
        // calls would fail and count nothing.
        Ledger.Add(Coins, 5);
        // `other` is an event that the tasks using it have no interest in. `equip` tells of a
        // change of equipment where nothing has changed.
        Action other = On<WeekResetEvent>(), equip = On<EquipmentChanged>();
        return
        [
            new(new KillMonstersTask { neededCount = N }, On<EnemyKilledEvent>(), On(new EnemyKilledEvent { Silently = true })),
            new(new AnyEndStageTask { neededCount = N, EpisodeType = Mission }, Stage(Mission, 3), Stage(BossRush, 3)),
            new(new EndStageTask { neededCount = N, StageNumber = 1 },
                Stage(EpisodeDefault, 0), Stage(EpisodeDefault, 1) + Stage(Mission, 0)),
            new(new EndAnyLevelTask { neededCount = N }, Win("A", 0), On(new LevelPassedEvent("A", 1, 0, Mission))),
            new(new EndAnyEpisodeTask { neededCount = N },
                On(new EpisodePassedEvent(EpisodeDefault, "")), On(new EpisodePassedEvent(Mission, ""))),
            new(new CompleteLevelTask { neededCount = N, levelName = "B", starsCount = 1 }, Win("B", 1), Win("B", 2) + Win("C", 1)),
            new(new CompleteLevelTask { neededCount = N, levelName = "D", orLevelNameVariants = ["E"], starsCount = -1 },
                Win("E", 3), Win("F", 3)),
            new(new StartLevelTask { neededCount = N, levelName = "A" },
                On(new EpisodeStartedEvent("A", Mission, 0)), Swipe(1, "A", Mission)),
            new(new StartLevelTask { neededCount = N, levelName = "A" },
                Swipe(0, "A", Mission), On(new EpisodeStartedEvent("B", Mission, 0))),
            new(new StartAnyLevelTask { neededCount = N, type = Mission },
                On(new EpisodeStartedEvent("", Mission, 0)), Swipe(0, "", ArenaRush)),
            new(new StartAnyLevelTask { neededCount = N, type = ArenaRush },
                Swipe(0, "", ArenaRush), On(new EpisodeStartedEvent("", Mission, 0))),
            new(new EndMissionTask { neededCount = N, Grade = Rare }, On(new MissionPassedEvent(Rare)), On(new MissionPassedEvent(Epic))),
            new(new EndMissionTask { neededCount = N }, On(new MissionPassedEvent(Epic)), other),
            new(new PatrolClaimTask { neededCount = N }, Tram(PatrolType.Default, Coins), Tram(PatrolType.Quick, Coins)),
            new(new GetItemsFromPatrolTask { neededCount = N, res = (GameResource)Res(Coins) },
                Tram(PatrolType.Quick, Coins), Tram(0, Sandwich)),
            new(new GigaGrindDifficultyPassedTask { neededCount = N, Difficulty = 2 },
                On(new GigaGrindLevelPassedEvent(2)), On(new GigaGrindLevelPassedEvent(3))),
            new(new LoginTask { neededCount = N }, On<DayResetEvent>(), other),
            new(new AccountLevelUpTask { neededCount = N, RequiredLevel = 5 },
                On(new AccountLvlUpEvent(4, 5)), On(new AccountLvlUpEvent(3, 4))),
            new(new UpgradeAccountTreeTask { neededCount = N, column = UpgradeAccountTreeTask.Column.Right },
                On(new AccountProgressionTreeUpdatedEvent(TreeType.Second)), On(new AccountProgressionTreeUpdatedEvent(TreeType.First))),
            new(new UpgradeSkinTask { neededCount = N }, On<UpgradeSkinLevelMessage>(), other),
            new(new WatchAdTask { neededCount = N }, On<AdWatchEvent>(), other),
            new(new BuyForRealTask { neededCount = N }, On(new BuyForRealEvent("", 9.99f, 0)), other),
            new(new DonateTask { neededCount = N }, On(new BuyForRealEvent("", 1.25f, 0)), On(new BuyForRealEvent("", 0.25f, 9))),
            new(new BuyOrWatchAdForRestorableResourceTask { neededCount = N }, On<RestorableResourceAdOrBuy>(), other),
            new(new OpenAnyChestsTask { neededCount = N }, On(new ChestOpenedEvent("A")), other),
            new(new OpenChestsTask { neededCount = N, ChestName = "A" }, On(new ChestOpenedEvent("A")), On(new ChestOpenedEvent("B"))),
            new(new SpendOrEarnResourceTask { neededCount = N, res = [Res(Coins)] },
                () => Ledger.TrySpend(Coins, 1), () => Ledger.TrySpend(Energy, 1)),
            new(new UpgradeItemTask { neededCount = N },
                On(new ItemUpgradedEvent(true, new BaseInventoryData("Riveter_Wpn", default))), other),
            new(new AnyMergeItemTask { neededCount = N }, On(new ItemMergedEvent(Rare)), other),
            new(new MergeItemTask { neededCount = N, MergedGrade = Rare }, On(new ItemMergedEvent(Rare)), On(new ItemMergedEvent(Epic))),
            new(new HasItemsTask { neededCount = N, minGrade = Rare },
                () => Ledger.Add(Weapon, 1, Epic), () => Ledger.Add(Weapon, 3, Uncommon)),
            new(new EquipExtraItemsTask { neededCount = N, minGrade = Rare }, Pocket(Epic), Pocket(Uncommon)),
            new(new ActivateSynergiesTask { neededCount = N }, Pocket(Legendary, "RubberDuck_Extra"), equip),
            new(new CraftExtraItemTask { neededCount = N, MergedGrade = Rare }, Craft(Rare), Craft(Epic)),
            new(new DisassembleExtraItemTask { neededCount = N }, On(new ExtraItemDisassembledEvent([Reward(Weapon)], [])), other),
            new(new UpgradeExtraItemSlotsTask { neededCount = N }, On<ExtraItemSlotUpgraded>(), other),
        ];
    }

    [Fact]
    public void Every_kind_counts_its_own_event_completes_once_and_then_stops()
    {
        var cases = Cases();
        // Finds the concrete task classes in the assembly by reflection and takes away those that
        // have a case. What is left over is named in the failure.
        Assert.Empty(typeof(TaskBase).Assembly.GetTypes().Where(kind => kind.IsSubclassOf(typeof(TaskBase)) && !kind.IsAbstract)
            .Except(cases.Select(row => row.Task.GetType())));
        foreach (var (task, counts, doesNot) in cases)
        {
            int stored = 0, completions = 0;
            // The wrapper keeps no number itself: it reads and writes `stored` through the two
            // lambdas. It is disposed at the end of each round, so it does not hear the events of
            // the next case.
            using var wrapper = Factory.Create(
                task, () => stored, count => stored = count, () => completions++, fireEventOnComplete: false);
            // The type's name stands on both sides only to show in the message which task failed.
            // `CountOf` is compared and not `stored`, as what a task stores need not be the count
            // it shows.
            void Expect(int count, int completed) =>
                Assert.Equal((task.GetType().Name, count, completed), (task.GetType().Name, task.CountOf(stored), completions));

            // A login task has counted the present day as soon as it is wrapped, so it starts at 1
            // and a call here would bring it to 2 too early.
            if (task is not LoginTask) counts();        // that has counted today
            doesNot();
            Expect(1, 0);
            counts();
            Expect(2, 1);
            // A third time, past the target: neither the count nor the number of completions may
            // move.
            counts();
            Expect(2, 1);
        }
    }

    /// <summary>
    /// With target 100, 40 + 60 lands on it and completes. The 5 after that is dropped, or added to
    /// make 105 if tracking goes on, without completing again. 60 + 60 jumps from 60 to 120 and
    /// never stands at 100, so nothing is reported, and a target of -1 is never met.
    /// </summary>
    [Theory]
    [InlineData(100, false, new[] { 40, 60, 5 }, 100, 1)]
    [InlineData(100, true, new[] { 40, 60, 5 }, 105, 1)]
    [InlineData(100, false, new[] { 60, 60 }, 120, 0)]      // its owner sees that it is done all the same
    [InlineData(-1, false, new[] { 60, 60 }, 120, 0)]
    public void A_count_completes_where_it_lands_on_its_target(int target, bool keepsTracking, int[] amounts, int count, int completions)
    {
        int stored = 0;
        // Listens before the wrapper exists. The completion callback is null here, so the event is
        // the only sign of a completion.
        var heard = Record<QuestOrAchievementCompletedEvent>();
        var task = new SpendOrEarnResourceTask
        {
            type = SpendOrEarnResourceTask.Type.Earn,
            res = [Res(Sandwich)],
            neededCount = target,
            keepTrackingProgressAfterCompletion = keepsTracking,
        };
        using var wrapper = Factory.Create(task, () => stored, now => stored = now, null, fireEventOnComplete: true);
        foreach (int amount in amounts) Ledger.Add(Sandwich, amount);
        Assert.Equal((count, completions), (stored, heard.Count));
    }

    [Fact]
    public void Putting_an_item_on_and_off_does_not_make_more_of_it()
    {
        int stored = 0;
        // The target of 3 is out of reach with one weapon, so the wrapper goes on following the
        // count to the end of the test.
        using var wrapper = Factory.Create(
            new HasItemsTask { neededCount = 3, minGrade = Rare }, () => stored, now => stored = now, null, false);
        var item = Ledger.Add(Weapon, 1, Rare);
        for (int i = 0; i < 3; i++)
        {
            // Equipping and taking off move the item about, and three rounds must still leave it
            // counted once. Removing it for good brings the count back to 0, so this task can also
            // go down.
            Game.Get<EquipmentModule>().Equip(EquipType.MainWeapon, item);
            Game.Get<EquipmentModule>().UnEquip(EquipType.MainWeapon);
        }
        Assert.Equal(1, stored);
        Ledger.RemoveUnStackable(item);
        Assert.Equal(0, stored);
    }
}
