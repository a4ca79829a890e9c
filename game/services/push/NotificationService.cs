/*
 * Passes channel and notification calls on to a platform's service, if one was set.
 * NotificationService holds it in notificationService, hands it to the manager in Inject and
 * starts it in Initialize. With none set, HasChannel is false, sends return NotSent and the
 * removing and creating calls do nothing.
 */
namespace Services.Push;

public interface INotificationService
{
    Task Initialize();
    bool HasChannel(string id);
    /// <summary>
    /// Here the caller chooses the id. NotificationService offers only the Send without one, and
    /// Resend for a known id.
    /// </summary>
    int Send(int id, string channelID, NotificationParams notificationParams);
    int Send(string channelID, NotificationParams notificationParams);
    int Resend(int id, string channelId, NotificationParams notificationParams);
    void Create(string channelId, NotificationChannelParams channelParams);
    void RemoveChannel(string id);
    void Remove(int id);
    void RemoveDisplayedOnly(int id);
    void CancelAll();
}

/// <summary>The base of a platform's own service. What that does not override does nothing.</summary>
public abstract class AbstractNotificationService : INotificationService
{
    /// <summary>
    /// Comes back both when no platform service is set and when one does not override the method,
    /// so it does not tell the two apart.
    /// </summary>
    public const int NotSent = -1;

    /// <summary>
    /// Counts as success: a platform service that does not override this still ends its
    /// initialisation well.
    /// </summary>
    public virtual Task Initialize() => Task.CompletedTask;
    public virtual bool HasChannel(string id) => false;
    public virtual int Send(int id, string channelID, NotificationParams notificationParams) => NotSent;
    public virtual int Send(string channelID, NotificationParams notificationParams) => NotSent;
    public virtual int Resend(int id, string channelId, NotificationParams notificationParams) => NotSent;
    public virtual void Create(string channelId, NotificationChannelParams channelParams) { }
    public virtual void RemoveChannel(string id) { }
    public virtual void Remove(int id) { }
    public virtual void RemoveDisplayedOnly(int id) { }
    public virtual void CancelAll() { }
}

/// <summary>
/// Channels and notifications in full detail. The game's own reminders go through MobileNotificationManager, not this way.
/// </summary>
public sealed class NotificationService : AbstractService
{
    public AbstractNotificationService? notificationService { get; init; }

    public override bool IsNecessary => false;
    /// <summary>
    /// Tells that a service was set, not that its initialisation went well.
    /// </summary>
    public bool IsAvailable => notificationService != null;

    public override void Inject(ServicesManager manager) => manager.Prepare(notificationService);

    public override async Task<bool> Initialize()
    {
        // Without a service this ends as failed and skips the Initialization state.
        if (notificationService == null) return EndInitialization(false);
        State = ServiceState.Initialization;
        // Awaiting inside the try also catches what fails later in the task. An exception is
        // logged and becomes a failed initialisation; it does not reach the caller.
        try { await notificationService.Initialize(); }
        catch (Exception e)
        {
            Log.Error(this, e);
            return EndInitialization(false);
        }
        return EndInitialization(true);
    }

    public bool HasChannel(string id) => notificationService?.HasChannel(id) ?? false;

    /// <summary>
    /// The conditional call gives a null int when there is no service, which ?? turns into NotSent.
    /// </summary>
    public int Send(string channelId, NotificationParams notificationParams) =>
        notificationService?.Send(channelId, notificationParams) ?? AbstractNotificationService.NotSent;

    public int Resend(int id, string channelId, NotificationParams notificationParams) =>
        notificationService?.Resend(id, channelId, notificationParams) ?? AbstractNotificationService.NotSent;

    public void Create(string id, NotificationChannelParams channelParams) => notificationService?.Create(id, channelParams);
    public void RemoveChannel(string id) => notificationService?.RemoveChannel(id);
    public void Remove(int id) => notificationService?.Remove(id);
    public void RemoveDisplayed(int id) => notificationService?.RemoveDisplayedOnly(id);
    public void CancelAll() => notificationService?.CancelAll();

    /// <summary>
    /// The first two checks look at the service in the settings, the last at this instance. They
    /// run in order, and the first to give false stops the rest.
    /// </summary>
    protected override bool IsEnoughSettingsHandler(ServiceSettings settings, List<Exception> exceptions) =>
        exceptions.Require(settings.Service is NotificationService, "service == null")
        && exceptions.Require(settings.Service is NotificationService { IsAvailable: true }, "_notificationService == null")
        && IsAvailable;
}
