/*
 * Drives the inventory windows as a player would, with taps, Back and the Enter key, and checks
 * which windows are open, what they say and what happened to the items. Each test gets its own
 * game with the slots already opened by the constructor. Changes go through Tester.Do or straight
 * to the modules, and Tester.Wait then lets the windows catch up before anything is looked up or
 * tapped. Pick and Texts are the shared ways to choose a cell and to read a window.
 */
using Moments;

namespace Tests.Game.Inventory;

public sealed class GearWindowTests : IDisposable
{
    readonly TestGame game = new();

    public GearWindowTests() => Account.OpenSlots();

    Scope Account => game.Host.Scenes.Scope;
    Tester Tester => game.Tester;
    UiWindowsManager Windows => game.Get<UiWindowsManager>();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A Rare item needs two partners. The first glove picked is the one to be raised, and the
    /// riveter does not fit it. Once gloves[1] is taken back only one partner is left, so the first
    /// tap on Merge does nothing. With gloves[3] added, gloves[0] becomes Epic, gloves[1] stays
    /// Rare and the other two are used up.
    /// </summary>
    [Fact]
    public void The_bench_merges_only_a_full_selection_and_a_partner_can_be_taken_back()
    {
        Guid[] gloves = [.. Enumerable.Range(0, 4).Select(_ => Account.Give("OvenGlove_Gad", Grade.Rare).Guid)];
        var riveter = game.Get<EquipmentModule>()[EquipType.MainWeapon]!.Guid;
        Tester.Wait();
        Tester.OpenGlueBench();
        foreach (var guid in new[] { gloves[0], riveter, gloves[1], gloves[2] }) Pick(guid);
        Tester.Tap(Tester.Find<MergeSlot>(slot => slot.ItemData?.Guid == gloves[1]));
        Tester.Tap("Merge");
        Assert.False(Windows.IsActive<SuccessMergeWindow>());

        Pick(gloves[3]);
        Tester.Do(() => game.Get<GameResourcesModule>().Add("Energy_Res", 1));      // a refill in between must not clear the bench
        Tester.Tap("Merge");
        Assert.True(Windows.IsActive<SuccessMergeWindow>());
        Assert.Equal([Grade.Epic, Grade.Rare, null, null], gloves.Select(guid => game.Get<EquipmentModule>().Find(guid)?.ItemData.Grade));
    }

    [Fact]
    public void A_merge_that_has_become_impossible_says_why()
    {
        var first = Account.Give("TeaFlask_Gad").Guid;
        var second = Account.Give("TeaFlask_Gad").Guid;
        Tester.Do(() => Windows.Show<MergeWindow>());
        Tester.Wait();
        Pick(first);
        Pick(second);
        // The partner disappears behind the window's back, after it was picked, so the refusal can
        // only come from the check made at the tap.
        game.Get<GameResourcesModule>().Remove(second);
        Tester.Tap("Merge");
        Assert.Contains(game.Get<ILocalizationManager>().Localize("MergeRefusal_Vanished"), Texts(Tester.Find<TemporaryPopupWindow>()));
    }

    [Fact]
    public void A_weapon_at_its_cap_shows_nothing_of_the_one_before()
    {
        // Level 5 is the cap of a Common weapon but not of an Epic one, so only the Epic tooltip
        // has a next level to show. It comes first, to catch lines that stay behind when the
        // tooltip is shown again.
        Account.RaiseSlots(5);
        Assert.Contains(Figures(Grade.Epic), text => text.StartsWith('»'));
        Assert.DoesNotContain(Figures(Grade.Common), text => text.StartsWith('»'));

        string[] Figures(Grade grade)
        {
            Tester.Do(() => Windows.ShowItemTooltip(game.Get<DefinitionsProvider>().Get<InventoryItemConfigBase>("Riveter_Wpn"), grade));
            Tester.Wait();
            // Texts is lazy, so the lines must be copied before Back closes the window.
            string[] shown = [.. Texts(Tester.Find<WeaponTooltipWindow>())];
            Tester.Back();
            return shown;
        }
    }

    [Fact]
    public void Enter_puts_an_item_on_then_upgrades_it_and_closes_one_that_is_only_looked_at()
    {
        var resources = game.Get<GameResourcesModule>();
        var flask = Account.Give("TeaFlask_Gad", Grade.Rare).Guid;
        var item = game.Get<EquipmentModule>().Find(flask)!.ItemData;
        var kind = game.Get<DefinitionsProvider>().Get<InventoryItemConfigBase>(item.DefId);
        var row = new GameResourcesModule.ResourceData(kind, 1, inventoryData: new(flask, item));
        // The price is paid in beforehand and the coins are counted afterwards. An Enter that
        // upgraded too early would therefore succeed and show up as missing coins.
        foreach (var part in game.Get<CanUpgradeHelper>().ProgressionOf(item)!.GetNextPrice(item).price)
            resources.Add(part.res.Id, (int)part.count);
        int coins = resources.Count("Coins_Res");
        Tester.Wait();

        EnterIn(() => Windows.Show<GadgetUpgradeWindow>(w => w.SetParameters(row, canEquip: true)));
        Assert.Equal((flask, coins), (game.Get<EquipmentModule>()[kind.EquipType]?.Guid, resources.Count("Coins_Res")));
        EnterIn(() => Windows.ShowItemTooltip(kind, Grade.Rare));
        Assert.False(Windows.IsActive<GadgetTooltipWindow>());
        EnterIn(() => Windows.Show<GadgetUpgradeWindow>(w => w.SetParameters(row, canEquip: false)));
        Assert.True(resources.Count("Coins_Res") < coins);

        // The first wait lets the window open, the second lets it react to the key.
        void EnterIn(Action open)
        {
            Tester.Do(open);
            Tester.Wait();
            game.Host.Input.Enter = true;
            Tester.Wait();
        }
    }

    [Fact]
    public void The_gear_tab_is_marked_until_a_new_item_was_seen()
    {
        Tester.Wait();
        Tester.OpenHeroes();        // they are new, too
        Tester.BackToTheDock();
        Assert.False(Marked());
        Tester.Do(() => Account.Give("DoorKnocker_Wpn"));
        Assert.True(Marked());
        Tester.Tap(Tester.Find<InventoryButton>());
        Tester.Back();
        Assert.False(Marked());

        bool Marked()
        {
            Tester.Wait();
            return Tester.Find<InventoryButton>().WantsAttention;
        }
    }

    /// <summary>
    /// With the tutorial waiting, the pop-up stays and the inventory remains closed; without it,
    /// the same single tap does both. Unexpected stands behind both buttons of the pop-up, so a tap
    /// that lands on one of them fails the test.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_tap_beside_the_equip_pop_up_closes_it_and_reaches_what_is_below_unless_a_tutorial_waits(bool isLed)
    {
        if (isLed) game.Get<Meta.Tutorial.TutorialModule>().SetStep(2, 1);
        Tester.Do(() => Windows.Show<InfoEquipView>(
            w => w.SetParameters(new(Unexpected, Unexpected, Tester.Find<MightView>().CanvasPosition, "item_equip"))));
        Tester.Wait();
        Tester.Tap(Tester.Find<InventoryButton>());
        Assert.Equal((isLed, !isLed), (Windows.IsActive<InfoEquipView>(), Windows.IsActive<InventoryWindow>()));

        static void Unexpected() => Assert.Fail("neither button was tapped");
    }

    void Pick(Guid guid) => Tester.Tap(Tester.Find<GameResourceMergeElement>(cell => cell.Item.Guid == guid));

    /// <summary>
    /// Hidden texts are left out, because a window may keep elements that it does not show at the
    /// moment.
    /// </summary>
    static IEnumerable<string> Texts(Element window) => window.FindAll<Text>().Where(text => text.ActiveInTree).Select(text => text.Value);
}
