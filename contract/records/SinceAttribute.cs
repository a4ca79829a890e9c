namespace IronwakeServerShared.Services;

/// <summary>
/// On an end: the member beside it that holds the beginning. The same clock wrote both, so where that is found to have been wrong, they
/// are put right together.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SinceAttribute(string beginning) : Attribute
{
    public string Beginning => beginning;
}
