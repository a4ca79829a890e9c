/*
 * Carries reminders to where they are shown: the Android notification center or, for testers, the
 * log. The notification manager calls Reset and then SchedulePush for each reminder. On Android
 * the payload of a reminder holds its id and fire time, and Reset also looks at the notification
 * by which the game was opened and reports it to analytics.
 */
namespace Core.Notifications;

public interface IPushProvider
{
    /// <summary>Cancels all that is pending.</summary>
    void Reset();
    void SchedulePush(string id, string title, string description, DateTime fireTime);
}

/// <summary>Hands reminders to the platform, and reports the one by which the game was opened.</summary>
public sealed class PushProviderAndroid(INotificationCenter center, IAnalyticsProvider analytics, Log log) : IPushProvider
{
    const string GameName = "Ironwake";

    int lastOpenedPushId;

    public void Reset()
    {
        center.CancelAll();
        center.RegisterChannel(new(GameName, GameName, GameName + " Notifications", IsHighImportance: true));
        TrackClick();
    }

    public void SchedulePush(string id, string title, string description, DateTime fireTime)
    {
        // The last argument comes back in TrackClick, which splits it at '&'. An id with an '&' of
        // its own would give three parts, and its click would not be reported.
        center.Send(new(GameName, title, description, fireTime, "notification_small_icon", "notification_big_icon", $"{id}&{fireTime}"));
        log.Info($"[PUSH] Scheduled notification to {fireTime}]. {title}: {description}");
    }

    void TrackClick()
    {
        // Reset runs at each rescheduling, so the remembered id keeps one click from being
        // reported again.
        if (center.LastOpened is not var (id, data) || id == lastOpenedPushId) return;
        log.Info($"Last Push Notification Intent: {id}");
        log.Info($"Push Intent Data: {data}");
        if (data.Split('&') is not [var pushId, var fireTime]) return;
        analytics.TrackEvent("pushClick", ("pushId", pushId), ("fireTime", fireTime));
        lastOpenedPushId = id;
        log.Info($"Tracked event pushClick: pushId {pushId}, fireTime {fireTime}");
    }
}

/// <summary>That platform has no reminders yet.</summary>
public sealed class PushProviderIphone : IPushProvider
{
    public void Reset() => throw new NotImplementedException();
    public void SchedulePush(string id, string title, string description, DateTime fireTime) => throw new NotImplementedException();
}

/// <summary>For testers: writes each reminder to the log, and again when its time has come.</summary>
public sealed class PushProviderEditor : IPushProvider, ITick
{
    readonly List<(string Title, string Text, DateTime Time)> pending = [];
    readonly ITimeProvider time;
    readonly Log log;

    public PushProviderEditor(ITimeProvider time, Log log)
    {
        (this.time, this.log) = (time, log);
        log.Info("[PUSH]: Editor Notifications enabled!");
    }

    public void Reset() { }

    public void SchedulePush(string id, string title, string description, DateTime fireTime)
    {
        // Reset keeps the list here, and each rescheduling brings the same reminders again; one
        // with equal title, text and time is not logged twice.
        if (pending.Contains((title, description, fireTime))) return;
        pending.Add((title, description, fireTime));
        log.Info($"[PUSH | Scheduled to {fireTime}]: {title}: {description}");
    }

    void ITick.Tick(float dt)
    {
        // Backwards, so that RemoveAt does not shift entries still to be visited.
        for (int i = pending.Count; i-- > 0;)
        {
            if (pending[i].Time > time.GetTime()) continue;
            log.Info($"[PUSH | Finished]: '{pending[i].Title}': '{pending[i].Text}'");
            pending.RemoveAt(i);
        }
    }
}
