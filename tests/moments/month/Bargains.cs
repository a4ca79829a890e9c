namespace Moments;

/// <summary>Where the typical player's crystals, tokens and the events' currencies go.</summary>
static class Bargains
{
    /// <summary>From this level on he can afford decorations, which do nothing.</summary>
    const int LevelForDecorations = 45;

    public static void SpendMemosAndSoup(Scope dock)
    {
        var shop = dock.Get<ShopModule>();
        var purse = dock.Get<GameResourcesModule>();
        foreach (var offer in dock.Get<BossShopConfig>().Offers.Where(offer => shop.CanSell(offer) && purse.Has(offer.Price)))
            shop.Process(offer, RewardSource.BossShop);

        var wheels = dock.Get<PaidRouletteModule>();
        var plain = Wheel("Soup_Wheel");
        var super = Wheel("Crouton_Wheel");
        while (Spin(dock, wheels, plain)) { }
        while (wheels.GetAffordableRolls(super) > 0 && wheels.TryRoll(super, 1, _ => true).Count > 0)
            wheels.AddSuperRoulettePoints(-(int)super.openPrice!.count);

        PaidRoulette Wheel(string id) => dock.Get<DefinitionsProvider>().Get<PaidRoulette>(id);
    }

    public static void SpendGoldenTickets(Scope dock)
    {
        while (Spin(dock, dock.Get<STierPaidRouletteModule>(), dock.Get<STierRoulette>())) { }
    }

    /// <summary>Dips until the first level is full. From then on his tokens go into boxes.</summary>
    public static void TakeALuckyDip(Scope dock)
    {
        var dip = dock.Get<ExtraItemRouletteModule>();
        dip.TryClaimFreeTickets();
        while (dip.GetLevelProgress().Level == 1 && !dip.TryRaiseLevel() && dip.TryGetRandomizedReward(byAd: false, out _)) { }
    }

    public static void FishForDucks(Scope dock)
    {
        var pond = dock.Get<HeroRouletteModule>();
        pond.TryClaimFreeTickets();
        while (!Homework.HasJoined(dock, "Waddle_Hero") && pond.TryGetRandomizedReward(out _)) { }
    }

    /// <summary>Only while his hero lacks sandwiches for the next level.</summary>
    public static void BuySandwiches(Scope dock)
    {
        var pack = dock.Get<DefinitionsProvider>().Get<GameResourceShopItem>("Sandwiches_Kiosk");
        while (Homework.LacksSandwiches(dock) && dock.Get<GameResourcesShopModule>().TryBuy(pack)) { }
    }

    /// <summary>Buys all daily offers that cost crystals, because each costs less than its worth.</summary>
    public static void BuySpecials(Scope dock)
    {
        var board = dock.Get<DailyOffersModule>();
        var shop = dock.Get<ShopModule>();
        foreach (var item in dock.Get<DailyOfferConfig>().slots.Select(slot => board.OfferOf(slot)?.baseShopData)
            .OfType<DailyOfferGameShopData>())
            if (item.price.count > 0 && shop.CanSell(item) && dock.Get<GameResourcesModule>().Has(item.price)) shop.Process(item);
    }

    /// <summary>Only what is marked down most.</summary>
    public static void BuyFromTheClubShelf(Scope dock)
    {
        const int TemptingSale = 25;
        var shelf = dock.Get<VIPShopModule>();
        for (int slot = 0; slot < shelf.SlotCount; slot++)
            if (shelf.GetVIPShopData(slot).Sale >= TemptingSale) shelf.TryBuy(slot);
    }

    public static void BuyDecorations(Scope dock)
    {
        if (dock.Get<Meta.AccountProgression.AccountProgressionModule>().CurrentLevel < LevelForDecorations) return;
        foreach (string decoration in new[] { "Bunting_Buy", "Deckchairs_Buy" }) dock.Get<BoughtLocksModule>().Buy(decoration);
    }

    public static void OpenBoxes(Scope dock)
    {
        var boxes = dock.Get<PremiumPackModule>();
        while (dock.Get<GameResourcesModule>().Has(boxes.GetPrice(1)) && boxes.TryOpen(1)) { }
    }

    /// <summary>The prize is handed over when he is back on the dock.</summary>
    static bool Spin(Scope dock, IRouletteModule wheels, PaidRoulette wheel)
    {
        var purse = dock.Get<GameResourcesModule>();
        if (wheels.GetRemainingCount(wheel) == 0) wheels.ClearRoulette(wheel);
        return wheels.TryRoll(wheel, 1, _ => purse.TrySpend(wheel.EffectivePrice(purse), wheel.Id)).Count > 0;
    }
}
