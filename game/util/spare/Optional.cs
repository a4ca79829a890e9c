using Newtonsoft.Json;

namespace Util;

/// <summary>A setting that keeps its value while it is switched off. Where the value means nothing then, a nullable is plainer.</summary>
[JsonObject(MemberSerialization.OptIn)]
[method: JsonConstructor]
public readonly struct Optional<T>(T value, bool enabled = true) : IEquatable<Optional<T>>
{
    [JsonProperty("enabled")] public bool Enabled { get; } = enabled;
    [JsonProperty("value")] public T Value { get; } = value;

    /// <summary>Writes its value over a default, if it is on.</summary>
    public bool TryOverride(ref T target)
    {
        if (Enabled) target = Value;
        return Enabled;
    }

    public static implicit operator Optional<T>(T value) => new(value);
    public static implicit operator T(Optional<T> optional) => optional.Value;
    public static implicit operator bool(Optional<T> optional) => optional.Enabled;

    /// <summary>Only the values are compared.</summary>
    public bool Equals(Optional<T> other) => EqualityComparer<T>.Default.Equals(Value, other.Value);
    public override bool Equals(object? obj) => obj is Optional<T> other && Equals(other);
    public override int GetHashCode() => Value?.GetHashCode() ?? 0;
    public override string ToString() => Value?.ToString() ?? "";
    public static bool operator ==(Optional<T> a, Optional<T> b) => a.Equals(b);
    public static bool operator !=(Optional<T> a, Optional<T> b) => !a.Equals(b);
}
