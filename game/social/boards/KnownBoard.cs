using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

/// <summary>Whether a prize waits: not asked yet, told by the server, and the player has been led to it.</summary>
public enum PrizeNews { Unasked, Told, Shown }

/// <summary>
/// All that is known of one of the server's boards while the game runs, but for the server's last answers. On the disk are only the points
/// and prizes that are on their way.
/// </summary>
public sealed class KnownBoard(string type)
{
    public string Type { get; } = type;

    /// <summary>As the server told them last. They may be those of another group's version.</summary>
    public LeaderBoardsConfigShared? Rules { get; set; }

    /// <summary>The group as the player saw it last, and when it was last fresh.</summary>
    public GroupDataShared_V2? Seen { get; set; }
    public DateTime LastFreshView { get; set; }

    /// <summary>
    /// The group before the actual one, as it ended. It is shown until its prize is taken, or none is found to wait there.
    /// </summary>
    public GroupDataShared_V2? Won { get; set; }

    /// <summary>The group for which the points were last cleared.</summary>
    public Guid? BegunGroup { get; set; }

    /// <summary>A prize that was paid when the player had left the dock: he is still to see it.</summary>
    public LeaderboardPrize? Unseen { get; set; }

    /// <summary>A claim is on its way to the server.</summary>
    public bool IsClaiming { get; set; }

    // ---- of this visit to the dock

    /// <summary>The group whose end has been announced.</summary>
    public Guid? EndedGroup { get; set; }
    public PrizeNews Prize { get; set; }

    /// <summary>The prize is being claimed or looked at.</summary>
    public bool IsHandingOver { get; set; }

    /// <summary>It had changed when the player came, and he has not looked yet.</summary>
    public bool HasNews { get; set; }
    public bool HasToldRules { get; set; }

    public void BeginVisit()
    {
        EndedGroup = null;
        Prize = PrizeNews.Unasked;
        IsHandingOver = false;
        HasNews = false;
        HasToldRules = false;
    }
}
