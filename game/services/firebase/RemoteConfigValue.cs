using System.Globalization;
using System.Text;

namespace Services;

/// <summary>A remote value's bytes, read as whatever is asked for. A text that is no number throws when it is read as one.</summary>
public sealed class RemoteConfigValue(byte[]? data)
{
    public RemoteConfigValue(string? text) : this(Encoding.UTF8.GetBytes(text ?? "")) { }

    public string StringValue => Encoding.UTF8.GetString(data ?? []);
    public long LongValue => long.Parse(StringValue, NumberStyles.Integer, CultureInfo.InvariantCulture);
    public double DoubleValue => double.Parse(StringValue, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture);

    /// <summary>The word true, or a whole number other than 0.</summary>
    public bool BooleanValue => bool.TryParse(StringValue, out bool word)
        ? word
        : long.TryParse(StringValue, NumberStyles.Any, CultureInfo.InvariantCulture, out long number) && number != 0;
}
