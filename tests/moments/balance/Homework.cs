namespace Moments;

/// <summary>
/// Where a player's coins go: to his hero, for whom he saves up, and then to the slot or talent that gives most might for them.
/// </summary>
static class Homework
{
    /// <summary>The first hero who joins. The player takes him at once, and raises him until he can rise no further.</summary>
    const string Favourite = "Otto_Hero";

    /// <summary>A talent that costs crystals is learnt only if its price is at most so many for each level of the account.</summary>
    const int CrystalsPerLevel = 5;

    /// <summary>Does all of it at once, without walking to any station.</summary>
    public static void Do(Scope account)
    {
        TakeGifts(account);
        Wardrobe.Merge(account);
        Wardrobe.WearTheBest(account);
        RaiseHeroes(account);
        do
        {
            RaiseSlots(account);
            LearnTalents(account);
        }
        while (CanBuyMore(account));
    }

    public static void TakeGifts(Scope account)
    {
        var gifts = account.Get<AccountPerLvlRewardsModule>();
        var chests = account.Get<MetaChestsModule>();
        while (gifts.CanClaimAnyRewards) gifts.GetRewards();
        while (chests.Next is { } chest && chests.Claim(chest) != null) { }
    }

    public static void RaiseHeroes(Scope account)
    {
        var heroes = account.Get<PlayerSkinsModule>();
        var levels = account.Get<SkinsProgressionModule>();
        if (!heroes.AreSkinsUnlocked) return;
        foreach (var hero in heroes.GetAllSkins().Where(hero => !heroes.IsUnlocked(hero)))
            if (heroes.TryUnlockSkin(hero) && hero.Id == Favourite) heroes.ChangeSkin(hero);

        var played = heroes.GetCurrentSkin();
        while (TryRaise(played)) { }
        if (!levels.IsMaxLevel(played) || !levels.IsMaxEvolve(played)) return;
        foreach (var hero in heroes.GetAllSkins().Where(hero => heroes.IsUnlocked(hero) && hero.CardRes != null))
            while (TryRaise(hero)) { }

        bool TryRaise(PlayerBaseData hero) => levels.TryEvolve(hero) || levels.TryUpgradeLevel(hero);
    }

    public static void RaiseSlots(Scope account)
    {
        while (BestBuy(account) is { Item: { } item } && account.Get<CanUpgradeHelper>().ProgressionOf(item)!.TryUpgrade(item)) { }
    }

    public static void LearnTalents(Scope account)
    {
        var talents = account.Get<AccountProgressionTreeModule>();
        while (BestBuy(account) is { Item: null } && talents.Upgrade(TreeType.First)) { }

        int limit = CrystalsPerLevel * account.Get<AccountProgressionModule>().CurrentLevel;
        while (HasTalents(account) && talents.CanUpgrade(TreeType.Second)
            && talents.GetCurrProgress(TreeType.Second).Next!.price.price[0].count <= limit) talents.Upgrade(TreeType.Second);
    }

    /// <summary>Callers raise slots and learn talents until this is false, because the two take turns as the best buy.</summary>
    public static bool CanBuyMore(Scope account) => BestBuy(account) != null;

    public static bool HasJoined(Scope account, string hero) =>
        account.Get<PlayerSkinsModule>().IsUnlocked(account.Get<DefinitionsProvider>().Get<PlayerBaseData>(hero));

    public static bool LacksSandwiches(Scope account) => Lacks(account, NextPriceOfHero(account)).Contains("Sandwich_Res");

    /// <summary>The price of the next level or star of the hero who is played.</summary>
    static PriceData? NextPriceOfHero(Scope account)
    {
        var heroes = account.Get<PlayerSkinsModule>();
        var levels = account.Get<SkinsProgressionModule>();
        var hero = heroes.GetCurrentSkin();
        if (!heroes.AreSkinsUnlocked) return null;
        return levels.IsMaxLevel(hero) ? levels.GetNextEvolvePrice(hero).Price : levels.GetNextLevelPrice(hero);
    }

    static string[] Lacks(Scope account, PriceData? price) =>
        [.. (price?.price ?? []).Where(part => !account.Get<GameResourcesModule>().Has(part)).Select(part => part.res.Id)];

    static bool HasTalents(Scope account) => account.Get<LocksResolver>().IsUnlocked(account.Get<AccountProgressionTreeData>().windowLock);

    /// <summary>The slot or talent to buy now; null while the player saves coins, for his hero or for the best buy.</summary>
    static Buy? BestBuy(Scope account)
    {
        if (Lacks(account, NextPriceOfHero(account)) is ["Coins_Res"]) return null;
        var best = Buys(account).Where(buy => Lacks(account, buy.Price) is [] or ["Coins_Res"]).MinBy(buy => buy.CoinsPerPower);
        return best != null && Lacks(account, best.Price) is [] ? best : null;
    }

    static IEnumerable<Buy> Buys(Scope account)
    {
        if (!account.Get<LocksResolver>().IsUnlocked(account.Get<InventoryConfig>().gearLock)) yield break;
        foreach (var (kind, worn) in account.Get<EquipmentModule>().Worn<InventoryItemConfigBase>())
        {
            var item = worn.ItemData;
            if (account.Get<CanUpgradeHelper>().ProgressionOf(item)?.GetNextPrice(item) is { IsValid: true } price)
                yield return new(price, kind.GetMightSettingsForGrade(item.Grade)!.PowerPerLevel, item);
        }

        var talent = account.Get<AccountProgressionTreeModule>().GetCurrProgress(TreeType.First);
        if (HasTalents(account) && talent is { Available: true, Next: { } next }) yield return new(next.price, next.power, Item: null);
    }

    /// <summary>The next level of that item's slot, or without an item the next talent.</summary>
    sealed record Buy(PriceData Price, int Power, IInventoryData? Item)
    {
        public double CoinsPerPower => Price.price.Where(part => part.res.Id == "Coins_Res").Sum(part => part.count) / (double)Power;
    }
}
