namespace IronwakeServerShared.Services;

/// <summary>
/// A letter, from the server or written by the game itself. Title and text are plain, or a JSON map from language to text.
/// </summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class MailItem
{
    public MailItem() => ExpiresDate = Date.AddHours(1);

    public string? UniqueId { get; set; } = Guid.NewGuid().ToString();
    public DateTime Date { get; set; } = TimeProvider.System.GetUtcNow().UtcDateTime;
    [Since(nameof(Date))] public DateTime ExpiresDate { get; set; }
    public string? MessageHeader { get; set; }
    public string? Message { get; set; }
    public List<ItemData>? Items { get; set; }
    public bool IsClaimed { get; set; }
}

/// <summary>One line of a gift: the id of a resource, the name of a grade, and how many.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class ItemData
{
    public string? id { get; set; }
    public string? grade { get; set; }
    public int count { get; set; }
}

/// <summary>AlwaysActivated: this player has used the code before.</summary>
public enum PromocodeResponseCode { Success, NotExist, InvalidDate, AlwaysActivated, Unknown }

[MessagePackObject(keyAsPropertyName: true)]
public sealed class PromocodeResponse
{
    public PromocodeResponseCode Code { get; set; }
    public List<ItemData>? Items { get; set; }
}
