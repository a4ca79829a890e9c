using Data.GameResources;
using Data.Inventory;
using Meta.AccountProgression;
using Meta.EquipmentSystem;
using Meta.GameResources;
using Meta.ItemProgression;
using Meta.Locks;
using Meta.MergeSystem;
using Meta.MetaChests;
using Meta.Skins;
using Meta.SkinsProgression;

namespace Moments;

/// <summary>What a player does at the dock between two runs: takes the gifts, merges, wears the best, and buys what can be paid, the cheapest first.</summary>
public sealed class Homework(Scope account)
{
    readonly LocksResolver locks = account.Get<LocksResolver>();
    readonly EquipmentModule equipment = account.Get<EquipmentModule>();
    readonly PlayerSkinsModule heroes = account.Get<PlayerSkinsModule>();
    readonly SkinsProgressionModule heroLevels = account.Get<SkinsProgressionModule>();
    readonly AccountProgressionTreeModule talents = account.Get<AccountProgressionTreeModule>();

    public void Do()
    {
        TakeGifts();
        if (locks.IsUnlocked(account.Get<InventoryConfig>().mergeLock)) account.Get<MergeSystemModule>().MergeAll(_ => true);
        WearTheBest();
        foreach (var hero in heroes.GetAllSkins())
            if (heroes.AreSkinsUnlocked && !heroes.IsUnlocked(hero) && heroes.TryUnlockSkin(hero)) heroes.ChangeSkin(hero);
        while (Offers().OrderBy(offer => offer.Coins).Any(offer => offer.Buy())) { }
    }

    void TakeGifts()
    {
        var (gifts, chests) = (account.Get<AccountPerLvlRewardsModule>(), account.Get<MetaChestsModule>());
        while (gifts.CanClaimAnyRewards) gifts.GetRewards();
        while (chests.Next is { } chest && chests.Claim(chest) != null) { }
    }

    void WearTheBest()
    {
        foreach (var (item, kind) in account.Get<GameResourcesModule>().GetAllUnStackableWithDataOf<InventoryItemConfigBase>().ToArray())
            if (equipment.CanEquip(kind.EquipType, kind) && (equipment[kind.EquipType] is not { } worn || worn.ItemData.Grade.IsLess(item.ItemData.Grade)))
                equipment.Equip(kind.EquipType, item.Guid);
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
