namespace IronwakeServerShared.Services;

// The names and the order of the members in all records are part of the protocol.

[MessagePackObject(keyAsPropertyName: true)]
public sealed class AccountInfoResult
{
    public bool Result { get; set; }
    public bool IsNewUser { get; set; }
    public DateTime LastSaveDate { get; set; }

    /// <summary>The machine that sent the last save; null when the server holds no save.</summary>
    public string? LastSaveSource { get; set; }
    public string? NickName { get; set; }
    public string? Avatar { get; set; }
    public long LastSaveNumber { get; set; }

    /// <summary>The id by which other players know this one.</summary>
    public string? EncryptedId { get; set; }
    public bool IsBanned { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class StatesResponse
{
    public bool Success { get; set; }

    /// <summary>The full name of each state's class, and its text.</summary>
    public List<KeyValuePair<string, string>>? States { get; set; }
}
