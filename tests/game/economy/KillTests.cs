/*
 * Runs each way of spending or receiving while saves are forced in the middle of it, and checks
 * that each of those saves holds either the state before or the state after, and no mixture. A
 * table maps names to actions that tell whether they succeeded. The test saves a baseline, notes
 * the disk's content at each save during the action, saves once more and compares.
 */
using Moments;
using Tests.Game.Boosters;
using Tests.Game.Shop;

namespace Tests.Game.Economy;

/// <summary>At every change of the ledger, and at every purchase, somebody asks for a save, and the game is killed.</summary>
public sealed class KillTests : Customer
{
    static readonly Cases<Func<KillTests, bool>> ways = new()
    {
        ["a talent"] = t => t.Game.Get<AccountProgressionTreeModule>().Upgrade(TreeType.First),
        ["a hero's level"] = t => t.Game.Get<SkinsProgressionModule>().TryUpgradeLevel(t.Game.Get<PlayerSkinsModule>().GetCurrentSkin()),
        ["energy"] = t => t.Game.Get<RestorableResourcesModule>().AddByPrice(t.Game.Get<RestorableResourcesModule>().Energy),
        ["an arena ticket"] = t => t.Game.Get<ArenaRushModule>().AddByPrice(),
        ["a faster press"] = t => t.Game.Get<IdleGeneratorsModule>().TryUpgrade("PennyPress"),
        ["a quick tram"] = t => t.Game.Get<PatrolModule>().TryBuyQuickPatrol(),
        ["sandwiches"] = t => t.ShopModule.Process(t.Def<IShopData>("Sandwiches_Shop")),
        ["the club"] = t => t.Deliver("BiscuitClub_Shop"),
        ["the club's sale"] = t => t.Deliver("ClubSale_Offer"),
        ["a hamper"] = t => t.Deliver("Hamper_Bundle"),
        ["the special of the day"] = t => t.Deliver("SpecialsDinner_Shop"),
        ["a piggy bank"] = t => t.Deliver(t.Game.Get<PiggyBanksModule>().ActiveBank!.Id),
        ["an order that comes too late"] = t => t.Deliver("LanternNightGold_Shop"),
        ["a chest at the dock"] = t => t.Game.Get<MetaChestsModule>() is var chests && chests.Claim(chests.Next!) != null,
        ["a letter"] = t => t.Claim(t.Reward(Coins, 5), t.Reward(Crystals, 5)),
        ["glue"] = t => t.Game.Get<MergeSystemModule>().MergeAll(_ => true).Count > 0,
        ["a turn at the Duck Pond"] = t => t.Game.Get<HeroRouletteModule>().TryGetRandomizedReward(out _),
        ["a link"] = t => t.Game.Get<DeepLinksModule>().TryActivate("ironwake://gift/ahoy") != null,
    };

    /// <summary>
    /// The theory is given names only and looks the action up by name. MemberData needs this to be
    /// public.
    /// </summary>
    public static TheoryData<string> Names => ways.Names;

    /// <summary>What lies on the disk once this save is written.</summary>
    string[] Disk => [.. Game.Get<MetaCore>().States.Where(state => state.State is not SavesCounterState)
        .Select(state => $"{state.TypeName} {(state.State is StateBase { IsChanged: false } ? state.SavedText : state.SerializedState)}")];

    [Theory, MemberData(nameof(Names))]
    public void The_disk_has_the_price_or_what_it_bought(string way)
    {
        Game.Host.Scenes.Scope.GrowRich(5000);
        Game.Get<GameResourcesModule>().Add("Riveter_Wpn", 3);
        var saves = Game.Get<SavesManager>();
        // Everything given so far is saved first, so that the baseline holds no unsaved change.
        saves.Save();
        string[] before = Disk;
        List<string[]> kills = [];
        Action note = () => kills.Add(Disk);
        saves.BeforeSave += note;
        Tester.Do(() =>
        {
            // Both listeners save inside the event, while the action may be only half done. They
            // are disposed before the last save, which marks its end.
            using (Game.Get<EventBroker>().Listen<GameResourceCountChanged>(_ => saves.Save()))
            using (Game.Get<EventBroker>().Listen<ItemPurchasedEvent>(_ => saves.Save()))
                Assert.True(ways[way](this));
            saves.Save();
        });
        saves.BeforeSave -= note;
        string[] after = Disk;
        // An action that changed nothing would make the next check meaningless.
        Assert.NotEqual(before, after);
        // The first row that is new afterwards decides which state a save must equal in full. If
        // A1 B1 becomes A2 B2, a save with A2 B1 is held against the later state and one with A1
        // B2 against the earlier, and both fail.
        Assert.All(kills, disk => Assert.Equal(disk.Contains(after.Except(before).First()) ? after : before, disk));
    }

    bool Claim(params ResourceRewardData[] gifts)
    {
        Game.Get<LocalMailModule>().PostUnclaimed(gifts);
        // Single requires that the letter just posted is the only one in the box.
        return Game.Get<MailManager>().ClaimMailCall(Game.Get<LocalMailModule>().GetLocalMails().Single(), 0, default).Result;
    }

    bool Deliver(string id)
    {
        var now = Game.Get<ITimeProvider>().GetTime();
        // The order is put into the journal as already paid and pending. Restoring purchases must
        // then hand it out, and an empty journal is the sign of success.
        Game.Get<StoreJournalState>().Pending.Add(new(Guid.NewGuid(), new Order(id, id, ""), 4.99m, now, now, false));
        Game.Get<IStoreManager>().RestorePurchases();
        return Game.Get<StoreJournalState>().Pending.Count == 0;
    }
}
