/*
 * Describes a channel by its name and optional details, and turns into the parameters of a channel
 * wherever those are expected. The defaults belong to the constructor: a default struct has null
 * texts and zeros instead.
 */
namespace Services.Push;

/// <summary>A channel as it is written in settings.</summary>
public readonly record struct NotificationChannelConfig(
    string Name, bool CanByPassDontDisturb = false,
    string Description = "For general notifications", bool NotificationLightIsEnabled = false,
    int NotificationLightOnMS = 0, int NotificationLightOffMS = 0, string NotificationSound = "", Importance Importance = Importance.High,
    LockScreenVisibility LockScreenVisibility = LockScreenVisibility.Public, bool CanShowBadge = true)
{
    /// <summary>
    /// Vector4.One and the array are the same for every channel, as the settings have no entry for
    /// them.
    /// </summary>
    public static implicit operator NotificationChannelParams(NotificationChannelConfig config) => new(
        config.Name, config.CanByPassDontDisturb, config.Description,
        new(config.NotificationLightIsEnabled, config.NotificationLightOnMS, config.NotificationLightOffMS, Vector4.One),
        new([0, 100, 100, 100]), config.Importance, config.LockScreenVisibility, config.NotificationSound, config.CanShowBadge);
}
