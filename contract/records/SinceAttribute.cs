namespace IronwakeServerShared.Services;

/// <summary>
/// Marks the end of a span of time, and names the member beside it that holds the beginning. The same clock wrote both, so if that clock is
/// found to have been wrong, both are corrected together.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SinceAttribute(string beginning) : Attribute
{
    public string Beginning => beginning;
}
