/*
 * Checks the rules of merging: which partners a grade asks for, why a merge is refused, and what
 * becomes of the items. Merging.GetRefusal only answers, with null for a merge that may go ahead,
 * while TryMerge raises the main item and uses up its partners. Tests build their partners with
 * Some and compare whole accounts through Belongings, a sorted text of what is owned and worn.
 * Merging all, stock, recycling, compensation and saving in mid-merge are held to the same rules.
 */
using Moments;
using static Data.GameResources.Grade;

namespace Tests.Game.Inventory;

public sealed class MergeTests : IDisposable
{
    const string Riveter = "Riveter_Wpn", Knocker = "DoorKnocker_Wpn", Glove = "OvenGlove_Gad";

    readonly TestGame game = new();

    Scope Account => game.Host.Scenes.Scope;
    MergeSystemModule Merging => game.Get<MergeSystemModule>();
    EquipmentModule Equipment => game.Get<EquipmentModule>();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Each entry gives a grade, its level cap, and the number and grade of the partners for the
    /// next step. Same means that they must be the very same item; otherwise another main weapon or
    /// the main joker will do. One riveter climbs the whole list, so the entries must stay in the
    /// order in which merging raises it.
    /// </summary>
    [Fact]
    public void Every_rung_of_the_ladder_has_its_partners_and_its_cap()
    {
        (Grade Grade, int Cap, int Count, Grade Partner, bool Same)[] ladder =
        [
            (Common, 5, 1, Common, true), (Uncommon, 10, 1, Uncommon, true), (Rare, 15, 2, Rare, true),
            (Epic, 20, 1, Epic, false), (Epic_Grade_1, 22, 1, Epic, false), (Epic_Grade_2, 24, 1, Epic, true),
            (Legendary, 30, 1, Legendary, false),
            (Legendary_Grade_1, 32, 1, Legendary, false), (Legendary_Grade_2, 34, 1, Legendary, false),
            (Legendary_Grade_3, 36, 1, Legendary, true),
            (Mythic, 45, 1, Mythic, false), (Mythic_Grade_1, 47, 1, Mythic, false), (Mythic_Grade_2, 49, 1, Mythic, false),
            (Mythic_Grade_3, 51, 1, Mythic, true), (Mythic_Grade_4, 53, 0, Mythic, true),
        ];
        // Far above the highest cap of 53, so that the item's level always shows its cap.
        Account.RaiseSlots(99);
        var main = Equipment[EquipType.MainWeapon]!;
        foreach (var (grade, cap, count, partner, same) in ladder)
        {
            Assert.Equal((grade, cap), (main.ItemData.Grade, main.ItemData.Lvl(game.Get<SlotsUpgradeModule>())));
            if (count == 0) break;
            Assert.Equal(!same, Fits(Knocker, partner, count));
            Assert.Equal(!same, Fits("Main_Joker", partner, count));
            Assert.False(Fits("Armor_Joker", partner, count) || Fits("PartyPopper_Spc", partner, count) || Fits(Glove, partner, count));
            // A partner one step too high is refused, and so is the wrong number: 3 - count turns
            // 1 into 2 and 2 into 1.
            Assert.False(Fits(Riveter, partner.Increase(EquipType.MainWeapon), count) || Fits(Riveter, partner, 3 - count));
            var used = Some(Riveter, partner, count);
            Assert.True(Merging.TryMerge(main.Guid, used));
            Assert.All(used, guid => Assert.Null(Equipment.Find(guid)));
        }
        // Merging changes the item in place; the slot still holds the same object after all the
        // steps.
        Assert.Same(main, Equipment[EquipType.MainWeapon]);
        Assert.Equal(MergeRefusal.TopGrade, Merging.GetRefusal(main.Guid, Some(Riveter, Mythic, 1)));

        // Every question adds new items to the account, and they stay there, as nothing is merged
        // here.
        bool Fits(string id, Grade grade, int count) => Merging.GetRefusal(main.Guid, Some(id, grade, count)) == null;
    }

    /// <summary>
    /// One stack is worth 4%, and stacks are the grade's starting ones plus the slot's levels: 2 +
    /// 0 gives +8%, 0 + 5 gives +20% and 0 + 10 gives +40%. With no stacks at all no line is
    /// expected.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(2, 0, 0, "+8%", "+8%")]
    [InlineData(0, 5, 10, "+20%", "+40%")]          // a higher grade may have more of the slot's levels
    public void What_levels_give_is_listed_unless_it_is_nothing(int stacksAtLevel0, int lvl, int nextLvl, params string[] step)
    {
        MightGradeSettings At(Grade grade) => new()
        {
            Grade = grade, StartPerLevelStacksCount = stacksAtLevel0,
            PerLevelStackableBoosters = [game.Get<DefinitionsProvider>().Get<BoosterEffectData>("ArmorLevel_Boost")],
        };
        var gadget = new GadgetObject
        {
            icon = "", perGradeSettings = [], mightGradeSettingsConfig = new() { PerGradeSettings = [At(Common), At(Uncommon)] },
        };
        var gains = gadget.GetGradeInfoString(Uncommon, EquipType.ArmorGadget, lvl, nextLvl, game.Get<ILocalizationManager>());
        Assert.Equal(step is [var now, var next] ? [ItemTexts.FormatChange(now, next)] : [], gains.Select(line => line.Value));
    }

    /// <summary>
    /// A Rare glove needs two partners. The first four cases bring two, so that it is not their
    /// number that gets them refused.
    /// </summary>
    [Fact]
    public void A_refused_merge_says_why_and_changes_nothing()
    {
        var main = Account.Give(Glove, Rare);
        var pair = Some(Glove, Rare, 2);
        var starred = Account.Give(Glove, Rare).Guid;
        Equipment.AddToStarred(starred);
        (Guid[] Partners, MergeRefusal Why)[] cases =
        [
            ([pair[0], pair[0]], MergeRefusal.RepeatedPartner),
            ([main.Guid, pair[0]], MergeRefusal.OwnPartner), ([pair[0], starred], MergeRefusal.Starred),
            ([pair[0], Guid.NewGuid()], MergeRefusal.Vanished), ([pair[0]], MergeRefusal.WrongPartners), ([], MergeRefusal.WrongPartners),
        ];
        string before = Belongings(game);
        foreach (var (partners, why) in cases)
        {
            Assert.Equal(why, Merging.GetRefusal(main.Guid, partners));
            Assert.False(Merging.TryMerge(main.Guid, partners));
        }
        Assert.Equal(before, Belongings(game));
        // Each refusal is shown by a text whose key is built from its name, so a new member of the
        // enum needs an English text too.
        Assert.All(Enum.GetNames<MergeRefusal>(),
            why => Assert.False(game.Get<ILocalizationManager>().IsTextEmptyInEnglish("MergeRefusal_" + why)));
    }

    /// <summary>
    /// The main item is not worn, its partner is. After the merge the main item must be in the slot
    /// and no longer in the ledger, or it would exist twice.
    /// </summary>
    [Theory]
    [InlineData(Knocker, EquipType.MainWeapon)]
    [InlineData(Glove, EquipType.ArmorGadget)]
    public void A_merged_item_takes_the_slot_of_its_worn_partner(string id, EquipType slot)
    {
        var worn = Account.Wear(id);
        var main = Account.Give(id);
        Assert.True(Merging.TryMerge(main.Guid, [worn.Guid]));
        Assert.Equal(main, Equipment[slot]);
        Assert.False(game.Get<GameResourcesModule>().TryGetByGuid(main.Guid, out _));
        Assert.Null(Equipment.Find(worn.Guid));
    }

    /// <summary>
    /// An Epic costs 12 Common riveters: two make an Uncommon, two of those a Rare and three Rares
    /// an Epic. The worn one and 11 of the 12 given go into it, and one Common is left. The Epic
    /// knockers would fit the next step but stay, and the filter keeps the gloves out.
    /// </summary>
    [Fact]
    public void Merge_all_raises_what_is_worn_first_and_stops_at_Epic()
    {
        var worn = Equipment[EquipType.MainWeapon]!;
        Account.Give(Riveter, Common, 12);
        Account.Give(Knocker, Epic, 2);
        Account.Give(Glove, Common, 2);
        Assert.Equal([worn], Merging.MergeAll(type => type.IsWeapon()));
        Assert.Equal(
            $"{Knocker} Epic, {Knocker} Epic, {Glove} Common, {Glove} Common, {Riveter} Common, {Riveter} Epic worn", Belongings(game));
    }

    [Fact]
    public void A_stock_agrees_with_the_rules_and_asks_about_no_pair_twice()
    {
        Account.GiveHoard(300, rungs: 15);
        var stock = Merging.CreateStock();
        var items = Equipment.GetAllItems().Select(row => row.inventoryData!).ToList();
        foreach (var item in items)
        {
            var rung = game.Get<GlobalGradeSettings>().GetSettingsForGrade(item.ItemData.Grade);
            var fitting = items.Where(
                other => other != item && rung.ItemsMergeCondition(game.Get<DefinitionsProvider>(), item.ItemData, other.ItemData));
            // Found the slow way, item against item. The order counts as well: the stock has to
            // choose the first fitting items in the order of GetAllItems.
            var expected = fitting.Take(rung.ToNextMergeRule.ItemsCount).Select(other => other.Guid).ToList();
            Assert.Equal(expected, stock.ChoosePartners(item));
            Assert.Equal(expected.Count == rung.ToNextMergeRule.ItemsCount, stock.CanMerge(item));
        }
        Assert.All(items.Take(10), item => Assert.Equal(stock.CanMerge(item), Merging.CanMerge(item)));
        int kinds = items.DistinctBy(item => (item.ItemData.DefId, item.ItemData.Grade)).Count();
        // The rule may be asked once for each ordered pair of kinds, not of items. With 50 kinds
        // that is at most 2,500 checks, where 300 items compared one by one would need nearly
        // 90,000.
        Assert.InRange(stock.RuleChecks, 1, kinds * kinds);
    }

    [Fact]
    public async Task A_save_in_the_middle_of_a_merge_or_payment_never_holds_half_of_it()
    {
        var main = Account.Give(Knocker, Rare);
        // One partner is worn and one is not, so this merge changes the slot as well as the
        // ledger.
        var partners = new[] { Account.Wear(Knocker, Rare).Guid, Account.Give(Knocker, Rare).Guid };
        foreach (var part in game.Get<SimpleWeaponProgressionModule>().GetNextPrice(main.ItemData).price)
            Account.Get<GameResourcesModule>().Add(part.res, (int)part.count);
        var saves = game.Get<SavesManager>();
        var saved = new List<string>();
        Action note = () => saved.Add(State(game));
        saves.BeforeSave += note;
        // Asks for a save at each change of a count, which includes those in the middle of a merge
        // or payment.
        using var eager = game.Get<EventBroker>().Listen<GameResourceCountChanged>(change => saves.Save());
        Func<bool>[] acts = [() => Merging.TryMerge(main.Guid, partners),
            () => game.Get<SimpleWeaponProgressionModule>().TryUpgrade(main.ItemData)];
        foreach (var act in acts)
        {
            saved.Clear();
            Assert.True(act());
            // Exactly one save may have been noted during the act, and it must hold the finished
            // state.
            Assert.Equal([State(game)], saved);
        }
        // The note is taken off first, so that the final save is not recorded. The game started
        // after the kill then has to read the same state from disk.
        saves.BeforeSave -= note;
        Assert.True(await saves.Save());
        using var next = game.AfterKill();
        Assert.Equal(State(game), State(next));

        static string State(TestGame game) => $"{Belongings(game)}; {game.Get<GameResourcesModule>().Count("MainCard_Res")} cards, level "
            + game.Get<SlotsUpgradeModule>().GetLevelsBySlot().GetValueOrDefault(EquipType.MainWeapon);
    }

    /// <summary>
    /// The three steps from Legendary to Legendary_Grade_3 took one Legendary partner each, so
    /// three Legendary jokers come back. The item stays worn and drops to plain Legendary, which
    /// leaves nothing for a second call to return. An item that is no longer owned gives nothing
    /// either.
    /// </summary>
    [Fact]
    public void Recycling_gives_back_what_the_stars_took_once()
    {
        var item = Account.Wear(Glove, Legendary_Grade_3);
        Assert.Equal(Enumerable.Repeat(("Armor_Joker", Legendary), 3), Merging.Deconstruct(item).Select(back => (back.Id, back.Grade)));
        Assert.Equal((item, Legendary), (Equipment[EquipType.ArmorGadget], item.ItemData.Grade));
        Assert.Empty(Merging.Deconstruct(item));

        var gone = Account.Give(Glove, Epic_Grade_1);
        Equipment.Discard(gone.Guid);
        Assert.Empty(Merging.Deconstruct(gone));
    }

    /// <summary>
    /// Both gloves are beyond Epic but share a slot, so one Legendary item is owed; the flask is
    /// only Epic and earns none. No rules, or rules that were already used, owe nothing.
    /// </summary>
    [Fact]
    public void Compensation_fills_the_slots_merged_beyond_Epic_once()
    {
        Account.Give(Glove, Legendary);
        Account.Give(Glove, Epic_Grade_2);
        Account.Give("TeaFlask_Gad", Epic);
        game.Get<OverrideConfigsState>().usedOverrideConfigs.Add("Played");
        string[] Owed(string? rules)
        {
            var letter = game.Get<GlobalMergeCompensationConfig>().LocalMailItemTemplate;
            // Each call builds a new module on the same saved state. The second "Missed" can
            // therefore come back empty only because the state remembers the first.
            var module = new MergeCompensationModule(
                game.Get<MergeCompensationState>(), new() { OverrideGradeSettings = rules, LocalMailItemTemplate = letter },
                game.Get<OverrideConfigsModule>(), game.Get<EquipmentModule>(), game.Get<DefinitionsProvider>(), game.Get<ITimeProvider>());
            module.TryGiveUnclaimedRewardsAfterFinishedEvent(out var letters);
            return [.. letters.SelectMany(mail => mail.Items!).Select(line => $"{line.id} {line.grade}")];
        }
        Assert.Equal([[], [], ["SofaCushion_Gad Legendary"], []], new[] { null, "Played", "Missed", "Missed" }.Select(Owed));
    }

    Guid[] Some(string id, Grade grade, int count) => [.. Enumerable.Range(0, count).Select(_ => Account.Give(id, grade).Guid)];

    /// <summary>
    /// Sorted, so the order of slots and ledger does not matter. Guids are left out: two items of
    /// the same kind, grade and place look alike here.
    /// </summary>
    static string Belongings(TestGame game) =>
        string.Join(", ", game.Get<EquipmentModule>().GetAllItems()
            .Select(row => $"{row.Id} {row.Grade}{(row.equipped ? " worn" : "")}").Order());
}
