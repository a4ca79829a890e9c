/*
 * Sends nothing: Send throws, so callers get no id.
 */
namespace Services.Push;

public sealed class DummyNotificationService : AbstractNotificationService
{
    public override int Send(int id, string channelID, NotificationParams notificationParams) => throw new NotImplementedException();
}
