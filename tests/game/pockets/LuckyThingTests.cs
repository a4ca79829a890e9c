/*
 * Tests the things worn in pockets: the steps that open pockets to better grades, random
 * properties, sets, crafting, taking apart and the scrapbook. The tests put things into a TestGame
 * with Give or Pocket, call a module and compare its answer with the counts and states that
 * remain. Where an effect matters in a fight, they load a BattleScene first. Properties are kept
 * by the Guid of a thing, so the tests hold on to the returned items.
 */
using Moments;
using static Data.GameResources.Grade;

namespace Tests.Game.Pockets;

public class LuckyThingTests
{
    const string Duck = "RubberDuck_Extra", Clock = "AlarmClock_Extra", Keys = "SpareKey_Res", Fluff = "Fluff_Res";

    static ExtraItemObject Kind(TestGame game, string id) => game.Get<DefinitionsProvider>().Get<ExtraItemObject>(id);
    /// <summary>
    /// Turns an item into a reward of one that carries the same Guid, so that taking apart can tell
    /// this very thing from others of its kind.
    /// </summary>
    static ResourceRewardData Cell(TestGame game, UnStackableGameResourceItem item) =>
        new(Kind(game, item.ItemData.DefId), 1, item.Guid, item.ItemData.Grade);

    [Fact]
    public void Keys_are_swallowed_whole_pay_one_step_at_a_time_and_stay_with_the_player_after_the_last()
    {
        using var game = new TestGame();
        var steps = game.Get<ExtraItemModule>();
        var resources = game.Get<GameResourcesModule>();
        Assert.True(steps.CanEquipToSlot(EquipType.ExtraItem2, Rare));
        Assert.False(steps.CanEquipToSlot(EquipType.ExtraItem3, Common));
        Assert.False(steps.CanEquipToAnySlots(Epic));
        Assert.False(steps.TryUpgradeSlots());

        // The step costs 10 of the 35 Keys. The other 25 leave the resources as well and are held
        // as payment towards the next step.
        resources.Add(Keys, 35);
        Assert.True(steps.TryUpgradeSlots());
        Assert.Equal((0, 1, 25), (resources.Count(Keys), steps.GetUpgradeStepCount(), steps.GetCurrentStepResourceSpendCount()));
        Assert.True(steps.CanEquipToSlot(EquipType.ExtraItem3, Rare));

        // A count far past the last step must still read as the last, and from then on Keys are no
        // longer swallowed.
        game.Get<ExtraItemState>().upgradeStepCount = 99;
        resources.Add(Keys, 7);
        Assert.Equal((7, true, false), (resources.Count(Keys), steps.IsMaxStep, steps.TryUpgradeSlots()));
        Assert.Equal((true, 5), (steps.CanEquipToSlot(EquipType.ExtraItem1, Mythic), steps.GetNeededLvl(Epic)));
    }

    [Fact]
    public void Properties_of_one_tag_do_the_same()
    {
        using var game = new TestGame();
        // The booster ids are joined into one text, so properties of one tag must agree in the ids
        // and also in their order.
        Assert.All(game.Get<DefinitionsProvider>().GetAllOf<RandomProperty>().GroupBy(property => property.PropertyTag),
            same => Assert.Single(same.Select(property => string.Join(", ", property.Boosters.Select(booster => booster.Id))).Distinct()));
    }

    /// <summary>
    /// A Mythic Duck gets three properties: the first is the same in each draw, the other two vary.
    /// Comparing with the full lists demands that each stack count from 1 to 3 and each index from
    /// 1 to 6 turns up, and nothing beyond; 400 random picks make a missing value very unlikely.
    /// </summary>
    [Fact]
    public void A_draw_begins_with_the_guaranteed_property_and_stays_below_the_bound()
    {
        using var game = new TestGame();
        var draws = Enumerable.Range(0, 200)
            .Select(_ => game.Get<ExtraItemsRandomStatsModule>().GenerateProperties(Mythic, Kind(game, Duck))).ToArray();

        Assert.All(draws, drawn => Assert.Equal((3, new PropertyData(0, 14)), (drawn.Count, drawn[0])));
        Assert.Equal([1, 2, 3], draws.SelectMany(drawn => drawn.Skip(1)).Select(data => data.StackCount).Distinct().Order());
        Assert.Equal([1, 2, 3, 4, 5, 6], draws.SelectMany(drawn => drawn.Skip(1)).Select(data => data.PropertyIndex).Distinct().Order());
    }

    [Fact]
    public void Properties_outlast_wearing_and_a_restart_and_are_forgotten_with_their_thing()
    {
        var first = new TestGame();
        var gone = first.Host.Scenes.Scope.Give(Clock, Mythic, count: 5);
        var kept = first.Host.Scenes.Scope.Pocket(1, Duck, Mythic);
        // Takes the game as an argument so that the same Guid can be read before and after the
        // restart.
        string[] Read(TestGame game) =>
            [.. game.Get<ExtraItemsRandomStatsModule>()
                .GetPropertyData(kept.Guid, Mythic, Kind(game, Duck)).Select(own => $"{own.Property.Id} {own.Stacks}")];
        string[] seen = Read(first);
        first.Get<GameResourcesModule>().RemoveUnStackable(gone);

        using var game = first.Restart();

        Assert.Equal(seen, Read(game));
        Assert.DoesNotContain(gone.Guid, game.Get<ExtraItemsRandomStatsState>().Data.Keys);
    }

    /// <summary>
    /// One Duck makes no set, the three worn things do. The shares add up to 8 percent, which turns
    /// 1000 health into 1080, and the preview and the fight must agree. The might instead
    /// multiplies two factors and drops the fraction.
    /// </summary>
    [Fact]
    public void A_set_counts_once_for_each_worn_thing_in_the_window_in_the_fight_and_in_the_might()
    {
        using var game = new TestGame();
        var account = game.Host.Scenes.Scope;
        int plain = game.Get<MightModule>().GetCurrentMight().defaultMight;
        account.Pocket(1, Duck);
        Assert.Equal(0, game.Get<ExtraItemSetsModule>().GetActiveSetCount());
        account.Pocket(2, Duck, Uncommon);
        account.Pocket(3, Clock);

        using (var preview = new HeroPreview(account)) Assert.Equal(1080, preview.MaxHealth);     // 2 + 3 of their own, 3 x 1 of the set
        Assert.Equal((int)(plain * 1.024 * 1.01), game.Get<MightModule>().GetCurrentMight().defaultMight);
        game.Tester.Do(() => game.Get<SceneLoader>().LoadScene(new Levels.BattleScene()));
        game.Tester.WaitForScene();
        Assert.Equal(1080, (int)game.Get<Player>().Health!.MaxValue);
    }

    /// <summary>
    /// Six small additions to the maximum could leave current health behind it through rounding.
    /// Both are compared as whole numbers, so a tiny difference within the same whole number
    /// passes.
    /// </summary>
    [Fact]
    public void Many_small_shares_of_health_leave_the_hero_unhurt()
    {
        using var game = new TestGame();
        game.Host.Scenes.Scope.DressForDay(6);
        for (int pocket = 1; pocket <= 6; pocket++) game.Host.Scenes.Scope.Pocket(pocket, Duck, Rare);
        game.Tester.Do(() => game.Get<SceneLoader>().LoadScene(new Levels.BattleScene()));
        game.Tester.WaitForScene();
        var health = game.Get<Player>().Health!;
        Assert.Equal((int)health.MaxValue, (int)health.CurrentValue);
    }

    [Fact]
    public void The_buttons_set_pays_its_coins_for_each_full_pocket()
    {
        using var game = new TestGame();
        game.Host.Scenes.Scope.Pocket(1, "SpareButton_Extra", Rare);
        game.Host.Scenes.Scope.Pocket(2, Duck);
        // Counted after dressing and before the battle, so the 10 Coins are what the fight brings:
        // 5 for each of two full pockets.
        int before = game.Get<GameResourcesModule>().Count("Coins_Res");

        game.Tester.Do(() => game.Get<SceneLoader>().LoadScene(new Levels.BattleScene()));
        game.Tester.WaitForScene();
        game.Tester.Wait(5);

        Assert.Equal(before + 10, game.Get<GameResourcesModule>().Count("Coins_Res"));
    }

    [Fact]
    public void Rating_another_player_stores_nothing()
    {
        using var game = new TestGame();
        var theirs = new EquipmentModuleState();
        // This Duck is made with New and not given to the account, so its might has to be worked
        // out without leaving an entry in the player's own state.
        theirs.equippedItems[EquipType.ExtraItem1] = UnStackableGameResourceItem.New(Kind(game, Duck), Mythic);

        var might = game.Get<MightModule>().GetCurrentMight(new(theirs, Others: []));

        Assert.True(might.defaultMight > might.baseMight);
        Assert.Empty(game.Get<ExtraItemsRandomStatsState>().Data);
    }

    [Fact]
    public void What_is_starred_worn_named_twice_or_not_owned_pays_nothing()
    {
        using var game = new TestGame();
        var account = game.Host.Scenes.Scope;
        var equipment = game.Get<EquipmentModule>();
        var spare = account.Give(Duck, Rare);
        var starred = account.Give(Duck, Epic);
        var worn = account.Pocket(1, Duck, Epic);
        var stranger = UnStackableGameResourceItem.New(Kind(game, Duck), Mythic);
        equipment.AddToStarred(starred.Guid);

        // Five cells go in and one thing pays, 5 Fluff for a Rare one: spare counts once though
        // named twice, starred and worn are protected, and stranger is not in the account.
        var cells = new[] { spare, spare, starred, worn, stranger }.Select(item => Cell(game, item));
        game.Get<ExtraItemDisassembleMergeManager>().Disassemble(cells, silence: true);

        Assert.Equal(5, game.Get<GameResourcesModule>().Count(Fluff));
        Assert.Equal([null, starred, worn], new[] { spare, starred, worn }.Select(item => equipment.Find(item.Guid)));
    }

    /// <summary>
    /// A Rare thing costs 20, so three need 60: 65 leaves 5, while 59 buys nothing at all rather
    /// than two. Zero and a negative number must make nothing and leave the Fluff as it was.
    /// </summary>
    [Theory]
    [InlineData(65, 3, 3)]
    [InlineData(59, 3, 0)]
    [InlineData(65, 0, 0)]
    [InlineData(65, -1, 0)]
    public void Crafting_takes_the_whole_price_or_nothing(int fluff, int asked, int made)
    {
        using var game = new TestGame();
        var resources = game.Get<GameResourcesModule>();
        resources.Add(Fluff, fluff);

        game.Get<ExtraItemDisassembleMergeManager>().TryCraftExtraItems(Rare, asked, out var crafted, silence: true);

        Assert.Equal((fluff - 20 * made, made), (resources.Count(Fluff), resources.GetAllUnStackableOf<ExtraItemObject>().Count()));
        // The returned rewards must carry the Guids of things that are really stored, in the grade
        // asked for.
        Assert.Equal(made, crafted.Count(reward => resources.TryGetByGuid(reward.Guid, out var item) && item.ItemData.Grade == Rare));
    }

    [Fact]
    public void Lucky_things_that_come_together_enter_the_scrapbook_at_once()
    {
        using var game = new TestGame();
        var archive = game.Get<ExtraItemArchiveModule>();
        game.Host.Scenes.Scope.Give(Duck, Epic, count: 2);
        Assert.Single(archive.GetExtraItemObjectsForArchive(), archive.CanGetReward);
    }

    [Fact]
    public void An_entry_of_the_scrapbook_pays_once_also_when_the_thing_is_gone_or_comes_again()
    {
        using var game = new TestGame();
        var archive = game.Get<ExtraItemArchiveModule>();
        var resources = game.Get<GameResourcesModule>();
        int before = resources.Count("Crystals_Res");
        Assert.False(archive.ShouldShowPoi());
        // Given and removed at once: the giving opens the entry, and it stays claimable without
        // the thing.
        resources.RemoveUnStackable(game.Host.Scenes.Scope.Give(Clock, Epic));
        Assert.True(archive.ShouldShowPoi());

        var entry = Assert.Single(archive.GetExtraItemObjectsForArchive(), archive.CanGetReward);
        game.Tester.Do(() => archive.TryClaimReward(entry));
        game.Host.Scenes.Scope.Give(Clock, Epic);

        Assert.Equal((Clock, Epic), (entry.extraItemObject.Id, entry.grade));
        // The tuple is worked out from left to right, so the second claim is tried before the mark
        // and the Crystals are read; 15 means one payment.
        Assert.Equal(
            (false, false, 15), (archive.TryClaimReward(entry), archive.ShouldShowPoi(), resources.Count("Crystals_Res") - before));
    }
}
