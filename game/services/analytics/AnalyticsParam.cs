using System.Globalization;

namespace Services.Analytics;

public interface IAnalyticsParameter
{
    string Name { get; }
    object? Value { get; }
}

public class AnalyticsParam(string name, object? value) : IAnalyticsParameter
{
    public AnalyticsParam(string name) : this(name, "") { }

    public string Name => name;
    public object? Value { get; set; } = value;
}

/// <summary>Goes out as a number where a collector knows numbers. All others go out as texts.</summary>
public sealed class AnalyticsParamNumeric(string name, double value) : AnalyticsParam(name, value.ToString(CultureInfo.InvariantCulture))
{
    public AnalyticsParamNumeric(string name, decimal value) : this(name, (double)value) { }

    public double NumericValue { get; } = value;
}

/// <summary>An event whose public fields are its parameters.</summary>
public interface IAnalyticsEvent
{
    string Name { get; }
}

public sealed record CompleteAnalyticsEvent(string EventName, AnalyticsParam[] Parameters);
