/*
 * Plays what can be done with lucky things: equipping, filtering, rummaging, taking apart and
 * collecting them. LuckyMoment prepares the account for these moments, and OpenPockets brings them
 * to the inventory by way of the gear screen. SwapGearMoment shares only the outfitted player and
 * exchanges a weapon. The taps depend on what Prepare gave, so a change there can leave a later
 * Find without its cell.
 */
namespace Moments;

/// <summary>A player with open pockets, a duck in one, things of every grade on the shelf, and keys and fluff to spend.</summary>
public abstract class LuckyMoment : OutfittedMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.OpenDoors("Pockets");
        account.Pocket(1, "RubberDuck_Extra", Grade.Rare);
        var kinds = account.Get<GlobalExtraItemConfig>().AllExtraItemObjects;
        // As 5 and 13 share no factor, i * 5 % 13 meets each number from 0 to 12 once, in mixed
        // order. Divided by 3 it gives three things of each of the first four grades and one of
        // the fifth: i = 1 gives 5 / 3 = 1, and i = 5 gives 12 / 3 = 4.
        for (int i = 0; i < 13; i++) account.Give(kinds[i % kinds.Count].Id, GradeUtils.MainGrades[i * 5 % 13 / 3]);
        // Give returns the new item, and its Guid stars that very globe, not another of the same
        // id.
        account.Get<EquipmentModule>().AddToStarred(account.Give("SnowGlobe_Extra", Grade.Mythic).Guid);
        account.Get<GameResourcesModule>().Add("SpareKey_Res", 14);
        account.Get<GameResourcesModule>().Add("Fluff_Res", 70);
    }

    /// <summary>
    /// The button for the pockets lies on the gear screen, so that has to be opened first.
    /// </summary>
    protected static void OpenPockets(Tester tester)
    {
        OpenGear(tester);
        tester.Tap(tester.Find<ExtraInventoryButton>());
    }
}

/// <summary>A third pocket is opened, and a second duck goes into it.</summary>
public sealed class PocketsMoment : LuckyMoment
{
    public override void Play(Tester tester)
    {
        // Takes the steps of OpenPockets one by one, to snap the gear screen between them.
        OpenGear(tester);
        tester.Snap("gear");
        tester.Tap(tester.Find<ExtraInventoryButton>());
        tester.Snap("open");
        tester.Tap("Unpick");
        tester.Wait(2);
        // The grade tells this duck from the Rare one that Prepare put into pocket 1.
        tester.Tap(tester.Find<ExtraItemInventoryElement>(cell => cell.Item is { Id: "RubberDuck_Extra", Grade: Grade.Common }));
        tester.Tap("Set");
        tester.Snap("item");
        tester.Tap("Equip");
        tester.Snap("choose");
        tester.Tap(tester.Find<ExtraItemEquipmentSlot>(slot => slot.EquipType == EquipType.ExtraItem3));
        // Waits for the module and not just the screen, so the moment goes on only once the third
        // pocket really holds something.
        tester.WaitUntil(() => tester.Get<EquipmentModule>().IsEquipped(EquipType.ExtraItem3));
        // Found by its text key, not by its place. The question mark lets buttons without a text
        // be passed over.
        tester.Tap(tester.Find<Button>(button => button.Find<Text>()?.Key == "pockets_sets"));
        tester.Find<SynergySet>();
    }
}

public sealed class PocketFiltersMoment : LuckyMoment
{
    public override void Play(Tester tester)
    {
        OpenPockets(tester);
        // This button is known by its picture alone. Buttons without a picture fail the comparison
        // and are passed over.
        tester.Tap(tester.Find<Button>(button => button.Find<Picture>()?.Art == "funnel"));
        tester.Tap(tester.Find<GradeFilterSelectButton>(button => button.Find<Text>()!.Key == "Mythic"));
        tester.Snap("panel");
        tester.Back();
        tester.Tap(tester.Find<ExtraItemInventoryElement>());
    }
}

public sealed class JunkDrawerMoment : LuckyMoment
{
    public override void Play(Tester tester)
    {
        OpenPockets(tester);
        tester.Tap("Drawer");
        tester.Tap(tester.Find<GradeExtraItemSelectView>(view => view.Grade == Grade.Rare));
        tester.Snap("chosen");
        tester.Tap("Rummage");
        tester.Wait(2.5f);
        tester.Find<ExtraItemRewardsWindow>();
    }
}

public sealed class TakeApartMoment : LuckyMoment
{
    public override void Play(Tester tester)
    {
        OpenPockets(tester);
        tester.Tap("Take apart");
        tester.Tap("Uncommon");
        // Picks a cell that is locked at this point, to show how the window answers a tap on it.
        tester.Tap(tester.Find<ExtraItemDisassembleElement>(cell => cell.State == ElementState.Locked));
    }
}

public sealed class ScrapbookMoment : LuckyMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Open<GigaGrindWindow>();
        tester.Tap("Album");
        tester.Snap("pages");
        var archive = tester.Get<ExtraItemArchiveModule>();
        // Both conditions are needed: a Rare entry whose reward cannot be had now would not lead
        // to the tap on "Stick it in".
        tester.Tap(tester.Find<ExtraItemArchiveElement>(tile => tile.Entry.grade == Grade.Rare && archive.CanGetReward(tile.Entry)));
        tester.Snap("entry");
        tester.Tap("Stick it in");
        tester.TakeRewards();
        // The button's new words show that the entry has been marked as done.
        tester.FindButton("Stuck in");
    }
}

public sealed class SwapGearMoment : OutfittedMoment
{
    public override void Play(Tester tester)
    {
        OpenSlot(tester, EquipType.MainWeapon);
        tester.Snap("item");
        tester.Tap(tester.Find<Button>(button => button.Find<Picture>()?.Art == "swap"));
        // The outfitted player has to own this weapon, or the exchange list has no such view.
        tester.Tap(tester.Find<ExchangeItemView>(view => view.Item.Id == "TwinStapler_Wpn"));
    }
}
