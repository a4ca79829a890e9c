/*
 * Tests the windows around the pockets by tapping through them as a player would, then comparing
 * what they show with what the modules hold. The test framework makes a new instance for each
 * test, so each has its own game in the hub, with the door to the pockets opened by the
 * constructor, and Dispose ends it. Crafts and steps are also heard through events, which come
 * later than the change itself.
 */
using Moments;
using static Data.GameResources.Grade;

namespace Tests.Game.Pockets;

public sealed class PocketWindowTests : IDisposable
{
    const string Duck = "RubberDuck_Extra", Clock = "AlarmClock_Extra";

    readonly TestGame game = new(new HubMoment());

    public PocketWindowTests() => Account.OpenDoors("Pockets");

    Tester Tester => game.Tester;
    Scope Account => game.Host.Scenes.Scope;
    GameResourcesModule Resources => game.Get<GameResourcesModule>();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Finds a button by the art of its picture, for taps where no caption is used.
    /// </summary>
    Button WithIcon(string art) => Tester.Find<Button>(button => button.Find<Picture>()?.Art == art);

    [Fact]
    public void A_pocket_that_is_shut_takes_nothing_and_a_thing_too_good_for_all_says_so()
    {
        // Pocket 2 takes a Rare thing while pocket 3 does not yet, and no pocket takes an Epic
        // one.
        var fits = Account.Give(Duck, Rare);
        var tooGood = Account.Give(Clock, Epic);
        Tester.Open<ExtraInventoryWindow>();
        Tester.Tap(Tester.Find<ExtraItemInventoryElement>(cell => cell.Item.Guid == tooGood.Guid));
        Tester.Tap("Equip");
        Tester.Find<ExtraItemNoSlotsHintWindow>();

        Tester.Tap(WithIcon("page_next"));
        Tester.Tap("Equip");
        // Pocket 3 comes first and refuses. The choice has to outlive that refusal, since pocket 2
        // is tapped without a new Equip.
        foreach (var slot in new[] { EquipType.ExtraItem3, EquipType.ExtraItem2 })
            Tester.Tap(Tester.Find<ExtraItemEquipmentSlot>(view => view.EquipType == slot));

        Assert.Equal((null, fits), (game.Get<EquipmentModule>()[EquipType.ExtraItem3], game.Get<EquipmentModule>()[EquipType.ExtraItem2]));

        // with the choice made, a tap tells again what is there
        Tester.Tap(Tester.Find<ExtraItemEquipmentSlot>(view => view.EquipType == EquipType.ExtraItem2));
        Tester.Find<ExtraItemWindow>();
        Tester.Back();
        Tester.Tap(Tester.Find<ExtraItemEquipmentSlot>(view => view.EquipType == EquipType.ExtraItem1));
        string empty = game.Get<ILocalizationManager>().Localize("pocket_empty");
        Tester.Find<Text>(text => text.Value == empty);
    }

    [Fact]
    public void The_mark_of_the_pockets_goes_after_a_look()
    {
        Tester.Do(() => Account.Give(Duck, Common));
        var door = game.Get<PocketsDoor>();
        Assert.True(door.HasWorkInPockets);
        Tester.Open<ExtraInventoryWindow>();
        Tester.Wait(1);
        Tester.Back();
        Assert.False(door.HasWorkInPockets);
    }

    /// <summary>
    /// The Duck fills pocket 1 only, so the two taps differ in what the pocket holds.
    /// </summary>
    [Fact]
    public void In_the_gear_window_a_full_pocket_shows_its_thing_and_an_empty_one_leads_to_the_pockets()
    {
        var duck = Account.Give(Duck, Common);
        Tester.Do(() => game.Get<EquipmentModule>().Equip(EquipType.ExtraItem1, duck.Guid));
        Tester.Open<InventoryWindow>();

        Tester.Tap(Tester.Find<ExtraItemEquipmentSlot>(view => view.EquipType == EquipType.ExtraItem1));
        Tester.Find<ExtraItemWindow>();
        Tester.Back();
        Tester.Wait();
        Tester.Tap(Tester.Find<ExtraItemEquipmentSlot>(view => view.EquipType == EquipType.ExtraItem2));

        Tester.Find<ExtraInventoryWindow>();
    }

    /// <summary>
    /// The grades are joined with "or", the set is added with "and": the Epic Duck falls to the
    /// grades and the Rare Clock to the set, which leaves two Ducks, the better first. Mythic is
    /// tapped but not counted.
    /// </summary>
    [Fact]
    public void Filters_join_within_a_category_meet_across_them_and_apply_on_leaving()
    {
        foreach (var (id, grade) in new[] { (Duck, Common), (Duck, Rare), (Duck, Epic), (Clock, Rare) }) Account.Give(id, grade);
        Tester.Open<ExtraInventoryWindow>();
        Tester.Tap(WithIcon("funnel"));

        foreach (string grade in new[] { "Common", "Rare", "Mythic" })
            Tester.Tap(Tester.Find<GradeFilterSelectButton>(button => button.Find<Text>()!.Key == grade));
        Tester.Tap(Tester.Find<SetFilterSelectButton>());
        Assert.Equal(3, Tester.Find<FiltersPanel>().ChosenCount);        // nothing is Mythic
        Tester.Back();

        Assert.Equal([(Duck, Rare), (Duck, Common)], Tester.Find<ExtraInventoryWindow>()
            .GetSortedItems().Select(item => (item.Id, item.Grade)));
    }

    [Theory]
    [InlineData("wait")]
    [InlineData("skip")]
    [InlineData("close")]
    public void A_craft_is_announced_once_however_its_show_ends(string how)
    {
        int announced = 0;
        using var heard = game.Host.Loop.Events.Listen<ExtraItemCraftedEvent>(crafted => announced += crafted.craftedItems.Count);
        Resources.Add("Fluff_Res", 9);
        Tester.Open<ExtraItemCraftWindow>();
        Tester.Tap(Tester.Find<GradeExtraItemSelectView>());
        Tester.Tap("Rummage");
        // The things are stored as soon as the craft is paid, while the announcement waits for the
        // end of the show.
        Assert.Equal((2, 0), (Resources.GetAllUnStackableOf<ExtraItemObject>().Count(), announced));

        if (how == "skip") Tester.Back();
        if (how == "close") Tester.Do(Tester.Find<ExtraItemCraftWindow>().Close);
        // Waits in all three cases, so that a show already skipped or closed has time to announce
        // again, which would make 4.
        Tester.Wait(3);
        Assert.Equal(2, announced);

        Tester.Tap("Take all apart");
        Assert.Equal((0, 3), (Resources.GetAllUnStackableOf<ExtraItemObject>().Count(), Resources.Count("Fluff_Res")));
        // Two things cost 8 of the 9 Fluff; the 1 left and 2 from the parts make 3, and the window
        // shows those 2 in a single row.
        Assert.Equal(2, Assert.Single(Tester.Find<ExtraItemRewardsWindow>().GetItems()).Count);
    }

    [Fact]
    public void A_reward_of_several_things_is_taken_apart_whole_and_spares_their_like()
    {
        var kept = Account.Give(Duck, Common);
        Tester.Do(() => game.Get<RewardsApplier>().Grant([new(Tester.Def<ExtraItemObject>(Duck), 3, Common)], RewardSource.ExtraItem));
        Tester.Wait(1);
        Tester.Tap("Take all apart");
        // The reward is one entry with a count of 3, and all three must go, while the equal Duck
        // owned before stays. Only the Guid tells them apart.
        Assert.Equal(kept.Guid, Assert.Single(Resources.GetAllUnStackableWithDataOf<ExtraItemObject>()).Item.Guid);
    }

    [Fact]
    public void A_step_is_taken_at_once_and_announced_after_its_show()
    {
        int announced = 0;
        using var heard = game.Host.Loop.Events.Listen<ExtraItemSlotUpgraded>(_ => announced++);
        Resources.Add("SpareKey_Res", 100);
        Tester.Open<ExtraInventoryWindow>();

        Tester.Tap("Unpick");
        // This tap falls into the show of the first and must not take a second step.
        Tester.Tap("Unpick");
        Assert.Equal((1, 0), (game.Get<ExtraItemModule>().GetUpgradeStepCount(), announced));
        Tester.Wait(2);

        Assert.Equal((1, false), (announced, game.Get<UiWindowsManager>().IsBlocked));
    }

    /// <summary>
    /// The price is 30: with 29 the Swap is tapped all the same, and both the Crystals and the old
    /// weapon must stay.
    /// </summary>
    [Theory]
    [InlineData(30, 0, 1)]
    [InlineData(29, 29, 0)]
    public void A_swap_gives_the_same_grade_for_its_price_or_changes_nothing(int crystals, int left, int swapped)
    {
        // Spends down to the exact sum, which needs the account to hold at least that many
        // Crystals to begin with.
        Resources.TrySpend("Crystals_Res", Resources.Count("Crystals_Res") - crystals);
        var old = Account.Wear("DoorKnocker_Wpn", Epic);
        var equipment = game.Get<EquipmentModule>();
        Tester.Do(() => game.Get<UiWindowsManager>()
            .Show<ExchangeInventoryItemWindow>(w => w.SetParameters(equipment.GetEquippedWeapons().First())));
        Tester.Wait();
        var offered = Tester.Find<ExchangeInventoryItemWindow>().FindAll<ExchangeItemView>();
        Assert.DoesNotContain(offered, view => view.Item.Id is "DoorKnocker_Wpn" or "PartyPopper_Spc");

        Tester.Tap(Tester.Find<ExchangeItemView>(view => view.Item.Id == "TwinStapler_Wpn"));
        Tester.Tap("Swap");

        Assert.Equal((left, swapped == 0), (Resources.Count("Crystals_Res"), equipment.Find(old.Guid) != null));
        Assert.Equal(swapped, equipment.GetAllItems().Count(row => row is { Id: "TwinStapler_Wpn", Grade: Epic }));
    }
}
