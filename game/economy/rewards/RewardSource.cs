/*
 * Labels the origin of a reward with a fixed number. RewardsApplier passes the value on to look up
 * the multiplier, and Grant turns it into text with ToString for RewardsClaimedEvent, so renaming
 * a member changes the published text.
 */
namespace Data.GameResources;

/// <summary>Where a reward comes from. It decides how the reward is scaled; analytics gets its name.</summary>
public enum RewardSource
{
    /// <summary>
    /// Zero is also the enum's default, so a source that was never set reads as MetaShop.
    /// </summary>
    MetaShop = 0, BossShop = 1, DailyOffers = 2, ProgressBarDailyOffers = 3, LevelBattlePass = 4, QuestBattlePass = 5, Restorable = 6,
    /// <summary>
    /// SupplyRunShop and Roulette are both 11, so no code can tell them apart or scale them
    /// differently.
    /// </summary>
    OpenMetaChest = 7, PiggyBankOffer = 8, Patrol = 9, QuickPatrol = 10, Roulette = 11, SupplyRunShop = Roulette, leaderboardRewards = 12,
    Achievements = 13, Quests = 14, BundleOffers = 15, Challenge = 16,
    PopUpOffer = 17, PremiumPackWindow = 18, DailyRewards = 19, firstPayment = 20,
    MonthlyCardDailyReward = 21, BossShopAds = 22, DailyOffersAds = 23,
    MetaShopAds = 24, LoseWinScreen = 25, EpisodeDefault = 26, BossRush = 27,
    SupplyRun = 28, GoldMine = 29, GemMine = 30, EpisodeChallenge = 31, MonthlyCardOneReward = 32, MetaShopAdPackData = 33,
    MetaShopInGamePackData = 34, StageComplete = 35, DailyMission = 36, ProgressBarDailyMission = 37, ArenaRushCore = 38, CoreRoulette = 39,
    OpenByBuyEnterWithPromptAd = 40, OpenByBuyEnterWithPromptResources = 41, OpenByBuyEnterWithPromptFree = 42, EpisodeOfferAd = 43,
    EpisodeOfferResource = 44, Promocodes = 45, Mail = 46, SevenDaysEvent = 47, MetaShopOffer = 48, QuickFarm = 49, EndlessChallenge = 50,
    HalloweenBattlePass = 51, HalloweenQuests = 52, PumpkinFarm = 53,
    DonateQuest = 54, TrainEnter = 55, ChristmasBattlePass = 56, SeaBattle = 57,
    MatchTwo = 58, ChristmasQuest = 59, Farm = 60, FarmOffer = 61,
    FarmShop = 62, GlobalLeaderboards = 63, VIPCard = 64, DeepLinkReward = 65,
    ResourceSpendQuests = 66, ResourceSpendOffers = 67, ResourceSpendSnakeOffers = 68,
    ThreeDaysOffer = 69, AdsFestival = 70, HeroRoulette = 71,
    ExtraItem = 72, ExtraItemQuests = 73, ExtraItemBattlePass = 74,
    /// <summary>
    /// The numbers run from 0 to 78 without a gap. A new member needs an unused one, since a
    /// repeated number compiles and silently makes an alias.
    /// </summary>
    GigaGrind = 75, ExtraItemRoulette = 76, GiftOffer = 77, SpecialOffer = 78,
}
