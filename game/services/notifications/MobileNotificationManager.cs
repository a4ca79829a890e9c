namespace Core.Notifications;

/// <summary>A feature that has things to remind the player of. Its installer adds it to the account.</summary>
public interface INotificationSource
{
    /// <summary>Schedules all of the feature's reminders. The earlier ones are cancelled before each call.</summary>
    void Schedule(INotificationPlan plan);
}

/// <summary>A service of the account that knows when the times of reminders have changed.</summary>
public interface IPushNotificationTrigger
{
    event Action? OnRescheduleNotifications;
}

public interface INotificationPlan
{
    MobileNotificationsConfig Config { get; }

    /// <summary>Schedules a reminder, unless its time is past or only seconds away.</summary>
    void At(NotificationText text, DateTime fireTime);

    /// <summary>At `localTime` by the player's clock, on the day that it is for him when `day` begins in UTC.</summary>
    void OnDay(NotificationText text, DateTime day, TimeSpan localTime) => At(text, day.AsLocalToUtc(localTime));
}

/// <summary>
/// Keeps the device's reminders in step with the game: all are cancelled and scheduled anew after any change, and just before the next one
/// would fire. So a player who is playing gets none.
/// </summary>
public sealed class MobileNotificationManager(
    Scope account, MobileNotificationsConfig config, IPushProvider provider, ITimeProvider time, ILocalizationManager texts,
    IReadOnlyList<INotificationSource> sources, IReadOnlyList<IPushNotificationTrigger> triggers, Log log)
        : INotificationPlan, IStart, ITick
{
    static readonly TimeSpan preventPushOffset = TimeSpan.FromSeconds(5);

    bool needToRecheckTime = true;
    DateTime? closestFinishTime;
    double nextCheck = double.PositiveInfinity;

    public MobileNotificationsConfig Config => config;

    DateTime NowWithOffset => time.GetTime() + preventPushOffset;

    void IStart.Start()
    {
        foreach (var trigger in triggers) trigger.OnRescheduleNotifications += () => needToRecheckTime = true;
        account.Hold(texts.SubscribeChanges((in LocalizationChanged _) => needToRecheckTime = true));
        account.Listen<GameAside>(_ => RescheduleIfDue());      // or changes of the last second would be missing
        nextCheck = account.Loop.RealTime + 1;
    }

    void ITick.Tick(float dt)
    {
        if (account.Loop.RealTime < nextCheck) return;
        nextCheck = account.Loop.RealTime + 1;
        RescheduleIfDue();
    }

    public void At(NotificationText text, DateTime fireTime)
    {
        if (fireTime <= NowWithOffset) return;
        var (title, description) = texts.Localize(text);
        provider.SchedulePush(text.id, title, description, fireTime);
        if (closestFinishTime == null || fireTime < closestFinishTime) closestFinishTime = fireTime;
    }

    void RescheduleIfDue()
    {
        if (!needToRecheckTime && !(closestFinishTime <= NowWithOffset)) return;
        needToRecheckTime = false;
        closestFinishTime = null;       // first: a provider that throws is not asked every second
        provider.Reset();
        foreach (var source in sources)
            try { source.Schedule(this); }
            catch (Exception e) { log.Error(source, e); }
        At(config.comebackAfterWeekText, time.GetStartGameTime().AddDays(7));
        needToRecheckTime = false;
    }
}
