using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

/// <summary>What is known about a waiting prize: the server was not asked yet, has answered, or the player was led to the prize.</summary>
public enum PrizeNews { Unasked, Answered, Shown }

/// <summary>
/// What the game knows about one of the server's boards, except for the server's last answers. It is not saved; points and prizes that are
/// on their way are in GlobalLeaderboardsState.
/// </summary>
public sealed class KnownBoard(string type)
{
    public string Type { get; } = type;

    /// <summary>The rules that the server sent last. They may belong to the version of another group.</summary>
    public LeaderBoardsConfigShared? Rules { get; set; }

    /// <summary>The group as the player saw it last, and when he last saw it up to date.</summary>
    public GroupDataShared_V2? SeenGroup { get; set; }
    public DateTime LastFreshView { get; set; }

    /// <summary>
    /// The group before the actual one, as it ended. It is shown until its prize is taken, or until there turns out to be none.
    /// </summary>
    public GroupDataShared_V2? WonGroup { get; set; }

    /// <summary>The group for which the points were last cleared.</summary>
    public Guid? GroupWithClearedPoints { get; set; }

    /// <summary>A prize that was paid after the player had left the dock, so he has not seen it yet.</summary>
    public LeaderboardPrize? UnseenPrize { get; set; }

    /// <summary>A claim is on its way to the server.</summary>
    public bool IsClaiming { get; set; }

    // ---- of this visit to the dock

    /// <summary>The group whose end has been announced.</summary>
    public Guid? GroupWithAnnouncedEnd { get; set; }
    public PrizeNews PrizeNews { get; set; }

    /// <summary>The prize is being claimed or looked at.</summary>
    public bool IsHandingOver { get; set; }

    /// <summary>The board had changed when the player came to the dock, and he has not looked at it yet.</summary>
    public bool HasNews { get; set; }
    public bool HasAnnouncedRules { get; set; }

    public void BeginVisit()
    {
        GroupWithAnnouncedEnd = null;
        PrizeNews = PrizeNews.Unasked;
        IsHandingOver = false;
        HasNews = false;
        HasAnnouncedRules = false;
    }
}
