/*
 * Builds the two tables that drive the lock tests. Pairs gives an open and a closed example per
 * row for one fixed state, and Each_kind_says_open_and_closed evaluates both with no change
 * between them. Deeds gives a lock that starts closed together with the action that opens it;
 * Each_kind_opens_with_its_deed_and_not_before runs these rows in order in one world, so what a
 * deed leaves behind is still there for the rows below. The coverage test reads just the lock
 * types of both tables, and a concrete Lock kind that is in neither fails there.
 */
using Moments;
using static Data.GameResources.Grade;
using static Data.Locks.CompositeLock.Type;
using Lock = Data.Locks.Lock;

namespace Tests.Game.Economy;

// A new kind of lock gets a row in one of these two tables.
partial class LockTests
{
    /// <summary>For a player at the dock who has ten coins and began two hours ago.</summary>
    (Lock? Open, Lock Closed)[] Pairs()
    {
        // The clock is read while the table is built, so the coins and the two hours must be in
        // place before Pairs is called. Date limits taken earlier would not fit the state they are
        // tested in.
        var now = Game.Get<ITimeProvider>().GetTime();
        // A day is longer than the two hours since the start. The range from now - day to now
        // therefore holds the start of the game, and the one from now to now + day does not.
        var day = TimeSpan.FromDays(1);
        // The player's own group is the open case. The closed one flips B with an exclusive or, so
        // it differs from the player's group whichever that is.
        var group = Game.Get<StaticAbGroup>().UserGroup;
        // OR opens if one member is open, AND if all are, and NOT if at least one is closed:
        // Of(NOT, Open, Closed) is open and Of(NOT, Open, Open) is closed. With no members AND is
        // open while OR and NOT are closed, which the first two rows pin down.
        static CompositeLock Of(CompositeLock.Type type, params Lock[] locks) => new() { type = type, locks = locks };
        // A door lock takes its answer from the lock of its door, so the two doors differ in
        // nothing but their opener.
        static ByDoorLock Behind(Lock opener) => new() { door = new() { id = "", @lock = opener } };
        // The counts sit at the edge of the ten coins: 10 < 11 is open and 10 < 10 closed, 10 <=
        // 10 is open and 10 <= 9 closed. An evaluator that confused a strict sign with its
        // inclusive one would fail a row.
        ByGameResourceCountLock Has(ComparisonSign sign, int count) =>
            new() { Resource = Res(Coins), ComparisonSign = sign, Count = count };
        // Great turns the comparison round: the lock is open while Time is still ahead. The rows
        // that leave Mode at its default open once Time has passed.
        ByCurrentTimeLock Until(DateTime time) => new() { Mode = ByCurrentTimeLock.CompareMode.Great, Time = time };
        // Compares the moment the game began with now. That was two hours earlier, so LessThen is
        // open and MoreThen is closed.
        ByLoadDateAndAppVersionLock Began(ComparisonSign sign) => new() { DateTimeComparisonSettings = new(sign, now) };
        // Having the money does not open a gate. The player holds ten coins, yet the gate that
        // costs one is closed because it was not bought; the gate with an empty price is open.
        ByBoughtLockCondition Gate(PriceData price) => new() { item = new BuyableLocksDefs { price = price } };
        // A null in the open place is for kinds without an open example in this state.
        // IsUnlocked(null) has to be true, so such a row passes the common check and tests the
        // closed side of its kind. Closed must not be null, as its type is what counts as
        // coverage. The first-start times are in seconds: one hour has passed after two, three
        // hours have not.
        return
        [
            (null, Of(OR)),
            (Of(AND), Of(NOT)),
            (null, new ByHalloweenEventContinuesLock()),
            (null, new ChristmasActiveLock()),
            (new ByBattlePassBoughtAndActiveLock(), new ByBattlePassBoughtAndActiveLock
            {
                BattlePassType = Data.BattlePass.BattlePassType.BattlePass,
            }),
            (Of(AND, Open, Open), Of(AND, Open, Closed)),
            (Of(OR, Closed, Open), Of(OR, Closed, Closed)),
            (Of(NOT, Open, Closed), Of(NOT, Open, Open)),
            (Behind(Open), Behind(Closed)),
            (Has(ComparisonSign.LessThen, 11), Has(ComparisonSign.LessThen, 10)),
            (Has(ComparisonSign.LessOrEqualThen, 10), Has(ComparisonSign.LessOrEqualThen, 9)),
            (Has(ComparisonSign.EqualThen, 10), Has(ComparisonSign.EqualThen, 11)),
            (Has(ComparisonSign.MoreThen, 9), Has(ComparisonSign.MoreThen, 10)),
            (Has(ComparisonSign.MoreOrEqualThen, 10), Has(ComparisonSign.MoreOrEqualThen, 11)),
            (new ByCurrentTimeLock { Time = now - day }, new ByCurrentTimeLock { Time = now + day }),
            (Until(now + day), Until(now - day)),
            (new ByTimeFromFirstStartLock { time = 3600 }, new ByTimeFromFirstStartLock { time = 3 * 3600 }),
            (new ByLoadDateRangeLock { minDateTime = now - day, maxDateTime = now }, new ByLoadDateRangeLock
            {
                minDateTime = now, maxDateTime = now + day,
            }),
            (new ByCurrentSceneLock { sceneName = Game.Host.Scenes.Scene!.ToString() }, new ByCurrentSceneLock
            {
                sceneName = "Ward_Scene",
            }),
            (new ByCurrentPlatformLock
            {
                CurrentPlatform = default,
            }, new ByCurrentPlatformLock { CurrentPlatform = ByCurrentPlatformLock.Platform.IPhone }),
            (new ByApplicationInstaller { validInstallers = ["store", ""] }, new ByApplicationInstaller { validInstallers = ["store"] }),
            (new ByPackageNameLock { targetPackageName = "Ironwake" }, new ByPackageNameLock { targetPackageName = "Other" }),
            (Began(ComparisonSign.LessThen), Began(ComparisonSign.MoreThen)),
            (new ByStaticAbGroup { group = group }, new ByStaticAbGroup { group = group ^ StaticAbGroup.Group.B }),
            (new ByIsPayerStatusLock(), new ByIsPayerStatusLock { isPayer = true }),
            (new ByNoPurchaseDaysPastLock(), new ByNoPurchaseDaysPastLock { daysPastCount = 1 }),
            (null, new ByVipCardActiveLock()),
            (new ByTutorCompletedLock { tutorNumber = 2, tutorStep = 3 }, new ByTutorCompletedLock { tutorNumber = 4, tutorStep = 1 }),
            (Gate(Price()), Gate(Price((Coins, 1)))),
            (null, new ByLastSaveDateTimePastLock { TimePast = 0 }),
            (null, new ByHostLock()),
            (null, new ByCurrentLevelDataLock { LevelDataName = "E00_L1" }),
            (null, new ByCurrentTemporaryEventTypeLock()),
            (null, new ByTemporaryEventEverStartedLock()),
            (null, new ByGlobalLeaderboardActiveLock()),
            (null, new SupplyRunLeaderboardEverOpenedLock()),
        ];
    }

    /// <summary>For a new player in the yard, one after the other.</summary>
    static (Lock Lock, Action Deed)[] Deeds(Scope game)
    {
        // The definitions that the locks refer to are looked up while the table is built, so they
        // must exist even for the coverage test, which runs no deed.
        var all = game.Get<DefinitionsProvider>();
        // This skin is owned, then evolved, then worn. Unlocking it opens the first row but must
        // leave the row with EvolveLevel = 1 closed until Evolve is written to the state under the
        // skin's Id.
        var otto = all.Get<PlayerBaseData>("Otto_Hero");
        // The death is counted on levels[1], while the lock names just the episode's id, so that
        // row also needs a level's count to reach its episode.
        var episode = game.Episode(1);
        var card = all.Get<QuickBuff>("1_Bolts_QB");
        // Both rows of the run begin it again from its Entry with one field changed. Entry is read
        // inside the deed, so it is the entry of that moment and not of the time the table was
        // built.
        var run = game.Get<BattleRunData>();
        // The same instance goes into the lock and into ChosenTurretData, so the row does not
        // depend on whether turrets are compared by reference or by content.
        var turret = new TurretData { Icon = "star" };
        // Looked up at each call, and called just inside deeds, so building the table needs no
        // Player.
        Player Hero() => game.Get<Player>();
        // Serves the locks that ask for two: neededLevel = 2 of the card and lvlPassCount = 2 of
        // E01_L1. Both calls fall into one deed, so the lock is not checked between them.
        void Twice(Action deed) { deed(); deed(); }
        // Unlike the deeds, this runs while the table is built, because its lock must be closed
        // before its row is reached. Two views have to use up the limit of the placement; the deed
        // of the row, Reset, then opens the lock again.
        string UsedUp(string placement)
        {
            Twice(() => game.Get<Meta.NoAds.AdsLimitModule>().MarkAdWatched(placement));
            return placement;
        }
        // Chooses the card through the controller, with the player and the applier of that moment.
        // For the shield row the umbrella has to lift the value above 0.9.
        void Take(QuickBuff buff) => game.Get<QuickBuffsController>().Choose(buff, Hero(), game.Get<BoosterEffectsApplier>());
        // The order matters, since each lock must still be closed after the deeds above it. An
        // Epic weapon opens the row for Rare or higher but not the one for Rare alone; with the
        // two swapped, the Rare weapon would open both. One OddSock_Extra in slot 1 opens the
        // property row, and the set waits for the second in slot 2. OnShowedBundle makes the
        // bundle active but leaves the shown row closed until RemoveBundle.
        return
        [
            // The run
            (new ByEpisodeStarsCountLock { starsCount = 2 }, () => run.Begin(run.Entry with { starsCount = 2 })),
            (new ByEpisodeTypeLock { episodeType = EpisodeType.GoldMine },
                () => run.Begin(run.Entry with { episodeType = EpisodeType.GoldMine })),
            (new ByQuickBuffTakenLock { quickBuff = card, neededLevel = 2 }, () => Twice(() => Take(card))),
            (new ExtraItemTurretChosenLock { TurretData = turret }, () => game.Get<ExtraItemTurretController>().ChosenTurretData = turret),

            // The hero in it
            (new ByPlayerHpLock { HP = 0.5f }, () => Hero().GetDamage(new(600, "test", null))),
            (new ByPlayerShieldLock
            {
                CompareType = ByPlayerValueLock.Type.Great, Shield = 0.9f,
            }, () => Take(all.Get<QuickBuff>("10_Umbrella_QB"))),
            (new ByPlayerMoveBarLock { Min = 0.4f, Max = 0.6f }, () => Hero().Mover.MoveBarValue = 0.5f),
            (new ByPlayerSpeedLock
            {
                CompareType = ByPlayerValueLock.Type.Great, Speed = 1,
            }, () => game.Get<InputProvider>().SetInput(0, 1)),
            (new ByMoveBarMaxReachedLock(), () => Hero().Mover.MoveBarValue = 0.999f),
            (new ByMainWeaponLock { availableTypes = [WeaponTypes.Spray] }, () => game.Wear("HotSauce_Wpn")),
            (new BySpecialWeaponChargesCountLock { ChargesCount = 3 }, () => game.Wear("PartyPopper_Spc")),
            (new EveryNSpecialWeaponShootLock { FirstShotNumber = 1 }, () => game.Get<SpecialWeapons>().Use(WeaponType.Special)),

            // Advertisements
            (new ByNoAdsLock { noAdsEnable = true }, () => game.Get<Meta.NoAds.NoAdsModule>().Grant()),
            (new ByAdNotExceedLimitLock { placement = UsedUp("loseBonus") }, () => game.Get<Meta.NoAds.AdsLimitModule>().Reset()),

            // What was played
            (new ByLvlLockCondition { lvlName = "E01_L1", lvlPassCount = 2 },
                () => Twice(() => game.Get<LevelPassStatisticModule>().OnLevelWin("E01_L1", 0, silence: true, EpisodeType.EpisodeDefault))),
            (new ByPrevEpisodeTypeLock { PreviousEpisodeType = EpisodeType.BossRush },
                () => game.Get<LevelPassStatisticModule>().PrevEpisodeType = EpisodeType.BossRush),
            (new ByEpisodeStartedCountLock
            {
                episodeId = episode.id,
            }, () => game.Get<EpisodeStartStatisticModule>().OnEpisodeStarted(episode.id)),
            (new ByPlayerDeathOnEpisodeLock { EpisodeId = episode.id, DeathCount = 1 },
                () => game.Get<PlayerDeathCounterModule>().IncrementDeathCountOnLevel(episode.levels[1])),
            (new ByProgressRewardsClaimedLock { EpisodeConfig = episode, ComparisonSign = ComparisonSign.MoreThen },
                () => game.Get<LevelScenarioProgressModule>().MarkRewardsWasClaimed(episode, 0)),
            (new ByWindowOpenedLock { WindowName = nameof(UI.InfoWindow) },
                () => UI.SharedWindows.ShowInfo(game.Get<UiWindowsManager>(), "claim").Close()),

            // Gear
            (new ByInventoryItemUnlockedCondition
            {
                itemConfig = all.Get<GameResourceBase>(Weapon), grade = Rare, includeHigherGrades = true,
            },
                () => game.Give(Weapon, Epic)),
            (new ByInventoryItemUnlockedCondition
            {
                itemConfig = all.Get<GameResourceBase>(Weapon), grade = Rare,
            }, () => game.Wear(Weapon, Rare)),
            (new ByItemEquippedLock { ItemId = "OvenGlove_Gad", MinGrade = Epic_Grade_2 }, () => game.Wear("OvenGlove_Gad", Legendary)),
            (new ByActualGradeLock { actualGradeNeededToUnlock = Rare }, () =>
            {
                // A Rare weapon and a Legendary glove are already worn here and the lock is still
                // closed, so a few good items are not enough. Both gadgets go on before it is
                // checked again.
                game.Wear("TeaFlask_Gad", Rare);
                game.Wear("WindUpKey_Gad", Rare);
            }),
            (new ByDroneActiveLock
            {
                DronePersistentBuffItem = all.Get<DronePersistentBuffItem>("Whisk_Drone"),
            }, () => game.Give("Whisk_Drone")),
            (new ByRandomPropertyActiveLock
            {
                Property = all.Get<Data.Gadgets.RandomProperty>("HealthCommon_Prop"),
            }, () => game.Pocket(1, "OddSock_Extra")),
            (new ByExtraItemSetActiveLock { Set = all.Get<ExtraItemSetConfig>("OddSock_Set") }, () => game.Pocket(2, "OddSock_Extra")),

            // The account and its crew
            (new ByAccountLvlLockCondition { lvl = 2 }, () => game.Get<AccountProgressionModule>().AddExp(1000)),
            (new ByLvlTreeProgressLock { totalProgress = 2 }, () => game.Get<AccountProgressionTreeModule>()
                .HackUpgrade(TreeType.First, 2)),
            (new BySkinExistLock { Skin = otto }, () => game.Get<PlayerSkinsModule>().UnlockSkin(otto)),
            (new BySkinExistLock { Skin = otto, EvolveLevel = 1 }, () => game.Get<SkinsProgressionState>().Data[otto.Id] = new()
            {
                Evolve = 1,
            }),
            (new ByCurrentPlayerSkinLock { Skin = otto }, () => game.Get<PlayerSkinsModule>().ChangeSkin(otto)),

            // Modes
            (new GigaGrindRewardsPassActiveLock(), () => game.Get<ShopModule>()
                .Process(all.Get<GigaGrindRewardsPassShopData>("CleaningPassWeek_Shop"))),
            (new ByEndlessChallengePropertyLock { ChallengeProperty = all.Get<ChallengeProperty>("BigBoots_Dare") },
                () => game.Get<EndlessChallengeModule>().SaveChallengeDataForCore([new("BigBoots_Dare", isActive: true)])),

            // Bundles
            (new ByBundleOfferActiveLock { BundleOffer = Hamper() }, () => game.Get<BundleOffersModule>().OnShowedBundle(Hamper())),
            (new ByBundleOfferShownLock { BundleOffer = Hamper() }, () => game.Get<BundleOffersModule>().RemoveBundle(Hamper())),
            (new ByBundleOfferBoughtLock { BundleOffer = Hamper() }, () => game.Get<ShopModule>().Process(Hamper())),

            // Last, as the cards that it offers pause the world.
            (new ByPlayerLvlLockCondition { lvl = 1 }, () => game.Get<ExperienceController>().AddExp(100)),
        ];

        // The three bundle rows call this for their locks and again inside their deeds, so both
        // sides name the same definition.
        BundleOfferBase Hamper() => all.Get<BundleOfferBase>("Hamper_Bundle");
    }
}
