using Data.GameResources;
using Data.Inventory;
using Meta.AccountProgression;
using Meta.GameResources;
using Meta.Might;
using Meta.Skins;
using Meta.SkinsProgression;
using Meta.SlotsUpgradeSystem;

namespace Moments;

/// <summary>Dresses a made-up player as a typical one stands after some days.</summary>
public static class Veteran
{
    /// <summary>The grade of the main weapon, the levels of its slot, of the others and of the hero, and the talents learnt.</summary>
    sealed record Outfit(int Day, Grade Weapon, int MainSlot, int OtherSlots, int Hero, int Talents);

    static readonly Outfit[] days =
    [
        new(1, Grade.Rare, 5, 4, 5, 13), new(2, Grade.Rare, 7, 6, 11, 15), new(3, Grade.Epic, 10, 7, 15, 19),
        new(4, Grade.Epic_Grade_1, 11, 8, 18, 24), new(5, Grade.Epic_Grade_2, 11, 9, 20, 25), new(6, Grade.Epic_Grade_2, 13, 10, 23, 31),
        new(8, Grade.Legendary, 16, 12, 27, 38), new(11, Grade.Legendary_Grade_1, 18, 14, 33, 48),
        new(14, Grade.Legendary_Grade_2, 21, 16, 38, 55), new(21, Grade.Mythic, 27, 20, 40, 78),
    ];

    static readonly (EquipType Slot, string Id)[] others =
    [
        (EquipType.SpecialWeapon, "PartyPopper_Spc"), (EquipType.UltimateWeapon, "Foghorn_Ult"), (EquipType.AttackGadget, "WindUpKey_Gad"),
        (EquipType.ArmorGadget, "OvenGlove_Gad"), (EquipType.SupportGadget, "TeaFlask_Gad"),
    ];

    /// <summary>Between the days that are listed, the earlier one counts. The slots must be open: see Reach.</summary>
    public static void DressForDay(this Scope account, int day)
    {
        var outfit = days.Last(entry => entry.Day <= day);
        Wear(account, EquipType.MainWeapon, "Riveter_Wpn", outfit.Weapon, outfit.MainSlot);
        var lesser = outfit.Day switch { < 2 => Grade.Uncommon, < 4 => Grade.Rare, < 6 => Grade.Epic, < 11 => Grade.Epic_Grade_2, _ => Grade.Legendary };
        foreach (var (slot, id) in others) Wear(account, slot, id, lesser, outfit.OtherSlots);
        RaiseHero(account, outfit.Hero);
        Learn(account, outfit.Talents);

        // The might that the foes follow is two daily steps behind.
        account.Get<MightModule>().Reset();
        account.Get<MightModule>().Reset();
    }

    static void Wear(Scope account, EquipType slot, string id, Grade grade, int level)
    {
        account.Wear(id, grade);
        for (int i = 0; i < level; i++) account.Get<SlotsUpgradeModule>().Upgrade(slot);
    }

    static void RaiseHero(Scope account, int level)
    {
        var (hero, levels) = (account.Get<PlayerSkinsModule>().GetCurrentSkin(), account.Get<SkinsProgressionModule>());
        for (int i = 0; i < level; i++)
        {
            if (i > 0 && i % 10 == 0 && Afford(account, levels.GetNextEvolvePrice(hero).Price)) levels.TryEvolve(hero);
            if (Afford(account, levels.GetNextLevelPrice(hero))) levels.TryUpgradeLevel(hero);
        }
    }

    static void Learn(Scope account, int count)
    {
        var talents = account.Get<AccountProgressionTreeModule>();
        for (int learnt = 0; learnt < count; learnt++)
        {
            var column = learnt % 3 == 2 ? TreeType.Second : TreeType.First;
            if (talents.GetCurrProgress(column).Next == null) column = TreeType.First;
            if (talents.GetCurrProgress(column).Next is not { } next) return;
            while (!talents.GetCurrProgress(column).Available) account.Get<GameResourcesModule>().Add("AccountProgressionExpRes", 50);
            Afford(account, next.price);
            talents.Upgrade(column);
        }
    }

    static bool Afford(Scope account, PriceData? price)
    {
        foreach (var part in price?.price ?? []) account.Get<GameResourcesModule>().Add(part.res, (int)part.count);
        return price != null;
    }
}
