using System.Globalization;
using Newtonsoft.Json;

namespace Meta.Offers;

public enum RemoteOfferStatus { On, NoEntry, Disabled, BadDates, OutOfDates }

/// <summary>
/// A remote value that switches offers on for a time: { "offers": [{ "id", "isEnabled", "startDate", "endDate" }] }. Dates without a zone
/// are UTC, and the end is not included. What cannot be read is logged, and switches nothing on.
/// </summary>
public sealed class RemoteOfferSwitches
{
    sealed record RawEntry(string? id, bool isEnabled, string? startDate, string? endDate);

    sealed record RawConfig(RawEntry?[]? offers);

    sealed record Entry(RawEntry Raw, DateTime? Start, DateTime? End);

    static readonly JsonSerializerSettings datesAsText = new() { DateParseHandling = DateParseHandling.None };

    readonly Dictionary<string, Entry> entries = [];

    /// <summary>`knownIds`: those that offers of this build listen to.</summary>
    public void Read(RemoteConfigValue value, IEnumerable<string?> knownIds, Log log)
    {
        entries.Clear();
        foreach (var raw in Parse(value, log))
        {
            if (raw is not { id.Length: > 0 }) continue;
            Entry entry = new(raw, ParseDate(raw.startDate), ParseDate(raw.endDate));
            if (!entries.TryAdd(raw.id, entry)) continue;
            if (!knownIds.Contains(raw.id)) log.Warn($"Remote config '{value.Key}': no offer has the id {raw.id}");
            if (entry.Start == null || entry.End == null)
                log.Warn($"Remote config '{value.Key}', {raw.id}: {Describe(raw.id, RemoteOfferStatus.BadDates)}");
        }
    }

    public RemoteOfferStatus StatusOf(string? id, DateTime now) => entries.GetValueOrDefault(id ?? "") switch
    {
        null => RemoteOfferStatus.NoEntry,
        { Raw.isEnabled: false } => RemoteOfferStatus.Disabled,
        { Start: { } start, End: { } end } => start <= now && now < end ? RemoteOfferStatus.On : RemoteOfferStatus.OutOfDates,
        _ => RemoteOfferStatus.BadDates,
    };

    /// <summary>Why it is off; null when it is on.</summary>
    public string? Describe(string id, RemoteOfferStatus status) => status switch
    {
        RemoteOfferStatus.NoEntry => "no remote config entry for id " + id,
        RemoteOfferStatus.Disabled => "disabled in remote config",
        RemoteOfferStatus.BadDates => $"bad dates '{entries[id].Raw.startDate}' - '{entries[id].Raw.endDate}'",
        RemoteOfferStatus.OutOfDates => $"out of dates {entries[id].Start:u} - {entries[id].End:u}",
        _ => null,
    };

    static RawEntry?[] Parse(RemoteConfigValue value, Log log)
    {
        if (!value.IsValid) return [];
        try { return JsonConvert.DeserializeObject<RawConfig>(value.GetString() ?? "", datesAsText)?.offers ?? []; }
        catch (JsonException e)
        {
            log.Warn($"Remote config '{value.Key}' cannot be read: {e.Message}");
            return [];
        }
    }

    static DateTime? ParseDate(string? text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date) ? date : null;
}
