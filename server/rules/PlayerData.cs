namespace IronwakeServer.DB.Data;

record PlayerDataProjection(string UserId, string? NickName, string? LastVersion);

/// <summary>A player's row. His save lies in the table `saves`; his earlier versions, codes and mail are Marks.</summary>
sealed record PlayerData(string UserId, string? NickName, string? LastVersion) : PlayerDataProjection(UserId, NickName, LastVersion)
{
    /// <summary>Random: it tells nothing about UserId, which others never get to see.</summary>
    public required string PublicId { get; init; }
    public DateTime Made { get; init; }
    public string? Avatar { get; init; }
    public string? Frame { get; init; }
    public bool IsCheater { get; init; }
    public DateTime LastSpoke { get; init; }

    /// <summary>This player, if the id that the call claims is his; or else the call is refused.</summary>
    public PlayerData RequireId(string? claimedId) =>
        claimedId == UserId ? this : throw Refusal.Of(StatusCode.PermissionDenied, "not your id");
}
