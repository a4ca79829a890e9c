namespace Moments;

/// <summary>What works for a player while he is away, and what he does with the energy that his battles leave.</summary>
static class Upkeep
{
    public static void ImprovePennyPress(Scope dock)
    {
        if (!dock.Get<BoughtLocksModule>().Buy("PennyPress_Buy")) Improve(dock, "PennyPress");
    }

    public static void ImproveToastieMaker(Scope dock) => Improve(dock, "ToastieMaker");

    public static void RideQuickTrams(Scope dock)
    {
        var tram = dock.Get<PatrolModule>();
        while (tram.CanBuyAndClaimQuickPatrol && tram.TryBuyQuickPatrol()) { }
    }

    public static void RunErrands(Scope dock)
    {
        var errands = dock.Get<QuickFarmModule>();
        var best = dock.Get<DefinitionsProvider>().NumberedEpisodes()
            .Select(episode => new QuickFarmOrder(episode)).LastOrDefault(errands.CanQuickFarm);
        while (best != null && errands.CanQuickFarm(best) && errands.TryQuickFarm(best) != null) { }
    }

    /// <summary>Picks and sows, then trades with the neighbours, and takes what is left to the garden's shop.</summary>
    public static void TendGarden(Scope dock)
    {
        var garden = dock.Get<FarmModule>();
        var shop = dock.Get<FarmShopModule>();
        for (int plot = 0; plot < garden.FarmConfig!.MaxPumpkinCount; plot++)
        {
            garden.TryClaimPumpkin(plot);
            garden.TrySowPumpkin(plot);
        }
        for (int place = 0; garden.HasPlace(place); place++)
        {
            if (garden.TraderAt(place) is { ShouldFirstTradeBeAds: false }) garden.TryClaimFirstTrade(place);
            foreach (var trade in garden.GetTrades(place)) garden.TryClaimTrade(place, trade.Id);
        }
        for (int item = 0; item < shop.Items.Count; item++) shop.TryClaimShopItem(item);
    }

    static void Improve(Scope dock, string machine)
    {
        var machines = dock.Get<IdleGeneratorsModule>();
        if (machines.Opened(machine)) machines.TryUpgrade(machine);
    }
}
