using Data.GameResources;
using Data.Inventory;
using Meta.EquipmentSystem;
using Meta.GameResources;
using Moments;
using UI;
using UI.Inventory;

namespace Tests.Game.Inventory;

public sealed class GearWindowTests : IDisposable
{
    readonly TestGame game = new();

    public GearWindowTests() => Account.OpenDoors();

    Scope Account => game.Host.Scenes.Scope;
    Tester Tester => game.Tester;
    UiWindowsManager Windows => game.Get<UiWindowsManager>();

    public void Dispose() => game.Dispose();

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
        var (first, second) = (Account.Give("TeaFlask_Gad").Guid, Account.Give("TeaFlask_Gad").Guid);
        Tester.Do(() => Windows.Show<MergeWindow>());
        Tester.Wait();
        Pick(first);
        Pick(second);
        game.Get<GameResourcesModule>().Remove(second);
        Tester.Tap("Merge");
        Assert.Contains(game.Get<ILocalizationManager>().Localize("MergeRefusal_Vanished"), Texts(Tester.Find<TemporaryPopupWindow>()));
    }

    [Fact]
    public void A_weapon_at_its_cap_shows_nothing_of_the_one_before()
    {
        Account.RaiseSlots(5);
        Assert.Contains(Figures(Grade.Epic), text => text.StartsWith('»'));
        Assert.DoesNotContain(Figures(Grade.Common), text => text.StartsWith('»'));

        string[] Figures(Grade grade)
        {
            Tester.Do(() => Windows.ShowItemTooltip(game.Get<DefinitionsProvider>().Get<InventoryItemConfigBase>("Riveter_Wpn"), grade));
            Tester.Wait();
            string[] shown = [.. Texts(Tester.Find<WeaponTooltipWindow>())];
            Tester.Back();
            return shown;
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

    [Theory, InlineData(false), InlineData(true)]
    public void A_tap_beside_the_equip_pop_up_closes_it_and_reaches_what_is_below_unless_a_tutorial_waits(bool isLed)
    {
        if (isLed) game.Get<Meta.Tutorial.TutorialModule>().SetStep(2, 1);
        Tester.Do(() => Windows.Show<InfoEquipView>(w => w.SetParameters(new(Unexpected, Unexpected, Tester.Find<MightView>().CanvasPosition, "item_equip"))));
        Tester.Wait();
        Tester.Tap(Tester.Find<InventoryButton>());
        Assert.Equal((isLed, !isLed), (Windows.IsActive<InfoEquipView>(), Windows.IsActive<InventoryWindow>()));

        static void Unexpected() => Assert.Fail("neither button was tapped");
    }

    void Pick(Guid guid) => Tester.Tap(Tester.Find<GameResourceMergeElement>(cell => cell.Item.Guid == guid));

    static IEnumerable<string> Texts(Element window) => window.FindAll<Text>().Where(text => text.ActiveInTree).Select(text => text.Value);
}
