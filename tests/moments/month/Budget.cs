namespace Moments;

/// <summary>
/// What a feature is meant to pay a typical player a day in his second week, in crystals' worth and with what a mode's foes drop; null
/// where no figure is set. `Sources`: the beginnings of the names of its reward sources, modes and windows.
/// </summary>
sealed record Budget(string Feature, int? PerDay, params string[] Sources)
{
    public static readonly Budget Whole = new("all that is not bought", 3400);

    /// <summary>The first that fits counts. Events have their budget on the days on which they run.</summary>
    static readonly Budget[] all =
    [
        new("episodes and their chests", null, "EpisodeDefault", "OpenMetaChest"),
        new("tram", 400, "Patrol", "QuickPatrol"),
        new("parcels", 330, "Mission", "ProgressBarDailyMission"),
        new("errands", 320, "EpisodeSelectWindow", "QuickFarm"),
        new("Sports Day", 280, "ArenaRush"),
        new("Overtime", 230, "EpisodeChallenge", "Challenge"),
        new("Penny Press", 210, "IdleGeneratorWindow Coins", "ResourcesHud Coins"),
        new("Toastie Maker", 40, "IdleGeneratorWindow Sandwich", "ResourcesHud Sandwich"),
        new("fridge notes", 145, "Quests"),
        new("First and Second Week", 140, "SevenDaysEvent"),
        new("Night Train", 130, "Train"),
        new("Staff Meeting, Soup Run", 100, "BossRush", "MetaShop_Meeting", "SupplyRun", "leaderboardRewards"),
        new("Jumble Sale", 100, "ResourceSpend"),
        new("roof garden", 80, "Farm"),
        new("Double Dare", 60, "EndlessChallenge"),
        new("Spring Cleaning, pockets", 60, "GigaGrind", "ExtraItem"),
        new("scout badges", 45, "Achievements"),
        new("passes", 40, "LevelBattlePass", "QuestBattlePass"),
        new("Lucky Carousel", 25, "MetaRoulette"),
        new("Glitter Cellar", 10, "GemMine"),
        new("calendars", null, "DailyRewards"),
        new("letters and gifts", null, "Promocodes", "Mail", "GiftOffer"),
        new("energy", null, "Restorable"),
        new("bought: boxes", null, "MetaShop_LostProperty") { IsTrade = true },
        new("bought: wheels, Duck Pond", null, "Roulette", "HeroRoulette") { IsTrade = true },
        new("bought: shelves, kiosk", null, "MetaShop", "DailyOffers", "ShopWindow") { IsTrade = true },
        new("bought: swapped items", null, "MergeWindow") { IsTrade = true },
    ];

    static readonly Budget other = new("other", null);

    /// <summary>The player pays for what it gives, so that is not income.</summary>
    public bool IsTrade { get; private init; }

    public static Budget For(string source) => all.FirstOrDefault(budget => budget.Sources.Any(source.StartsWith)) ?? other;
}
