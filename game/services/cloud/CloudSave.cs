using System.Text;

namespace Services;

/// <summary>A save in the cloud, without its contents. Name and key alone tell which it is.</summary>
public readonly record struct CloudSave(bool IsLocked, string Name, string Key, DateTime Time, string Description, string DeviceName)
{
    public bool Equals(CloudSave other) => Name == other.Name && Key == other.Key;
    public override int GetHashCode() => (Name?.GetHashCode() ?? 0) * 33 ^ (Key?.GetHashCode() ?? 0);
}

public enum ContentType { Bytes = 1, String = 2 }

/// <summary>
/// The contents of a save, as a text or as bytes. The other form is made when it is asked for, and only then takes part in equality.
/// </summary>
public record struct CloudResult
{
    byte[]? dataBytes;
    string? dataString;

    public CloudResult(string text, bool? isBroken = null)
    {
        dataString = text;
        IsBroken = isBroken;
        Type = ContentType.String;
    }

    public CloudResult(byte[] bytes, bool? isBroken = null)
    {
        dataBytes = bytes;
        IsBroken = isBroken;
        Type = ContentType.Bytes;
    }

    public bool? IsBroken { get; }
    public ContentType Type { get; }

    public byte[]? DataBytes => dataBytes ??= dataString == null ? null : Encoding.UTF8.GetBytes(dataString);
    public string? DataString => dataString ??= dataBytes == null ? null : Encoding.UTF8.GetString(dataBytes);

    readonly bool IsEmpty => dataBytes == null && dataString == null;

    public readonly bool Equals(CloudResult other)
    {
        if (dataString != null && other.dataString != null) return dataString == other.dataString;
        if (dataBytes != null && other.dataBytes != null) return dataBytes.AsSpan().SequenceEqual(other.dataBytes);
        return IsEmpty && other.IsEmpty;
    }

    public override readonly int GetHashCode() => IsEmpty.GetHashCode();

    public override readonly string ToString() =>
        dataString != null ? $"String: {dataString.Length}" : dataBytes != null ? $"Bytes: {dataBytes.Length}" : "Save is Null";
}
