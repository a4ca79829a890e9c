namespace Moments;

/// <summary>A way, and what a player does at its end. The deed calls what the buttons there call.</summary>
public sealed record Habit(Way Way, Action<Scope> Deed);

/// <summary>What the typical player does at the dock without being asked by a mark.</summary>
public static class Habits
{
    static readonly Habit[] machinesAndGarden =
    [
        new(Way.Over("Press_Spot"), Upkeep.ImprovePennyPress),
        new(Way.Over("Toastie_Spot"), Upkeep.ImproveToastieMaker),
        new(Way.By<ResourcesHudFarmButton>(), Upkeep.TendGarden),
    ];

    /// <summary>At the carousel nothing is left to do, because its free spins are among the gifts that a visit takes.</summary>
    public static readonly Habit[] OnArriving = [.. machinesAndGarden, new(Way.Over("Carousel_Spot"), _ => { })];

    public static readonly Habit[] BetweenBattles =
    [
        new(Way.Over("Chest_Spot"), Homework.TakeGifts),
        new(Way.By<InventoryButton>().Then<GlueBenchButton>("GlueBench"), Wardrobe.Merge),
        new(Way.By<InventoryButton>(), Wardrobe.WearTheBest),
        new(Way.By<InventoryButton>().Then<SkinsInventoryButton>("Heroes"), Homework.RaiseHeroes),
    ];

    public static readonly Habit[] WhileCoinsLast =
    [
        new(Way.By<InventoryButton>(), Homework.RaiseSlots),
        new(Way.By<TalentsTab>(), Homework.LearnTalents),
    ];

    /// <summary>Energy goes into trams and errands, crystals first where they buy more than their worth, and the rest into boxes.</summary>
    public static readonly Habit[] OnLeaving =
    [
        .. machinesAndGarden,
        new(Way.By<PatrolTab>(), Upkeep.RideQuickTrams),
        new(Way.Over("Ferry_Spot").With("Errands"), Upkeep.RunErrands),
        new(Way.Over("Soup_Spot"), Bargains.SpendMemosAndSoup),
        new(Way.Over("Broom_Spot").ThenTab("dip_tab"), Bargains.TakeALuckyDip),
        new(Way.By<BundleOfferButton>(button => button.Bundle is HeroRouletteOffer), Bargains.FishForDucks),
        new(Way.By<BundleOfferButton>(button => button.Bundle is STierRouletteBundleOffer), Bargains.SpendGoldenTickets),
        new(Way.Over("Sandwiches_Spot"), Bargains.BuySandwiches),
        new(Way.By<DailyOffersButton>(), Bargains.BuySpecials),
        new(Way.By<MonthlyCardsButton>(), Bargains.BuyFromTheClubShelf),
        new(Way.Over("Keys_Spot"), Bargains.BuyDecorations),
        new(Way.Over("Shop_Spot"), Bargains.OpenBoxes),
        new(Way.By<InventoryButton>().Then<ExtraInventoryButton>("Pockets"), Wardrobe.FillPockets),
        new(Way.Over("Anvil_Spot"), Homework.RaiseSlots),
    ];
}
