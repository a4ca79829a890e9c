/*
 * Describes channels and notifications as plain values that NotificationService hands to a
 * platform's service. Light, sound and vibration convert implicitly to bool and to an int of 1 or
 * 0, which tell whether the feature is on; sound and vibration also convert to string. A default
 * value of any of the three means off.
 */
namespace Services.Push;

/// <summary>
/// Numbered by hand with 1 left out, so cast by value and do not count positions.
/// </summary>
public enum Importance { None = 0, Low = 2, Default = 3, High = 4 }

public enum LockScreenVisibility { Secret = -1, Private, Public }

public enum GroupAlertBehaviours { GroupAlertAll, GroupAlertSummary, GroupAlertChildren }

public enum NotificationStyle { None = 0, BigTextStyle = 2 }

public readonly record struct NotificationChannelParams(
    string Name, bool CanByPassDontDisturb, string Description,
    NotificationLight NotificationLight, NotificationVibrate NotificationVibrate,
    Importance Importance, LockScreenVisibility LockScreenVisibility, NotificationSound NotificationSound, bool CanShowBadge);

public readonly record struct NotificationLight(bool IsEnabled, int LightOnMs, int LightOffMs, Vector4 Color)
{
    public static implicit operator bool(NotificationLight light) => light.IsEnabled;
    /// <summary>
    /// Only the switch counts: an enabled light with LightOnMs 0 still gives 1.
    /// </summary>
    public static implicit operator int(NotificationLight light) => light.IsEnabled ? 1 : 0;
}

public readonly record struct NotificationSound(string? Sound)
{
    /// <summary>
    /// Null, empty and blank names all mean no sound, yet the string conversion returns a blank
    /// name as it is.
    /// </summary>
    public bool HasSound => !string.IsNullOrWhiteSpace(Sound);

    public static implicit operator NotificationSound(string? name) => new(name);
    public static implicit operator bool(NotificationSound sound) => sound.HasSound;
    public static implicit operator int(NotificationSound sound) => sound.HasSound ? 1 : 0;
    public static implicit operator string(NotificationSound sound) => sound.Sound ?? "";
}

/// <summary>Milliseconds of rest and of shaking, in turn. For ==, a pattern equals every longer one that begins with it.</summary>
public readonly struct NotificationVibrate(int[]? vibrations) : IEquatable<NotificationVibrate>
{
    /// <summary>
    /// Hands out the array itself, so a change made to it shows in this struct.
    /// </summary>
    public int[]? Vibrations => vibrations;
    public bool HasVibrations => vibrations is { Length: > 0 };

    /// <summary>
    /// Compares the array references, unlike ==, and GetHashCode agrees with it. The generated
    /// equality of NotificationChannelParams uses this one, so channels with equal numbers in
    /// separate arrays differ.
    /// </summary>
    public bool Equals(NotificationVibrate other) => vibrations == other.Vibrations;
    public override bool Equals(object? obj) => obj is NotificationVibrate other && Equals(other);
    public override int GetHashCode() => vibrations?.GetHashCode() ?? 0;

    /// <summary>
    /// Zip stops at the shorter array: 0,100 against 0,100,50 compares two pairs and gives true.
    /// Null and empty patterns equal each other, and neither equals a filled one.
    /// </summary>
    public static bool operator ==(NotificationVibrate a, NotificationVibrate b) =>
        a.HasVibrations && b.HasVibrations ? a.Vibrations!.Zip(b.Vibrations!)
            .All(pair => pair.First == pair.Second) : a.HasVibrations == b.HasVibrations;

    public static bool operator !=(NotificationVibrate a, NotificationVibrate b) => !(a == b);
    public static implicit operator bool(NotificationVibrate pattern) => pattern.HasVibrations;
    public static implicit operator int(NotificationVibrate pattern) => pattern.HasVibrations ? 1 : 0;
    public static implicit operator string(NotificationVibrate pattern) => string.Join(',', pattern.Vibrations ?? []);
}

/// <summary>
/// Members left unset have the type's defaults: flags false, texts null, Style None and FireTime
/// DateTime.MinValue.
/// </summary>
public readonly record struct NotificationParams
{
    public Vector4? Color { get; init; }
    public string? Title { get; init; }
    public string? Message { get; init; }
    public DateTime FireTime { get; init; }
    public TimeSpan? Repeat { get; init; }
    public NotificationStyle Style { get; init; }
    public string? SmallIcon { get; init; }
    public string? LargeIcon { get; init; }
    public string? Group { get; init; }
    public bool GroupSummary { get; init; }
    public GroupAlertBehaviours GroupAlertBehaviours { get; init; }
    public string? SortKey { get; init; }
    public bool ShouldAutoCancel { get; init; }
    public bool ShowInForeground { get; init; }
    public bool UsesStopwatch { get; init; }
    public int Number { get; init; }
    public bool ShowTimestamp { get; init; }
    public DateTime? CustomTimestamp { get; init; }
}
