/*
 * Walks through a GameStatsConfig and hands a message to the `fault` callback for each problem it
 * finds, without stopping at the first and without changing the config. Run checks the totals,
 * then the events through CheckEvent and CheckKey, then the stats through CheckStat, which looks
 * up the event that a stat reads. Names, ids and sequence numbers met so far stay in the three
 * sets, so a second Run on the same instance would report them as duplicates.
 */
using static Services.GameStats.GameStatsLimits;

namespace Services.GameStats;

/// <summary>Tells what is wrong in a catalogue: what the platform would refuse, and a queue that is too short.</summary>
sealed class GameStatsValidation(GameStatsConfig config, Action<string> fault)
{
    readonly HashSet<string> eventNames = [], statIds = [];
    readonly HashSet<int> sequenceNumbers = [];

    public void Run()
    {
        if (config.Events.Count == 0) fault("No events declared: there is nothing to send");
        if (config.MaxPendingEvents < config.FlushThreshold)
            fault($"Flush Threshold ({config.FlushThreshold}) is greater than Max Pending Events ({config.MaxPendingEvents})");
        foreach (var (index, one) in config.Events.Index())
            if (string.IsNullOrEmpty(one?.Name)) fault($"Event #{index} has no name");
            else CheckEvent(one);
        // Null entries are passed over. A stat without an id is named by its place and source,
        // such as Stat #2 (itemsMerged/merges).
        foreach (var (index, stat) in config.Stats.Index())
            if (stat != null) CheckStat(stat, stat.StatId is { Length: > 0 } id
                ? $"Stat '{id}'" : $"Stat #{index} ({stat.EventName}/{stat.PropertyKey})");
    }

    void CheckEvent(GameStatEventDefinition one)
    {
        var label = $"Event '{one.Name}'";
        // Lengths and counts equal to a limit still pass.
        if (one.Name.Length > MaxEventNameLength) fault($"{label} name is longer than {MaxEventNameLength}");
        if (!eventNames.Add(one.Name)) fault($"Duplicate event '{one.Name}'");
        if (one.Properties.Count > MaxPropertiesPerEvent) fault($"{label} declares more than {MaxPropertiesPerEvent} properties");
        // A new set for each event: two events may use the same key, but one event may not use it
        // twice.
        var keys = new HashSet<string>();
        foreach (var (index, property) in one.Properties.Index())
            if (string.IsNullOrEmpty(property.Key)) fault($"{label}: property #{index} has no key");
            else CheckKey(property.Key, keys, label);
        // The checks below concern the reserved progress event alone: it must declare one certain
        // property, as Long or String.
        if (one.Name != ProgressEventName) return;
        if (!one.TryGetProperty(ProgressPropertyKey, out var progress))
            fault($"Reserved event '{ProgressEventName}' must declare property '{ProgressPropertyKey}'");
        else if (progress.Type is not (GameStatValueType.Long or GameStatValueType.String))
            fault($"'{ProgressPropertyKey}' must be Long or String, got {progress.Type}");
    }

    void CheckKey(string key, HashSet<string> earlier, string label)
    {
        if (key.Length > MaxPropertyKeyLength) fault($"{label}: property key '{key}' is longer than {MaxPropertyKeyLength}");
        if (!earlier.Add(key)) fault($"{label}: duplicate property key '{key}'");
        if (!GameStatsReservedWords.IsReserved(key)) return;
        // Both verdicts are faults; only the wording tells a confirmed word from a suspected one.
        var verdict = GameStatsReservedWords.IsConfirmedReserved(key) ? "rejected" : "likely rejected";
        fault($"{label}: property key '{key}' is a reserved keyword ({verdict} by Play Console). Rename it");
    }

    void CheckStat(GameStatDefinition stat, string label)
    {
        // Comes first, so that a stat with an unknown event still gets its presentation checked;
        // the checks further down need `source`.
        CheckPresentation(stat, label);
        if (!config.TryGetEvent(stat.EventName, out var source))
        {
            fault($"{label}: event '{stat.EventName}' is not declared");
            return;
        }
        if (source.Name == ProgressEventName) fault($"{label}: '{ProgressEventName}' cannot feed a repetitive stat");
        // Count too must name a declared property, but one of any type will do; other aggregations
        // are refused for String and Bool.
        if (string.IsNullOrEmpty(stat.PropertyKey)) fault($"{label}: Property Key is required, even for Count");
        else if (!source.TryGetProperty(stat.PropertyKey, out var property))
            fault($"{label}: event '{source.Name}' has no property '{stat.PropertyKey}'");
        else if (stat.Aggregation != GameStatAggregation.Count && property.Type is GameStatValueType.String or GameStatValueType.Bool)
            fault($"{label}: {stat.Aggregation} needs a numeric property, '{property.Key}' is {property.Type}");
        CheckFilter(stat, source, label);
        // Equal limits fail as well: Min 0 and Max 0 leave no range.
        if (stat.IsCompetitive && stat.MaxLimit <= stat.MinLimit)
            fault($"{label} is competitive and needs Min/Max limits (max must exceed min)");
    }

    void CheckPresentation(GameStatDefinition stat, string label)
    {
        // A blank id is not put in the set, so two of them give two "required" faults and no
        // duplicate. The same goes for sequence numbers below 1.
        if (string.IsNullOrWhiteSpace(stat.StatId)) fault($"{label}: Stat Id is required");
        else if (!statIds.Add(stat.StatId)) fault($"{label}: duplicate Stat Id '{stat.StatId}'");
        if (string.IsNullOrWhiteSpace(stat.DisplayName)) fault($"{label}: Stat Display Name is required");
        if (string.IsNullOrWhiteSpace(stat.Description)) fault($"{label}: Stat Description is required");
        if (string.IsNullOrWhiteSpace(stat.IconFileName)) fault($"{label}: Icon File Name is required");
        if (stat.SequenceNumber < 1) fault($"{label}: Sequence Number must be 1 or greater");
        else if (!sequenceNumbers.Add(stat.SequenceNumber)) fault($"{label}: duplicate Sequence Number {stat.SequenceNumber}");
    }

    void CheckFilter(GameStatDefinition stat, GameStatEventDefinition source, string label)
    {
        bool hasProperty = !string.IsNullOrEmpty(stat.FilterProperty);
        if (hasProperty && !stat.HasFilter) fault($"{label}: filter property is set but the operator is None");
        if (!hasProperty && stat.HasFilter) fault($"{label}: filter operator is set without a property");
        // Only a complete filter goes on. One with neither half set is valid, and one with a
        // single half has had its fault above.
        if (!hasProperty || !stat.HasFilter) return;
        if (!source.TryGetProperty(stat.FilterProperty, out _))
            fault($"{label}: filter reads '{stat.FilterProperty}', which event '{source.Name}' does not declare");
        if (string.IsNullOrEmpty(stat.FilterValue)) fault($"{label}: filter has no value to compare with");
    }
}
