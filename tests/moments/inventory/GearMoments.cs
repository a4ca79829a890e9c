/*
 * Shows the gear window, its item pages and its tooltips for a player with a well-filled shelf.
 * OutfittedMoment does the preparing, and its items, grades and card counts are what the other
 * moments search for by id, so a change there can break them. OpenGear and OpenSlot lead from the
 * hub to the window and to one slot's item. InventoryEmptyMoment and GearIconsMoment derive
 * straight from Moment, as they need a different account.
 */
namespace Moments;

/// <summary>A player some days in: most slots filled, a shelf of spares, and the means for a few levels.</summary>
public abstract class OutfittedMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        // The slots are opened and raised before anything is put into them.
        account.OpenSlots();
        account.RaiseSlots(7);
        account.Wear("DoorKnocker_Wpn", Grade.Rare);
        account.Wear("PartyPopper_Spc", Grade.Uncommon);
        account.Wear("WindUpKey_Gad", Grade.Epic_Grade_2);
        account.Wear("OvenGlove_Gad");
        account.Give("DoorKnocker_Wpn", Grade.Rare, 2);
        account.Give("SofaCushion_Gad", Grade.Legendary);
        account.Give("PepperMill_Gad", Grade.Mythic_Grade_4);
        account.Give("Riveter_Wpn", Grade.Epic);
        account.Give("Main_Joker", Grade.Epic);
        account.Give("MagnetHat_Gad", Grade.Uncommon, 2);
        // Fourteen more items of the two lowest grades. GiveHoard uses a fixed seed, so the shelf
        // is the same each time.
        account.GiveHoard(14, rungs: 2);
        // Everything given so far counts as seen, so the TeaFlask that follows is the one item
        // still marked as new. Gear added above this line gets no mark.
        account.Get<UnSeenResourcesModule>().MarkResourcesAsSeen();
        account.Give("TeaFlask_Gad", Grade.Rare);
        // 30 cards let WeaponUpgradeMoment raise the main weapon, while 4 of the other kind leave
        // GadgetUpgradeMoment short.
        account.Get<GameResourcesModule>().Add("MainCard_Res", 30);
        account.Get<GameResourcesModule>().Add("AttackCard_Res", 4);
    }

    protected static void OpenGear(Tester tester)
    {
        tester.Wait();
        tester.Tap(tester.Find<InventoryButton>());
    }

    /// <summary>
    /// Opens the gear window itself, so a caller must not call OpenGear before it.
    /// </summary>
    protected static void OpenSlot(Tester tester, EquipType type)
    {
        OpenGear(tester);
        tester.Tap(tester.Find<EquipmentSlot>(slot => slot.EquipType == type));
    }
}

/// <summary>
/// Adds no script of its own: it is the prepared account in the hub, which InventoryFigure also
/// starts from.
/// </summary>
public sealed class GearHubMoment : OutfittedMoment;

public sealed class InventoryMoment : OutfittedMoment
{
    public override void Play(Tester tester) => OpenGear(tester);
}

/// <summary>After the first minute: one weapon, most slots locked, an empty shelf.</summary>
public sealed class InventoryEmptyMoment : Moment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        // Shown through the windows manager instead of the hub's button, which OpenGear would tap.
        tester.Do(() => tester.Get<UiWindowsManager>().Show<InventoryWindow>());
        tester.Wait();
        tester.Tap(tester.Find<EquipmentSlot>(slot => slot.EquipType == EquipType.SpecialWeapon));
    }
}

public sealed class EquipMoment : OutfittedMoment
{
    public override void Play(Tester tester)
    {
        OpenGear(tester);
        // Matches id and grade together, since the hoard may hold another Riveter of a lower
        // grade.
        tester.Tap(tester.Find<OwnedItemElement>(cell => cell.Item is { Id: "Riveter_Wpn", Grade: Grade.Epic }));
        tester.Snap("before");
        tester.Tap("Equip");
        // Ends only when the module says that the weapon is worn, not merely when the button has
        // been tapped.
        tester.WaitUntil(() => tester.Get<EquipmentModule>().IsEquipped("Riveter_Wpn", Grade.Epic));
    }
}

public sealed class WeaponUpgradeMoment : OutfittedMoment
{
    public override void Play(Tester tester)
    {
        OpenSlot(tester, EquipType.MainWeapon);
        // Clicked directly, then pictured 0.2 later, while the raise is still being shown.
        tester.Do(tester.FindButton("Upgrade").Click);
        tester.Wait(0.2f);
        tester.Snap("raised");
        tester.Wait(1.5f);
    }
}

/// <summary>Short of cards for the next level.</summary>
public sealed class GadgetUpgradeMoment : OutfittedMoment
{
    public override void Play(Tester tester)
    {
        OpenSlot(tester, EquipType.AttackGadget);
        tester.Tap("Upgrade");
    }
}

public sealed class GadgetAtItsCapMoment : OutfittedMoment
{
    public override void Play(Tester tester) => OpenSlot(tester, EquipType.ArmorGadget);
}

public sealed class WeaponTooltipMoment : OutfittedMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        // The tooltip gets its id and grade from data made here, so the player need not own the
        // weapon.
        tester.Do(() => tester.Get<UiWindowsManager>()
            .Show<WeaponTooltipWindow>(w => w.SetParameters(new BaseInventoryData("TwinStapler_Wpn", Grade.Legendary))));
        tester.Wait();
    }
}

public sealed class GadgetTooltipMoment : OutfittedMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(() => tester.Get<UiWindowsManager>()
            .Show<GadgetTooltipWindow>(w => w.SetParameters(new BaseInventoryData("TeaFlask_Gad", Grade.Rare))));
        tester.Wait();
    }
}

public sealed class RecycleMoment : OutfittedMoment
{
    public override void Play(Tester tester)
    {
        OpenSlot(tester, EquipType.AttackGadget);
        // The button is recognised by its picture, as there is no label to tap it by.
        tester.Tap(tester.Find<Button>(button => button.Find<Picture>()?.Art == "recycle"));
    }
}

public sealed class InfoEquipMoment : OutfittedMoment
{
    public override void Play(Tester tester)
    {
        OpenGear(tester);
        // Puts the info view 250 to the right of the cushion's cell, wherever the shelf has placed
        // that cell. The two empty actions mean that its buttons do nothing here.
        var place = tester.Find<OwnedItemElement>(cell => cell.Item.Id == "SofaCushion_Gad").CanvasPosition +
            new System.Numerics.Vector2(250, 0);
        tester.Do(() => tester.Get<UiWindowsManager>()
            .Show<InfoEquipView>(w => w.SetParameters(new(() => { }, () => { }, place, "item_equip"))));
        tester.Wait();
    }
}

/// <summary>The pictures of all gadgets and jokers, on the faces of all grades.</summary>
public sealed class GearIconsMoment : Moment
{
    public override void Prepare(Scope account)
    {
        account.OpenSlots();
        var all = account.Get<DefinitionsProvider>();
        // One index runs on through the gadgets and then the blueprints, and it picks each item's
        // grade. Neighbours thus get different grades, and the faces vary across the shelf.
        foreach (var (i, kind) in all.GetAllOf<GadgetObject>().Concat<GameResourceBase>(all.GetAllOf<ItemBlueprint>()).Index())
            account.Give(kind.Id, GradeUtils.GetGrade(i));
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.OpenGlueBench();
    }
}
