/*
 * Brings saved texts and items of earlier versions up to date and checks what became of them. Most
 * checks stand in the table cases, where a text is paired with a condition; Case joins the two by
 * running the text through StatesMigrator and StatesSerializer before the condition is asked. The
 * other tests cover the chain of migrations, the map from retired ids to new ones, and saved rolls
 * of rewards. They work on the states of one running game, which some migrations also write to.
 */
using Tests.Game.Boosters;

namespace Tests.Game.Core;

public sealed class MigrationTests : IDisposable
{
    /// <summary>A saved text of an earlier version, and what must have become of it.</summary>
    sealed record Old(Func<TestGame, string> Text, Func<TestGame, string, bool> Holds);

    /// <summary>
    /// A JSON member without braces, to be set into the texts below.
    /// </summary>
    const string AnId = "\"Guid\":\"4db34777-fb66-4c48-b7c6-7d628ad444af\"";

    /// <summary>
    /// In a string with three dollar signs, four opening braces are one brace of the JSON and three
    /// that begin the inserted value; with two signs a space keeps them apart. Some conditions look
    /// beyond the state itself: a gadget's level must turn up in SlotsUpgradeState, and the
    /// winter's start in SeasonEventState. In the case of skipped levels E01_L3 gets a 1 because
    /// the text has a level of the next episode, while E02_L2, after the last one noted, gets
    /// nothing.
    /// </summary>
    static readonly Cases<Old> cases = new()
    {
        ["a worn gadget's level goes to its slot"] = Case<EquipmentModuleState>(
            $$$"""{"equippedItems":{"Hat":null,"Gadget2":{{{{AnId}}},"ItemData":"""
            + """{"$type":"Gone, Gone","DefId":"OvenGlove_Gad","Lvl":4,"Grade":1} } } }""",
            (game, state) => state.equippedItems.Single() is (EquipType.ArmorGadget, { ItemData.Grade: Grade.Uncommon })
                && SlotOf(game) == 4),
        ["an unworn gadget's level goes to its slot"] = Case<GameResourcesState>(
            $$$"""{"ResourcesData":{"Coins_Res":7},"UnStackableResourcesData":[null,{{{{AnId}}},"ItemData":"""
            + """{"DefId":"OvenGlove_Gad","Lvl":3,"Grade":0} }]}""",
            (game, state) => state is { UnStackableResourcesData.Count: 1 } && state.ResourcesData["Coins_Res"] == 7 && SlotOf(game) == 3),
        ["an item without data goes alone"] = Case<GameResourcesState>(
            $$"""{"Version":1,"ResourcesData":{"Coins_Res":7},"UnStackableResourcesData":[{ {{AnId}},"ItemData":null}]}""",
            (_, state) => state.UnStackableResourcesData is [] && state.ResourcesData["Coins_Res"] == 7),
        ["a worn item without data leaves its slot empty"] = Case<EquipmentModuleState>(
            $$"""{"Version":1,"equippedItems":{"MainWeapon":{ {{AnId}},"ItemData":null} } }""",
            (_, state) => state.equippedItems.Single() is (EquipType.MainWeapon, null)),
        ["a worn item without data goes from a save without slot levels"] = Case<EquipmentModuleState>(
            $$"""{"equippedItems":{"MainWeapon":{ {{AnId}} } } }""", (_, state) => state.equippedItems.Count == 0),
        ["skipped levels count as won"] = Case<LevelPassStatisticState>("""{"Data":{"E01_L1":5,"E02_L1":1}}""",
            (_, state) => state.Data["E01_L1"] == 5 && state.Data["E01_L3"] == 1 && !state.Data.ContainsKey("E02_L2")),
        ["the board remembers the present place"] = Case<SupplyRunLeaderboardState>(
            """{"leaderboard":{"leaderboardPoints":5,"unseenLeaderboardPoints":2,"leaderboardBotDataList":"""
            + """[{"leaderboardPoints":5},{"leaderboardPoints":1}]}}""",
            (_, state) => state.leaderboard is { lastPlayerPlace: 2, unseenLeaderboardPoints: 0 }),
        ["the boss shop begins anew"] = Case<BossShopState>("""{"slots":{"a":{"$type":"Gone, Gone"}}}""", (_, state) => state.Version == 1),
        ["the drones' count gets its limit"] = Case<DroneState>("""{"killCount":99999}""", (_, state) => state.killCount == 1000),
        ["a season's levels stay open though they are wider now"] = Case<QuestBattlePassState>(
            """{"indexOfCurrentBP":0,"points":1499,"progress":{"9":{"isLevelUnlocked":true} } }""",
            (game, state) => Steps(game) is var steps && state.points >= steps[8].pointsToUnlock && state.points < steps[9].pointsToUnlock),
        ["the running event gets its place in the schedule"] = Case<TemporaryEventsState>(
            game =>
                $$"""{"startEvent":"2026-03-04T00:00:00Z","currentEventId":"{{Schedule(game).ScheduleDays[1].TemporaryEventConfig.Id}}"}""",
            (_, state) => state.temporaryEvents is [{ eventIndex: 1, startSchedulePeriodTime.Time.Day: 1 }]),
        ["the tub keeps only its ducks"] = Case<SeaBattleState>("""{"presetNumber":2,"resourceCount":5}""",
            (_, state) => state is { presetNumber: -1, resourceCount: 5 }),
        ["the winter hands its start to the season"] = Case<ChristmasState>(
            """{"wasStartWindowShown":true,"startTime":"2025-12-03T10:00:00Z"}""",
            (game, state) => state.wasStartWindowShown
                && game.Get<SeasonEventState>() is { startTime.Time.Day: 3, schedulePassedCount: 0 }),
    };

    /// <summary>
    /// xUnit makes a new instance for each case, so a slot level written by one migration is not
    /// seen by the next case.
    /// </summary>
    readonly TestGame game = new();

    /// <summary>
    /// The theory gets only the names, and each run looks its case up in the table again.
    /// </summary>
    public static TheoryData<string> Names => cases.Names;

    public void Dispose() => game.Dispose();

    [Theory, MemberData(nameof(Names))]
    public void An_old_text_is_brought_up_to_date(string name) => Assert.True(cases[name].Holds(game, cases[name].Text(game)));

    /// <summary>Otherwise a migration would never run, or it would run again at each start.</summary>
    [Fact]
    public void Each_version_of_a_state_has_one_migration_to_the_next() => Assert.All(
        game.Get<IReadOnlyList<IMigration>>().GroupBy(migration => migration.StateType),
        state => Assert.Equal(
            Enumerable.Range(0, StatesMigrator.CurrentVersionOf(state.Key)).Select(version => (version, version + 1)),
            state.Select(migration => (migration.FromVersion, migration.ToVersion)).Order()));

    [Fact]
    public void Retired_ids_follow_the_map_and_retired_gadgets_are_made_up_for_once()
    {
        var ledger = game.Get<GameResourcesState>();
        var loadout = game.Get<EquipmentModuleState>();
        var definitions = game.Get<DefinitionsProvider>();
        // Holds a chain, from Pennies over Shillings to Coins_Res, which must be followed to its
        // end, and a circle of Hen and Egg, which has no end and must be given up instead of
        // followed for ever.
        ItemsMigrationMap map = new()
        {
            data =
            [
                new() { before = "Pennies", after = "Shillings", stackableMultiplier = 0.5f },
                new() { before = "Shillings", after = "Coins_Res" },
                new() { before = "Hammer", after = "HotSauce_Wpn" },
                new() { before = "Hen", after = "Egg" }, new() { before = "Egg", after = "Hen" },
            ],
        };
        ResourceRewardData Some(string id) => new(definitions.Get<GameResourceBase>(id), 1);
        // Each retired Monocle of this grade brings a crystal, while the sandwich of MailRewards
        // comes once for the whole letter.
        GadgetsMigrationConfig retired = new()
        {
            ItemIds = ["Monocle"],
            MigrationData = [new() { ItemGrade = Grade.Rare, ItemsToReceive = [Some("Crystals_Res")] }],
            MailRewards = [Some("Sandwich_Res")],
            LocalMailItemTemplate = game.Get<GadgetsMigrationConfig>().LocalMailItemTemplate,
        };
        ledger.ResourcesData["Coins_Res"] = 10;
        ledger.ResourcesData["Pennies"] = 3;
        ledger.ResourcesData["Hen"] = 1;
        loadout.equippedItems[EquipType.MainWeapon] = Item("Hammer");
        // One Monocle is worn and another lies in the pack, so both places have to be searched.
        loadout.equippedItems[EquipType.AttackGadget] = Item("Monocle");
        ledger.UnStackableResourcesData = [Item("Monocle"), Item("Egg")];

        var saves = game.Get<SavesManager>();
        var log = game.Host.Loop.Log;
        var mailbox = game.Get<LocalMailModule>();
        var migrator = new ItemsMigratorModule(
            ledger, loadout, definitions, map, new(ledger, loadout, mailbox, retired, saves, log), saves, log);
        game.Tester.Do(migrator.Start);
        // The second start must find nothing left to do. Otherwise there would be a second letter
        // or more coins.
        game.Tester.Do(migrator.Start);

        // Three Pennies at 0.5 are 1.5 Shillings, of which one whole coin joins the ten: 11. The
        // old entry has to go, or it would be paid again at the next start.
        Assert.Equal((11, false), (ledger.ResourcesData["Coins_Res"], ledger.ResourcesData.ContainsKey("Pennies")));
        // The worn Hammer ends up here under its new id, and its slot is left empty. The Egg is
        // gone from the pack.
        Assert.Equal("HotSauce_Wpn", Assert.Single(ledger.UnStackableResourcesData).ItemData.DefId);
        Assert.All(loadout.equippedItems.Values, Assert.Null);
        // Two crystals for two gadgets and one sandwich, together in a single letter.
        Assert.Equal(["Crystals_Res", "Crystals_Res", "Sandwich_Res"],
            Assert.Single(mailbox.GetLocalMails()).Items!.Select(line => line.id));
        Assert.Equal(2, game.TakeFaults().Length);          // the hen and the egg

        static UnStackableGameResourceItem Item(string id) => new(Guid.NewGuid(), new BaseInventoryData(id, Grade.Rare));
    }

    [Fact]
    public void A_saved_roll_of_something_retired_follows_the_map_or_goes()
    {
        var state = game.Get<StatesSerializer>().Deserialize<RewardSaveState>("""
            {"savedRewards":{"Shelf/0/0":[
                {"resourceDefId":"Pennies","grade":0,"resCount":3},
                {"resourceDefId":"Hen","grade":0,"resCount":1},
                {"resourceDefId":"Crystals_Res","grade":0,"resCount":2}]}}
            """);
        ItemsMigrationMap map = new()
        {
            data = [new() { before = "Pennies", after = "Coins_Res" }, new() { before = "Hen", after = "Egg" }],
        };
        // Clears the mark of change, so that IsChanged at the end can only come from Start.
        // Without that mark the corrected rolls might not be saved.
        state.AcceptChanges();

        IStart rolls = new RewardSaveModule(state, game.Get<DefinitionsProvider>(), game.Get<RewardsApplier>(), map, game.Host.Loop.Log);
        rolls.Start();

        // The Pennies keep their count under the new id, since this map has no multiplier. The
        // Hen's roll goes, because the map leads only to Egg. The crystals, which the map does not
        // name, stay as they were.
        Assert.Equal([("Coins_Res", 3), ("Crystals_Res", 2)],
            state.savedRewards["Shelf/0/0"].Select(roll => (roll.resourceDefId, roll.resCount)));
        Assert.True(state.IsChanged);
    }

    /// <summary>
    /// For texts that do not depend on the game's configs; the other form builds its text from the
    /// running game.
    /// </summary>
    static Old Case<T>(string text, Func<TestGame, T, bool> holds) => Case(_ => text, holds);

    /// <summary>
    /// The text is migrated and read before holds is called, so a condition that looks into other
    /// states of the game sees what the migration wrote there.
    /// </summary>
    static Old Case<T>(Func<TestGame, string> text, Func<TestGame, T, bool> holds) => new(text, (game, old) =>
        holds(game, game.Get<StatesSerializer>().Deserialize<T>(game.Get<StatesMigrator>().ProcessMigration<T>(old))));

    static int SlotOf(TestGame game) => game.Get<SlotsUpgradeState>().levelsBySlot[EquipType.ArmorGadget];
    /// <summary>
    /// Index 0 agrees with indexOfCurrentBP in the text of the season's case. The bounds are read
    /// from the config, so the case holds when the steps are changed.
    /// </summary>
    static IReadOnlyList<QuestBattlePassStep> Steps(TestGame game) => game.Get<QuestBattlePassConfigSet>().configs[0].steps;
    /// <summary>
    /// The case takes the event of the second day entry from here, which is why it expects
    /// eventIndex 1.
    /// </summary>
    static Data.TemporaryEvents.TemporarySchedule Schedule(TestGame game) =>
        game.Get<Data.TemporaryEvents.GlobalTemporaryEventConfig>().TemporarySchedules[0];
}
