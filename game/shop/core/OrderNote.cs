using Newtonsoft.Json;

namespace Meta.Shop;

/// <summary>
/// What an item's handler notes for the time when the store delivers: by then the offer may be over, its contents used up and its rolls
/// forgotten. It is saved as text with the order. Each handler fills in what it needs.
/// </summary>
public sealed record OrderNote
{
    public int Version { get; init; } = 1;

    /// <summary>When the sale of the item had begun.</summary>
    public DateTime Since { get; init; }

    /// <summary>How much the item held.</summary>
    public int Count { get; init; }

    /// <summary>The rewards that the item showed.</summary>
    public IReadOnlyList<ResourceRewardDataForSave> Rewards { get; init; } = [];

    /// <summary>Null for an order without a note, or with one that can't be read: the item is then given as it is now.</summary>
    public static OrderNote? Read(string? text, Log log)
    {
        try
        {
            return text is null or "" ? null : ReadUnversioned(text) ?? JsonConvert.DeserializeObject<OrderNote>(text);
        }
        catch (Exception e) when (e is JsonException or FormatException or OverflowException or ArgumentOutOfRangeException)
        {
            log.Error(nameof(OrderNote), e);
            return null;
        }
    }

    public string Write() => JsonConvert.SerializeObject(this);

    /// <summary>Notes of earlier games, which may still lie in a journal: a list of rewards, or a beginning in ticks and a count.</summary>
    static OrderNote? ReadUnversioned(string text)
    {
        if (text[0] == '[') return new() { Rewards = JsonConvert.DeserializeObject<ResourceRewardDataForSave[]>(text)! };
        if (text.Split(' ') is not [var ticks, var count] || !long.TryParse(ticks, out long since)) return null;
        return new() { Since = new(since), Count = int.Parse(count) };
    }
}
