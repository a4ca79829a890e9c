/*
 * Checks the ledger of resources through a running game: counts, events, limits, and what outlasts
 * a restart or a kill. The tests in the first class change the ledger and read it back, often
 * beside a recorded list of change events. The second class needs no game and checks the order of
 * grades as plain functions.
 */
namespace Tests.Game.Economy;

public class LedgerTests : EconomyTest
{
    [Fact]
    public void Items_get_their_own_ids_are_new_and_outlast_a_restart()
    {
        int before = Ledger.Count(Weapon);
        var changes = Record<GameResourceCountChanged>();
        var last = Ledger.Add(Weapon, 3, Grade.Rare);
        Assert.Equal((3, before + 3, last), (Assert.Single(changes).Diff, changes[0].NewCount, changes[0].Guid));
        var rows = Ledger.AddUnStackable(Weapon, 2, Grade.Epic_Grade_1);
        // Stackless items added by this call are told one by one: one event of 3 from before, then
        // two of 1.
        Assert.Equal([3, 1, 1], changes.Select(change => change.Diff));

        // The id stands for one item and not for the three added with it, hence 3 + 2 - 1 = 4 more
        // than before after the restart.
        Ledger.RemoveUnStackable(last);
        Assert.False(Game.Get<UnSeenResourcesModule>().Contains(last));

        Game = Game.Restart();
        Assert.Equal(before + 4, Ledger.Count(Weapon));
        var kept = Ledger.GetAllResources().Single(row => row.Guid == rows[0].Guid);
        Assert.Equal((Grade.Epic_Grade_1, true), (kept.Grade, kept.isNew));
    }

    [Fact]
    public void A_change_is_on_the_disk_within_seconds()
    {
        Game.Tester.Wait(6);
        Ledger.Add(Sandwich, 7);
        // No save is asked for. The game must make one by itself in this time, and the flush then
        // finishes the writing before the kill.
        Game.Tester.Wait(6);
        Game.Get<SafeFolder>().Flush();
        using var survivor = Game.AfterKill();
        Assert.Equal(7, survivor.Get<GameResourcesModule>().Count(Sandwich));
    }

    [Fact]
    public void Counts_neither_wrap_nor_fall_by_adding_and_forgotten_resources_are_not_listed()
    {
        Ledger.Add(Coins, int.MaxValue - 1);
        Ledger.Add(Coins, 10);
        Ledger.Add(Coins, -5);
        // The sum stops at the highest int, and the negative amount is refused with a fault and
        // takes nothing away.
        Assert.Equal(int.MaxValue, Ledger.Count(Coins));
        Assert.Equal("Try add less then zero", Assert.Single(Game.TakeFaults()).Text);

        // Written past the ledger's own methods, as a save could hold an id that no definition
        // knows.
        Ledger.UnsafeStackableResources["Gone_Res"] = 4;
        Assert.DoesNotContain(Ledger.GetAllResources([Energy]), row => row.Id is "Gone_Res" or Energy);
    }

    [Fact]
    public void Experience_goes_to_the_account_and_is_not_stored()
    {
        Ledger.Add("AccountProgressionExpRes", 50);
        Assert.Equal(0, Ledger.Count("AccountProgressionExpRes"));
        Assert.Equal(2, Game.Get<Meta.AccountProgression.AccountProgressionModule>().CurrentLevel);
    }

    [Fact]
    public void Telling_of_a_change_allocates_nothing()
    {
        // Looked up beforehand, so that finding the module and the resource is not measured.
        var ledger = Ledger;
        var sandwich = Res(Sandwich);
        var heard = new int[40];
        foreach (int i in Enumerable.Range(0, heard.Length))
            Game.Get<EventBroker>().Listen<GameResourceCountChanged>(e => heard[i] += e.Diff);
        // The first change bears any one-time allocations, so only the second is measured.
        ledger.Add(sandwich, 1);
        long before = GC.GetAllocatedBytesForCurrentThread();
        ledger.Add(sandwich, 1);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Two changes of 1 for each listener, which also proves that the measured one was told to
        // all 40.
        Assert.All(heard, sum => Assert.Equal(2, sum));
    }
}

/// <summary>
/// The ladder depends on the slot: extra items go from Legendary straight to Mythic and end there,
/// while armour climbs on to Mythic_Grade_4.
/// </summary>
public class GradeTests
{
    [Theory]
    [InlineData(Grade.Rare, EquipType.MainWeapon, Grade.Epic, Grade.Uncommon, 0)]
    [InlineData(Grade.Epic, EquipType.MainWeapon, Grade.Epic_Grade_1, Grade.Rare, 0)]
    [InlineData(Grade.Epic_Grade_2, EquipType.MainWeapon, Grade.Legendary, Grade.Epic_Grade_1, 2)]
    [InlineData(Grade.Mythic_Grade_4, EquipType.ArmorGadget, Grade.Mythic_Grade_4, Grade.Mythic_Grade_3, 4)]
    [InlineData(Grade.Legendary, EquipType.ExtraItem3, Grade.Mythic, Grade.Epic, 0)]
    [InlineData(Grade.Mythic, EquipType.ExtraItem1, Grade.Mythic, Grade.Legendary, 0)]
    public void Grades_follow_the_ladder_and_not_their_numbers(Grade grade, EquipType slot, Grade next, Grade previous, int stars)
    {
        Assert.Equal((next, previous, stars), (grade.Increase(slot), grade.Decrease(slot), grade.SubGradeStarsCount()));
        // At the top the next grade is the grade itself, so it may be equal, while the previous
        // one must be lower.
        Assert.True(previous.IsLess(grade) && next.IsGreatOrEqual(grade));
    }
}
