/*
 * Names the settings type of the notification service, and a definition whose service may be null.
 */
namespace Services.Push;

public sealed class NotificationServiceSettings : IServiceSettings<NotificationService>;

public sealed class NotificationServiceSettingsContainer : Definition
{
    public INotificationService? NotificationService { get; init; }
}
