/*
 * Holds the texts of the reminders and the times that decide when they come. Each NotificationText
 * carries just an id, from which its localization id and the keys of its title and text are built.
 * Times are written in seconds, some as delays and some as a time of the player's day.
 */
namespace Core.Notifications;

/// <summary>A kind of notification. Its id leads to its title and text.</summary>
public sealed class NotificationText : ILocalizableItem
{
    public required string id { get; init; }

    string ILocalizableItem.Id => Name;
    [Names(Asset.Text)] public string TitleLocalizationKey => Name + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Name + "_desc";

    /// <summary>
    /// The id "patrol" gives MobileNotificationsConfig_patrol, and from it the keys ending in
    /// _title and _desc. So a changed id needs both texts under new keys.
    /// </summary>
    string Name => "MobileNotificationsConfig_" + id;
}

/// <summary>What the reminders say, and at which time of the player's day they come.</summary>
public sealed class MobileNotificationsConfig : Definition, IDefinitionSingle
{
    const int Hour = 3600;

    public Lock? enableNotificationsWindowLock { get; init; }
    public required NotificationText energyRestoredText { get; init; }
    public required NotificationText comebackAfterWeekText { get; init; }

    public required NotificationText patrolFinishedText { get; init; }
    public NotificationText? newItemInPatrolText { get; init; }
    /// <summary>
    /// A delay: 5 * 3600 is 18000 seconds.
    /// </summary>
    public SerializedTime timeAfterPatrolClaimToPush1 { get; init; } = 5 * Hour;
    public SerializedTime timeAfterPatrolClaimToPush2 { get; init; } = 10 * Hour;

    /// <summary>
    /// A clock time, not a delay: 19 * 3600 seconds after midnight is 19:00.
    /// </summary>
    public SerializedTime localTimeToPushSupplyRun { get; init; } = 19 * Hour;
    public required NotificationText newSupplyRunStartedText { get; init; }
    public required NotificationText supplyRunIsReadyText { get; init; }
    public required NotificationText supplyRunRouletteText { get; init; }
    public int neededPointsForRoulettePush { get; init; } = 300;

    public SerializedTime localTimeToPushBattlePass { get; init; } = 12 * Hour;
    public required NotificationText nextBattlePassStartText { get; init; }
    public required NotificationText battlePassLastChanceText { get; init; }

    public SerializedTime localTimeToPushFarm { get; init; } = 12 * Hour;
    public required NotificationText farmNextStartText { get; init; }
    public required NotificationText newFarmTraderText { get; init; }
}
