/*
 * Fixes which states count as part of the account, and in what order. MetaCore sorts its states by
 * their index in the list, and its constructor throws for a state whose TypeName is missing there.
 * LocalSaveProvider walks the same list to tell whether anything is saved and, when a downloaded
 * set replaces the player's states, to find the saved ones that the set lacks and clear them.
 * TypeOf goes from a name to its class: it checks the list first, so a class of the assembly that
 * is not listed gives null even if its name is right, and then looks in the assembly that holds
 * IState.
 */
namespace Core;

/// <summary>
/// The full class names of all states, in the order in which they are saved. Files and the server's copies go by these names:
/// none may ever change, not even a misspelt one.
/// </summary>
static class StateNames
{
    /// <summary>
    /// The position is the sort key: LevelPassStatisticState has index 0, ChallengeStatisticState 1
    /// and GameResourcesState 2, so an entry put between two others shifts the saving order of
    /// those after it. An entry has to equal the class's full name, namespace included and in the
    /// same case, since it is compared as plain text: the counter, for one, is looked up by
    /// typeof(SavesCounterState).FullName. An entry without a class does no harm here, as TypeOf
    /// gives null for it while its file is still found and cleared. Without the entry, that file
    /// would be passed over by SaveExist() and left behind by Replace.
    /// </summary>
    public static readonly string[] All =
    [
        "Meta.LevelPassStatistic.LevelPassStatisticState",
        "Meta.ChallengeStatistic.ChallengeStatisticState", "Meta.GameResources.GameResourcesState",
        "Meta.BoughtLocks.BoughtLocksState", "Meta.IdleDnaGenerator.IdleGeneratorsModuleState",
        "Meta.EpisodePassStatisctic.EpisodePassStatiscticState",
        "Meta.EpisodeStartStatistic.EpisodeStartStatisticState", "Meta.GameResources.UnSeenGameResourcesState",
        "Meta.SupplyRunTriesController.SupplyRunState",
        "Meta.GameResources.GameResourcesShopState", "Meta.EquipmentSystem.EquipmentModuleState",
        "Meta.RestorableResources.RestorableResourcesModuleState",
        "Meta.RateUs.RateUsState", "Meta.Shop.ShopModuleState", "Meta.PatrolSystem.PatrolState",
        "Meta.ResettableModule.ResettableModuleState",
        "Meta.MonthlyCardSystem.MonthlyCardModuleState", "Meta.MonthlyCardSystem.VipCardModuleState",
        "Meta.Achievements.AchievementsState", "Meta.Achievements.QBPAchievementsState", "Meta.DailyWeeklyQuests.DailyQuestModuleState",
        "Meta.DailyWeeklyQuests.WeeklyQuestModuleState",
        "Meta.DailyWeeklyQuests.SevenDaysEventQuestModuleState", "Meta.MetaOffers.MetaOffersModuleState",
        "Meta.DailyAchievements.AutoResetAchievementsModuleState",
        "Meta.Tutorial.TutorialState", "Meta.AccountProgression.AccountProgressionState",
        "Meta.AccountProgression.AccountProgressionTreeModuleState", "Meta.AccountProgression.AccountPerLvlRewardsModuleState",
        "Meta.BattlePass.BattlePassState", "Meta.BattlePass.QuestBattlePassState",
        "Meta.MetaChests.MetaChestsModuleState", "Meta.PlayerInfo.PlayerInfoState",
        "Meta.PaidRoulette.PaidRouletteState", "Meta.PaidRoulette.MetaShopRouletteState", "Meta.Leaderboards.SupplyRunLeaderboardState",
        "Meta.VisualTutorials.VisualTutorialsState", "Meta.BossShop.BossShopState",
        "Meta.FirstPurchase.FirstPurchaseState", "Meta.PiggyBanks.PiggyBankState",
        "Meta.DailyOffers.DailyOffersState", "Meta.OpenedWindowsTracking.OpenedWindowsTrackingState",
        "Meta.BundleOffersSystem.BundleOffersState",
        "Meta.GiftOffers.Core.GiftOffersState", "Meta.SpecialOffers.Core.SpecialOffersState", "Meta.DailyRewards.DailyRewardsState",
        "Meta.ChestSystem.PremiumPackState", "Meta.SlotsUpgradeSystem.SlotsUpgradeState", "Meta.Skins.PlayerSkinsState",
        "Meta.StageProgress.LevelScenarioProgressState", "Meta.Missions.MissionsState",
        "Meta.Might.MightState", "Meta.ArenaRush.ArenaRushState",
        "Meta.Saves.SavesCounterState", "Meta.NoAds.NoAdsState",
        "Meta.PaidRoulette.MetaRouletteState", "Meta.BundleOffersSystem.VariableBundleOffersState",
        "Meta.SkinsProgression.SkinsProgressionState",
        "Meta.EndlessChallenge.EndlessChallengeState", "Meta.BattlePass.HalloweenBattlePassState",
        "Meta.PaidRoulette.HalloweenRouletteState", "Meta.DailyWeeklyQuests.HalloweenQuestsState", "Meta.Halloween.HalloweenState",
        "Meta.Halloween.PumpkinFarmState", "Meta.TemporaryEvents.TemporaryEventsState",
        "Meta.Drones.DroneState", "Meta.DonateQuest.DonateQuestModuleState",
        "Meta.BossShop.BossRushState", "Meta.TrainEnter.TrainEnterState",
        "Meta.PlayerDeathModule.PlayerDeathCounterState", "Meta.Christmas.ChristmasState",
        "Meta.BattlePass.ChristmasBattlePassState", "Meta.NewYearEvents.SeaBattleState", "Meta.NewYearEvents.MatchTwoState",
        "Meta.DailyWeeklyQuests.ChristmasQuestsState", "Meta.SeasonEvent.SeasonEventState",
        "Meta.NoAds.AdsLimitState", "Meta.Discord.DiscordState",
        "Meta.Mail.LocalMailState", "Meta.Farm.FarmState", "Meta.Farm.FarmOffersState",
        "Meta.RewardSave.RewardSaveState", "Meta.Farm.FarmShopState",
        "Meta.CheatersMarking.CheaterConditionsState",
        "Meta.GlobalLeaderboards.GlobalLeaderboardsState", "Meta.MonthlyCardSystem.VIPShopState",
        "Meta.NoResourceOffer.NoResourceOfferState", "Meta.PaidRoulette.STierPaidRouletteState", "Meta.Frame.FrameState",
        "Meta.RandomStats.ExtraItemsRandomStatsState", "Meta.DeepLinks.DeepLinksState", "Meta.ResourceSpend.ResourceSpendState",
        "Meta.DailyWeeklyQuests.ResourceSpendQuestsState",
        "Meta.ResourceSpend.ResourceSpendOffersState", "Meta.ResourceSpend.ResourceSpendSnakeOffersState",
        "Meta.DailyRewards.ThreeDaysOfferState", "Meta.DailyWeeklyQuests.AdsFestivalState", "Meta.HeroRoulette.HeroRouletteState",
        "Meta.LeaderboardEvents.LeaderboardEventsState", "Meta.HeroRoulette.ExtraItemQuestState", "Meta.ExtraInventory.ExtraItemState",
        "Meta.BattlePass.ExtraItemBattlePassState",
        "Meta.OverrideConfigs.OverrideConfigsState", "Meta.ExtraInventory.ExtraItemArchiveState",
        "Meta.MergeCompensation.MergeCompensationState", "Meta.GigaGrind.GigaGrindState", "Meta.GigaGrind.GigaGrindTemporaryBoostersState",
        "Meta.ExtraItemSets.ExtraItemRouletteState", "Purchasing.StoreJournalState", "Roulettes.PrizesState",
        "Meta.QuickFarm.QuickFarmState",
    ];

    /// <summary>Null for what is not one of these names, and for a state that this game does not have yet.</summary>
    public static Type? TypeOf(string name) => All.Contains(name) ? typeof(IState).Assembly.GetType(name) : null;
}
