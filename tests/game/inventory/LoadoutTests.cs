/*
 * Checks what the account wears and owns: equipping, slots, level prices, exchanges and the marks
 * for seen weapons. An item lies either in an equipment slot or in the ledger of
 * GameResourcesModule, and several tests look at both to prove that it is neither lost nor
 * doubled. Restart puts a new game into the field, and the properties ask that field each time, so
 * they follow it. Modules fetched into a local before a restart still belong to the earlier game.
 */
using Moments;
using static Data.GameResources.Grade;

namespace Tests.Game.Inventory;

public sealed class LoadoutTests : IDisposable
{
    /// <summary>
    /// Not readonly, since the restart tests replace it; Dispose then ends the latest game.
    /// </summary>
    TestGame game = new();

    Scope Account => game.Host.Scenes.Scope;
    EquipmentModule Equipment => game.Get<EquipmentModule>();
    GameResourcesModule Resources => game.Get<GameResourcesModule>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_item_is_in_its_slot_or_in_the_ledger_also_after_a_restart()
    {
        var old = Equipment[EquipType.MainWeapon]!;
        var knocker = Account.Give("DoorKnocker_Wpn", Epic_Grade_1);
        var changes = new List<EquipType>();
        using var listener = game.Get<EventBroker>().Listen<EquipmentChanged>(change => changes.Add(change.equipType));
        // Two refusals: a main weapon does not go into the special slot, and a joker cannot be
        // worn at all, even in the slot its name fits.
        Assert.False(Equipment.Equip(EquipType.SpecialWeapon, knocker.Guid)
            || Equipment.Equip(EquipType.MainWeapon, Account.Give("Main_Joker", Epic).Guid));
        Assert.True(Equipment.Equip(EquipType.MainWeapon, knocker.Guid));
        Assert.False(Equipment.Equip(EquipType.MainWeapon, knocker.Guid));
        // One entry shows that neither the refusals nor equipping the same item again raised the
        // event.
        Assert.Equal([EquipType.MainWeapon], changes);

        game = game.Restart();
        Assert.Equal((knocker.Guid, Epic_Grade_1),
            (Equipment[EquipType.MainWeapon]!.Guid, Equipment[EquipType.MainWeapon]!.ItemData.Grade));
        Assert.Equal((true, false), (Resources.TryGetByGuid(old.Guid, out _), Resources.TryGetByGuid(knocker.Guid, out _)));
    }

    /// <summary>
    /// The ledger is copied while the knocker still lies in it, and put back after the knocker was
    /// equipped. Both saved states then claim the item, and the slot has to win: it is listed once,
    /// as worn.
    /// </summary>
    [Fact]
    public void A_ledger_that_fell_back_to_an_earlier_copy_does_not_double_what_was_put_on_since()
    {
        var knocker = Account.Give("DoorKnocker_Wpn").Guid;
        // The file is named after the full type name, so moving or renaming GameResourcesState
        // changes this path.
        static string Ledger(string folder) => Path.Combine(folder, "SaveData", typeof(GameResourcesState).FullName + ".binx");
        byte[] earlier = [];
        game = game.Restart(meddle: folder => earlier = File.ReadAllBytes(Ledger(folder)));
        Equipment.Equip(EquipType.MainWeapon, knocker);
        game = game.Restart(meddle: folder => File.WriteAllBytes(Ledger(folder), earlier));
        Assert.True(Assert.Single(Equipment.GetAllItems(), row => row.Guid == knocker).equipped);
    }

    [Fact]
    public void Only_what_lies_under_no_slot_is_switched()
    {
        var riveter = Equipment[EquipType.MainWeapon];
        var stray = new UnStackableGameResourceItem(Guid.NewGuid(), new BaseInventoryData("HotSauce_Wpn", Rare));
        // Written straight into the state, as this test needs an item under None without going
        // through Equip.
        game.Get<EquipmentModuleState>().equippedItems[EquipType.None] = stray;
        Equipment.SwitchWeaponFrom(EquipType.MainWeapon, EquipType.SpecialWeapon);
        // Only this call moves anything: the stray goes to the main slot and the riveter takes its
        // place under None. Had the call before it worked, the special slot would not be empty.
        Equipment.SwitchWeaponFrom(EquipType.None, EquipType.MainWeapon);
        Assert.Equal((stray, null, riveter),
            (Equipment[EquipType.MainWeapon], Equipment[EquipType.SpecialWeapon], Equipment[EquipType.None]));
    }

    /// <summary>
    /// The main slot is filled from the start, the joker fits nowhere and the pocket for the duck
    /// is still shut after OpenSlots. That leaves the special slot as the only one to ask.
    /// </summary>
    [Fact]
    public void An_empty_slot_asks_to_be_filled_only_when_it_is_open_and_something_fits()
    {
        Account.Give("Armor_Joker", Epic);
        Account.Give("PartyPopper_Spc");
        Account.Give("RubberDuck_Extra");           // the pockets open last
        Assert.DoesNotContain(EquipTypeExtensions.Slots, Equipment.CanEquip);
        Account.OpenSlots();
        Assert.Equal([EquipType.SpecialWeapon], EquipTypeExtensions.Slots.Where(Equipment.CanEquip));
        Assert.False(Equipment.IsExtraInventoryUnlocked());
    }

    /// <summary>
    /// The fourth best item decides. Legendary, Epic, Rare, Rare, Common gives Rare; three Mythic
    /// items alone give Common. Steps within a grade do not count, so Epic_Grade_2 as the fourth
    /// gives Epic.
    /// </summary>
    [Theory]
    [InlineData(Common, Mythic, Mythic, Mythic)]
    [InlineData(Rare, Rare, Epic, Rare, Legendary, Common)]
    [InlineData(Epic, Legendary, Mythic, Legendary, Epic_Grade_2)]
    public void The_actual_grade_is_what_four_worn_items_reach(Grade expected, params Grade[] worn)
    {
        string[] ids = ["Riveter_Wpn", "OvenGlove_Gad", "TeaFlask_Gad", "WindUpKey_Gad", "PartyPopper_Spc"];
        // Zip stops at the shorter list, so items without a grade in the row are not put on.
        foreach (var (id, grade) in ids.Zip(worn)) Account.Wear(id, grade);
        Assert.Equal(expected, Equipment.GetActualGrade());
    }

    /// <summary>
    /// Rows are named after the level to be reached: slot level 4 pays GadgetLevel05_Price. The
    /// last two rows are at or above their cap, 5 for Common and 53 for Mythic_Grade_4, and so have
    /// no price.
    /// </summary>
    [Theory]
    [InlineData("Riveter_Wpn", Common, 0, "WeaponLevel01_Price", "MainCard_Res")]
    [InlineData("OvenGlove_Gad", Common, 4, "GadgetLevel05_Price", "ArmorCard_Res")]
    [InlineData("PartyPopper_Spc", Epic, 19, "WeaponLevel20_Price", "SpecialCard_Res")]
    [InlineData("OvenGlove_Gad", Common, 7)]
    [InlineData("TeaFlask_Gad", Mythic_Grade_4, 53)]
    public void A_level_costs_coins_and_the_slots_cards_up_to_the_grades_cap(
        string id, Grade grade, int slotLevel, string? row = null, string? card = null)
    {
        var listed = row == null ? null : game.Get<DefinitionsProvider>().Get<ProgressionPriceConfig>(row);
        string expected = listed == null ? "" : $"{listed.Resources["Coins_Res"]} Coins_Res, {listed.CardsCount} {card}";
        Account.RaiseSlots(slotLevel);
        var item = Account.Give(id, grade).ItemData;
        var progression = game.Get<CanUpgradeHelper>().ProgressionOf(item)!;
        var slots = game.Get<SlotsUpgradeModule>();
        var price = progression.GetNextPrice(item).price;
        Assert.Equal(expected, string.Join(", ", price.Select(part => $"{part.count} {part.res}")));
        Assert.Equal(expected == "" ? UpgradeRefusal.MaxLevel : UpgradeRefusal.NotEnough, progression.GetRefusal(item));
        Assert.False(progression.TryUpgrade(item));
        if (expected == "") return;

        // Exactly the price is added on top of what was there, so equal counts afterwards mean
        // that the upgrade took all of it and no more.
        int[] before = [.. price.Select(part => Resources.Count(part.res))];
        foreach (var part in price) Resources.Add(part.res, (int)part.count);
        Assert.True(progression.TryUpgrade(item));
        Assert.Equal(slotLevel + 1, item.Lvl(slots));
        Assert.Equal(before, price.Select(part => Resources.Count(part.res)));
    }

    /// <summary>
    /// Leaves out the first price row, which is the one an item at level 0 needs.
    /// </summary>
    sealed class Gappy(ProgressionServices game)
        : ItemProgressionModule(game, game.Definitions.GetAllOf<GadgetProgressionPriceConfig>().Skip(1), "Test");

    [Fact]
    public void A_missing_price_row_is_refused()
    {
        var progression = new Gappy(game.Get<ProgressionServices>());
        var item = Account.Give("OvenGlove_Gad").ItemData;
        Assert.Equal(UpgradeRefusal.NoPrice, progression.GetRefusal(item));
        Assert.False(progression.TryUpgrade(item));
    }

    [Fact]
    public void An_exchange_needs_the_old_item_and_its_new_one_is_worn_in_its_place()
    {
        var gadgets = game.Get<GadgetProgressionModule>();
        var cushion = game.Get<DefinitionsProvider>().Get<GadgetObject>("SofaCushion_Gad");
        var old = Account.Wear("OvenGlove_Gad", Epic).Guid;
        gadgets.Exchange(old, cushion, Epic);
        // The old glove is gone after the first exchange, so a repeated one must throw instead of
        // handing out a second cushion. The count of 0 shows that the new item is in the slot
        // only, not in the ledger as well.
        Assert.Throws<ArgumentOutOfRangeException>(() => gadgets.Exchange(old, cushion, Epic));
        Assert.Equal((0, null), (Resources.Count(cushion), Equipment.Find(old)));
        var worn = Equipment[EquipType.ArmorGadget]!.ItemData;
        Assert.Equal((cushion.Id, Epic), (worn.DefId, worn.Grade));
    }

    [Fact]
    public void A_weapon_that_was_seen_can_be_forgotten_once()
    {
        using var fresh = new TestGame();
        var news = fresh.Get<Meta.ItemProgression.SimpleWeaponProgressionNotificationHelper>();
        news.OnWeaponSeen("test");
        // The elements are evaluated from left to right: the first removal finds the weapon, the
        // second no longer does.
        Assert.Equal([true, false, false], [news.RemoveSeenWeapon("test"), news.RemoveSeenWeapon("test"), news.WeaponIsSeen("test")]);
    }
}
