namespace Moments;

/// <summary>Dresses a made-up player as a typical one stands after some days.</summary>
public static class Veteran
{
    /// <summary>
    /// The planned might, the grade of the main weapon, the levels of its slot, of the others and of the hero, and the talents learnt.
    /// </summary>
    sealed record Outfit(int Day, int Might, Grade Weapon, int MainSlot, int OtherSlots, int Hero, int Talents);

    static readonly Outfit[] days =
    [
        new(1, 320, Grade.Rare, 5, 4, 5, 13), new(2, 450, Grade.Rare, 7, 6, 11, 15), new(3, 570, Grade.Epic, 10, 7, 15, 19),
        new(4, 660, Grade.Epic_Grade_1, 11, 8, 18, 24),
        new(5, 800, Grade.Epic_Grade_2, 11, 9, 20, 25), new(6, 890, Grade.Epic_Grade_2, 13, 10, 23, 31),
        new(8, 1100, Grade.Legendary, 16, 12, 27, 38), new(11, 1440, Grade.Legendary_Grade_1, 18, 14, 33, 48),
        new(14, 1740, Grade.Legendary_Grade_2, 21, 16, 38, 55), new(21, 2250, Grade.Mythic, 27, 20, 40, 78),
    ];

    static readonly (EquipType Slot, string Id)[] others =
    [
        (EquipType.SpecialWeapon, "PartyPopper_Spc"), (EquipType.UltimateWeapon, "Foghorn_Ult"), (EquipType.AttackGadget, "WindUpKey_Gad"),
        (EquipType.ArmorGadget, "OvenGlove_Gad"), (EquipType.SupportGadget, "TeaFlask_Gad"),
    ];

    /// <summary>The planned might on the days for which no outfit is listed.</summary>
    static readonly (int Day, int Might)[] otherDays = [(7, 990), (9, 1190), (10, 1320), (17, 2040), (30, 2560)];

    /// <summary>A straight line between the days that are listed.</summary>
    public static int PlannedMight(int day)
    {
        var plan = days.Select(outfit => (outfit.Day, outfit.Might)).Concat(otherDays).Order().ToArray();
        var before = plan.Last(point => point.Day <= day);
        var after = plan.FirstOrDefault(point => point.Day > day);
        return after == default ? before.Might : before.Might +
            (after.Might - before.Might) * (day - before.Day) / (after.Day - before.Day);
    }

    /// <summary>Between the days that are listed, the earlier one counts. The slots must be open: see Reach.</summary>
    public static void DressForDay(this Scope account, int day) =>
        Dress(account, days.Last(entry => entry.Day <= day), () => true, neverExceedsOutfit: true);

    /// <summary>In the grades of the day that has about this might, with just the levels and talents that make it up.</summary>
    public static void DressForMight(this Scope account, int might) => Dress(account, days.MinBy(entry => Math.Abs(entry.Might - might))!,
        () => account.Get<MightModule>().GetCurrentMight().defaultMight < might, neverExceedsOutfit: false);

    static void Dress(Scope account, Outfit outfit, Func<bool> wantsMore, bool neverExceedsOutfit)
    {
        var otherGrade = outfit.Day switch
        {
            < 2 => Grade.Uncommon,
            < 4 => Grade.Rare,
            < 6 => Grade.Epic,
            < 11 => Grade.Epic_Grade_2,
            _ => Grade.Legendary,
        };
        account.Wear("Riveter_Wpn", outfit.Weapon);
        foreach (var (_, id) in others) account.Wear(id, otherGrade);

        var slots = account.Get<SlotsUpgradeModule>();
        (int Count, Action<int> Take)[] ladders =
        [
            (outfit.MainSlot, _ => slots.Upgrade(EquipType.MainWeapon)),
            .. others.Select(other => (outfit.OtherSlots, (Action<int>)(_ => slots.Upgrade(other.Slot)))),
            (outfit.Hero, level => RaiseHero(account, level)),
            (outfit.Talents, learnt => Learn(account, learnt)),
        ];

        // All ladders are climbed side by side, so that the proportions are those of the day wherever the climb ends.
        var steps = ladders.SelectMany(ladder => Enumerable.Range(0, ladder.Count * (neverExceedsOutfit ? 1 : 2))
            .Select(rung => (Share: (rung + 1.0) / ladder.Count, Rung: rung, ladder.Take)));
        foreach (var step in steps.OrderBy(step => step.Share).TakeWhile(_ => wantsMore())) step.Take(step.Rung);

        // The might that the foes follow is two daily steps behind.
        account.Get<MightModule>().Reset();
        account.Get<MightModule>().Reset();
    }

    /// <summary>The chosen hero goes on from this level, with a star where one is due.</summary>
    public static void RaiseHero(Scope account, int level)
    {
        var hero = account.Get<PlayerSkinsModule>().GetCurrentSkin();
        var levels = account.Get<SkinsProgressionModule>();
        if (level is 10 or 20 or 30 && GivePrice(account, levels.GetNextEvolvePrice(hero).Price)) levels.TryEvolve(hero);
        if (level < 40 && GivePrice(account, levels.GetNextLevelPrice(hero))) levels.TryUpgradeLevel(hero);
    }

    static void Learn(Scope account, int learnt)
    {
        var talents = account.Get<AccountProgressionTreeModule>();
        var column = learnt % 3 == 2 ? TreeType.Second : TreeType.First;
        if (talents.GetCurrProgress(column).Next == null) column = TreeType.First;
        if (talents.GetCurrProgress(column).Next is not { } next) return;
        while (!talents.GetCurrProgress(column).Available) account.Get<GameResourcesModule>().Add("AccountProgressionExpRes", 50);
        GivePrice(account, next.price);
        talents.Upgrade(column);
    }

    static bool GivePrice(Scope account, PriceData? price)
    {
        foreach (var part in price?.price ?? []) account.Get<GameResourcesModule>().Add(part.res, (int)part.count);
        return price != null;
    }
}
