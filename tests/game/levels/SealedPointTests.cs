/*
 * Follows purchases from the hero's approach to what they open, hide or enable. The objects refer
 * to one another by name: a door lists the things to show and hide, and a stage may wait for the
 * door's own name. Most of the work is therefore setting up things with matching names, then
 * standing near the seller and tapping its prompt or window. Coins are granted in the exact amount
 * of the toll, so a remaining count of 0 shows that the price was taken once.
 */
namespace Tests.Game.Stages;

/// <summary>What is sold in a level, and what follows the locks there.</summary>
public sealed class SealedPointTests : IDisposable
{
    readonly Stage stage = new();

    GameResourcesModule Resources => stage.Get<GameResourcesModule>();
    PriceData Toll => new(stage.Def<GameResourceBase>("Coins_Res"), 100);

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_side_room_counts_its_loot_opens_for_its_price_and_starts_the_wave_of_its_name()
    {
        stage.Play(stage.Battle(new LevelStageData
        {
            ConditionType = WaveStartConditionType.ByTriggerInvoker, ConditionValue = "door", WaveData = Stage.Wave(2),
        }));
        Assert.Contains("a wave waits for \"door\"", stage.TakeFault());         // the door is made only below
        var room = stage.Thing("room", active: false);
        var wall = stage.Thing("wall");
        // The pick-ups are placed inside a room that is still inactive. The prompt must show their
        // worth, 15, all the same, so the loot has to be counted before the room opens.
        foreach (string kind in new[] { "Coin_Pick", "Penny10_Pick" })
            room.Add(new Body { Position = new(0, 0, -8) }).Add(new PlacedPickUp { pickUp = stage.Def<GameResourceObjectData>(kind) });
        var door = stage.Put(new OpenByBuyEnterWithPrompt
        {
            priceData = Toll, openWhenBuy = ["room"], hideWhenBuy = ["wall"], textFormat = "sealed_count",
        }, 0, 0, "door");
        stage.Stand(0, 1, 0.5f);
        stage.Tester.Find<Text>(text => text.Value == "15" && text.FindUp<LocalizedTextPrompt>() != null);

        // The first tap comes without coins and must change nothing. The same tap is repeated once
        // 100 coins are there.
        stage.Tester.Tap(stage.Tester.Find<PurchasePrompt>());
        Assert.True(wall.Active && !room.Active);

        stage.Tester.Do(() => Resources.Add("Coins_Res", 100));
        stage.Tester.Wait();
        stage.Tester.Tap(stage.Tester.Find<PurchasePrompt>());
        Assert.Equal((true, false, false, 0), (room.Active, wall.Active, door.Enabled, Resources.Count("Coins_Res")));
        // The wave waits for a trigger named "door", which is the name given to the purchase point
        // in Put. Its capacity of 2 makes two enemies of strength 1.
        stage.Tester.WaitUntil(() => stage.Enemies.EnemiesCount == 2);
        // ActiveInTree also depends on the parents, so both pick-ups count because their room has
        // become active.
        Assert.Equal(2, stage.Get<Node>().FindAll<GameResourceObject>().Count(pickUp => pickUp.ActiveInTree));
    }

    [Fact]
    public void A_gate_that_asks_first_opens_after_the_window_has_taken_the_price()
    {
        var way = stage.Thing("way", active: false);
        stage.Tester.Do(() => Resources.Add("Coins_Res", 100));
        var gate = stage.Put(new OpenByBuyEnter
        {
            title = "GoldSafe_title", descText = "GoldSafe_desc", icon = "key", priceData = Toll, openWhenBuy = ["way"],
        }, 0, 0);
        stage.Stand(0, 1, 0.5f);
        // Standing at the gate opens a window, and the tap goes to its button. Afterwards the
        // whole node of the gate is inactive, whereas the door with a prompt in the test above has
        // its component disabled.
        stage.Tester.Tap("Unlock");
        Assert.Equal((true, false, 0), (way.Active, gate.Node.Active, Resources.Count("Coins_Res")));
    }

    [Fact]
    public void A_switch_follows_a_purchase_at_once()
    {
        var before = stage.Thing("before");
        var after = stage.Thing("after");
        var spinner = stage.Put(new Rotate(), 0, 0, "spinner");
        var item = stage.Def<BuyableLocksDefs>("Deckchairs_Buy");
        // The lists hold names: two of objects to show or hide and one of an object whose
        // component is to be switched. All three start active, so the state before the purchase
        // already proves that the lock applies a false condition too.
        stage.Put(new LockByCondition
        {
            conditions = [new ByBoughtLockCondition { item = item }],
            hideWhenTrueOpenWhenFalseGo = ["before"],
            hideWhenFalseOpenWhenTrueGo = ["after"],
            disableWhenFalseEnableWhenTrueComponents = ["spinner"],
        }, 0, 0);
        stage.Tester.Wait(0.1f);
        Assert.Equal((true, false, false), (before.Active, after.Active, spinner.Enabled));

        stage.Tester.Do(() =>
        {
            Resources.Add("Crystals_Res", 100);
            stage.Get<BoughtLocksModule>().Buy(item.Id);
        });
        // No Wait stands between the purchase and this check, since the lock must react to the
        // purchase itself and not to a later look at it.
        Assert.Equal((false, true, true), (before.Active, after.Active, spinner.Enabled));
    }
}
