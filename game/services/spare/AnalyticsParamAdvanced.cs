/*
 * Gives typed views of one shared Value: each setter replaces what another stored, and the int,
 * float and bool getters throw on null, while StringValue passes it through.
 */
namespace Services.Analytics;

/// <summary>Reading it as another kind than was stored throws.</summary>
public sealed class AnalyticsParamAdvanced(string name) : AnalyticsParam(name)
{
    public string ParameterName => Name;
    public string? StringValue => Value?.ToString();
    public int IntValue { get => (int)Value!; set => Value = value; }
    public float FloatValue { get => (float)Value!; set => Value = value; }
    public bool BoolValue { get => (bool)Value!; set => Value = value; }
}

public sealed record SessionAnalyticsEvent;
