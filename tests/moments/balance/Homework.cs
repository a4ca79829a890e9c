using Data.Episodes;
using Data.GameResources;
using Data.Inventory;
using Meta.AccountProgression;
using Meta.BoughtLocks;
using Meta.ChestSystem;
using Meta.EquipmentSystem;
using Meta.ExtraInventory;
using Meta.GameResources;
using Meta.ItemProgression;
using Meta.Locks;
using Meta.MergeSystem;
using Meta.MetaChests;
using Meta.PatrolSystem;
using Meta.QuickFarm;
using Meta.Skins;
using Meta.SkinsProgression;
using Meta.VisualTutorials;

namespace Moments;

/// <summary>What a player does at the dock between two runs: takes the gifts, merges, wears the best, and buys what can be paid, the cheapest first.</summary>
public sealed class Homework(Scope account)
{
    /// <summary>The first who joins. All sandwiches go to him.</summary>
    const string Favourite = "Otto_Hero";

    readonly LocksResolver locks = account.Get<LocksResolver>();
    readonly EquipmentModule equipment = account.Get<EquipmentModule>();
    readonly PlayerSkinsModule heroes = account.Get<PlayerSkinsModule>();
    readonly SkinsProgressionModule heroLevels = account.Get<SkinsProgressionModule>();
    readonly AccountProgressionTreeModule talents = account.Get<AccountProgressionTreeModule>();

    public void Do()
    {
        TakeGifts();
        if (locks.IsUnlocked(account.Get<InventoryConfig>().mergeLock)) Merge();
        WearTheBest();
        foreach (var hero in heroes.GetAllSkins())
            if (heroes.AreSkinsUnlocked && !heroes.IsUnlocked(hero) && heroes.TryUnlockSkin(hero) && hero.Id == Favourite) heroes.ChangeSkin(hero);
        while (Offers().OrderBy(offer => offer.Coins).Any(offer => offer.Buy())) { }
    }

    /// <summary>Before leaving for the day: energy goes into quick trams and errands, tokens and crystals into boxes.</summary>
    public void DoWithSpareEnergy()
    {
        var (doors, tram, errands) = (account.Get<VisualTutorialsModule>(), account.Get<PatrolModule>(), account.Get<QuickFarmModule>());
        var (purse, boxes) = (account.Get<GameResourcesModule>(), account.Get<PremiumPackModule>());
        while (doors.IsShown("Tram") && tram.CanBuyAndClaimQuickPatrol && tram.TryBuyQuickPatrol()) { }
        var errand = account.Get<DefinitionsProvider>().NumberedEpisodes().Select(episode => new QuickFarmOrder(episode)).LastOrDefault(errands.CanQuickFarm);
        while (errand != null && errands.CanQuickFarm(errand) && errands.TryQuickFarm(errand) != null) { }
        while (doors.IsShown("Shop") && purse.Has(boxes.GetPrice(1)) && boxes.TryOpen(1)) { }
        if (doors.IsShown("FunPier")) account.Get<BoughtLocksModule>().Buy("PennyPress_Buy");
        Do();
    }

    void TakeGifts()
    {
        var (gifts, chests) = (account.Get<AccountPerLvlRewardsModule>(), account.Get<MetaChestsModule>());
        while (gifts.CanClaimAnyRewards) gifts.GetRewards();
        while (chests.Next is { } chest && chests.Claim(chest) != null) { }
    }

    /// <summary>The bench's one button stops short of Epic; from there on only what is worn is merged, by hand.</summary>
    void Merge()
    {
        var bench = account.Get<MergeSystemModule>();
        bench.MergeAll(_ => true);
        foreach (var worn in EquipTypeExtensions.WeaponsAndGadgets.Select(slot => equipment[slot]).OfType<UnStackableGameResourceItem>().ToArray())
            while (bench.CanMerge(worn, out var partners) && bench.TryMerge(worn.Guid, partners)) { }
    }

    void WearTheBest()
    {
        foreach (var (item, kind) in account.Get<GameResourcesModule>().GetAllUnStackableWithDataOf<InventoryItemConfigBase>().ToArray())
            if (equipment.CanEquip(kind.EquipType, kind) && (equipment[kind.EquipType] is not { } worn || worn.ItemData.Grade.IsLess(item.ItemData.Grade)))
                equipment.Equip(kind.EquipType, item.Guid);

        if (!equipment.IsExtraInventoryUnlocked()) return;
        var pockets = account.Get<ExtraItemModule>();
        foreach (var (item, _) in account.Get<GameResourcesModule>().GetAllUnStackableWithDataOf<ExtraItemObject>().ToArray())
        {
            var grade = item.ItemData.Grade;
            _ = EquipTypeExtensions.Slots.Any(pocket => pocket.IsExtraType() && pockets.CanEquipToSlot(pocket, grade)
                && (equipment[pocket] is not { } worn || worn.ItemData.Grade.IsLess(grade)) && equipment.Equip(pocket, item.Guid));
        }
    }

    IEnumerable<(long Coins, Func<bool> Buy)> Offers()
    {
        if (!locks.IsUnlocked(account.Get<InventoryConfig>().gearLock)) yield break;
        foreach (var item in equipment.Data.Values.OfType<UnStackableGameResourceItem>().Select(worn => worn.ItemData))
            if (account.Get<CanUpgradeHelper>().ProgressionOf(item) is { } slot && slot.CanUpgrade(item))
                yield return (Coins(slot.GetNextPrice(item)), () => slot.TryUpgrade(item));

        var hero = heroes.GetCurrentSkin();
        if (heroes.AreSkinsUnlocked && heroLevels.CanUpgradeLevel(hero)) yield return (Coins(heroLevels.GetNextLevelPrice(hero)!), () => heroLevels.TryUpgradeLevel(hero));
        if (heroes.AreSkinsUnlocked && heroLevels.CanEvolve(hero)) yield return (0, () => heroLevels.TryEvolve(hero));

        if (!locks.IsUnlocked(account.Get<AccountProgressionTreeData>().windowLock)) yield break;
        foreach (var column in new[] { TreeType.First, TreeType.Second }.Where(talents.CanUpgrade))
            yield return (Coins(talents.GetCurrProgress(column).Next!.price), () => talents.Upgrade(column));
    }

    static long Coins(PriceData price) => price.price.Where(part => part.res.Id == "Coins_Res").Sum(part => part.count);
}
